/*
 * Checks the settings pages in the rendered app: the biometric switch, the notification topics,
 * the privacy policy's address and the linked provider accounts. Switches are judged through
 * `rests`, and beside them the stored credential, the request log and the toasts, so that the
 * screen and its effects must agree. Several tests hold an answer back and act meanwhile, to prove
 * that late answers do not overrule what the member did since.
 */
import { SITE_URL } from '@/core/config';
import { memberToken } from '@/core/session';
import { getState } from '@/core/store';
import { secureStorage } from '@/platform/secureStorage';
import {
  back,
  backend,
  holdAnswers,
  isAt,
  open as openPage,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { rests } from '../testSwitches';

const MARINA = 501;

/**
 * Starts directly on a page nested in `Perfil`. Tests that switch the contract or return to the
 * profile render `Perfil` itself and press their way on.
 */
const open = (page: string, as = 'marina') => renderApp('Perfil', { as, params: { screen: page } });
/**
 * Matches the end of the path, so the expectations need not repeat the prefix.
 */
const sentTo = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));

describe('signing in by finger or face', () => {
  const BIOMETRY = 'Habilitar login com biometria';

  // Ends with the press, before the answer is known; the default is the right password, and tests
  // of a refusal pass another.
  async function turnOn(password = 'abc12345') {
    await press(BIOMETRY);
    await type('Sua senha', password);
    await press('ENVIAR');
  }
  // Uses `queryByText` because it gives null for a missing button, where `getByText` would throw.
  const sheetIsGone = () => waitFor(() => expect(screen.queryByText('ENVIAR')).toBeNull());

  beforeEach(() => phone.set({ biometrics: true }));

  it("takes an earlier user's place, and leaves the other contract's tokens in use", async () => {
    await secureStorage.setCredential('outro@example.com', 'segredo');
    await renderApp('Perfil', { as: 'marina' });
    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    // The name and the finished loading show that the new contract's tokens are in use. Read
    // sooner, `token` might still change for reasons unrelated to the password check.
    await waitFor(() => expect(getState().authLoading).toBe(false));
    const token = memberToken();

    await press('Configuração de conta');
    await rests(BIOMETRY, false);
    await turnOn();
    await rests(BIOMETRY, true);
    expect(await secureStorage.credential()).toEqual({
      user: 'marina@example.com',
      password: 'abc12345',
    });
    // Checking the password brings tokens for the login, but the app acts for contract 222; the
    // token in use must be the same as before.
    expect(memberToken()).toBe(token);

    phone.answer('alerts.show', 0);
    await press(BIOMETRY);
    await rests(BIOMETRY, false);
    expect(await secureStorage.credential()).toBeUndefined();
    expect(phone.calls('alerts.show')[0]?.args).toMatchObject([
      { title: 'Biometria desabilitada' },
    ]);
  });

  it('is on for who signed in by CPF, whomever they act for, and goes off at one press', async () => {
    // The credential is kept under the CPF, not the e-mail, and must still be recognised after the
    // switch to Rui Prado's contract.
    await secureStorage.setCredential('123.456.789-09', 'abc12345');
    await renderApp('Perfil', { as: 'marina' });
    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    await press('Configuração de conta');
    await rests(BIOMETRY, true);
    await press(BIOMETRY);
    await rests(BIOMETRY, false);
    expect(await secureStorage.credential()).toBeUndefined();
  });

  // The last two columns are the number of prompts and of toasts. A wrong password stops before
  // the prompt and is told once; a cancelled prompt was reached once and is told nowhere.
  it.each([
    ['a wrong password', 'errada12', 0, 1],
    ['a prompt that is cancelled', 'abc12345', 1, 0],
  ])('stays off after %s', async (_, password, prompts, told) => {
    // Matters to the second row alone, as the first never gets as far as the prompt.
    phone.answer('biometrics.ask', 'cancelled');
    await open('ConfiguracoesConta');
    await turnOn(password);
    await sheetIsGone();
    await waitFor(() => expect(phone.calls('biometrics.ask')).toHaveLength(prompts));
    await rests(BIOMETRY, false);
    expect(await secureStorage.credential()).toBeUndefined();
    expect(toasts()).toHaveLength(told);
  });

  it.each([
    ['the sheet is closed', () => press('Fechar')],
    ['a page covers the sheet', () => openPage('Noticias')],
  ])('stays off when %s before the answer comes', async (_, leave) => {
    await open('ConfiguracoesConta');
    // Held before `turnOn`, so the sheet is left while the password is still being checked.
    const answer = holdAnswers(/oauth\/token/);
    await turnOn();
    await leave();
    await sheetIsGone();
    await answer();
    await sheetIsGone();
    // The password was right, so a prompt would follow if the late answer were still listened to.
    expect(phone.calls('biometrics.ask')).toEqual([]);
  });

  it('is not offered without a sensor', async () => {
    phone.set({ biometrics: false });
    await open('ConfiguracoesConta');
    await screen.findByText('Alterar senha');
    // Without waiting for the sensor to be asked, the absence below would pass simply because
    // nothing had loaded yet.
    await waitFor(() => expect(phone.calls('biometrics.available')).not.toEqual([]));
    expect(screen.queryByText(BIOMETRY)).toBeNull();
  });
});

describe('notifications', () => {
  it('switches a topic, and back when the back end refuses', async () => {
    await open('ConfiguracoesNotificacoes');
    await press('Cartão');
    await rests('Cartão', false);
    const [sent] = sentTo('checkInOut');
    expect(sent?.body).toMatchObject({ nomeTag: 'notificacao_cartao', active: false });

    // Reuses the path of the first request and fails twice, so that one repeated attempt is
    // refused as well. The switch was off, and off is where it must come to rest, with a single
    // toast.
    backend.answer({ method: 'PUT', path: sent?.path ?? '', status: 500, times: 2 });
    await press('Cartão');
    await rests('Cartão', false);
    expect(toasts()).toHaveLength(1);
  });

  it('end as they were pressed last, however late the first answer is', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await press('Notificações');
    // Only the first answer is held; those of the later presses come through at once.
    const release = holdAnswers(/checkInOut/, 1);
    await press('Cartão');
    await back();
    await press('Notificações');
    // The page was left and opened again, so the switch starts on: the presses turn it off, then
    // on. The held answer belongs to the very first press, which meant off, and must not win when
    // it arrives last.
    for (const isOn of [false, true]) {
      await press('Cartão');
      await rests('Cartão', isOn);
    }
    await release();
    await rests('Cartão', true);
  });

  it('belong to the contract for which they are sent', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await press('Notificações');
    await press('Cartão');
    await rests('Cartão', false);
    await press('Voltar');
    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    await press('Notificações');
    // Off was set for the first contract; the second one still shows its own value.
    await rests('Cartão', true);
  });

  it('stay as they were switched while all of them were still on their way', async () => {
    await renderApp('Perfil', { as: 'marina' });
    // Keeps the new contract's tags from arriving, so the topic starts off and the two presses
    // turn it on and off again.
    const release = holdAnswers(/onesignal$/);
    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    await press('Notificações');
    for (const isOn of [true, false]) {
      await press('Cartão');
      await rests('Cartão', isOn);
    }
    await release();
    // `Notícias` turning on shows that the late tags were taken in; `Cartão` must nevertheless
    // keep the state of the last press.
    await rests('Notícias', true);
    await rests('Cartão', false);
  });

  it('has only the news for who only pays', async () => {
    await open('ConfiguracoesNotificacoes', 'familia');
    await rests('Notícias', true);
    expect(screen.getAllByRole('switch')).toHaveLength(1);
  });
});

it.each([
  ['https://corvia.example/politica', 'https://corvia.example/politica'],
  ['corvia.example/politica', 'https://corvia.example/politica'],
  ['', `${SITE_URL}politicaprivacidade.html`],
])('shows the privacy policy of "%s" at %s', async (urlPoliticaPrivacidade, address) => {
  // Changed before the app opens, so the record is loaded with this address.
  backend.change(MARINA, { record: { singular: { urlPoliticaPrivacidade } } });
  await open('ConfiguracoesTermos');
  await press('Política de privacidade');
  await waitFor(() => expect(phone.calls('webPage.load')[0]?.args).toEqual([{ address }]));
});

describe("providers' accounts", () => {
  const LINKS = '/seguranca/app/v1/redes-sociais';
  // Asking for `busy: false` waits for the request to end, so a tick seen in passing is not taken
  // for the result.
  const shows = (name: string, checked: boolean) =>
    waitFor(() => screen.getByRole('checkbox', { name, checked, busy: false }));

  it('links one, and removes it only when the member confirms', async () => {
    // Set before rendering, because the Apple row depends on the system: the last test, which
    // leaves it alone, finds no such row.
    phone.os = 'ios';
    await renderApp('RedeSocial', { as: 'marina' });
    await press('Apple');
    await shows('Apple', true);
    expect(sentTo('adicionar-rede-social')[0]?.body).toMatchObject({
      tipo: 'apple',
      authorizationCode: 'apple-test-code',
    });

    // The numbers are indexes of the question's buttons: with 0, `Cancelar`, the account stays
    // linked and no removal is sent; 1 further below removes it.
    phone.answer('alerts.show', 0, 1);
    await press('Apple');
    await shows('Apple', true);
    expect(sentTo('remover-rede-social')).toEqual([]);

    phone.answer('alerts.show', 1);
    await press('Apple');
    await shows('Apple', false);
  });

  it('takes an empty answer for no account', async () => {
    // A successful answer with an empty body must read as an empty list, without leading to
    // another page or raising a toast.
    backend.answer({ method: 'GET', path: LINKS, status: 200, body: '' });
    await renderApp('RedeSocial', { as: 'marina' });
    await shows('Google', false);
    await isAt('RedeSocial');
    expect(toasts()).toEqual([]);
  });

  it('reads names in capitals, and sends nothing for a sign-in that is given up', async () => {
    // The back end may write the provider in capitals; the row must still show as linked.
    backend.answer({ method: 'GET', path: LINKS, body: [{ redeSocial: 'GOOGLE' }] });
    // A sign-in that gives no account stands for a closed provider window, so the Facebook row
    // stays unticked.
    phone.answer('socialSignIn.signIn', () => undefined);
    await renderApp('RedeSocial', { as: 'marina' });
    await shows('Google', true);
    await press('Facebook');
    await shows('Facebook', false);
    expect(sentTo('adicionar-rede-social')).toEqual([]);
    expect(screen.queryByText('Apple')).toBeNull();
  });
});
