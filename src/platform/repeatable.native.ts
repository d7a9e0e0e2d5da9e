import { Platform } from 'react-native';

// Android sends any other change on a new line, and once: see `FreshLines.kt` in `modules/corvia-native`,
// which takes the header away again.
export const repeatable: Record<string, string> =
  Platform.OS === 'android' ? { 'X-Repeatable': 'yes' } : {};
