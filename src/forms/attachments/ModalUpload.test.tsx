import { createRef } from 'react';
import { service } from '@/core/http';
import { files } from '@/platform/files';
import { act, advance, backend, renderApp, screen, waitFor } from '@/testing';
import { ModalUpload, type ModalUploadHandle, toSend } from './ModalUpload';
import { type ArquivoEnvio, postAnexo } from './postAnexo';

const PATH = '/pedidos/{id}/anexos';
const send = service(PATH, (url, file: ArquivoEnvio, isLast: boolean, id: number) =>
  postAnexo<object>({ url, vars: { id } }, file, isLast, { ifLost: 'unknown' }),
);

const answer = (script: object) =>
  backend.answer({ method: 'POST', path: PATH, status: 200, body: {}, ...script });

/** The fields of each upload that reached the back end since the last look. */
function arrived() {
  const uploads = backend.log.filter(({ body }) => Array.isArray(body));
  backend.log = [];
  return uploads.map(({ body }) =>
    (body as { value?: string; file?: string }[]).map(({ value, file }) => value ?? file),
  );
}

const photo = (name: string) => files.write('temporary', name, new Uint8Array([1]));

async function openUploader() {
  const uploader = createRef<ModalUploadHandle<number, object>>();
  await renderApp(<ModalUpload ref={uploader} uploadFunction={send} />);

  /** Resolves to what the caller is told once the dialog has gone. */
  return async (uris: string[], id = 1) => {
    const told = jest.fn();
    // Not waited for: the dialog has to open meanwhile.
    act(() => void uploader.current?.upload(uris, told, () => told('failed'), id));
    await advance(250);
    await waitFor(() => expect(told).toHaveBeenCalled());
    expect(screen.queryByText(/Enviando anexo/)).not.toBeOnTheScreen();
    return told.mock.calls;
  };
}

it('sends file after file, stops where one fails, and goes on from there', async () => {
  const upload = await openUploader();
  const uris = await Promise.all(['a.jpg', 'b.PNG', 'c.pdf'].map(photo));

  answer({});
  answer({ drop: true });
  expect(await upload(uris)).toEqual([['failed']]);
  expect(arrived()).toEqual([
    ['foto_0.jpg', 'false'],
    ['foto_1.PNG', 'false'],
  ]);

  answer({});
  answer({ body: { ok: true } });
  expect(await upload(uris)).toEqual([[{ ok: true }]]);
  expect(arrived()).toEqual([
    ['foto_1.PNG', 'false'],
    ['foto_2.pdf', 'true'],
  ]);

  // What is sent once more after it worked is a sending of its own.
  answer({ times: 3 });
  await upload(uris);
  expect(arrived()).toHaveLength(3);
});

it('leaves out no file that the back end still needs', async () => {
  const upload = await openUploader();
  const [a, b, c] = await Promise.all(['a.jpg', 'b.jpg', 'c.jpg'].map(photo));
  const fail = async (thenTaken: number) => {
    answer({ times: 2 });
    answer({ status: 500 });
    await upload([a, b, c] as string[]);
    arrived();
    answer({ times: thenTaken });
  };

  // Without the file that failed, another one has to say that it is the last.
  await fail(1);
  await upload([a, b] as string[]);
  expect(arrived()).toEqual([['foto_1.jpg', 'true']]);

  await fail(2);
  await upload([a, b] as string[], 2);
  expect(arrived()).toHaveLength(2);

  await fail(1);
  await upload([b, c] as string[]);
  expect(arrived()).toEqual([['foto_1.jpg', 'true']]);
});

it('tells of a file that cannot be read any more', async () => {
  const upload = await openUploader();
  expect(await upload(['http://localhost:1/gone.jpg'])).toEqual([['failed']]);
  expect(screen.getByText(/Ocorreu um erro/)).toBeOnTheScreen();
});

it.each([
  [{ uri: 'file:///cache/foto.JPG' }, 'foto_4.JPG', 'image/jpeg'],
  [{ uri: 'file:///cache/foto.heic' }, 'foto_4.heic', 'image/png'],
  [{ uri: 'content://com.android.providers/media/12' }, 'foto_4.png', 'image/png'],
  [{ uri: 'blob:http://localhost:80/1-2#exame.pdf' }, 'foto_4.pdf', 'application/pdf'],
  [{ uri: 'a.png', name: 'EXAME.PDF', uploaded: true }, 'foto_4.PDF', 'application/pdf'],
  [{ uri: 'a.png', name: 'gato.gif', type: 'image/gif' }, 'foto_4.gif', 'application/pdf'],
  [{ uri: 'a.png', name: 'x.p/../df' }, 'foto_4.pdf', 'application/pdf'],
])('sends %j as %s', (anexo, name, type) => {
  expect(toSend(anexo, 4)).toEqual({ ...anexo, name, type });
});
