/*
 * Checks what the sign-in services send and how they treat failures, by calling them against a
 * simulated back end and reading its request log. The cases cover date formats, optional fields,
 * tokens that must not be kept, how often a password is tried, and whose credential a request
 * carries.
 */
import { start } from '@/app/start';
import { login, memberToken, saveToken } from '@/core/session';
import { backend, signIn } from '@/testing';
import {
  enviarToken,
  getCamposConfirmarDados,
  getRedesSociais,
  recuperarEmail,
  registrarUsuario,
  setAlterarSenha,
  validarRegistro,
} from '.';

const day = '1985-04-12';
const lastRequest = () => backend.log.at(-1);

// Returning the promise makes each test wait until the stored state is restored.
beforeEach(() => start().restored);

// One day goes in and three forms come out: 1985-04-12, 12/04/1985, and noon UTC as a date-time.
// At noon, an offset of up to eleven hours either way leaves the date unchanged.
it.each([
  [
    'as the back end stores it',
    () => validarRegistro({ cartao: '1', nascimento: day, validade: '2030-12-31' }),
    { cartao: '1', nascimento: '1985-04-12', validade: '2030-12-31' },
  ],
  [
    'as people write it',
    () =>
      recuperarEmail({ id: 104, dataNascimento: day, emailNovo: 'a@b.co', confirmEmail: 'a@b.co' }),
    { id: 104, dataNascimento: '12/04/1985', emailNovo: 'a@b.co', confirmEmail: 'a@b.co' },
  ],
  [
    'as a date-time',
    () => registrarUsuario({ nascimento: day, validade: day }),
    { nascimento: '1985-04-12', validade: '1985-04-12T12:00:00.000Z' },
  ],
])('sends a day %s', async (_, call, body) => {
  await call();
  expect(lastRequest()?.body).toEqual(body);
});

// An address given along with SMS is dropped; `enviarToken` sends it for EMAIL only.
it('names card and address only where they are asked for', async () => {
  await getCamposConfirmarDados('0901');
  expect(lastRequest()?.query).toEqual({});
  await enviarToken('SMS', 'a@b.co');
  expect(lastRequest()?.body).toEqual({ tipoVerificacao: 'SMS' });
});

// The registration itself went through, so the result is ok, but without data and with no token
// left behind.
it('keeps no tokens of a registration whose member record does not load', async () => {
  const tokens = { access_token: 'a', refresh_token: 'r', expires_in: 60 };
  const path = '/seguranca/private/v2/registro/registrar';
  backend.answer({ method: 'POST', path, body: tokens });
  expect(await registrarUsuario({ nascimento: day })).toEqual({ ok: true, data: undefined });
  expect(memberToken()).toBeUndefined();
});

// With no usable answer to the change, `opensAccount` looks once by requesting a token with the
// new password: `before + 1`. The second press gets a fresh look, and although that one fails as
// well it is not repeated: `before + 2`.
it('tries a new password that was not taken once a press: wrong ones lock the account', async () => {
  await signIn('marina');
  const tries = () => backend.log.filter(({ path }) => path === '/jwt/oauth/token').length;
  const senhas = { senhaAntiga: 'abc12345', novaSenha: 'novinha1', confirmSenha: 'novinha1' };
  const fault = { method: 'POST', status: 500, times: 9 };
  backend.answer({ ...fault, path: '/seguranca/app/v1/alterar-senha' });
  // Signing in may have used the same path, so only the difference counts.
  const before = tries();
  await setAlterarSenha(senhas);
  expect(tries()).toBe(before + 1);
  backend.answer({ ...fault, path: '/jwt/oauth/token' });
  await setAlterarSenha(senhas);
  expect(tries()).toBe(before + 2);
});

const REFUSED = 'Não foi possível.';

// The reason comes in two shapes: OAuth puts the code before the message in `error_description`,
// the others use separate fields. Both must end up as code SEG-9 and the bare message.
it.each<[string, string, object, () => Promise<unknown>]>([
  [
    'sign-in',
    '/jwt/oauth/token',
    { error: 'invalid_grant', error_description: `SEG-9: ${REFUSED}` },
    () => login({ username: 'marina@example.com', password: 'errada' }),
  ],
  [
    'password change',
    '/seguranca/app/v1/alterar-senha',
    { errorCode: 'SEG-9', errorMessage: REFUSED },
    () => setAlterarSenha({ senhaAntiga: 'a', novaSenha: 'novinha1', confirmSenha: 'novinha1' }),
  ],
  [
    'registration',
    '/seguranca/private/v2/registro/registrar',
    { errorCode: 'SEG-9', errorMessage: REFUSED },
    () => registrarUsuario({ nascimento: day, email: 'marina@example.com', senha: 'abc12345' }),
  ],
])('tries no password after a %s that was refused with a reason', async (_, path, body, send) => {
  // Without a member in the store `setAlterarSenha` has no e-mail and would fail before sending
  // anything.
  await signIn('marina');
  const before = backend.log.length;
  backend.answer({ method: 'POST', path, status: 500, body });
  expect(await send()).toMatchObject({ ok: false, error: { code: 'SEG-9', message: REFUSED } });
  // Exactly one request, so no token request followed the refusal.
  expect(backend.log.slice(before).map((each) => each.path)).toEqual([path]);
});

it('acts for the account holder while another contract is in use', async () => {
  await signIn('marina');
  await getRedesSociais();
  // Replaces the tokens in use; `asHolder` must still send the second request with the credential
  // of the first sign-in, 501.
  await saveToken({ access_token: 'dependant', refresh_token: 'dependant' });
  await getRedesSociais();
  expect(lastRequest()?.credential).toBe(501);
});
