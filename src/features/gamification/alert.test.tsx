import { dispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  backend,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { setTourCompleted } from './tour/slice';
import { limparGamificacao, saveUltimaAfericao } from './ultimaAfericao';

const ALERT = 'Cuidado!';
const RUI = 777;
const hoursAgo = (hours: number) => new Date(clock.now() - hours * 3_600_000);

/** Marina has been through the tour, and measured something so long ago. */
async function begin(hours?: number) {
  const dataUltimaAfericao = hours && hoursAgo(hours).toISOString();
  backend.answer({
    method: 'GET',
    path: '/zelora/app/v1/gamificacao/progresso',
    body: { apelido: 'Mari', dataUltimaAfericao },
    times: 9,
  });
  await renderApp(undefined, { as: 'marina' });
  await act(async () => void dispatch(setTourCompleted()));
}

async function openGame() {
  await open('Gamificacao');
  await screen.findByText('Mari');
  await advance(1000);
}

async function answerAt(date: Date) {
  const now = clock.date();
  phone.clock.set(date);
  await saveUltimaAfericao();
  phone.clock.set(now);
}

it.each([
  [true, 30, undefined],
  [true, 30, 25],
  [false, 30, 10],
  [false, 23.9, undefined],
  [false, undefined, undefined],
])('warns: %s, measured %s and answered %s hours ago', async (warns, measured, answered) => {
  await begin(measured);
  if (answered) await answerAt(hoursAgo(answered));
  await openGame();
  if (warns) expect(await screen.findByText(ALERT)).toBeOnTheScreen();
  else expect(screen.queryByText(ALERT)).toBeNull();
});

it('is answered for one person, who may measure at once', async () => {
  await begin(30);
  await openGame();
  await press('Realizar aferição');
  await isAt('Medicoes');

  await open('Perfil');
  await press('Trocar');
  await press('Contrato 222');
  await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(RUI));
  await waitFor(() => expect(getState().authLoading).toBe(false));
  await openGame();
  await screen.findByText(ALERT);
  expect(screen.queryByText('Fechar tutorial')).toBeNull();
  await press('Entendido');
  await waitFor(() => expect(screen.queryByText(ALERT)).toBeNull());

  const answers = async () => (await storage.keys()).filter((key) => /^gamificacao/.test(key));
  expect(await answers()).toHaveLength(2);
  await limparGamificacao();
  expect(await answers()).toEqual([]);
});
