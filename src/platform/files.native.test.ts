import { fetch } from 'expo/fetch';
import { Directory, File, Paths } from 'expo-file-system';
import { phone } from '@/platform/phone';
import { files } from './files.native';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

afterEach(() => phone.reset());

const ANDROID = 'file:///data/user/0/br.app';
const IPHONE = 'file:///var/mobile/Containers/Data/Application/1';

test.each([
  {
    os: 'android' as const,
    document: `${ANDROID}/files`,
    cache: `${ANDROID}/cache`,
    left: [
      `${ANDROID}/cache/ImageManipulator/1.jpg`,
      `${ANDROID}/cache/VisionCamera_1.jpg`,
      'file:///storage/emulated/0/Android/data/br.app/files/image-1.jpg',
    ],
    kept: [`${ANDROID}/cache/ExponentAsset-1.ttf`, `${ANDROID}/cache/app/1.pdf`],
  },
  {
    os: 'ios' as const,
    document: `${IPHONE}/Documents`,
    cache: `${IPHONE}/Library/Caches`,
    left: [
      `${IPHONE}/Library/Caches/DocumentPicker/1.pdf`,
      `${IPHONE}/tmp/1.jpeg`,
      `${IPHONE}/tmp/br.app-Inbox/exame.pdf`,
    ],
    kept: [`${IPHONE}/Library/Caches/ExponentAsset-1.ttf`, `${IPHONE}/Library/Caches/app/1.pdf`],
  },
])('nothing temporary stays on $os, wherever a library left it', async (the) => {
  phone.os = the.os;
  jest.spyOn(Paths, 'document', 'get').mockReturnValue(new Directory(the.document));
  jest.spyOn(Paths, 'cache', 'get').mockReturnValue(new Directory(the.cache));
  const shared = await files.write('temporary', 'guia.pdf', new Uint8Array([1]));
  for (const uri of [...the.left, ...the.kept]) new File(uri).create({ intermediates: true });

  await files.clear('temporary');
  const exists = (uri: string) => new File(uri).exists;
  expect([shared, ...the.left].filter(exists)).toEqual([]);
  expect(the.kept.filter(exists)).toEqual(the.kept);
});

test('a download on a dead line ends, and leaves nothing should it come after all', async () => {
  let arrive = (_answer: never) => {};
  jest.mocked(fetch).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const download = files.download('https://site.example/a.pdf', 'documents', 'a.pdf');
  const outcome = expect(download).rejects.toMatchObject({ code: 'timeout' });
  phone.clock.advance(300_000);
  await outcome;
  expect(jest.mocked(fetch).mock.calls[0]?.[1]?.signal?.aborted).toBe(true);

  const bytes = new Uint8Array([1, 2]);
  const headers = new Headers();
  arrive({ ok: true, status: 200, headers, bytes: async () => bytes } as never);
  await new Promise(setImmediate);
  expect(await files.find('documents', 'a.pdf')).toBeUndefined();
  expect(await files.download('https://site.example/a.pdf', 'documents', 'a.pdf')).toEqual({
    status: 200,
    uri: await files.find('documents', 'a.pdf'),
  });
});

test('a file that has gone fails before it is sent', async () => {
  const uri = await files.write('temporary', 'guia.jpg', new Uint8Array([1]));
  const guia = { uri, name: 'guia.jpg', type: 'image/jpeg' };
  expect(await files.forUpload(guia)).toEqual(guia);
  await files.remove(uri);
  await expect(files.forUpload(guia)).rejects.toMatchObject({ code: 'failed' });
});
