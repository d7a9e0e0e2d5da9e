/*
 * Signs a member in with biometrics available, reopens the app and then gathers the cookies, both
 * web storages and the IndexedDB tables into one text. The test first checks that the expected
 * entries are there, and then that no token, password, number or name can be read in it. `kept` is
 * handed to `page.evaluate`, so it runs in the page and has to carry its helpers within itself.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

/** Everything that the browser keeps of the app, as whoever copies its folder would read it. */
async function kept() {
  const result = <T>(request: IDBRequest<T>) =>
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });

  async function readable(value: unknown): Promise<string> {
    // A key that can't be exported shows as `key`; an extractable one becomes `readable key`,
    // which the pattern of secrets below matches.
    if (value instanceof CryptoKey) return value.extractable ? 'readable key' : 'key';
    if (value instanceof Blob) return readable(await value.arrayBuffer());
    // Latin-1 gives one character for each byte, so plain ASCII text within binary data stays
    // searchable and no byte fails to decode.
    if (value instanceof ArrayBuffer) return new TextDecoder('latin1').decode(value);
    if (ArrayBuffer.isView(value)) return new TextDecoder('latin1').decode(value);
    if (typeof value !== 'object' || value === null) return String(value);
    return (await Promise.all(Object.values(value).map(readable))).join(' ');
  }

  const texts = [document.cookie, ...[localStorage, sessionStorage].map((s) => JSON.stringify(s))];
  for (const { name = '' } of await indexedDB.databases()) {
    const database = await result(indexedDB.open(name));
    for (const table of database.objectStoreNames) {
      const store = database.transaction(table).objectStore(table);
      const [keys, values] = await Promise.all([
        result(store.getAllKeys()),
        result(store.getAll()),
      ]);
      texts.push(`${name}: ${keys.join(' ')} ${await readable(values)}`);
    }
    database.close();
  }
  return texts.join('\n');
}

journey(
  'what the browser keeps of a member tells nobody who they are',
  async ({ page, press, reopen, sees, signIn }) => {
    await signIn('marina');
    await press('Sim');
    await sees('Olá Marina');
    await press('Perfil');
    await sees('Sair do aplicativo');
    await reopen();
    await sees('Olá Marina');

    const texts = await page.evaluate(kept);
    // Without this check, a browser that kept nothing would pass the search for secrets.
    for (const name of ['value/root', 'value/cacheUser-501', 'credential'])
      assert(texts.includes(name), `${name} is not kept at all`);

    // Three letters of a token's beginning alone also come about by chance among encrypted bytes.
    const secrets =
      /eyJ[\w-]{8}|refresh-501|abc12345|12345678909|marina|01000000000123458|readable key/i;
    assert.doesNotMatch(texts, secrets);
  },
  { phone: (phone) => phone.set({ biometrics: true }) },
);
