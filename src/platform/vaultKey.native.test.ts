import type { File } from 'expo-file-system';

/** What lies in the phone's safes, and how many questions each has yet to refuse. */
let mockKept: Record<string, string> = {};
let mockRefusals: Record<string, number> = {};
let mockMade = 0;

jest.mock('expo-secure-store', () => {
  const refuse = (safe: string) => {
    if (!mockRefusals[safe]) return;
    mockRefusals[safe] -= 1;
    throw new Error('Keystore operation failed');
  };
  return {
    async getItemAsync(_: string, { keychainService: safe = 'first' }) {
      if (mockKept[safe]) refuse(safe);
      return mockKept[safe] ?? null;
    },
    async setItemAsync(_: string, text: string, { keychainService: safe = 'first' }) {
      refuse(safe);
      mockKept[safe] = text;
    },
  };
});

// Nothing is encrypted: what was sealed with a key is the name of that key.
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: {
    import: async (id: string) => id,
    async generate() {
      mockMade += 1;
      const id = `key ${mockMade}`;
      return Object.assign(id, { encoded: async () => id });
    },
  },
  AESSealedData: {
    fromCombined: (bytes: Uint8Array) => ({
      bytes,
      combinedSize: bytes.length,
      ivSize: 0,
      tagSize: 0,
    }),
  },
  async aesDecryptAsync({ bytes }: { bytes: Uint8Array }, key: string) {
    if (new TextDecoder().decode(bytes) !== key) throw new Error('Bad tag');
    return bytes;
  },
}));

jest.mock('@/platform/clock', () => {
  const actual = jest.requireActual('@/platform/clock');
  return { ...actual, clock: { ...actual.clock, sleep: async () => {} } };
});

/** The app after a start: it has yet to ask for its keys. */
function start(os: 'android' | 'ios' = 'android') {
  let app = {} as typeof import('./vaultKey.native');
  jest.isolateModules(() => {
    require('@/platform/phone').phone.os = os;
    app = require('./vaultKey.native');
  });
  return {
    open: (sealedWith: string) =>
      app.openFile({ bytes: async () => new TextEncoder().encode(sealedWith) } as unknown as File),
    key: async () => String(await app.presentKey()),
  };
}

beforeEach(() => {
  mockKept = { first: 'former' };
  mockRefusals = {};
  mockMade = 0;
});

const FOR_GOOD = Number.POSITIVE_INFINITY;

test('a phone that refuses its key for good keeps what is written from then on', async () => {
  mockRefusals = { first: FOR_GOOD };
  const broken = start();
  // It says nothing about who was here.
  await expect(broken.open('former')).rejects.toThrow('Keystore');
  expect(await Promise.all([broken.key(), broken.key()])).toEqual(['key 1', 'key 1']);

  const next = start();
  expect([await next.open('key 1'), await next.key()]).toEqual(['key 1', 'key 1']);
  expect(await next.open('former')).toBeUndefined();

  // And the same again, after the next update.
  mockRefusals = { first: FOR_GOOD, second: FOR_GOOD };
  expect(await start().key()).toBe('key 2');
  mockRefusals = {};
  const healed = start();
  expect(await Promise.all(['former', 'key 1', 'key 2'].map(healed.open))).toEqual([
    'former',
    'key 1',
    'key 2',
  ]);
  expect(await healed.key()).toBe('key 2');
});

test('a key that is refused for a moment stays the one', async () => {
  mockRefusals = { first: 2 };
  expect(await start().open('former')).toBe('former');
  mockRefusals = { first: 2 };
  expect(await start().key()).toBe('former');
  expect(mockKept).toEqual({ first: 'former' });
});

test('an iPhone that is still locked gets no other key; a new phone gets one', async () => {
  mockRefusals = { first: FOR_GOOD };
  await expect(start('ios').key()).rejects.toThrow('Keystore');
  expect(mockKept).toEqual({ first: 'former' });

  mockKept = {};
  mockRefusals = {};
  const fresh = start('ios');
  expect([await fresh.open('former'), mockKept]).toEqual([undefined, {}]);
  expect(mockKept).toEqual({ first: await fresh.key() });
});
