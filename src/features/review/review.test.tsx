import { View } from 'react-native';
import { limparAvaliacoes, markUsed } from '@/core/reviews';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import {
  advance,
  back,
  backend,
  currentRoute,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { occupyScreen } from '@/ui/kit/useTurn';
import { AvaliarModal } from './AvaliarModal';
import { mayAsk } from './mayAsk';

const CODE = 'ben_cartao_virtual';
const DAY = 24 * 60 * 60 * 1000;

const shown = () => screen.queryByText('Avalie sua experiência', { includeHiddenElements: true });
const reviews = () =>
  backend.log.filter(({ method, path }) => method + path === 'POST/singular/app/v1/feedback');
const events = () =>
  phone
    .calls('analytics.event')
    .map(({ args }) => args)
    .filter(([name]) => /^avaliacao/.test(String(name)));
const sheet = () =>
  renderApp(<AvaliarModal funcionalidade={CODE} />, { as: 'marina', routes: ['Suporte'] });

async function openSheet() {
  await markUsed(CODE);
  await sheet();
  await advance(1000);
  await screen.findByText('Avalie sua experiência');
}

const putOffAt = (time: string) => storage.set('REVIEW_PROMPT_DISMISS', time);
const daysAgo = (days: number) => new Date(clock.now() - days * DAY).toISOString();
const allow = (ok: boolean) =>
  backend.answer({
    method: 'GET',
    path: `/singular/app/v1/feedback/BENEFICIARIO/${CODE}`,
    body: { ok },
  });

it.each([
  ['was used', true, () => {}],
  ['is not said to be used', false, () => storage.set(`REVIEW_PERMISSION_${CODE}`, '1')],
  ['was put off almost 7 days ago', false, () => putOffAt(daysAgo(6.9))],
  ['was put off 7 days ago', true, () => putOffAt(daysAgo(7))],
  ['was put off at no date', true, () => putOffAt('ontem')],
  ['the back end wants no review of', false, () => allow(false)],
  ['the member before has used', false, limparAvaliacoes],
])('asks about what %s: %s', async (_, asks, prepare) => {
  await renderApp(<View />, { as: 'marina' });
  await markUsed(CODE);
  await prepare();
  expect(await mayAsk(CODE)).toBe(asks);
});

it('waits for another dialog, and gives way to a page that opens over its own', async () => {
  const leave = occupyScreen();
  await markUsed(CODE);
  await sheet();
  await waitFor(() => expect(backend.log.at(-1)?.path).toContain('/feedback/'));
  await advance(1000);
  expect(shown()).toBeNull();
  leave();
  await advance(1000);
  expect(shown()).toBeTruthy();
  expect(events()).toEqual([['avaliacao_prompt', { funcionalidade: CODE }]]);

  await open('Suporte');
  await isAt('Suporte');
  await advance(1000);
  await waitFor(() => expect(shown()).toBeNull());
});

it('sends good stars at once and leads to the store', async () => {
  await openSheet();
  await press('4 estrelas');
  await press('Confirmar');
  await press('1 estrela');
  expect(screen.getByLabelText('4 estrelas')).toBeChecked();
  await press('Avaliar na Play Store');

  expect(reviews().map(({ body }) => body)).toEqual([
    {
      funcionalidade: CODE,
      nota: 4,
      opiniao: '',
      dificuldade: [],
      app: 'BENEFICIARIO',
      email: 'marina@example.com',
      codigoSingular: '0100',
      plataforma: 'android',
      modeloAparelho: 'Pixel 8',
      fabricante: 'Google',
      versaoApp: device.appVersion,
    },
  ]);
  expect(events().at(-1)).toEqual(['avaliacao_store', { funcionalidade: CODE }]);
  expect(phone.calls('links.open')[0]?.args[0]).toMatch(/^market:\/\/details\?id=/);
  await waitFor(() => expect(shown()).toBeNull());
});

it('asks what was hard before it sends few stars, and keeps the text when sending fails', async () => {
  await openSheet();
  await press('2 estrelas');
  await press('Confirmar');
  expect(reviews()).toEqual([]);

  backend.answer({ method: 'POST', path: '/singular/app/v1/feedback', body: { ok: false } });
  await press('Erro');
  await press('Suporte');
  await type('Encontrou dificuldades? Mande uma mensagem', 'Não achei o boleto');
  await press('Enviar avaliação');
  await waitFor(() => expect(reviews()).toHaveLength(1));
  expect(toasts()).toEqual(['Não foi possível enviar sua avaliação, tente novamente']);
  expect(currentRoute().name).toBe('Screen');
  loseAnswer(/feedback$/);
  allow(true);
  await press('Enviar avaliação');
  await waitFor(() => expect(toasts()).toContainEqual(expect.stringMatching(/^Não sabemos/)));
  await press('Enviar avaliação');
  await waitFor(() => expect(shown()).toBeNull());
  expect(reviews().at(-1)).toMatchObject({
    body: { nota: 2, dificuldade: ['Suporte', 'Erro'], opiniao: 'Não achei o boleto' },
  });
});

it('counts as sent, though the answer is lost, once the question is not asked any more', async () => {
  await openSheet();
  loseAnswer(/feedback$/);
  await press('4 estrelas');
  await press('Confirmar');
  await screen.findByText('Avaliar na Play Store');
  expect(reviews()).toHaveLength(1);
  expect(toasts()).toEqual([]);
});

it('stays through the back key, and is put off by its own link', async () => {
  await openSheet();
  await back();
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
