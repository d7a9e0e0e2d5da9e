/*
 * Runs the recovery through the rendered app against a simulated back end, from the search for a
 * login to the new password. The first tests start at the sign-in page and go through `search`;
 * those for the link open `RecuperarSenha` directly with a fresh token. Besides what is on the
 * screen, they check the requests that were logged, the credential kept on the phone and the page
 * where the member ends up.
 */
import { TRY_AGAIN_MESSAGE } from '@/core/http';
import { signOut } from '@/core/session';
import { getState } from '@/core/store';
import { secureStorage } from '@/platform/secureStorage';
import {
  act,
  advance,
  back,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { newResetToken } from '../../../../backend/areas/account';
import type { Member } from '../../../../backend/member';

/**
 * Gives the bodies of the logged requests whose path ends this way, so its length also counts how
 * often a call was made.
 */
const sent = (end: string) =>
  backend.log.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

/** Searches the logins of somebody whose birthday it is: the wheels open at today. */
async function search(cpf: string, birthday: Date) {
  // The clock must be set before the app renders: the date is then accepted as the wheels show it,
  // without turning them.
  phone.clock.set(birthday);
  await renderApp();
  await press('Entrar');
  await press('Esqueci/Trocar senha ou e-mail');
  await type('CPF', cpf);
  await choose('Data de nascimento');
  await press('Continuar');
}

/**
 * Months count from zero in `Date`, so `1985, 1, 1` is 1 February 1985, the `01/02/1985` expected
 * in the requests below.
 */
const marina = ['12345678909', new Date(1985, 1, 1, 12)] as const;

it('corrects the e-mail of somebody whom the link did not reach', async () => {
  await search(...marina);
  await press('Meu e-mail está errado');
  await isAt('ConfirmarDados');
  await press('Continuar');
  await isAt('AlterarEmail');
  // The identity must not travel in the params of this step, yet the requests checked at the end
  // still carry it.
  expect(currentRoute().params).toBeUndefined();
  await type('Novo e-mail', 'nova@example.com');
  // A confirmation that differs must be stopped in the form; the single `alterar-email` body
  // expected below shows that this press sent nothing.
  await type('Confirme o novo e-mail', 'outra@example.com');
  await press('Concluir');
  await screen.findByText('Os e-mail e confirmação não conferem');
  await type('Confirme o novo e-mail', 'nova@example.com');
  await press('Concluir');
  await screen.findByText('Novo e-mail cadastrado');
  await press('Ok');
  await isAt('Entrar');

  // `withWrittenDays` turns the birthday into DD/MM/YYYY before it is sent.
  const who = { id: 501, dataNascimento: '01/02/1985' };
  expect(sent('valida-campos-obrigatorios')).toEqual([who]);
  expect(sent('alterar-email')).toEqual([
    { ...who, emailNovo: 'nova@example.com', confirmEmail: 'nova@example.com' },
  ]);
});

it.each([
  [
    'offers no correction that nothing would protect',
    { ok: true, email: 'm@x.co' },
    'E-mail enviado',
  ],
  ['tells when no link was sent', { ok: false }, /Ocorreu um erro ao comunicar/],
])('%s', async (_, body, text) => {
  const path = '/seguranca/private/v2/registro/recuperar-senha';
  // The question data is present but its only flag is false, so `permiteAlteracaoEmail` gives
  // false and the correction link stays hidden even when the e-mail was sent.
  const dadosSeguranca = { validarDataNascimento: false };
  backend.answer({ method: 'POST', path, body: { ...body, dadosSeguranca } });
  await search(...marina);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Meu e-mail está errado')).toBeNull();
});

it('lets one of several logins be recovered by face', async () => {
  const path = '/positivacao/private/v1/singulares/positivacao';
  // Grants the face; with any value but `true` the choice between e-mail and face would not
  // appear.
  backend.answer({ method: 'POST', path, body: { permitirReconhecimentoFacial: true } });
  await search('41051161266', new Date(1975, 7, 20, 12));
  await press('f**@exemplo.com.br');
  await press('Reconhecimento facial');
  await isAt('IntroPositivar');
  // The id must be that of the login picked from the list, carried through the search form and
  // `perdido` to the face flow.
  expect(currentRoute().params).toMatchObject({ id: 105 });
});

describe('the link for a new password', () => {
  async function openLink(login: number, kept = 'marina@example.com') {
    // The old password is stored before the app opens, so each test can tell whether it was
    // replaced or left alone.
    await secureStorage.setCredential(kept, 'antiga');
    phone.set({ biometrics: true });
    const token = newResetToken(backend.world, backend.world.member(login) as Member);
    // The extra `senha` stands for something that a link brings along uninvited; the first test
    // checks that the field stays empty.
    await renderApp('RecuperarSenha', { as: 'marina', params: { token, senha: 'do link' } });
    return token;
  }

  async function enterPassword() {
    await type('Nova senha', 'segredo1');
    await type('Confirme sua nova senha', 'segredo1');
    await press('Concluir');
  }

  async function setPassword() {
    await enterPassword();
    await screen.findByText('Nova senha cadastrada');
  }

  it('renews the password that the phone keeps, and takes only the key from the link', async () => {
    // Only the answer that describes the link's owner has `habilitarSenhaForte`. Its e-mail gets
    // other capitals, to show that the comparison of logins ignores case.
    backend.rewrite = (answer) =>
      'habilitarSenhaForte' in Object(answer)
        ? { ...Object(answer), email: 'Marina@Example.com' }
        : answer;
    const token = await openLink(501);
    expect(await screen.findByLabelText('Nova senha')).toHaveProp('value', '');
    await setPassword();
    expect(sent('alterar-senha')).toEqual([
      { token, senha: 'segredo1', confirmaSenha: 'segredo1' },
    ]);
    expect((await secureStorage.credential())?.password).toBe('segredo1');
    await press('Ok');
    await isAt('Home');
  });

  it('says that the password is set though the answer is lost, and signs nobody in for it', async () => {
    await openLink(501);
    // Counted after opening, so that sign-ins made on the way here don't disturb the comparison.
    const signIns = sent('/oauth/token').length;
    // With the answer lost, `alterarSenha` looks the token up; a lasting refusal there means that
    // the password was set, so the form reports success without sending it again.
    loseAnswer(/alterar-senha$/);
    await setPassword();
    expect(sent('alterar-senha')).toHaveLength(1);
    expect(sent('/oauth/token')).toHaveLength(signIns);
    expect(toasts()).toEqual([]);
  });

  // In the first case the link belongs to login 101 while marina is signed in, so the form skips
  // the renewal. In the second the link is marina's own and the form does ask for it, but the
  // phone keeps ana's credential, which must survive.
  it.each([
    ['the link is', 101, 'marina@example.com'],
    ['the kept password is', 501, 'ana@exemplo.com.br'],
  ])('leaves the kept password alone where %s for another login', async (_, login, kept) => {
    await openLink(login, kept);
    await setPassword();
    expect(await secureStorage.credential()).toEqual({ user: kept, password: 'antiga' });
  });

  it('stays good for the next press while nobody knows whether the password is set', async () => {
    await openLink(501);
    await screen.findByLabelText('Nova senha');
    loseAnswer(/alterar-senha$/);
    const look = '/seguranca/private/v2/registro/recuperar-senha/validar-token/{token}';
    // The look-up fails as well, so it can neither confirm nor deny the change, and the press ends
    // with the request to try again.
    backend.answer({ method: 'GET', path: look, drop: true });
    await enterPassword();
    await waitFor(() => expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]));
    // Taken before time moves on, to show that the member's record is asked for afresh before the
    // second press.
    const records = sent('/BENEFICIARIO').length;
    await advance(3000);
    await waitFor(() => expect(sent('/BENEFICIARIO').length).toBeGreaterThan(records));
    await press('Concluir');
    await screen.findByText('Nova senha cadastrada');
    // Still one after two presses: the second one learns from the look-up that the first had set
    // the password.
    expect(sent('alterar-senha')).toHaveLength(1);
  });

  it("gives way to a tapped notification's page, and says there that the password is set", async () => {
    await openLink(501);
    await screen.findByLabelText('Nova senha');
    // Holding the answer leaves the change pending while the notification takes the member to
    // another page.
    const answer = holdAnswers(/alterar-senha$/);
    await enterPassword();
    await act(async () => void phone.emit('push.onOpened', { page: 'NotificacoesPage' }));
    await isAt('Notificacoes');
    await answer();
    // The form is out of view when the answer arrives, so the news comes as a toast and not in its
    // dialog.
    await waitFor(() => expect(toasts()).toEqual(['Nova senha cadastrada']));
    await back();
    // Going back reaches Home and not the password form, which the notification's page has
    // replaced.
    await isAt('Home');
  });

  it('leads to the sign-in when the member was signed out beneath it', async () => {
    await openLink(501);
    await screen.findByLabelText('Nova senha');
    // Signing out takes away the page beneath, so leaving must lead to the signed-out start and
    // not to Home.
    await act(signOut);
    await back();
    await isAt('Login');
  });

  it('lets a blocked member in', async () => {
    backend.change(511, { record: { usuario: { situacaoCadastroDocumento: 'APROVADO' } } });
    const token = newResetToken(backend.world, backend.world.member(511) as Member);
    await renderApp('RecuperarSenha', { as: 'bloqueado', params: { token } });
    await setPassword();
    await press('Ok');
    await isAt('Home');
  });

  const check = {
    method: 'GET',
    path: '/seguranca/private/v2/registro/recuperar-senha/validar-token/{token}',
  };

  // Neither failure says that the token is spent, so the screen must offer another try instead of
  // leaving.
  it.each([
    ['the connection', { drop: true }],
    ['the server', { status: 500, body: { errorCode: 'GEN-1', errorMessage: 'Falha' } }],
  ])('keeps the key for a second try when %s failed', async (_, fault) => {
    backend.answer({ ...check, ...fault });
    await openLink(501);
    await press('Tentar novamente');
    expect(await screen.findByLabelText('Nova senha')).toBeOnTheScreen();
  });

  it('turns away a key that the answer says no to', async () => {
    // An `ok` of false is refused with `LINK_VENCIDO`, the very message by which `RecuperarSenha`
    // recognises a spent key.
    backend.answer({ ...check, body: { ok: false } });
    await openLink(501);
    await isAt('Home');
    expect(getState().toast).toMatchObject([{ message: 'Este link não vale mais. Peça um novo.' }]);
  });

  it('turns a spent key away', async () => {
    await renderApp('RecuperarSenha', { as: 'marina', params: { token: 'gasto' } });
    await isAt('Home');
    // This text differs from `LINK_VENCIDO`, so here the screen leaves because the error is a
    // lasting one, not because of its message.
    expect(getState().toast).toMatchObject([{ message: 'Este link expirou. Peça um novo.' }]);
  });
});
