import { fetch } from 'expo/fetch';
import { Directory, File, Paths } from 'expo-file-system';
import { device } from '@/platform/device';
import { fetchWithSecrets } from '@/platform/fetchWithSecrets';
import { safeName } from '@/platform/fileNames';
import type { Files, Folder } from '@/platform/files';
import { inFront } from '@/platform/inFront';
import { fromMember, fromPhone, PhoneError } from '@/platform/phoneError';
import { writeWhole } from '@/platform/writeWhole.native';

/** No phone copies its cache into a backup, where the member's papers would outlast the sign-out. */
const directoryOf = (folder: Folder) => new Directory(Paths.cache, folder);

/** Names under which libraries leave what the member picked, photographed or filmed. */
const COPIES =
  /^(DocumentPicker|ImagePicker|ImageManipulator|VisionCamera_.+|image-.+\.jpg|.+\.mp4)$/;

/** From Android's folder of the app to the one where web pages have photos taken for them. */
const sharedOf = (uri: string) =>
  uri.replace(/^file:\/+data\/user\/(\d+)/, 'file:///storage/emulated/$1/Android/data');

const entriesOf = (directory: Directory) => (directory.exists ? directory.list() : []);

/** All of it is temporary too, though it lies outside the app's own folders. */
function leftByLibraries() {
  const isCopy = ({ name }: File | Directory) => COPIES.test(name);
  const inCache = entriesOf(Paths.cache).filter(isCopy);
  return device.os === 'ios'
    ? [...inCache, ...entriesOf(new Directory(Paths.cache, '../../tmp'))]
    : [...inCache, ...entriesOf(new Directory(sharedOf(Paths.document.uri))).filter(isCopy)];
}

/** Fills a file aside and puts it in place once complete, so a broken write loses nothing. */
async function store(folder: Folder, name: string, fill: (part: File) => void | Promise<void>) {
  const directory = directoryOf(folder);
  directory.create({ intermediates: true, idempotent: true });
  const target = new File(directory, safeName(name));
  const part = new File(directory, `.${partNumber++}.part`);
  try {
    if (part.exists) part.delete();
    await fill(part);
    await part.move(target, { overwrite: true });
  } catch (error) {
    if (part.exists) part.delete();
    throw error;
  }
  return target.uri;
}

let partNumber = 0;

/** On a line that died unheard it would never end; a large film on a thin one takes minutes. */
const LONGEST_DOWNLOAD = 300_000;

export const files: Files = {
  find: (folder, name) =>
    fromPhone(() => {
      const file = new File(directoryOf(folder), safeName(name));
      return file.exists ? file.uri : undefined;
    }),
  write: (folder, name, data) =>
    fromPhone(() =>
      store(folder, name, (part) =>
        'base64' in data ? part.write(data.base64, { encoding: 'base64' }) : writeWhole(part, data),
      ),
    ),
  copy: (uri, folder, name) =>
    fromMember(() => store(folder, name, (part) => new File(uri).copy(part))),
  readBase64: (uri) => fromPhone(() => new File(uri).base64()),
  size: (uri) =>
    fromPhone(() => {
      const file = new File(uri);
      if (!file.exists) throw new PhoneError('failed', 'No such file');
      return file.size;
    }),
  async download(address, folder, name, headers = {}) {
    const line = new AbortController();
    const { signal } = line;
    const ask: typeof fetch = (target, how) => fetch(target, { ...how, signal });
    const bring = async () => {
      const response = await fetchWithSecrets(ask, address, headers);
      if (!response.ok) return { status: response.status };
      const bytes = await response.bytes();
      // Nobody would know of a file that comes after all.
      if (signal.aborted) throw new PhoneError('timeout');
      return {
        status: response.status,
        uri: await store(folder, name, (part) => writeWhole(part, bytes)),
      };
    };
    return fromPhone(bring, LONGEST_DOWNLOAD).catch((error) => {
      line.abort();
      throw error;
    });
  },
  remove: (uri) =>
    fromPhone(() => {
      const file = new File(uri);
      if (file.exists) file.delete();
    }),
  clear: (folder) =>
    fromPhone(() => {
      const others = folder === 'temporary' ? leftByLibraries() : [];
      for (const entry of [directoryOf(folder), ...others]) if (entry.exists) entry.delete();
    }),
  async open(uri) {
    await inFront();
    await fromPhone(async () => {
      const viewer = await import('react-native-file-viewer-turbo');
      // Android itself asks with which app, in its own language; the library would in English.
      await viewer.open(uri);
    });
  },
  async forUpload(file) {
    // An iPhone never answers a request with a file that has gone.
    await files.size(file.uri);
    return file;
  },
};
