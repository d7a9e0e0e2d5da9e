import {
  addressFor,
  contentAt,
  fromBase64,
  inBrowser,
  nameAt,
  saveDownload,
  toBase64,
} from '@/platform/browserFiles';
import { createBrowserStore } from '@/platform/browserStore';
import { safeName, typeOf } from '@/platform/fileNames';
import { listen, memberAnswers, type PhoneFile, phone, phoneAnswers } from '@/platform/phone';

export type Folder = 'documents' | 'profile-photo' | 'temporary' | 'app';

export interface Files {
  /** The address of a stored file. */
  find(folder: Folder, name: string): Promise<string | undefined>;
  write(folder: Folder, name: string, data: Uint8Array | { base64: string }): Promise<string>;
  copy(uri: string, folder: Folder, name: string): Promise<string>;
  readBase64(uri: string): Promise<string>;
  size(uri: string): Promise<number>;
  /** Keeps 2xx answers only. The headers do not follow to another host. */
  download(
    address: string,
    folder: Folder,
    name: string,
    headers?: Record<string, string>,
  ): Promise<{ status: number; uri?: string }>;
  remove(uri: string): Promise<void>;
  clear(folder: Folder): Promise<void>;
  /** Shows the file in the phone's own viewer. */
  open(uri: string): Promise<void>;
  /** What FormData takes for a file. */
  // biome-ignore lint/suspicious/noExplicitAny: FormData takes a Blob here and a record on phones
  forUpload(file: { uri: string; name: string; type: string }): Promise<any>;
}

/** Shown in a tab; pages and drawings could run scripts there, so all else is only downloaded. */
const VIEWABLE = /^(application\/pdf|image\/(jpeg|png|gif|webp)|audio\/.*|video\/.*)$/;

const disk = createBrowserStore<PhoneFile>('files');
const stored = new Map<string, { file: PhoneFile; uri: string }>();
let loading: Promise<void> | undefined;

const keyOf = (folder: Folder, name: string) => `${folder}/${safeName(name)}`;

function remember(key: string, file: PhoneFile): string {
  const uri = addressFor(new Blob([new Uint8Array(file.bytes)], { type: file.type }), file.name);
  stored.set(key, { file, uri });
  return uri;
}

function load(): Promise<void> {
  loading ??= disk.entries().then((entries) => {
    for (const [key, file] of entries) remember(key, file);
  });
  return loading;
}

async function store(folder: Folder, name: string, bytes: Uint8Array): Promise<string> {
  await load();
  const key = keyOf(folder, name);
  const plainName = safeName(name);
  const file = { folder, name: plainName, type: typeOf(plainName), bytes };
  await disk.set(key, file);
  return remember(key, file);
}

async function forget(keys: string[]) {
  for (const key of keys) stored.delete(key);
  await disk.remove(...keys);
}

const bytesAt = async (uri: string) => new Uint8Array(await (await contentAt(uri)).arrayBuffer());

const keysWhere = (matches: (entry: { file: PhoneFile; uri: string }) => boolean) =>
  [...stored].filter(([, entry]) => matches(entry)).map(([key]) => key);

phone.files = () => [...stored.values()].map(({ file }) => file);
listen('phone.onReset', () => {
  stored.clear();
  return disk.clear();
});

export const files: Files = {
  ...phoneAnswers<Omit<Files, 'copy' | 'download'>>('files', {
    async find(folder, name) {
      await load();
      return stored.get(keyOf(folder, name))?.uri;
    },
    write: (folder, name, data) =>
      store(folder, name, 'base64' in data ? fromBase64(data.base64) : data),
    readBase64: async (uri) => toBase64(await bytesAt(uri)),
    size: async (uri) => (await contentAt(uri)).size,
    async remove(uri) {
      await load();
      await forget(keysWhere((entry) => entry.uri === uri));
    },
    async clear(folder) {
      await load();
      await forget(keysWhere((entry) => entry.file.folder === folder));
    },
    async open(uri) {
      const name = nameAt(uri);
      const type = typeOf(name);
      const address = addressFor(new Blob([await contentAt(uri)], { type }), name);
      if (!inBrowser) return;
      const shown = VIEWABLE.test(type) && window.open(address);
      if (!shown) saveDownload(address, name);
    },
    forUpload: async ({ uri, name, type }) => new File([await contentAt(uri)], name, { type }),
  }),
  ...memberAnswers<Pick<Files, 'copy' | 'download'>>('files', {
    copy: async (uri, folder, name) => store(folder, name, await bytesAt(uri)),
    async download(address, folder, name, headers) {
      // Browsers drop the authorization themselves when they are sent on to another host.
      const response = await fetch(address, { headers });
      if (!response.ok) return { status: response.status };
      const bytes = new Uint8Array(await response.arrayBuffer());
      return { status: response.status, uri: await store(folder, name, bytes) };
    },
  }),
};
