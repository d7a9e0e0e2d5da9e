import { type AESEncryptionKey, AESSealedData, aesDecryptAsync } from 'expo-crypto';

/** Phones take no more arguments at once. */
const PIECE = 4096;

/** Reads UTF-8. The phones' own `TextDecoder` takes ten times as long, so it has the faulty texts. */
function textOf(bytes: Uint8Array) {
  let letters = '';
  for (let start = 0; start < bytes.length; start += PIECE) {
    const piece = bytes.subarray(start, start + PIECE);
    letters += String.fromCharCode.apply(null, piece as unknown as number[]);
  }
  try {
    return decodeURIComponent(escape(letters));
  } catch {
    return new TextDecoder().decode(bytes);
  }
}

/** Opens what `aesEncryptAsync` has sealed: before Android 10 zeros hang on, as long as the seal. */
export async function openSealedText(bytes: Uint8Array, key: AESEncryptionKey) {
  const sealed = AESSealedData.fromCombined(bytes);
  const text = await aesDecryptAsync(sealed, key);
  const length = sealed.combinedSize - sealed.ivSize - sealed.tagSize;
  return textOf(text.subarray(0, length));
}
