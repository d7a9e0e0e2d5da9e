import { memberToken } from '@/core/session';
import { getState } from '@/core/store';
import { secureStorage } from '@/platform/secureStorage';
import {
  act,
  advance,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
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

const TOKEN = { method: 'POST', path: '/jwt/oauth/token' };
const QUESTION = 'Deseja usar a biometria para entrar as próximas vezes?';

async function openEntrar() {
  await renderApp();
  await press('Entrar');
  await screen.findByLabelText('Seu e-mail ou CPF');
}

async function enter(username: string, password?: string) {
  await type('Seu e-mail ou CPF', username);
  if (password) await type('Sua senha', password);
  await press('Entrar');
}

const refuse = (code: string) =>
  backend.answer({
    ...TOKEN,
    status: 400,
    body: { error: 'invalid_grant', error_description: `${code}: Acesso recusado` },
  });

it('lets nobody in without a valid name and a password', async () => {
  await openEntrar();
  await enter('111.111.111-11', ' ');
  expect(screen.getByText('E-mail ou CPF inválido')).toBeVisible();
  expect(screen.getByText('Campo obrigatório')).toBeVisible();
  expect(backend.log.filter(({ path }) => path === TOKEN.path)).toHaveLength(0);
});

it.each(['heitor@clinica.info', 'heitor+plano@example.com', 'heitor@my_clinic.com'])(
  'asks about every address that an account can have: %s',
  async (address) => {
    await openEntrar();
    await enter(address, 'abc12345');
    await waitFor(() => expect(backend.log.some(({ path }) => path === TOKEN.path)).toBe(true));
  },
);

it.each([
  ['SEG-67', { notice: '#8F6F17' }],
  ['SEG-70', { notice: '#8F0B40' }],
  ['SEG-1', { notice: undefined }],
])('tells of the refusal %s once, where it belongs', async (code, { notice }) => {
  await openEntrar();
  refuse(code);
  await enter('marina@example.com', 'errada123');
  const message = await screen.findByText('Acesso recusado');
  const toasts = getState().toast;
  expect(toasts).toHaveLength(notice ? 0 : 1);
  if (notice) expect(message).toHaveStyle({ color: notice });

  await enter('marina@example.com', 'abc12345');
  await isAt('Home');
});

it('takes no taps meant for "Entrar" where a refusal has moved the page', async () => {
  await openEntrar();
  const rested = () => waitFor(() => expect(screen.queryByTestId('shield')).toBeNull());
  await rested();
  await enter('marina@example.com', 'errada123');
  await screen.findByRole('alert');
  expect(screen.getByTestId('shield')).toBeVisible();
  await rested();
  // It moves back as soon as the member tries again.
  holdAnswers(/oauth/);
  await press('Entrar');
  expect(screen.getByTestId('shield')).toBeVisible();
});

it('says a refusal aloud, also the same one again', async () => {
  phone.os = 'ios';
  await openEntrar();
  for (const times of [1, 2]) {
    const release = holdAnswers(/oauth/);
    await enter('marina@example.com', 'errada123');
    await release();
    expect(await screen.findByRole('alert')).toHaveTextContent(/senha incorretos/);
    expect(phone.calls('screenReader.announce')).toHaveLength(times);
  }
});

describe('on a phone that knows the member', () => {
  beforeEach(() => phone.set({ biometrics: true }));

  it('offers to remember the password, and replaces the former one', async () => {
    await secureStorage.setCredential('outra@example.com', 'antiga');
    await openEntrar();
    await enter('marina@example.com', 'abc12345');
    await screen.findByText(QUESTION);
    await press('Sim');
    await isAt('Home');
    expect(await secureStorage.credential()).toEqual({
      user: 'marina@example.com',
      password: 'abc12345',
    });
  });

  it.each(['cancelled', 'failed'])('enters by password after a check that %s', async (answer) => {
    await secureStorage.setCredential('marina@example.com', 'abc12345');
    await openEntrar();
    await type('Seu e-mail ou CPF', 'marina@example.com');
    expect(screen.queryByLabelText('Sua senha')).toBeNull();

    phone.answer('biometrics.ask', answer, 1);
    await press('Entrar');
    await screen.findByLabelText('Sua senha');
    expect(screen.queryByText('Campo obrigatório')).toBeNull();
    await enter('marina@example.com', 'abc12345');
    await isAt('Home');
    expect(phone.calls('alerts.show')).toHaveLength(0);
  });

  it('forgets the password, and says so, once the phone has learnt another finger', async () => {
    await secureStorage.setCredential('marina@example.com', 'abc12345');
    await openEntrar();
    phone.answer('biometrics.ask', 'outdated');
    await enter('marina@example.com');
    expect(await screen.findByLabelText('Sua senha')).toBeVisible();
    expect(await screen.findByText(/A biometria deste aparelho mudou/)).toBeOnTheScreen();
    expect(await secureStorage.credential()).toBeUndefined();
  });

  it('forgets a password that the back end no longer takes', async () => {
    await secureStorage.setCredential('marina@example.com', 'antiga');
    await openEntrar();
    refuse('GEN-999');
    await enter('marina@example.com');
    expect(await screen.findByLabelText('Sua senha')).toBeVisible();
    expect(await secureStorage.credential()).toBeUndefined();
  });

  it('asks for the password that was changed elsewhere, and offers to remember it', async () => {
    await secureStorage.setCredential('marina@example.com', 'antiga');
    await openEntrar();
    await enter('marina@example.com');
    await screen.findByText(/senha incorretos/);
    await enter('marina@example.com', 'abc12345');
    await screen.findByText(QUESTION);
    await press('Sim');
    await isAt('Home');
    expect(await secureStorage.credential()).toMatchObject({ password: 'abc12345' });
  });
});

describe('a sign-in whose answer is late', () => {
  const followResetLink = () => {
    const token = newResetToken(backend.world, backend.world.member(501) as Member);
    const link = `https://localhost/adm/recuperar-senha-cliente.jsf?token=${token}`;
    return act(async () => phone.emit('links.onLink', link));
  };

  const present = async () => {
    const keys = await secureStorage.keys();
    const kept = keys.filter((key) => key.startsWith('cacheUser-'));
    return [getState().beneficiario.usuario?.email, memberToken(), kept];
  };

  it.each([
    ['tokens', 'a password', /oauth/, () => enter('marina@example.com', 'abc12345')],
    ['record', 'a password', /BENEFICIARIO/, () => enter('marina@example.com', 'abc12345')],
    ['record', "a provider's account", /BENEFICIARIO/, () => press('Google')],
  ])('brings its %s to nobody after the way back, by %s', async (_, _by, address, begin) => {
    await openEntrar();
    const answer = holdAnswers(address, 1);
    await begin();
    await waitFor(() => expect(backend.log.some(({ path }) => address.test(path))).toBe(true));
    await press('Voltar');
    await isAt('Login');
    await press('Entrar');
    await enter('semcodigo@example.com', 'abc12345');
    await isAt('Home');
    const other = await present();
    await answer();
    await advance(1000);
    expect(await present()).toEqual(other);
    expect(toasts()).toEqual([]);
  });

  it('gives way to a registration, and to the next press', async () => {
    await openEntrar();
    const answer = holdAnswers(/BENEFICIARIO/, 1);
    await enter('marina@example.com', 'abc12345');
    await press('Criar nova conta');
    await isAt('CPF');
    await answer();
    await advance(1000);
    expect(currentRoute().name).toBe('CPF');
    expect(await present()).toEqual([undefined, undefined, []]);
    await press('Voltar');
    await press('Entrar');
    await isAt('Home');
  });

  it('keeps nobody waiting who goes back and tries again', async () => {
    await openEntrar();
    holdAnswers(/oauth/, 1);
    await enter('marina@example.com', 'abc12345');
    await press('Voltar');
    await press('Entrar');
    await enter('marina@example.com', 'abc12345');
    await isAt('Home');
  });

  it.each([
    ['the recovery', 'EsqueciSenha', () => press('Esqueci/Trocar senha ou e-mail')],
    ['the support', 'Suporte', () => press('Suporte do aplicativo')],
    ["a reset link's page", 'RecuperarSenha', followResetLink],
  ])('takes nobody away from %s', async (_, page, leave) => {
    await openEntrar();
    const answer = holdAnswers(/BENEFICIARIO/);
    await enter('marina@example.com', 'abc12345');
    await leave();
    await isAt(page);
    await answer();
    await advance(1000);
    expect(currentRoute().name).toBe(page);
    expect(await present()).toEqual([undefined, undefined, []]);
  });
});

it('signs in through a provider, and out of it when the back end refuses', async () => {
  phone.os = 'ios';
  await openEntrar();
  refuse('SEG-1');
  await press('Apple');
  await waitFor(() => expect(phone.calls('socialSignIn.signOut')).toHaveLength(1));
  await press('Google');
  await isAt('Home');
  expect(backend.log.filter(({ path }) => path === TOKEN.path).map(({ body }) => body)).toEqual([
    expect.objectContaining({ password_type: 'apple', authorizationCode: 'apple-test-code' }),
    expect.objectContaining({ password_type: 'google', username: 'marina@example.com' }),
  ]);
});
