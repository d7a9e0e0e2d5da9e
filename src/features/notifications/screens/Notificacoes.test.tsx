import { getState } from '@/core/store';
import { backend, currentRoute, isAt, press, renderApp, screen, waitFor } from '@/testing';
import { Notificacoes } from './Notificacoes';

const LIST = '/notificacao-push/app/v1/notificacao-push/beneficiario';
const answer = (body: object[]) => backend.answer({ method: 'GET', path: LIST, body });
const unread = () => getState().badge.notificacoes;

it('leads from the bell to a notice, which counts as read once', async () => {
  await renderApp('Home', { as: 'marina' });
  await press('Notificações, há novidades');
  await screen.findByLabelText('Não lidas: 3');

  for (let visit = 0; visit < 2; visit++) {
    await press('Mantenha seu cartão à mão');
    await screen.findByText(/Na recepção, abra o cartão/);
    await press('Voltar');
    await isAt('Notificacoes');
  }
  expect(unread()).toBe(2);
  expect(screen.getAllByLabelText('Não lida')).toHaveLength(2);
  await waitFor(() => expect(backend.log.map(({ path }) => path)).toContain(`${LIST}/lida/303`));
});

it('lists only what the member can use, and nothing twice', async () => {
  const codes = [
    null,
    'NOTICIA',
    'NOTICIA',
    'BOLETO_INADIMPLENCIA',
    'CONFIRMACAO_IDENTIDADE',
    'DESCONHECIDO',
  ];
  answer(codes.map((code) => ({ id: code, titulo: `Aviso ${code}`, funcionalidadePush: code })));
  await renderApp('Notificacoes', { as: 'marina' });

  const listed = await screen.findAllByText(/^Aviso/);
  expect(listed.map(({ props }) => props.children)).toEqual(['Aviso null', 'Aviso NOTICIA']);
});

it.each([
  ['NOTICIA', 'Noticias', { screen: 'DetalhesNoticia', params: { id: 5 } }],
  ['CAMPANHA_INSTITUCIONAL', 'Campanhas', { params: { id: 5, tipoLeitura: 1 } }],
  ['NOTIFICACAO', 'NotificacaoPage', { id: 5, titulo: 'Aviso', mensagem: 'Leia' }],
])('opens the screen of a %s', async (funcionalidadePush, name, params) => {
  answer([{ id: 1, titulo: 'Aviso', mensagem: 'Leia', funcionalidadePush, params: { id: 5 } }]);
  await renderApp(<Notificacoes />, { as: 'marina', routes: [name as never] });
  await press('Aviso');
  expect(currentRoute()).toMatchObject({ name, params });
});

it('does not call a list empty that did not come', async () => {
  backend.answer({ method: 'GET', path: LIST, status: 500 });
  answer([]);
  await renderApp(<Notificacoes />, { as: 'marina' });
  await press('Tentar novamente');
  expect(await screen.findByText('Você não possui nenhuma notificação no momento.')).toBeVisible();
});
