import { phone } from '@/platform/phone';
import { pickers } from '@/platform/pickers';

afterEach(() => phone.reset());

test('a picked photo becomes a JPEG, a picked file stays as it is', async () => {
  const image = new File(['12345'], 'Carteirinha.HEIC', { type: 'image/heic' });
  phone.answer('pickers.choosePhoto', image);
  expect(await pickers.choosePhoto()).toMatchObject({
    name: 'Carteirinha.jpg',
    type: 'image/jpeg',
  });
  phone.answer('pickers.chooseFile', image);
  expect(await pickers.chooseFile(['image', 'pdf'])).toMatchObject({
    uri: expect.stringMatching(/\.HEIC$/),
    name: 'Carteirinha.HEIC',
    type: 'image/heic',
    size: 5,
  });
});

test('giving up is no answer, a refused camera is an error', async () => {
  phone.answer('pickers.chooseFile', undefined);
  expect(await pickers.chooseFile(['pdf'])).toBeUndefined();
  phone.set({ permissions: { camera: 'blocked' } });
  await expect(pickers.takePhoto()).rejects.toMatchObject({ code: 'denied' });
});
