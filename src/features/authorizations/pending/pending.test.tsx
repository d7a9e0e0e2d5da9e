import { ScreenStackItem } from 'react-native-screens';
import {
  act,
  back,
  backend,
  currentRoute,
  fireEvent,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { AutorizacaoStack } from '../AutorizacaoStack';
import { guias } from '../topics';

const PENDING = '/autorizacao/app/v1/pendencias';
const SUCCESS = 'As fotos foram enviadas com sucesso!';

const uploads = () =>
  backend.log.filter(({ method, path }) => method === 'POST' && path.includes(PENDING));

/** As the detail of a request opens it: without the list of authorizations beneath. */
const openPending = (autorizacao: object) =>
  renderApp(<AutorizacaoStack />, {
    as: 'marina',
    params: { screen: 'AutorizacaoPendenciaList', params: { autorizacao } },
    routes: ['LiberacaoGuia'],
  });

async function photograph(count: number) {
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await waitFor(() => expect(screen.getAllByLabelText(/^Remover/)).toHaveLength(count));
}

async function send() {
  await press('ENVIAR');
  await press('Confirmar');
}

beforeEach(() => backend.change(501, { record: { singular: { instrucoesEnvioFoto: '' } } }));

it('answers a pending item over a line that drops, and returns to a list that knows of it', async () => {
  await renderApp('Autorizacao', { as: 'marina' });
  await press(/5002/);
  await press(/Laudo médico/);
  await press('ENVIAR');
  expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);
  await photograph(1);
  await photograph(2);

  const path = `${PENDING}/900002/7`;
  backend.answer({ method: 'POST', path, delay: 1 });
  backend.answer({ method: 'POST', path, drop: true });
  await send();
  await isAt('Suporte');
  await press('Voltar');
  expect(screen.queryByText(SUCCESS)).toBeNull();
  await screen.findByText(/^O envio não foi concluído. Já recebemos 1 anexo./);

  await send();
  await screen.findByText('Acompanhe pelo protocolo 5002.');
  const parts = (file: RegExp, value: string) => [
    { name: 'contrato', value: '111' },
    { name: 'foto', file: expect.stringMatching(file) },
    { name: 'envioConcluido', value },
  ];
  expect(uploads().map(({ body }) => body)).toMatchObject([
    parts(/_0/, 'false'),
    parts(/_1/, 'true'),
    parts(/_1/, 'true'),
  ]);
  await press('Ok');
  await isAt('Autorizacao');
  expect(await screen.findByRole('button', { name: /5002/ })).toHaveTextContent(/^Em análise/);
});

it("makes an item of a dependant's authorization that has none, and returns to the requests", async () => {
  await openPending({
    autorizacao: '900006',
    numeroCartao: '01000000000678905',
    docsPendentes: 'Laudo',
    ultimaAtualizacao: '2027-02-01T10:00:00',
  });
  await screen.findByText('Atualização: 01/02/2027 às 10:00');
  await press('Pendente envio foto');
  await screen.findByText('Autorização para: Rui Prado');
  await photograph(1);
  await send();
  await press('Ok');
  await isAt('LiberacaoGuia');
  expect(uploads().map(({ path }) => path)).toEqual([expect.stringMatching(/pendencias\/900006$/)]);
  expect(currentRoute().params).toEqual({ screen: 'LiberacaoGuiaLista' });
});

it('does not know of a lost photo where no items are kept, and sends it again', async () => {
  backend.answer({ method: 'GET', path: `${PENDING}/900006`, body: [], times: 20 });
  await openPending({ autorizacao: '900006', numeroCartao: '01000000000678905' });
  await press('Pendente envio foto');
  await photograph(1);
  loseAnswer(/pendencias/);
  await send();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não sabemos se a foto/)]));
  await send();
  await screen.findByText(SUCCESS);
  expect(uploads()).toHaveLength(2);
});

it('takes no photos for an item that is settled, and hears of what has changed since', async () => {
  await openPending({ autorizacao: '900002' });
  await press(/Concluída/);
  const asked = () => backend.log.filter(({ path }) => path.includes(PENDING)).length;
  const before = asked();
  // It has no id to be found again by.
  await act(async () => guias.changed());
  await waitFor(() => expect(asked()).toBeGreaterThan(before));
  await screen.findByText('Recebemos o pedido. Agora só falta o laudo.');
  expect(screen.queryByText(/ENVIAR|ADICIONAR FOTO/)).toBeNull();

  await press('Voltar');
  await press(/Laudo médico/);
  await screen.findByText('ENVIAR');
  const body = [{ id: 7, situacao: 9, situacaoDesc: 'Em perícia' }];
  backend.answer({ method: 'GET', path: `${PENDING}/900002`, body, times: 2 });
  await act(async () => guias.changed());
  await screen.findByText(/Em perícia/);
  expect(screen.queryByText('ENVIAR')).toBeNull();
  await press('Voltar');
  await screen.findByText('Em perícia');
  expect(screen.queryByText(/Atualização/)).toBeNull();
});

it.each([
  ['in view', ['Home']],
  ['beneath another page', ['NoticiasPage', 'Home']],
])('asks before the way home closes photos %s', async (_, pages) => {
  await renderApp('Autorizacao', { as: 'marina' });
  await press(/5002/);
  await press(/Laudo médico/);
  await photograph(1);
  for (const page of pages) await act(async () => phone.emit('push.onOpened', { page }));
  await isAt('AutorizacaoPendencia');
  await press('Cancelar');
  await screen.findByLabelText(/^Remover/);

  phone.answer('alerts.show', 1);
  await act(async () => phone.emit('push.onOpened', { page: 'Home' }));
  await isAt('Home');
});

it('asks before photos are left behind, at the arrow and at the back key; no swipe takes them', async () => {
  const withoutSwipe = () =>
    screen
      .UNSAFE_getAllByType(ScreenStackItem)
      .filter(({ props }) => props.gestureEnabled === false).length;
  await openPending({ autorizacao: '900002' });
  await press(/Laudo médico/);
  expect(withoutSwipe()).toBe(0);
  await photograph(1);
  // Its own stack, and the one around that.
  expect(withoutSwipe()).toBe(2);
  await press('Voltar');
  await screen.findByText('Deseja voltar?');
  await press('Cancelar');
  expect(currentRoute().name).toBe('AutorizacaoPendencia');

  await back();
  await screen.findByText('Deseja voltar?');
  fireEvent.press(screen.getByText('Voltar'));
  await isAt('AutorizacaoPendenciaList');
  expect(withoutSwipe()).toBe(0);
});
