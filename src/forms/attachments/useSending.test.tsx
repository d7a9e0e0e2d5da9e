import { apiClient, service } from '@/core/http';
import { signOut } from '@/core/session';
import { files } from '@/platform/files';
import {
  act,
  advance,
  backend,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { Text } from '@/ui/Text';
import { Form } from '../Form';
import { type ArquivoEnvio, postAnexo } from './postAnexo';
import { existing, useSending } from './useSending';

const FILES = '/pedidos/{id}/anexos';
const END = '/pedidos/{id}/conclusao';

interface Pedido {
  id: number;
}

const upload = service(FILES, (url, file: ArquivoEnvio, isLast: boolean, { id }: Pedido) =>
  postAnexo<{ ok: boolean }>({ url, vars: { id } }, file, isLast, { ifLost: 'unknown' }),
);
const finish = service(END, (url, { id }: Pedido) =>
  apiClient.post<{ texto: string }>({ url, vars: { id } }, { ifLost: 'again' }),
);

function Sender({ uris, onSent }: { uris: string[]; onSent: (texto?: string) => void }) {
  const { send, notice, uploader } = useSending({
    create: existing<Pedido>,
    upload,
    finish,
    done: (_, answer) => onSent(answer?.texto),
  });
  const attachments = uris.map((uri) => ({ uri }));
  return (
    <>
      <Text onPress={() => send({ id: 7 }, attachments)}>Enviar</Text>
      {notice}
      {uploader}
    </>
  );
}

it('tries only the last step again once all files are there, and hands its answer on', async () => {
  const told = jest.fn();
  const uris = await Promise.all(
    ['a.jpg', 'b.jpg'].map((name) => files.write('temporary', name, new Uint8Array([1]))),
  );
  backend.answer({ method: 'POST', path: FILES, body: { ok: true }, times: 2 });
  const refusal = { errorCode: 'PED-1', errorMessage: 'Ainda não.' };
  backend.answer({ method: 'POST', path: END, status: 422, body: refusal });
  backend.answer({ method: 'POST', path: END, body: { texto: 'concluído' } });
  await renderApp(<Sender onSent={told} uris={uris} />);

  await press('Enviar');
  await screen.findByText(/Já recebemos 2 anexos/);
  expect(told).not.toHaveBeenCalled();
  await press('Enviar');
  await waitFor(() => expect(told).toHaveBeenCalledWith('concluído'));
  const paths = backend.log.map(({ path }) => path.split('/').at(-1));
  expect(paths).toEqual(['anexos', 'anexos', 'conclusao', 'conclusao']);
});

it('promises to go on only while the form around it is as it was sent', async () => {
  backend.answer({ method: 'POST', path: END, status: 422 });
  await renderApp(
    <Form campos={[{ type: 'text', field: 'mensagem', props: { label: 'Mensagem' } }]}>
      <Sender onSent={jest.fn()} uris={[]} />
    </Form>,
  );
  await press('Enviar');
  await screen.findByText(/continuar de onde parou/);
  await type('Mensagem', 'Corrigida');
  await screen.findByText('O envio não foi concluído. Envie novamente.');
});

it('sends nothing more for a member who has signed out before the next file', async () => {
  const uri = await files.write('app', 'a.jpg', new Uint8Array([1]));
  await renderApp(<Sender onSent={jest.fn()} uris={[uri]} />, { as: 'marina' });
  // The first file leaves after a moment, which a busy machine takes to press.
  phone.clock.pause();
  await press('Enviar');
  await act(signOut);
  await advance(1000);
  expect(backend.log.filter(({ path }) => path.startsWith('/pedidos'))).toEqual([]);
  expect(toasts()).toEqual([]);
});
