/** Values that outlive the page, kept in IndexedDB; where there is no browser, in memory. */
export interface BrowserStore<T> {
  get(key: string): Promise<T | undefined>;
  entries(): Promise<[string, T][]>;
  set(key: string, value: T): Promise<void>;
  remove(...keys: string[]): Promise<void>;
  clear(): Promise<void>;
}

const TABLE = 'values';

function memoryStore<T>(): BrowserStore<T> {
  const values = new Map<string, T>();
  return {
    get: async (key) => values.get(key),
    entries: async () => [...values],
    set: async (key, value) => void values.set(key, value),
    remove: async (...keys) => keys.forEach((key) => void values.delete(key)),
    clear: async () => values.clear(),
  };
}

function result<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(name: string): Promise<IDBDatabase> {
  const request = indexedDB.open(name, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
  return result(request);
}

export function createBrowserStore<T>(name: string): BrowserStore<T> {
  if (typeof indexedDB === 'undefined') return memoryStore();
  const note = `database/${name}`;
  let database: Promise<IDBDatabase> | undefined;
  let present: IDBObjectStore | undefined;

  async function read<R>(ask: (table: IDBObjectStore) => IDBRequest<R>): Promise<R | undefined> {
    // At the first visit a browser takes a quarter of a second to say that there is nothing.
    if (localStorage.getItem(note) === null) return undefined;
    database ??= openDatabase(name);
    const opened = await database;
    // One transaction serves all that is asked for in a moment, as at the start.
    if (!present) {
      present = opened.transaction(TABLE).objectStore(TABLE);
      queueMicrotask(() => {
        present = undefined;
      });
    }
    return result(ask(present));
  }

  /** Done once the whole change is on disk. */
  async function change(apply: (table: IDBObjectStore) => void): Promise<void> {
    localStorage.setItem(note, 'written');
    database ??= openDatabase(name);
    const transaction = (await database).transaction(TABLE, 'readwrite');
    apply(transaction.objectStore(TABLE));
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
  }

  return {
    get: (key) => read((table) => table.get(key)),
    async entries() {
      const [keys = [], values = []] = await Promise.all([
        read((table) => table.getAllKeys()),
        read((table) => table.getAll()),
      ]);
      return keys.map((key, index) => [String(key), values[index]]);
    },
    set: (key, value) => change((table) => table.put(value, key)),
    remove: (...keys) => change((table) => keys.forEach((key) => void table.delete(key))),
    clear: () => change((table) => table.clear()),
  };
}
