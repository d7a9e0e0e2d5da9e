import { getDocumentAsync } from 'expo-document-picker';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { files } from '@/platform/files';
import { images } from '@/platform/images';
import { phone } from '@/platform/phone';
import { pickers } from './pickers.native';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

beforeEach(() => {
  phone.reset();
  jest.spyOn(files, 'size').mockResolvedValue(7);
  jest.spyOn(files, 'remove').mockResolvedValue();
  jest.spyOn(images, 'resize').mockImplementation(async (uri) => {
    return { uri: `small ${uri}`, name: '1.jpg', type: 'image/jpeg', width: 1, height: 1 };
  });
});

test('photos come from the files once Android’s gallery is dead, and any other failure is told', async () => {
  const dead = 'Attempting to launch an unregistered ActivityResultLauncher with contract';
  jest.mocked(launchImageLibraryAsync).mockRejectedValueOnce(new Error(dead));
  const file = { uri: 'file:///cache/DocumentPicker/1.png', name: 'guia.png', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [file] });
  expect(await pickers.choosePhoto()).toEqual({
    uri: `small ${file.uri}`,
    name: 'guia.jpg',
    type: 'image/jpeg',
    size: 7,
  });
  expect(jest.mocked(getDocumentAsync).mock.calls).toEqual([[{ type: 'image/*' }]]);

  jest.mocked(launchImageLibraryAsync).mockRejectedValueOnce(new Error('Failed to read'));
  await expect(pickers.choosePhoto()).rejects.toMatchObject({ code: 'failed' });
  expect(getDocumentAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['android', true],
  ['ios', false],
] as const)('on %s a picker that was closed answers at once: %s', async (os, isAtOnce) => {
  phone.os = os;
  phone.clock.pause();
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  const answered = jest.fn();
  const answer = pickers.choosePhoto().then(answered);
  await new Promise(setImmediate);
  expect(answered).toHaveBeenCalledTimes(isAtOnce ? 1 : 0);
  phone.clock.advance(600);
  await answer;
  expect(answered).toHaveBeenCalledWith(undefined);
});

test.each([
  ['IMG_1.HEIC', 'image/heic', { uri: 'small file:///1', name: 'IMG_1.jpg', type: 'image/jpeg' }],
  ['guia.png', 'image/png', { uri: 'file:///1', name: 'guia.png', type: 'image/png' }],
  ['foto.jpg', 'image/jpeg', { uri: 'small file:///1', name: 'foto.jpg' }, 9_000_000],
  ['tela.png', 'image/png', { uri: 'file:///1', name: 'tela.png' }, 9_000_000],
  ['laudo.pdf', 'application/pdf', { uri: 'file:///1', name: 'laudo.pdf' }, 9_000_000],
])(
  '%s from the files comes as the back end takes it',
  async (name, mimeType, expected, size = 7) => {
    phone.os = 'android';
    const file = { uri: 'file:///1', name, mimeType, size, lastModified: 0 };
    jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [file] });
    expect(await pickers.chooseFile(['image', 'pdf'])).toMatchObject(expected);
  },
);
