import { getState } from '@/core/store';
import {
  act,
  back,
  backend,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  type,
  waitFor,
} from '@/testing';

const MARINA = 501;
const VACCINE = /^Não lida, Vacina da gripe/;
const QUESTION = 'Como você avalia essa campanha?';

const calls = (path: RegExp) => backend.log.filter((call) => path.test(call.path));
const counts = (unread: number) => waitFor(() => expect(getState().badge.ben_noticia).toBe(unread));
const shownPage = () => JSON.stringify(phone.calls('webPage.load').at(-1)?.args);
const refuse = (method: string, path: string) => backend.answer({ method, path, status: 500 });

const openDetail = (params: object) =>
  renderApp('Noticias', { as: 'marina', params: { screen: 'DetalhesNoticia', params } });

async function leaveSupport() {
  await isAt('Suporte');
  await back();
}

it('shows an item with its picture and counts it as read', async () => {
  await renderApp('Noticias', { as: 'marina', home: true });
  await counts(2);
  await press(VACCINE);
  await waitFor(() => expect(shownPage()).toMatch(/data:image\/png;base64,.*Saúde.*Quem deve/));
  expect(calls(/vacina\.png/)).toMatchObject([
    { path: '/singular/imagens/vacina.png', credential: MARINA },
  ]);
  await counts(1);
  await press('Voltar');
  await screen.findByLabelText(/^Vacina da gripe: veja/);
});

it('marks all as read only when the back end took it', async () => {
  const path = '/noticia/app/v1/noticias/Beneficiario/ler-todas';
  backend.answer({ method: 'POST', path, status: 500, times: 2 });
  await renderApp('Noticias', { as: 'marina', home: true });
  await counts(2);
  await press('Marcar todas como lida');
  await leaveSupport();
  await screen.findByLabelText(VACCINE);
  await counts(2);

  await press('Marcar todas como lida');
  await counts(0);
  expect(screen.queryByLabelText(/^Não lida/)).toBeNull();
});

it("gives a visitor the visitors' list", async () => {
  backend.change(MARINA, { record: { visitante: true } });
  await renderApp('Noticias', { as: 'marina' });
  await screen.findByLabelText(VACCINE);
  expect(calls(/Beneficiario$/).map(({ path }) => path)).toEqual([
    '/noticia/visitante/v1/noticias/app/Beneficiario',
  ]);
});

it('tells of the banner, offers a second try, and does without a picture that fails', async () => {
  refuse('GET', '/noticia/app/v1/noticias/5');
  refuse('GET', '/singular/imagens/vacina.png');
  await openDetail({ id: 5, idBanner: 9 });
  await leaveSupport();
  await screen.findByText('Não foi possível carregar a notícia.');
  await press('Tentar novamente');
  await waitFor(() => expect(shownPage()).toContain('Quem deve'));
  expect(shownPage()).not.toContain('<img');
  expect(calls(/noticias\/5$/).at(-1)?.query).toMatchObject({
    idBanner: '9',
    lat: expect.any(String),
    dispositivo: expect.stringContaining(' - '),
  });
});

it('shows the text in time where its picture is still on the way', async () => {
  const release = holdAnswers(/vacina\.png/);
  await openDetail({ id: 5 });
  await waitFor(() => expect(calls(/vacina\.png/)).toHaveLength(1));
  await act(async () => phone.clock.advance(8000));
  await waitFor(() => expect(shownPage()).toContain('Quem deve'));
  await release();
});

it('turns to the item that a notification names while another is open', async () => {
  await renderApp('Noticias', { as: 'marina' });
  await press(VACCINE);
  await screen.findByText(QUESTION);
  await act(async () => void phone.emit('push.onOpened', { page: 'NoticiaPage', id: '8' }));
  await waitFor(() => expect(shownPage()).toContain('0800 765 4321'));
  // That one may be neither rated nor shared.
  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
});

it('keeps a rating and its comment until the back end has taken them', async () => {
  refuse('POST', '/singular/app/v1/noticias/avaliacao/5');
  await openDetail({ id: 5 });
  await press('Enviar');
  await press('2 estrelas');
  await type(/^O que te motivou/, 'Curta');
  await press('5 estrelas');
  expect(screen.queryByText(/^O que te motivou/)).toBeNull();
  await press('Enviar');
  await leaveSupport();
  await press('Enviar');
  await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
  const rating = { nota: 5, comentario: 'Curta' };
  expect(calls(/noticias\/avaliacao/).map(({ body }) => body)).toEqual([rating, rating]);
});

it('shares title, text and picture, and has that counted', async () => {
  await openDetail({ id: 7 });
  await press('Compartilhar');
  await waitFor(() => expect(calls(/compartilhamento\/7/)).toHaveLength(1));
  expect(phone.calls('share.open')[0]?.args).toMatchObject([
    {
      title: 'Caminhada da família no parque',
      message: expect.stringMatching(/^Venha caminhar.*todos\.$/),
      file: { type: 'image/jpeg' },
    },
  ]);
});
