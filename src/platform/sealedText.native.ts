import { type AESEncryptionKey, AESSealedData, aesDecryptAsync } from 'expo-crypto';

/** Opens what `aesEncryptAsync` has sealed: before Android 10 zeros hang on, as long as the seal. */
export async function openSealedText(bytes: Uint8Array, key: AESEncryptionKey) {
  const sealed = AESSealedData.fromCombined(bytes);
  const text = await aesDecryptAsync(sealed, key);
  const length = sealed.combinedSize - sealed.ivSize - sealed.tagSize;
  return new TextDecoder().decode(text.subarray(0, length));
}
