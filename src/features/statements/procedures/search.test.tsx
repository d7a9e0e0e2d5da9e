/*
 * Tests the procedure search from the typed text to the calls, the rows and the busy button.
 * `openSearch` draws the button in the app and opens the window; `asked` and `rows` then read the
 * calls made and the results shown.
 */
import {
  act,
  advance,
  backend,
  currentRoute,
  fireEvent,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BuscaProcedimentos } from './BuscaProcedimentos';
import { isValidSearch } from './useSearch';

const CARD = '01000000000123458';
const LOOKUP = `/beneficiario/app/v1/simulacoes-coparticipacao/${CARD}/evento`;
const BOX = /^(Mínimo 5 letras|Informe 8 números)/;
const NO_RESULT = /^Não foi possível encontrar nenhum resultado\./;

const lookups = () => backend.log.filter(({ path }) => path.startsWith(LOOKUP));
const asked = () => lookups().map(({ path }) => path.slice(LOOKUP.length));
/**
 * Only texts that begin with eight digits and a dash count as rows, so hints and messages stay
 * out.
 */
const rows = () => screen.queryAllByText(/^\d{8} - /).map(({ children }) => children.join(''));
const isClosed = () => waitFor(() => expect(screen.queryByLabelText(BOX)).toBeNull());

async function openSearch(props: Partial<Parameters<typeof BuscaProcedimentos>[0]> = {}) {
  const field = <BuscaProcedimentos allowSearchDescription cartao={CARD} {...props} />;
  await renderApp(field, { as: 'marina', routes: ['Suporte'] });
  await press('BUSCAR');
}

it.each([
  ['hemo', true, false],
  ['hemog', true, true],
  ['  hemo  ', true, false],
  ['4030204', true, false],
  [' -4 vias', true, false],
  ['40302040', true, true],
  ['4.03.02.04', true, false],
  ['hemogra', false, false],
  ['hemogram', false, true],
])('"%s" with descriptions allowed: %s is searched: %s', (text, allowed, isValid) => {
  expect(isValidSearch(text, allowed)).toBe(isValid);
});

// "25 hidroxi" is long enough for a code but not all digits, so it goes to the descriptions. Where
// these are not allowed, even words go to the code's path.
it.each([
  [' 40302040 ', true, '/40302040'],
  ['4.03.02.04-0', true, '/40302040'],
  ['25 hidroxi', true, '/descricao/25%20hidroxi'],
  ['c/ tórax?#', true, '/descricao/c%2F%20t%C3%B3rax%3F%23'],
  ['hemograma', false, '/hemograma'],
])('"%s" with descriptions allowed: %s asks for %s', async (text, allowed, path) => {
  await openSearch({ allowSearchDescription: allowed });
  await type(BOX, text);
  await waitFor(() => expect(asked()).toEqual([path]));
});

it('asks once after a pause, and gives up each call that the typing overtakes', async () => {
  // Slow enough that both calls are still on their way when overtaken; the third gets the usual
  // answer.
  backend.answer({ method: 'GET', path: `${LOOKUP}/descricao/{texto}`, delay: 3000, times: 2 });
  await openSearch();
  await screen.findByLabelText(BOX);
  phone.clock.pause();
  for (const text of ['resso', 'resson']) {
    await type(BOX, text);
    // One millisecond short of the pause. Two such waits make 498, so a call would show if typing
    // did not start the pause anew.
    await advance(249);
  }
  await advance(1);
  await waitFor(() => expect(asked()).toEqual(['/descricao/resson']));

  // The end of the first call must leave the second one cancellable.
  await type(BOX, 'consulta');
  await advance(250);
  await waitFor(() => expect(asked()).toHaveLength(2));
  await type(BOX, 'glicose');
  expect(screen.getByLabelText('Carregando')).toBeTruthy();
  expect(screen.queryByText(NO_RESULT)).toBeNull();
  await advance(250);
  await waitFor(() => expect(rows()).toEqual(['40302040 - Glicose']));
  // The last call has ended by itself, so it carries no mark of being cancelled.
  expect(lookups().map(({ cancelled }) => cancelled)).toEqual([true, true, undefined]);

  // The old rows go at once, before any new call, because their answer belongs to the earlier
  // text.
  await type(BOX, 'glicosex');
  expect(rows()).toEqual([]);
});

it('tells of a failed search in its own words, and asks again at the search key', async () => {
  backend.answer({ method: 'GET', path: `${LOOKUP}/{codigo}`, status: 500 });
  await openSearch();
  await type(BOX, '40302040');
  await screen.findByText(NO_RESULT);
  // The lookup is quiet: no toast, and the member stays on the same screen.
  expect([currentRoute().name, toasts()]).toEqual(['Screen', []]);

  await act(async () => fireEvent(screen.getByLabelText(BOX), 'submitEditing'));
  await screen.findByText('40302040 - Glicose');
});

it('opens empty with the earlier choices, the newest first and each in its place', async () => {
  await openSearch();
  for (const text of ['glicose', 'mamografia', 'glicose']) {
    await type(BOX, text);
    await press(new RegExp(` - ${text}`, 'i'));
    await isClosed();
    await press('BUSCAR');
  }
  await screen.findByText(/^Utilize a busca acima para listar/);
  // Choosing "glicose" a second time neither repeats it nor moves it above the mammography.
  expect(rows()).toEqual(['40808033 - Mamografia bilateral', '40302040 - Glicose']);
});

it('is busy until its holder has dealt with the choice', async () => {
  let finish = () => {};
  // The promise stays open until the test calls `finish`, which keeps the button busy after the
  // window has closed.
  await openSearch({ onSelect: () => new Promise<void>((resolve) => (finish = resolve)) });
  await type(BOX, 'glicose');
  await press(/ - Glicose/);
  await isClosed();
  expect(screen.getByLabelText('BUSCAR')).toBeBusy();
  await act(async () => finish());
  expect(screen.getByLabelText('BUSCAR')).not.toBeBusy();
});
