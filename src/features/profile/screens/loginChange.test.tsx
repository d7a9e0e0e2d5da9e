/*
 * Drives the rendered app against a simulated back end through changes of password and e-mail,
 * with the code that may be asked first, the credential kept on the phone and the link for a
 * forgotten password. Timing is the main subject: `holdAnswers` keeps a matching answer back until
 * the function it returns is called, which lets a test leave the page in between. Results are
 * judged by the request log, the toasts, the current route, the store and the secure storage. What
 * a test arranges on the phone or back end must be in place before the press that depends on it.
 */
import { getState } from '@/core/store';
import { secureStorage } from '@/platform/secureStorage';
import {
  act,
  back,
  backend,
  currentRoute,
  holdAnswers,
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

/**
 * The id expected in requests for the password link, whichever contract the app acts for.
 */
const MARINA = 501;
const LINK = '/seguranca/private/v2/registro/recuperar-senha';
const CHANGE = '/seguranca/app/v1/alterar-senha';

/**
 * Filters the log anew at each call, so one test can find zero changes before the code and one
 * after it.
 */
const changes = () => backend.log.filter(({ path }) => path === CHANGE);

/**
 * Awaits no page and no toast after the press, since the outcome differs from test to test; the
 * caller must wait for the one it expects.
 */
async function changePassword(current: string, next: string) {
  await type('Senha atual', current);
  await type('Nova senha', next);
  await type('Repita nova senha', next);
  await press('Alterar');
}

async function changeEmail() {
  await type('Novo email', ' nova@example.com ');
  await type('Repita seu novo email', 'nova@example.com');
  await press('Alterar');
}

describe('where the cooperative asks for a code first', () => {
  // The authority and the SMS flag are set before the app is rendered, so the member is already
  // loaded with them when the form is sent.
  beforeEach(() => {
    backend.change(MARINA, {
      authorities: ['ben_confirmacao_alteracao_email_senha'],
      record: { singular: { verificacaoPorSMS: true } },
    });
  });

  it('sends the change by itself once the code was right', async () => {
    await renderApp('AlterarSenha', { as: 'marina' });
    await changePassword('abc12345', 'novinha1');
    await isAt('ConfirmarDadosOperadora');
    // Reaching the confirmation page must not have sent the change yet; the same count is one
    // after the code.
    expect(changes()).toHaveLength(0);

    await press('Receber código por SMS');
    // The newest message in the outbox holds the code. Typing it is enough: no button is pressed
    // before Home is awaited.
    await type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');
    await isAt('Home');
    expect(changes()).toHaveLength(1);
    expect(getState().toast.map(({ message }) => message)).toEqual([
      'Sua senha foi alterada com sucesso!',
    ]);
  });

  it('leads to another code when nobody can say whether the first was accepted', async () => {
    await renderApp('AlterarSenha', { as: 'marina' });
    await changePassword('abc12345', 'novinha1');
    await press('Receber código por SMS');
    // Set after the code was requested and before it is typed, because typing is what sends the
    // check whose answer gets lost.
    loseAnswer(/validar-chave-acesso/);
    await type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');
    await screen.findByText('Se este código não for mais aceito, peça um novo');
    await press('Tentar novamente');
    await waitFor(() => screen.getByLabelText('Tentar novamente'));
    // Compared as sets, so the same message told more than once passes while a different one
    // fails.
    expect(new Set(toasts())).toEqual(
      new Set(['Não sabemos se o código foi aceito. Tente novamente, ou peça um novo.']),
    );
    await press('Enviar código novamente');
    await press('Ok');
    // Asking again puts a newer message in the outbox, so `at(-1)` now reads the second code.
    // However many checks were made, one change is sent.
    await type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');
    await isAt('Home');
    expect(changes()).toHaveLength(1);
  });

  it('leaves the validation also for who went back a step while the code was checked', async () => {
    await renderApp('AlterarEmail', { as: 'marina' });
    await changeEmail();
    await press('Receber código por SMS');
    const answer = holdAnswers(/validar-chave-acesso/);
    await type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');
    // One step back leaves the code page while its check is pending. The accepted code must still
    // complete the change and lead Home, with a single toast.
    await press('Voltar');
    await answer();
    await isAt('Home');
    expect(toasts()).toEqual(['Seu email foi alterado com sucesso!']);
  });

  it('sends nothing when the member comes back without a code', async () => {
    await renderApp('AlterarSenha', { as: 'marina' });
    await changePassword('abc12345', 'novinha1');
    await screen.findByText('Validar dispositivo');
    await press('Voltar');
    await isAt('AlterarSenha');
    expect(changes()).toHaveLength(0);
  });

  it('sends nothing when the member came back before the code was accepted', async () => {
    await renderApp('AlterarSenha', { as: 'marina' });
    await changePassword('abc12345', 'novinha1');
    await press('Receber código por SMS');
    const answer = holdAnswers(/validar-chave-acesso/);
    await type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');
    // Two steps back pass the code page and the page before it, so the member is on the form again
    // when the answer is released.
    await press('Voltar');
    await press('Voltar');
    await isAt('AlterarSenha');
    await answer();
    // The late acceptance is still noted in the store, but it must not send a change the member
    // has walked away from.
    expect(getState().confirmacaoDados).toBe(true);
    expect(changes()).toHaveLength(0);
  });

  describe('and another change is begun above the page of its code', () => {
    const code = () => type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');

    // Builds a stack with two password forms: the first, with `primeira1`, lies under its code
    // page, and a notification opens a second above it, sent with `segunda2`. Both changes then
    // wait for a code, and each test decides which one goes out.
    beforeEach(async () => {
      await renderApp('AlterarSenha', { as: 'marina' });
      await changePassword('abc12345', 'primeira1');
      await press('Receber código por SMS');
      await isAt('ValidarToken');
      // The event comes from the phone and not from a press, so `act` is needed for React to apply
      // the resulting updates before the next check.
      await act(async () => phone.emit('push.onOpened', { page: 'AlterarSenha' }));
      await isAt('AlterarSenha');
      await changePassword('abc12345', 'segunda2');
      await isAt('ConfirmarDadosOperadora');
    });

    it('sends the latest alone, and asks for no code again', async () => {
      await press('Receber código por SMS');
      await code();
      await waitFor(() => expect(toasts()).toEqual(['Sua senha foi alterada com sucesso!']));
      await isAt('AlterarSenha');
      // The value tells which form was uncovered: `primeira1` belongs to the lower one, still
      // filled in but not sent.
      expect(screen.getByLabelText('Nova senha')).toHaveProp('value', 'primeira1');
      await back();
      await isAt('Home');
      // `toMatchObject` also compares the length of an array, so this proves that `segunda2` was
      // the one change sent.
      expect(changes().map(({ body }) => body)).toMatchObject([{ novaSenha: 'segunda2' }]);
    });

    it('sends the first one where the latest was given up', async () => {
      // The first press returns from the confirmation page to the second form, the next one to the
      // first form's code page. No second code was requested, so the newest message still belongs
      // to the first change.
      await press('Voltar');
      await isAt('AlterarSenha');
      await press('Voltar');
      await isAt('ValidarToken');
      await code();
      await isAt('Home');
      expect(changes().map(({ body }) => body)).toMatchObject([{ novaSenha: 'primeira1' }]);
    });
  });
});

it('keeps what was typed when the change is refused', async () => {
  await renderApp('AlterarSenha', { as: 'marina' });
  await changePassword('errada12', 'novinha1');
  // Waits for the refusal before looking at the form; checked at once, the route and the value
  // would pass without an answer having come.
  await waitFor(() => expect(getState().toast).toHaveLength(1));
  expect(currentRoute().name).toBe('AlterarSenha');
  expect(screen.getByLabelText('Nova senha')).toHaveProp('value', 'novinha1');
});

// A passed prompt replaces the kept password with the new one; a cancelled one must remove the
// credential, because `abc12345` no longer signs in.
it.each([
  ['passed', { user: 'marina@example.com', password: 'novinha1' }],
  ['cancelled', undefined],
])('keeps no outdated password behind finger or face: %s', async (answer, credential) => {
  phone.set({ biometrics: true });
  phone.answer('biometrics.ask', answer);
  await secureStorage.setCredential('marina@example.com', 'abc12345');
  await renderApp('AlterarSenha', { as: 'marina' });
  await changePassword('abc12345', 'novinha1');
  await isAt('Home');
  expect(await secureStorage.credential()).toEqual(credential);
});

/**
 * Equal to the current password typed in these tests, so a credential that keeps it after a
 * password change was left untouched.
 */
const KEPT = 'abc12345';

it.each([
  ['marina@example.com', 'AlterarEmail', { user: 'nova@example.com', password: KEPT }],
  ['123.456.789-09', 'AlterarEmail', { user: 'nova@example.com', password: KEPT }],
  ['123.456.789-09', 'AlterarSenha', { user: 'marina@example.com', password: 'novinha1' }],
  // Another member signs in by finger or face on this phone.
  ['ana@exemplo.com.br', 'AlterarEmail', { user: 'ana@exemplo.com.br', password: KEPT }],
  ['10120230364', 'AlterarSenha', { user: '10120230364', password: KEPT }],
] as const)('makes of the sign-in kept for %s by %s: %j', async (user, route, credential) => {
  phone.set({ biometrics: true });
  await secureStorage.setCredential(user, KEPT);
  await renderApp(route, { as: 'marina' });
  if (route === 'AlterarEmail') await changeEmail();
  else await changePassword('abc12345', 'novinha1');
  await isAt('Home');
  expect(await secureStorage.credential()).toEqual(credential);
});

// The change succeeds after the member has left the form. No prompt may appear over another page,
// and since the new password cannot be stored without it, the old credential is removed.
it('asks nobody who has left for finger or face, and keeps no outdated password', async () => {
  phone.set({ biometrics: true });
  await secureStorage.setCredential('marina@example.com', 'abc12345');
  await renderApp('AlterarSenha', { as: 'marina' });
  const answer = holdAnswers(/alterar-senha/);
  await changePassword('abc12345', 'novinha1');
  await press('Voltar');
  await answer();
  await waitFor(() => expect(toasts()).toEqual(['Sua senha foi alterada com sucesso!']));
  expect(phone.calls('biometrics.ask')).toEqual([]);
  expect(await secureStorage.credential()).toBeUndefined();
});

// A plain no keeps the member on the form with one toast, while a fault or an empty body leads to
// `Suporte` without a toast. Showing both a page and a toast for one failure would break the last
// column.
describe.each([
  ['AlterarSenha', CHANGE, () => changePassword('abc12345', 'novinha1')],
  ['AlterarEmail', '/seguranca/app/v1/alterar-email', changeEmail],
] as const)('%s tells once', (route, path, change) => {
  it.each([
    ['of a no', { body: { ok: false } }, route, 1],
    ['of a fault', { status: 500 }, 'Suporte', 0],
    ['of an empty answer', { body: '' }, 'Suporte', 0],
  ])('%s', async (_, answer, page, count) => {
    await renderApp(route, { as: 'marina' });
    backend.answer({ method: 'POST', path, ...answer });
    await change();
    // Route and toast count are compared together, so `waitFor` ends only when both hold at the
    // same moment.
    await waitFor(() => expect([currentRoute().name, toasts().length]).toEqual([page, count]));
  });
});

it.each([
  ['AlterarSenha', () => changePassword('abc12345', 'novinha1')],
  ['AlterarEmail', changeEmail],
] as const)(
  '%s is closed for who comes back from a page that was opened meanwhile',
  async (route, change) => {
    await renderApp(route, { as: 'marina' });
    // One pattern covers both changes; the `$` keeps it to paths that end there.
    const answer = holdAnswers(/alterar-(senha|email)$/);
    await change();
    await open('Noticias');
    await answer();
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect(currentRoute().name).toBe('Noticias');
    // The finished form must be gone from beneath `Noticias`: going back lands on Home and not on
    // a form whose change was already made.
    await back();
    await isAt('Home');
  },
);

it('tells of no failure but that of the change itself', async () => {
  await renderApp('AlterarEmail', { as: 'marina' });
  const path = '/jwt/app/v1/configuracao/BENEFICIARIO';
  // The configuration request fails repeatedly, and its answer is held until Home is reached, so
  // the failure arrives after the change has succeeded. It must add no toast of its own.
  backend.answer({ method: 'GET', path, status: 500, times: 9 });
  const release = holdAnswers(/BENEFICIARIO$/);
  await changeEmail();
  await isAt('Home');
  await release();
  expect(toasts()).toEqual(['Seu email foi alterado com sucesso!']);
});

it('shows the new address although the back end still tells the old one', async () => {
  await renderApp('AlterarEmail', { as: 'marina' });
  // Answers the change with a bare yes in place of the usual handling, so the stored e-mail can
  // only be new if the app puts it there itself.
  backend.answer({ method: 'POST', path: '/seguranca/app/v1/alterar-email', body: { ok: true } });
  await changeEmail();
  await isAt('Home');
  await waitFor(() => expect(getState().beneficiario.usuario?.email).toBe('nova@example.com'));
});

// The masked address from the answer is shown as it came; with null the login's own address takes
// its place.
it.each([
  ['m***@example.com', 'm***@example.com'],
  [null, 'marina@example.com'],
])('says where the link for a forgotten password went: %s reads %s', async (email, shown) => {
  backend.answer({ method: 'POST', path: LINK, body: { ok: true, email } });
  await renderApp('AlterarSenha', { as: 'marina' });
  await press('Esqueci minha senha atual');
  await screen.findByText(shown);
  expect(backend.log.find((each) => each.path === LINK)?.body).toEqual({ id: MARINA });
});

it('sends the link of the login while the app acts for another contract', async () => {
  await renderApp('Multicontrato', { as: 'marina' });
  await press('Contrato 222');
  // Waits until contract 222 is the checked one; otherwise the link could be requested while the
  // first contract is still in use and the test would prove nothing.
  await screen.findByRole('radio', { checked: true, name: /222/ });
  await open('AlterarSenha');
  await press('Esqueci minha senha atual');
  await screen.findByText(/^E-mail enviado/i);
  expect(backend.log.find((each) => each.path === LINK)?.body).toEqual({ id: MARINA });
});

it('says that the link is on its way also to who has gone back meanwhile', async () => {
  backend.answer({ method: 'POST', path: LINK, body: { ok: true, email: 'm***@example.com' } });
  await renderApp('AlterarSenha', { as: 'marina' });
  const answer = holdAnswers(/recuperar-senha$/);
  await press('Esqueci minha senha atual');
  // With the form left there is no page to show the sentence, so the same news must arrive as a
  // toast.
  await press('Voltar');
  await answer();
  await waitFor(() =>
    expect(toasts()).toEqual([
      'Um e-mail foi enviado para m***@example.com para a criação de uma nova senha.',
    ]),
  );
});
