import { getState } from '@/core/store';
import {
  act,
  back,
  backend,
  holdChanges,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';

const LIST = '/zelora/app/v3/orientacoes-saude';
const WALKING = /^Caminhe mais/;

const unread = () => screen.getAllByText('não lido').length;
const asked = (path: RegExp) => backend.log.filter((call) => path.test(call.path));
const refuse = (method: string, path: string, times = 1, delay = 0) =>
  backend.answer({ method, path, status: 500, times, delay });

it('marks an orientation as read once the back end has, and announces the points', async () => {
  refuse('POST', `${LIST}/9401/lido`, 2);
  await renderApp('Orientacoes', { as: 'marina' });
  await press(WALKING);
  await screen.findByText(/^Trinta minutos/);
  expect(screen.getByText('Fonte: Ministério da Saúde.')).toBeVisible();
  await back();
  expect([unread(), getState().gamificationToast.visible]).toEqual([2, false]);

  await press(WALKING);
  await press('acessar fonte');
  expect(phone.calls('links.open').at(-1)?.args[0]).toBe('https://saude.example/caminhada');
  await back();
  await waitFor(() => expect(unread()).toBe(1));
  expect(getState().gamificationToast).toEqual({ points: 10, visible: true });
});

it('lists them while a reading is on its way, and hears of it once it has arrived', async () => {
  await renderApp('Orientacoes', { as: 'marina' });
  const release = holdChanges(/lido$/);
  await press(WALKING);
  await back();
  await back();
  await open('Orientacoes');
  await screen.findByText(WALKING);
  expect(unread()).toBe(2);
  await release();
  await waitFor(() => expect(unread()).toBe(1));
});

it('opens the orientation that a notification names, once, wherever it stands on the first page', async () => {
  await renderApp(undefined, { as: 'marina' });
  const data = { page: 'ORIENTACAO_SAUDE', id: '8410', idNotificacao: '1' };
  await act(async () => void phone.emit('push.onOpened', data));
  await isAt('DetalhesOrientacao');
  await screen.findByText(/^Cuide dos dentes: /);
  await back();
  await isAt('Orientacoes');
});

it.each([0, 300])('tells a list that failed after %d ms from one without any', async (delay) => {
  // It asks once more by itself, when what is due has been sent: maybe before the first answer.
  refuse('GET', LIST, 2, delay);
  await renderApp('Orientacoes', { as: 'joao' });
  await isAt('Suporte');
  await back();
  expect(screen.queryByText('Nenhuma orientação de saúde encontrada')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Nenhuma orientação de saúde encontrada');
  await waitFor(() => expect(asked(/gerar-aplicacoes$/)).toHaveLength(1));
});

it('shows one that slips to the next page once, and one that was sent twice as often, each read by itself', async () => {
  const sent = (idAplicacaoConteudoPessoa: number, lido = false) => ({
    id: 1,
    idAplicacaoConteudoPessoa,
    titulo: `Envio ${idAplicacaoConteudoPessoa}`,
    lido,
  });
  const answer = (...lists: object[][]) => {
    for (const list of lists)
      backend.answer({ method: 'GET', path: LIST, body: { list, totalPages: 2 } });
  };
  answer([sent(1), sent(2)], [sent(2), sent(3)]);
  // Nothing new is sent, after which it would ask anew.
  refuse('POST', `${LIST}/gerar-aplicacoes`, 2);
  await renderApp('Orientacoes', { as: 'joao' });
  await screen.findByText('Envio 3');
  expect(screen.getAllByText(/^Envio/)).toHaveLength(3);
  backend.answer({ method: 'POST', path: `${LIST}/2/lido`, body: {} });
  answer([sent(1), sent(2, true)], [sent(2, true), sent(3)]);
  await press(/^Envio 2/);
  await back();
  await waitFor(() => expect(unread()).toBe(2));
});
