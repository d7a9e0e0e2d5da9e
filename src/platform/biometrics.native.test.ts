import { phone } from '@/platform/phone';
import { biometrics } from './biometrics.native';

const mockKept: Record<string, string> = {};
let mockRefusal = '';
let mockRefuses = ['biometrics'];

let mockIsKnown = () => true;

jest.mock('expo-local-authentication', () => ({
  authenticateAsync: async () => ({ success: mockIsKnown() }),
  SecurityLevel: {},
}));
jest.mock('expo-secure-store', () => {
  const refuse = (safe: string) => {
    if (mockRefuses.includes(safe)) throw new Error(mockRefusal);
  };
  return {
    deleteItemAsync: async () => {},
    async getItemAsync(_: string, { keychainService: safe }: { keychainService: string }) {
      refuse(safe);
      return mockKept[safe] ?? null;
    },
    async setItemAsync(
      _: string,
      key: string,
      { keychainService: safe }: { keychainService: string },
    ) {
      refuse(safe);
      mockKept[safe] = key;
    },
  };
});
// Nothing is encrypted here: what counts is where the key lies.
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: {
    import: async () => ({}),
    generate: async () => ({ encoded: async () => 'key' }),
  },
  AESSealedData: {
    fromCombined: (text: Uint8Array) => ({
      text,
      combinedSize: text.length,
      ivSize: 0,
      tagSize: 0,
    }),
  },
  aesEncryptAsync: async (bytes: Uint8Array) => ({
    combined: async () => btoa(String.fromCharCode(...bytes)),
  }),
  aesDecryptAsync: async ({ text }: { text: Uint8Array }) => text,
}));

const PROMPT = { title: 'Entre', cancel: 'Não' };
const REFUSED = 'Could not encrypt the value for key. Caused by: Keystore operation failed';

afterEach(() => phone.reset());

test('an Android that refuses its key takes another, and opens what was sealed with either', async () => {
  mockRefusal = REFUSED;
  const { check, text = '' } = await biometrics.seal('senha', PROMPT);
  expect([check, Object.keys(mockKept)]).toEqual(['passed', ['biometrics-2']]);
  expect(await biometrics.unseal(text, PROMPT)).toEqual({ check: 'passed', text: 'senha' });

  // A refusal may pass: only a key that is gone makes what was sealed outdated.
  const earlier = btoa('antiga');
  expect(await biometrics.unseal(earlier, PROMPT)).toEqual({ check: 'failed' });
  mockRefuses = [];
  expect(await biometrics.unseal(earlier, PROMPT)).toEqual({ check: 'outdated' });
  mockKept.biometrics = 'key';
  expect(await biometrics.unseal(earlier, PROMPT)).toEqual({ check: 'passed', text: 'antiga' });
});

test.each([
  ['android', 'Could not Authenticate the user: User canceled the authentication', 'cancelled'],
  ['android', 'Could not Authenticate the user: Lockout', 'failed'],
  ['ios', REFUSED, 'failed'],
] as const)('%s asks once when it says %s', async (os, message, check) => {
  phone.os = os;
  mockRefusal = message;
  mockRefuses = ['biometrics'];
  delete mockKept['biometrics-2'];
  expect(await biometrics.seal('senha', PROMPT)).toEqual({ check });
  expect(mockKept['biometrics-2']).toBeUndefined();
});

test('an iPhone tells a key that a new face has voided from a face that it does not know', async () => {
  phone.os = 'ios';
  mockRefusal = 'Authentication failed. Provided passphrase/PIN is incorrect';
  mockRefuses = ['biometrics'];
  mockKept.biometrics = 'key';
  const open = () => biometrics.unseal(btoa('senha'), PROMPT);
  expect(await open()).toEqual({ check: 'outdated' });
  mockIsKnown = () => false;
  expect(await open()).toEqual({ check: 'failed' });
  // Badly seen the first time.
  mockIsKnown = () => {
    mockRefuses = [];
    return true;
  };
  expect(await open()).toEqual({ check: 'passed', text: 'senha' });
});
