import { waitFor } from '@testing-library/react-native';
import { start } from '@/app/start';
import {
  apiClient,
  getError,
  hasError,
  prepared,
  RequestRejected,
  replaceFields,
  setTransport,
} from '@/core/http';
import { initAuthUser, login, memberToken, saveToken, signOut } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import { phone } from '@/platform/phone';
import { createBackend } from '../../../backend/backend';
import { inProcess } from '../../../backend/inProcess';

const RESOURCE = 'beneficiario/app/v1/contratos';
const MARINA = 501;
const OTHER = { access_token: 'other', refresh_token: 'other-refresh' };

let backend: ReturnType<typeof createBackend>;

async function signIn(username = 'marina@example.com') {
  const [accessToken, record] = await login({ username, password: 'abc12345' });
  await initAuthUser(dispatch, accessToken, record);
}

const requests = (path: string) => backend.control.log.filter((entry) => entry.path.endsWith(path));
const toasts = () => getState().toast.map(({ message }) => message);

beforeEach(async () => {
  phone.reset();
  backend = createBackend();
  setTransport(inProcess(backend));
  await start().restored;
});

it('reads the code and message of every kind of refusal', () => {
  const cases: [unknown, string, string][] = [
    [
      { errorCode: 'SEG-49', errorMessage: 'Código &amp; inválido' },
      'SEG-49',
      'Código &amp; inválido',
    ],
    [
      { error: 'x', error_description: 'SEG-22: Sess&atilde;o &#8220;fim&#8221;' },
      'SEG-22',
      'Sessão “fim”',
    ],
    [{ error: 'x', error_description: 'Erro SEG-1: aqui' }, 'SEG-1', 'Erro aqui'],
    [
      { error: 'x', error_description: 'SEG-12345: longo' },
      '',
      'Ocorreu um erro ao comunicar com o sistema, tente novamente',
    ],
    [undefined, '', 'Ocorreu um erro ao comunicar com o sistema, tente novamente'],
  ];
  for (const [data, code, message] of cases) expect(getError({ data })).toEqual({ code, message });
});

it('encodes what is put into a path, unless it was prepared', () => {
  const path = replaceFields('a/{x}/{y}?{z}', { x: '../b c', y: '..', z: prepared('p=1&q=2') });
  expect(path).toBe('a/..%2Fb%20c/%252E%252E?p=1&q=2');
});

it('renews an expired token once for all who wait, and sends their calls again', async () => {
  await signIn();
  const before = getState().auth.accessToken;
  backend.control.revoke(MARINA);
  // One of them hears of it only when the others have fresh tokens already.
  backend.control.answer({ method: 'GET', path: RESOURCE, status: 401, delay: 100 });

  const answers = await Promise.all([1, 2, 3].map(() => apiClient.get(RESOURCE)));

  expect(answers.every(Array.isArray)).toBe(true);
  expect(requests('/jwt/oauth/token')).toHaveLength(2);
  expect(getState().auth.accessToken).not.toBe(before);
  expect(hasError(RESOURCE)).toBe(false);
});

it('signs out with one message when the renewal is refused', async () => {
  await signIn();
  backend.control.revoke(MARINA, true);

  const calls = await Promise.allSettled([apiClient.get(RESOURCE), apiClient.get(RESOURCE)]);

  expect(calls.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(getState().auth).toEqual({});
  expect(toasts()).toHaveLength(1);
});

it.each([
  ['signs out', signOut, undefined],
  ['switches the contract', () => saveToken(OTHER), OTHER.access_token],
])('drops a renewal whose member %s meanwhile', async (_, leave, token) => {
  await signIn();
  backend.control.revoke(MARINA);
  backend.control.answer({
    method: 'POST',
    path: 'jwt/oauth/token',
    delay: 500,
    body: { access_token: 'late', refresh_token: 'late' },
  });
  const asked = apiClient.get(RESOURCE);
  await waitFor(() => expect(requests('/jwt/oauth/token')).toHaveLength(2));
  await leave();

  await expect(asked).rejects.toMatchObject({ reason: 'dropped' });
  expect(memberToken()).toBe(token);
  expect(toasts()).toEqual([]);
});

it('never hands one contract the answer that another asked for', async () => {
  await signIn();
  backend.control.answer({ method: 'GET', path: RESOURCE, status: 401, delay: 50 });
  const asked = apiClient.get(RESOURCE);
  await saveToken(OTHER);

  await expect(asked).rejects.toBeInstanceOf(RequestRejected);
  expect(requests('/jwt/oauth/token')).toHaveLength(1);
});

it('records a failure without anything of the request, and forgets it at the next call', async () => {
  const refused = { errorCode: 'GEN-9', errorMessage: 'Serviço fora do ar' };
  backend.control.answer({ method: 'POST', path: 'x/y', status: 500, body: refused });
  expect(await apiClient.post('x/y', { data: { senha: 'segredo' } })).toBeUndefined();

  expect(JSON.stringify(getState().error)).not.toMatch(/segredo|Basic/);
  expect(toasts()).toEqual(['Serviço fora do ar']);

  backend.control.answer({ method: 'POST', path: 'x/y', status: 200 });
  expect(await apiClient.post('x/y')).toBe('');
  expect(hasError('x/y')).toBe(false);
});

it('sends a form again whole, and reads why bytes were refused', async () => {
  await signIn();
  backend.control.revoke(MARINA);
  const data = new FormData();
  data.append('nome', 'Ção');
  const refused = { errorCode: 'GEN-7', errorMessage: 'Grande demais' };
  for (const status of [401, 413])
    backend.control.answer({ method: 'POST', path: 'x/y', status, body: refused });

  await apiClient.post('x/y', { data, clientConfig: { responseType: 'arraybuffer' } });

  expect(requests('x/y').map(({ body }) => body)).toEqual([
    [expect.objectContaining({ name: 'nome', value: 'Ção' })],
    [expect.objectContaining({ name: 'nome', value: 'Ção' })],
  ]);
  expect(toasts()).toEqual(['Grande demais']);
});

it('sends no credential to another host', async () => {
  await signIn();
  const seen: unknown[] = [];
  setTransport(async (config) => {
    seen.push(config.headers.get('Authorization'));
    return { config, data: {}, headers: {}, status: 200, statusText: '' };
  });
  await apiClient.get('https://viacep.example/ws/1/json');
  await apiClient.get(RESOURCE);
  expect(seen).toEqual([null, expect.stringMatching(/^Bearer /)]);
});

it('keeps nothing of a sign-in whose member record does not load', async () => {
  backend.control.answer({
    method: 'GET',
    path: 'jwt/app/v1/configuracao/BENEFICIARIO',
    status: 500,
  });
  expect(await login({ username: 'marina@example.com', password: 'abc12345' })).toEqual([]);
  await apiClient.get(RESOURCE);
  expect(requests(RESOURCE).at(-1)?.credential).toBe('client');
});
