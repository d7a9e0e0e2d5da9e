import type { AESEncryptionKey } from 'expo-crypto';
import { openSealedText } from './sealedText.native';

// Nothing is encrypted. As before Android 10, zeros hang on to what was opened.
jest.mock('expo-crypto', () => ({
  AESSealedData: {
    fromCombined: (bytes: Uint8Array) => ({
      bytes,
      combinedSize: bytes.length,
      ivSize: 0,
      tagSize: 0,
    }),
  },
  aesDecryptAsync: async ({ bytes }: { bytes: Uint8Array }) => Uint8Array.of(...bytes, 0, 0),
}));

const open = (bytes: Uint8Array) => openSealedText(bytes, {} as AESEncryptionKey);

it.each([
  ['accents and emoji', 'Conceição 😀 – 100 %41 \u0000'],
  // Of four bytes each, behind one: no piece ends between two of them.
  ['a long text', `a${'😀'.repeat(5000)}`],
  ['nothing', ''],
])('opens %s as they were sealed', async (_, text) => {
  expect(await open(new TextEncoder().encode(text))).toBe(text);
});

it('opens a damaged text but for what is lost', async () => {
  expect(await open(Uint8Array.of(0x61, 0xff, 0x62, 0xc3))).toBe('a\ufffdb\ufffd');
});
