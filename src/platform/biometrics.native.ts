import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import {
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  SecurityLevel,
} from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import type { Biometrics, Check, Checked, Prompt } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { fromMember, fromPhone } from '@/platform/phoneError';
import { openSealedText } from '@/platform/sealedText.native';

const GIVEN_UP = ['user_cancel', 'app_cancel', 'system_cancel', 'user_fallback'];

async function ask({ title, cancel }: Prompt): Promise<Check> {
  const answer = await authenticateAsync({
    promptMessage: title,
    cancelLabel: cancel,
    biometricsSecurityLevel: 'strong',
    // The phone's own code proves less than the member's finger or face.
    disableDeviceFallback: true,
    fallbackLabel: '',
  });
  if (answer.success) return 'passed';
  return GIVEN_UP.includes(answer.error) ? 'cancelled' : 'failed';
}

const KEY = 'biometric-key';

const keyOptions = ({ title }: Prompt) => ({
  // Of its own: when a new finger voids the key, Android drops everything under this name.
  keychainService: 'biometrics',
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  requireAuthentication: true,
  authenticationPrompt: title,
});

async function seal(secret: string, prompt: Prompt): Promise<Checked> {
  // Android asks whenever a key is put away; iPhones only when it replaces another.
  if (device.os === 'ios') {
    const check = await ask(prompt);
    if (check !== 'passed') return { check };
    await SecureStore.deleteItemAsync(KEY, keyOptions(prompt));
  }
  const key = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY, await key.encoded('base64'), keyOptions(prompt));
  const sealed = await aesEncryptAsync(new TextEncoder().encode(secret), key);
  return { check: 'passed', text: await sealed.combined('base64') };
}

async function unseal(sealed: string, prompt: Prompt): Promise<Checked> {
  const kept = await SecureStore.getItemAsync(KEY, keyOptions(prompt));
  if (!kept) return { check: 'outdated' };
  try {
    const key = await AESEncryptionKey.import(kept, 'base64');
    const bytes = Uint8Array.from(atob(sealed), (character) => character.charCodeAt(0));
    return { check: 'passed', text: await openSealedText(bytes, key) };
  } catch {
    return { check: 'outdated' };
  }
}

/** The phone's safe tells only in words that its question was ended; 5 is Android ending it. */
const refusal = ({ message }: Error): Checked => ({
  check: /User canceled|\(code: 5\)/.test(message) ? 'cancelled' : 'failed',
});

export const biometrics: Biometrics = {
  available: () =>
    fromPhone(async () => (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG),
  ask: (prompt) => fromMember(() => ask(prompt)),
  seal: (secret, prompt) => seal(secret, prompt).catch(refusal),
  unseal: (sealed, prompt) => unseal(sealed, prompt).catch(refusal),
  release() {
    if (device.os === 'android') cancelAuthenticate().catch(() => {});
  },
};
