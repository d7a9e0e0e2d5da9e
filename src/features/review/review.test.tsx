import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  backend,
  currentRoute,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { AvaliarModal } from './AvaliarModal';
import { mayAsk } from './mayAsk';

const CODE = 'ben_cartao_virtual';
const DAY = 24 * 60 * 60 * 1000;

const shown = () => screen.queryByText('Avalie sua experiência');
const reviews = () =>
  backend.log.filter(({ method, path }) => method + path === 'POST/singular/app/v1/feedback');
const sheet = () =>
  renderApp(<AvaliarModal funcionalidade={CODE} />, { as: 'marina', routes: ['Suporte'] });

it.each([
  ['what was used', 'true', undefined, true],
  ['what was never used', undefined, undefined, false],
  ['what was put off 6 days ago', 'true', 6, false],
  ['what was put off 7 days ago', 'true', 7, true],
])('asks about %s: %s, %s, %s', async (_, used, daysAgo, asks) => {
  if (used) await storage.set(`REVIEW_PERMISSION_${CODE}`, used);
  if (daysAgo) {
    const time = new Date(clock.now() - daysAgo * DAY - 1000).toISOString();
    await storage.set('REVIEW_PROMPT_DISMISS', time);
  }
  await sheet();
  await advance(1000);
  if (asks) await waitFor(() => expect(shown()).toBeTruthy());
  else expect(shown()).toBeNull();
});

it('sends good stars at once and leads to the store', async () => {
  await storage.set(`REVIEW_PERMISSION_${CODE}`, 'true');
  await sheet();
  await screen.findByText('Avalie sua experiência');
  await press('4 estrelas');
  await press('Confirmar');
  await press('1 estrela');
  expect(screen.getByLabelText('4 estrelas')).toBeChecked();
  await press('Avaliar na Play Store');

  expect(reviews()).toMatchObject([{ body: { nota: 4, dificuldade: [], opiniao: '' } }]);
  expect(phone.calls('links.open')[0]?.args[0]).toMatch(/^market:\/\/details\?id=/);
  await waitFor(() => expect(shown()).toBeNull());
});

it('asks what was hard before it sends few stars, and keeps the text when sending fails', async () => {
  await storage.set(`REVIEW_PERMISSION_${CODE}`, 'true');
  await sheet();
  await screen.findByText('Avalie sua experiência');
  await press('2 estrelas');
  await press('Confirmar');
  expect(reviews()).toEqual([]);

  backend.answer({ method: 'POST', path: '/singular/app/v1/feedback', status: 500 });
  await press('Erro');
  await press('Suporte');
  await type('Encontrou dificuldades? Mande uma mensagem', 'Não achei o boleto');
  await press('Enviar avaliação');
  await waitFor(() => expect(reviews()).toHaveLength(1));
  expect(toasts()).toEqual(['Não foi possível enviar sua avaliação, tente novamente']);
  expect(currentRoute().name).toBe('Screen');
  await press('Enviar avaliação');
  await waitFor(() => expect(shown()).toBeNull());
  expect(reviews().at(-1)).toMatchObject({
    body: { nota: 2, dificuldade: ['Suporte', 'Erro'], opiniao: 'Não achei o boleto' },
  });
});

it('stays through the back key, and is put off by its own link', async () => {
  await storage.set(`REVIEW_PERMISSION_${CODE}`, 'true');
  await sheet();
  await screen.findByText('Avalie sua experiência');
  await act(async () => phone.emit('appEvents.onBack'));
  await advance(1000);
  await press('Avaliar depois');
  await waitFor(() => expect(shown()).toBeNull());
  expect(await mayAsk(CODE)).toBe(false);
});

it('rates the whole app on a page of its own, which closes at the end', async () => {
  await renderApp('AvaliarApp', { as: 'marina' });
  await press('5 estrelas');
  expect(screen.queryByText('Avaliar depois')).toBeNull();
  await press('Confirmar');
  await press('Avaliar na Play Store');
  await isAt('Home');
  expect(reviews()).toMatchObject([{ body: { funcionalidade: '', nota: 5 } }]);
});
