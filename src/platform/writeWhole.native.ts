import type { File } from 'expo-file-system';
import { PhoneError } from '@/platform/phoneError';

/** A nearly full Android writes what still fits, and says nothing. */
export function writeWhole(file: File, bytes: Uint8Array) {
  file.write(bytes);
  if (file.size === bytes.length) return;
  file.delete();
  throw new PhoneError('failed', 'No space left');
}
