/*
 * Runs the app against a fake back end and checks when a member gets the record, the page that
 * asks for consent, or a failure. The user marina starts with a consent, caio without one. A test
 * sets special replies or holds them back before the step that asks for them, then looks at the
 * screen and at the number of requests. The function that holdAnswers returns lets the held
 * replies go, so the state in between can be checked.
 */
import { DAY, HOUR } from '@/core/util/durations';
import { RefreshControl } from '@/platform/refreshControl';
import {
  act,
  advance,
  away,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  pull,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';

const RES = '/res/app/v1';
const REFRESH = `${RES}/registros/atualizar-dados-clinicos`;
const MARINA = 501;

const refusal = { errorCode: 'RES-9', errorMessage: 'O registro está em manutenção.' };

/**
 * Counts by the exact path, whatever the method, so a request for status/cache does not count as
 * one for status.
 */
const asked = (path: string) => backend.log.filter((request) => request.path === path).length;

const keptYes = { method: 'GET', path: `${RES}/status/cache`, body: { statusConsentimento: true } };

/**
 * A tab label that only the record has, and below it the heading of the consent page, tell the two
 * states apart.
 */
const seesTheRecord = () => screen.findByText('Listagem');
const isAskedToConsent = () => screen.findByText('O que é?');

/**
 * Needs the consent page with the box still unticked. After a refused consent the tick stays, so a
 * second attempt presses "Aceitar" without ticking again.
 */
async function consent() {
  await press('Habilitar acesso');
  await press('Li e aceito os termos acima');
  await press('Aceitar');
}

/**
 * The first press opens the modal from the header, the second hits the switch inside it.
 */
async function withdraw() {
  await press('Habilitado');
  await press('Habilitar acesso');
}

// On the first days of a year its list is still empty.
beforeEach(() => phone.clock.set(new Date(2027, 2, 10)));

it('trusts a kept yes, and shows the record once it is up to date', async () => {
  const release = holdAnswers(/atualizar-dados-clinicos/);
  await renderApp('Res', { as: 'marina' });
  await waitFor(() => expect(asked(REFRESH)).toBe(1));
  expect(screen.queryByText('Listagem')).toBeNull();

  await release();
  await seesTheRecord();
  expect(
    screen.getByText(/^ÚLTIMA ATUALIZAÇÃO FEITA EM \d\d\/\d\d\/\d{4} ÀS \d\d:\d\d$/),
  ).toBeVisible();
});

it('closes the record where a kept yes has been taken back, and leaves it open where nobody knows', async () => {
  const release = holdAnswers(/status$/);
  backend.answer(keptYes);
  await renderApp('Res', { as: 'caio' });
  await seesTheRecord();
  await release();
  await consent();
  await seesTheRecord();

  await back();
  backend.answer({ method: 'GET', path: `${RES}/status`, status: 500 });
  await open('Res');
  await seesTheRecord();
  await waitFor(() => expect(asked(`${RES}/status`)).toBe(3));
  expect([currentRoute().name, screen.queryByText(/^Não foi possível/)]).toEqual(['Res', null]);
});

it('leaves the record open where the live status has no term to accept anew', async () => {
  backend.answer(keptYes);
  backend.answer({ method: 'GET', path: `${RES}/status`, body: { statusConsentimento: false } });
  await renderApp('Res', { as: 'marina' });
  await seesTheRecord();
  await waitFor(() => expect(asked(`${RES}/status`)).toBe(1));
  // Leaves time for a late change: the live no must neither close the record nor have the cached
  // status asked for again.
  await advance(1000);
  expect(screen.getByText('Listagem')).toBeVisible();
  expect(asked(`${RES}/status/cache`)).toBe(1);
});

it('closes the switch that would take a consent back once another phone has done so', async () => {
  backend.answer(keptYes);
  await renderApp('Res', { as: 'marina' });
  await press('Habilitado');
  await screen.findByText('Habilitar acesso');
  const body = { statusConsentimento: false, termoBase64Texto: 'VGVybW8=' };
  backend.answer({ method: 'GET', path: `${RES}/status/cache`, body });
  backend.answer({ method: 'GET', path: `${RES}/status`, body });
  await away(2 * HOUR);
  await isAskedToConsent();
  // The consent page and the modal each draw a card with this text. Finding it once means that the
  // modal has closed and only the page is left.
  await waitFor(() => expect(screen.getAllByText('Habilitar acesso')).toHaveLength(1));
});

it.each([
  ['opening', 'marina', async () => {}],
  ['consenting', 'caio', consent],
])(
  'waits a few seconds at most on %s, and shows what is new once it is there',
  async (_, as, go) => {
    const release = holdAnswers(/atualizar-dados-clinicos/);
    await renderApp('Res', { as });
    await go();
    await waitFor(() => expect(asked(REFRESH)).toBe(1));
    // The refresh is still held back here, so the record opens with what there is and asks for its
    // list once. The release then brings the second request.
    await advance(3000);
    await seesTheRecord();
    await waitFor(() => expect(asked(`${RES}/registros`)).toBe(1));
    await release();
    await waitFor(() => expect(asked(`${RES}/registros`)).toBe(2));
  },
);

it('shows what is new to who comes back the next day, also if it is there at once', async () => {
  // Two days, in seconds, so that it outlasts the one day spent away below.
  backend.change(501, { expiresIn: (2 * DAY) / 1000 });
  await renderApp('Res', { as: 'marina' });
  await screen.findAllByText(/^REALIZADO ÀS/);
  const release = holdAnswers(/atualizar-dados-clinicos/);
  await away(DAY);
  // Coming back starts a second refresh and asks for the list at once, before that refresh has
  // answered. Its release brings the third request for the list.
  await waitFor(() => expect([asked(REFRESH), asked(`${RES}/registros`)]).toEqual([2, 2]));
  await release();
  await waitFor(() => expect(asked(`${RES}/registros`)).toBe(3));
});

it('has the tab in view loaded anew by a pull, however that ends', async () => {
  const list = `${RES}/registros`;
  const isLoading = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  await renderApp('Res', { as: 'marina' });
  await screen.findAllByText(/^REALIZADO ÀS/);

  // The question mark keeps the hold to the list with its query; the path of the refresh goes on
  // with a slash and is not caught.
  const release = holdAnswers(/registros\?/);
  await pull();
  await waitFor(() => expect(isLoading()).toBe(true));
  await release();
  await waitFor(() => expect(isLoading()).toBe(false));

  backend.answer({ method: 'GET', path: list, status: 500 });
  await pull();
  await isAt('Suporte');
  await back();
  await waitFor(() => expect(isLoading()).toBe(false));
  // Three lists: the opening, the pull that worked and the one that failed. The refresh stays at
  // one, as a pull does not ask for it.
  expect([asked(list), asked(REFRESH)]).toEqual([3, 1]);
});

it('gives the consent after its term, and takes it back for good', async () => {
  await renderApp('Res', { as: 'caio' });
  await isAskedToConsent();
  expect(screen.queryByText('Habilitado')).toBeNull();

  await press('Habilitar acesso');
  await press('Aceitar');
  expect(asked(`${RES}/autorizar`)).toBe(0);
  await press('Li e aceito os termos acima');
  await press('Aceitar');
  await seesTheRecord();
  expect(screen.getByText('AINDA NÃO HÁ REGISTRO DE ATUALIZAÇÃO')).toBeVisible();

  // The kept status is old for a while.
  backend.answer({ ...keptYes, times: 9 });
  await withdraw();
  await isAskedToConsent();
  expect(toasts()).toEqual(['Consentimento desautorizado.']);
  // The cached status would still say yes on opening again, so the consent page shows that it was
  // not believed after the withdrawal.
  await back();
  await open('Res');
  await isAskedToConsent();
});

it('keeps what was true where a change is refused', async () => {
  // Each refusal serves one request, which is why the second consent below goes through.
  for (const path of ['autorizar', 'desautorizar'])
    backend.answer({ method: 'POST', path: `${RES}/${path}`, status: 422, body: refusal });
  await renderApp('Res', { as: 'caio' });
  await consent();
  await isAt('Suporte');
  await back();
  await isAskedToConsent();

  // What was read stays read.
  await press('Habilitar acesso');
  await press('Aceitar');
  await seesTheRecord();
  await withdraw();
  await isAt('Suporte');
  await back();
  await seesTheRecord();
  expect(toasts()).toEqual([]);
});

it('takes nobody to the support page who has gone on before the consent was taken back', async () => {
  await renderApp('Res', { as: 'marina' });
  const release = holdAnswers(/desautorizar$/);
  await withdraw();
  await open('Perfil');
  backend.answer({ method: 'GET', path: `${RES}/status`, status: 500 });
  await release();
  await waitFor(() => expect(toasts()).toEqual(['Consentimento desautorizado.']));
  // The withdrawal has the status asked for once more, and that request fails. By then the member
  // is on another page and must stay there.
  await waitFor(() => expect(asked(`${RES}/status`)).toBe(2));
  await advance(1000);
  expect(currentRoute().name).toBe('Perfil');
});

it('tells that the status is not known, and asks again', async () => {
  backend.answer({ method: 'GET', path: `${RES}/status/cache`, status: 500 });
  backend.answer({ method: 'GET', path: `${RES}/status`, status: 500 });
  await renderApp('Res', { as: 'marina' });
  await isAt('Suporte');
  await back();
  expect(await screen.findByText('Falha ao carregar consentimento')).toBeVisible();
  expect(screen.queryByText('O que é?')).toBeNull();
  await press('Tentar novamente');
  await seesTheRecord();
});

it('stays as it was where nothing new comes after a night, and calls for no support', async () => {
  await renderApp('Res', { as: 'marina' });
  await seesTheRecord();
  backend.answer({ method: 'GET', path: `${RES}/status/cache`, status: 500 });
  backend.answer({ method: 'GET', path: `${RES}/status`, status: 500 });
  await away(DAY);
  // Unlike a failure on first opening, this one has earlier data to fall back on, so a message is
  // enough and the route stays.
  await screen.findByText(/^Não foi possível atualizar/);
  expect(currentRoute().name).toBe('Res');
});

it('lets nobody consent to a term that did not come', async () => {
  const body = { statusConsentimento: false, termoBase64Texto: null };
  backend.answer({ method: 'GET', path: `${RES}/status`, body });
  await renderApp('Res', { as: 'caio' });
  await press('Habilitar acesso');
  await screen.findByText(/^Não foi possivel carregar o termo/);
  expect(screen.queryByText('Aceitar')).toBeNull();

  await press('Atualizar');
  await waitFor(() => expect(asked(`${RES}/status`)).toBe(2));
  await consent();
  await seesTheRecord();
});

it('takes no consent for a term that has changed while the member was reading it', async () => {
  await renderApp('Res', { as: 'caio' });
  await press('Habilitar acesso');
  await press('Li e aceito os termos acima');
  const body = { statusConsentimento: false, termoBase64Texto: 'Outro termo' };
  backend.answer({ method: 'GET', path: `${RES}/status`, body, times: 2 });
  // Two hours after the midnight set before each test, what was read is old enough for the term to
  // be checked again before the consent is sent.
  phone.clock.set(new Date(2027, 2, 10, 2));
  await press('Aceitar');
  await waitFor(() => expect(toasts()).toEqual(['O termo mudou. Leia-o novamente.']));
  expect(asked(`${RES}/autorizar`)).toBe(0);

  await press('Habilitar acesso');
  await screen.findByText('Outro termo');
  // The tick belonged to the former text, so it must not carry over to the new one.
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

describe('a notification', () => {
  const params = { screen: 'Res', params: { notification: { id: 1 } } };

  it('leads on to the sharing, each time once', async () => {
    const tap = () =>
      act(async () => void phone.emit('push.onOpened', { page: 'AUTORIZADOR_MEDICO_PAGE' }));
    await renderApp('Home', { as: 'marina' });
    for (const _ of ['first', 'the same again']) {
      await tap();
      await isAt('ResCompartilhamentoMedico');
      await back();
      await seesTheRecord();
      // Gives a notification that was not used up the time to lead away again. The second round
      // proves that an equal one still works.
      await advance(1000);
      expect(currentRoute().name).toBe('Res');
    }
  });

  it('leads nobody there who has no right to it', async () => {
    // Enough to open the record, but without the permission to share it.
    backend.change(MARINA, { authorities: ['ben_res_interall'] });
    await renderApp('Res', { as: 'marina', params });
    await seesTheRecord();
    expect(toasts()).toEqual(['Sem permissão para acessar']);
    expect(screen.queryByText('Compartilhar com médico')).toBeNull();
  });

  it('leaves the record to whoever had to consent first', async () => {
    await renderApp('Res', { as: 'caio', params });
    await consent();
    await seesTheRecord();
    // The notification counted as dealt with once the status was known, while the consent was
    // still missing, so consenting later does not lead to the sharing.
    expect(currentRoute().name).toBe('Res');
  });
});
