import { files } from '@/platform/files';
import { deleteList, verifyFile } from './keptCopies';

it('finds and deletes the copies that the phone keeps of attachments', async () => {
  const anexo = { id: 31, nome: 'Raio X.final.png' };
  expect(await verifyFile(anexo)).toBeUndefined();
  const image = await files.write('app', '31.png', new Uint8Array([1]));
  expect(await verifyFile(anexo)).toBe(image);

  await deleteList([
    { ...anexo, image },
    { ...anexo, id: 32, data: ' ' },
  ]);
  expect(await verifyFile(anexo)).toBeUndefined();
});
