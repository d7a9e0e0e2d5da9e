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
import { inFront } from '@/platform/inFront';
import { fromMember, fromPhone } from '@/platform/phoneError';
import { inFirstOf } from '@/platform/safes.native';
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

/** Safes of their own: when a new finger voids the key, Android drops everything under this name. */
const SAFES = ['biometrics', 'biometrics-2', 'biometrics-3'] as const;

const keyOptions = ({ title }: Prompt, safe: string = SAFES[0]) => ({
  keychainService: safe,
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  requireAuthentication: true,
  authenticationPrompt: title,
});

/** What the member or the sensor has said. */
const isAnswer = ({ message }: Error) => /Could not Authenticate/.test(message);

/** Says which safe has the key. */
const putAway = (key: string, prompt: Prompt) =>
  inFirstOf(
    SAFES,
    async (safe) => {
      await SecureStore.setItemAsync(KEY, key, keyOptions(prompt, safe));
      return safe;
    },
    isAnswer,
  );

async function seal(secret: string, prompt: Prompt): Promise<Checked> {
  // Android asks whenever a key is put away; iPhones only when it replaces another.
  if (device.os === 'ios') {
    const check = await ask(prompt);
    if (check !== 'passed') return { check };
    await SecureStore.deleteItemAsync(KEY, keyOptions(prompt));
  }
  const key = await AESEncryptionKey.generate();
  const safe = await putAway(await key.encoded('base64'), prompt);
  const sealed = await aesEncryptAsync(new TextEncoder().encode(secret), key);
  return { check: 'passed', text: `${await sealed.combined('base64')}:${safe}` };
}

/**
 * The key; nothing where a new face or finger has voided it. An iPhone refuses that one with the words
 * that it has for a face it doesn't know, but also to who has just been known.
 */
async function takeOut(prompt: Prompt, safe?: string) {
  const read = () => SecureStore.getItemAsync(KEY, keyOptions(prompt, safe));
  const isUnclear = (error: unknown) =>
    device.os === 'ios' && /Authentication failed/.test((error as Error).message);
  try {
    return await read();
  } catch (error) {
    if (!isUnclear(error)) throw error;
    const check = await ask(prompt);
    if (check === 'cancelled') throw new Error('User canceled');
    if (check === 'failed') throw error;
    return read().catch((again) => {
      if (!isUnclear(again)) throw again;
      return undefined;
    });
  }
}

/** Earlier versions knew one safe, and named none. */
async function unseal(sealed: string, prompt: Prompt): Promise<Checked> {
  const [text = '', safe] = sealed.split(':');
  const kept = await takeOut(prompt, safe);
  if (!kept) return { check: 'outdated' };
  try {
    const key = await AESEncryptionKey.import(kept, 'base64');
    const bytes = Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
    return { check: 'passed', text: await openSealedText(bytes, key) };
  } catch {
    return { check: 'outdated' };
  }
}

/** The phone's safe tells only in words that its question was ended; 5 is Android ending it. */
const refusal = ({ message }: Error): Checked => ({
  check: /User canceled|\(code: 5\)/.test(message) ? 'cancelled' : 'failed',
});

const answer = (ask: () => Promise<Checked>) => inFront().then(ask).catch(refusal);

export const biometrics: Biometrics = {
  available: () =>
    fromPhone(async () => (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG),
  ask: (prompt) => fromMember(() => inFront().then(() => ask(prompt))),
  seal: (secret, prompt) => answer(() => seal(secret, prompt)),
  unseal: (sealed, prompt) => answer(() => unseal(sealed, prompt)),
  release() {
    if (device.os === 'android') cancelAuthenticate().catch(() => {});
  },
};
