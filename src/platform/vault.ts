import { createTurns } from '@/platform/inTurn';
import type { Storage } from '@/platform/storage';

export interface Credential {
  user: string;
  /** As `biometrics.seal` gave it. */
  password: string;
}

/** Encrypted texts of any length, and the one credential that biometric sign-in uses. */
export interface SecureStorage extends Storage {
  credential(): Promise<Credential | undefined>;
  /** Replaces it whole. */
  setCredential(user: string, password: string): Promise<void>;
  removeCredential(): Promise<void>;
}

/** Where the phone or the browser keeps texts, each encrypted before it gets there. */
export interface Vault {
  /** Nothing for what is missing or cannot be decrypted. */
  read(name: string): Promise<string | undefined>;
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
  names(): Promise<string[]>;
}

const VALUE = 'value/';
const CREDENTIAL = 'credential';

export function createSecureStorage(vault: Vault): SecureStorage {
  const turns = new Map<string, ReturnType<typeof createTurns>>();

  /** What concerns one name happens in the order in which it was asked for. */
  function inTurn<T>(name: string, run: () => Promise<T>): Promise<T> {
    const turn = turns.get(name) ?? createTurns();
    turns.set(name, turn);
    return turn(run);
  }

  const read = (name: string) => inTurn(name, () => vault.read(name));
  const write = (name: string, text: string) => inTurn(name, () => vault.write(name, text));
  const remove = (name: string) => inTurn(name, () => vault.remove(name));

  return {
    get: (key) => read(VALUE + key),
    set: (key, text) => write(VALUE + key, text),
    async remove(...keys) {
      await Promise.all(keys.map((key) => remove(VALUE + key)));
    },
    async keys() {
      const names = await vault.names();
      return names.filter((name) => name.startsWith(VALUE)).map((name) => name.slice(VALUE.length));
    },
    async credential() {
      const text = await read(CREDENTIAL);
      return text === undefined ? undefined : JSON.parse(text);
    },
    setCredential: (user, password) => write(CREDENTIAL, JSON.stringify({ user, password })),
    removeCredential: () => remove(CREDENTIAL),
  };
}
