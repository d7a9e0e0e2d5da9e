import { waitFor } from '@testing-library/react-native';
import { start } from '@/app/start';
import {
  addressOf,
  allPages,
  apiClient,
  DEFAULT_MESSAGE,
  download,
  failure,
  getError,
  type IfLost,
  newIn,
  prepared,
  quietly,
  type RequestOptions,
  replaceFields,
  request,
  restOfPath,
  saysOk,
  seenIn,
  service,
  setTransport,
  success,
  TRY_AGAIN_MESSAGE,
  UNEXPECTED_MESSAGE,
  UNKNOWN_MESSAGE,
} from '@/core/http';
import type { Received } from '@/core/maybe';
import { asHolder, login, memberToken, saveToken, signOut } from '@/core/session';
import { getTokenUserPrincipal } from '@/core/session/tokens';
import { setEmail } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { everything } from '@/core/topic';
import { HOUR, MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import { backend, phone, signIn } from '@/testing';
import { withoutFillers } from './fillers';

const RESOURCE = 'beneficiario/app/v1/contratos';
const MARINA = 501;
const DROPPED = { ok: false, dropped: true, shown: false };
const OTHER = { access_token: 'other', refresh_token: 'other-refresh' };

const requests = (path: string) => backend.log.filter((entry) => entry.path.endsWith(path));
const toasts = () => getState().toast.map(({ message }) => message);

beforeEach(() => start().restored);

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
  const path = replaceFields('a/{x}/{y}?{z}', { x: 'a../b c', y: '%2e', z: prepared('p=1&q=2') });
  expect(path).toBe('a/a..%2Fb%20c/%252e?p=1&q=2');
});

it.each(['.', '..', '../x', 'x\\..'])('sends nothing for "%s" in a path', async (id) => {
  phone.answer('crashReports.error', undefined);
  await signIn('marina');
  const outcome = await apiClient.get({ url: `${RESOURCE}/{id}/dots`, vars: { id } });
  expect(outcome).toMatchObject({ ok: false, error: { message: UNEXPECTED_MESSAGE } });
  expect(requests('/dots')).toEqual([]);
});

it('sends nothing to a path with a field that nobody filled', async () => {
  phone.answer('crashReports.error', undefined);
  const outcome = await apiClient.get({ url: `${RESOURCE}/{id}/dots`, vars: { ident: 1 } });
  expect(outcome).toMatchObject({ ok: false });
  expect(requests('/dots')).toEqual([]);
});

it('takes the rest of a path as it is, unless it climbs', () => {
  for (const text of ['pdf/a..b.pdf', 'pdf?file=../a%20b'])
    expect(replaceFields('a/{x}', { x: restOfPath(text) })).toBe(`a/${text}`);
  for (const text of ['..', 'b/../../c', '%2E%2e/c', '..\\c', '.\t./c', '..%2Fc', '..;/c', '..?c'])
    expect(() => restOfPath(text)).toThrow();
});

it('renews an expired token once for all who wait, and sends their calls again', async () => {
  await signIn('marina');
  const before = getState().auth.accessToken;
  backend.revoke(MARINA);
  // One of them hears of it only when the others have fresh tokens already.
  backend.answer({ method: 'GET', path: RESOURCE, status: 401, delay: 100 });

  const answers = await Promise.all([1, 2, 3].map(() => apiClient.get(RESOURCE)));

  expect(answers.every(({ ok }) => ok)).toBe(true);
  expect(requests('/jwt/oauth/token')).toHaveLength(2);
  expect(getState().auth.accessToken).not.toBe(before);
  expect(toasts()).toEqual([]);
});

it('renews an expired token before anything is sent with it, unless there is no line', async () => {
  await signIn('marina');
  phone.clock.advance(2 * HOUR);
  backend.answer({ method: 'POST', path: 'jwt/oauth/token', drop: true });
  // So nobody has to check what became of it.
  await apiClient.post(RESOURCE, { ifLost: 'unknown' });
  expect([requests(RESOURCE), toasts()]).toEqual([[], [DEFAULT_MESSAGE]]);

  const answers = await Promise.all([1, 2, 3].map(() => apiClient.get(RESOURCE)));
  expect(answers.every(({ ok }) => ok)).toBe(true);
  expect(requests(RESOURCE)).toHaveLength(3);
  expect(requests('/jwt/oauth/token')).toHaveLength(3);
});

it('renews once for the member and for who signed in, until the first contract switch', async () => {
  await signIn('marina');
  const refreshTokenNow = () => getTokenUserPrincipal()?.refresh_token;
  const first = refreshTokenNow();
  const askAs = (clientConfig?: object) => apiClient.get(RESOURCE, { clientConfig });
  const renewedWith = () => {
    const sent = requests('/jwt/oauth/token').map(({ body }) => Object(body).refresh_token);
    return sent.filter(Boolean);
  };
  phone.clock.advance(2 * HOUR);
  for (const both of ['expired', 'fresh']) {
    const answers = await Promise.all([askAs(), askAs(asHolder())]);
    expect([both, answers]).toMatchObject([both, [{ ok: true }, { ok: true }]]);
  }
  expect(renewedWith()).toEqual([first]);

  // Each refresh token may be good only once.
  const second = refreshTokenNow();
  await saveToken(OTHER);
  backend.answer({ method: 'GET', path: RESOURCE, status: 401, times: 4 });
  const body = { access_token: 'second', refresh_token: 'second-refresh' };
  backend.answer({ method: 'POST', path: 'jwt/oauth/token', status: 200, body, times: 2 });
  for (const _ of ['first', 'second']) await askAs(asHolder());
  expect(renewedWith().slice(1)).toEqual([second, 'second-refresh']);
  expect(memberToken()).toBe(OTHER.access_token);
});

it('renews once a minute where the back end hands out tokens that have expired', async () => {
  await signIn('marina');
  backend.change(MARINA, { expiresIn: -1 });
  phone.clock.advance(2 * HOUR);
  for (const _ of ['first', 'second', 'third']) await apiClient.get(RESOURCE);
  await clock.sleep(100);
  expect(requests('/jwt/oauth/token')).toHaveLength(2);
});

it('renews no fresh token for a service that refuses them all', async () => {
  const path = 'notificacao-push/app/v1/onesignal';
  backend.answer({ method: 'POST', path, status: 401, times: 20 });
  await signIn('marina');
  // With the first, and again after the renewal that this has led to.
  await waitFor(() => expect(requests(path)).toHaveLength(3));
  await clock.sleep(200);
  expect(requests(path)).toHaveLength(3);
  expect(requests('/jwt/oauth/token')).toHaveLength(2);

  phone.clock.advance(MINUTE);
  backend.revoke(MARINA);
  expect(await apiClient.get(RESOURCE)).toMatchObject({ ok: true });
});

it('takes no change back by the record that follows a renewal', async () => {
  await signIn('marina');
  const path = 'jwt/app/v1/configuracao/BENEFICIARIO';
  backend.answer({ method: 'GET', path, body: getState().beneficiario, delay: 200 });
  backend.revoke(MARINA);
  await apiClient.get(RESOURCE);
  backend.change(MARINA, { record: { usuario: { email: 'novo@example.com' } } });
  dispatch(setEmail('novo@example.com'));

  await waitFor(() => expect(requests('/onesignal')).toHaveLength(2));
  expect(getState().beneficiario.usuario?.email).toBe('novo@example.com');
});

it('signs out with one message when the renewal is refused', async () => {
  await signIn('marina');
  backend.revoke(MARINA, true);

  const calls = await Promise.all([apiClient.get(RESOURCE), apiClient.get(RESOURCE)]);

  expect(calls).toMatchObject([DROPPED, DROPPED]);
  expect(getState().auth).toEqual({});
  expect(toasts()).toHaveLength(1);
});

it.each([
  ['signs out', signOut, undefined],
  ['switches the contract', () => saveToken(OTHER), OTHER.access_token],
])('drops a renewal whose member %s meanwhile', async (_, leave, token) => {
  await signIn('marina');
  backend.revoke(MARINA);
  backend.answer({
    method: 'POST',
    path: 'jwt/oauth/token',
    delay: 500,
    body: { access_token: 'late', refresh_token: 'late' },
  });
  const asked = apiClient.get(RESOURCE);
  await waitFor(() => expect(requests('/jwt/oauth/token')).toHaveLength(2));
  await leave();

  expect(await asked).toMatchObject(DROPPED);
  expect(memberToken()).toBe(token);
  expect(toasts()).toEqual([]);
});

it('never hands one contract the answer that another asked for', async () => {
  await signIn('marina');
  backend.answer({ method: 'GET', path: RESOURCE, status: 401, delay: 50 });
  const asked = apiClient.get(RESOURCE);
  await saveToken(OTHER);

  expect(await asked).toMatchObject(DROPPED);
  expect(requests('/jwt/oauth/token')).toHaveLength(1);
});

it('sends nothing in the name of who has signed in since', async () => {
  await signIn('marina');
  const path = 'x/y';
  const remove = () =>
    apiClient.delete(path, {
      ifLost: seenIn(
        () => apiClient.list('x/list'),
        () => false,
      ),
      clientConfig: asHolder(),
    });
  backend.answer({ method: 'DELETE', path, status: 500, body: { errorCode: 'GEN-9' } });
  backend.answer({ method: 'GET', path: 'x/list', body: [] });
  await remove();
  // The next press looks whether the last one was taken.
  backend.answer({ method: 'GET', path: 'x/list', body: [], delay: 500 });
  const again = remove();
  await signOut();
  await signIn('carla');
  expect(await again).toMatchObject(DROPPED);
  expect(requests(path)).toHaveLength(1);
});

it('tells of a refusal and keeps its body, but nothing of the request', async () => {
  const body = { errorCode: 'GEN-9', errorMessage: 'Serviço fora do ar' };
  backend.answer({ method: 'POST', path: 'x/y', status: 422, body });
  expect(await apiClient.post('x/y', { data: { senha: 'segredo' }, ifLost: 'again' })).toEqual({
    ok: false,
    shown: true,
    error: { code: 'GEN-9', message: 'Serviço fora do ar', status: 422, body },
  });
  expect(toasts()).toEqual(['Serviço fora do ar']);
});

type Said = Received<{ ok?: boolean; msg?: string }>;
const withReason: RequestOptions<Said> = { expects: saysOk, refusal: ({ msg }) => msg };

it.each<[string, RequestOptions<Said>, object, boolean, string[]]>([
  ['a body', {}, { body: {} }, true, []],
  ['no body', {}, {}, false, [DEFAULT_MESSAGE]],
  ['a body of null', withReason, { body: null }, false, [DEFAULT_MESSAGE]],
  ['no body, where none is expected', { expects: 'nothing' }, {}, true, []],
  ['no body, where that means none', { ifEmpty: {} }, {}, true, []],
  ['the status expected', { expects: 204 }, { status: 204 }, true, []],
  ['another status', { expects: 204 }, { body: {} }, false, [DEFAULT_MESSAGE]],
  ['a yes', withReason, { body: { ok: true } }, true, []],
  ['a no', withReason, { body: { ok: false, msg: 'Em uso' } }, false, ['Em uso']],
  ['a no in quotes', withReason, { body: { ok: 'false', msg: 'Em uso' } }, false, ['Em uso']],
  ['a failure that nobody pressed for', { quiet: true }, { status: 500 }, false, []],
  ['a dropped line', { expects: 'nothing' }, { drop: true }, false, [DEFAULT_MESSAGE]],
  ['a text in place of a record', {}, { body: 'Wi-Fi' }, false, [DEFAULT_MESSAGE]],
  ['a text that nobody reads', { expects: 'nothing' }, { body: 'Feito' }, true, []],
  ['a page that nobody reads', { expects: 200 }, { body: '<html>Wi-Fi' }, false, [DEFAULT_MESSAGE]],
  ['a text where any answer is a yes', { ifText: {} }, { body: 'Feito' }, true, []],
  ['a page there', { ifText: {} }, { body: ' <html>Wi-Fi' }, false, [DEFAULT_MESSAGE]],
  ['a page that is asked for', { isText: true }, { body: '<html>' }, true, []],
])('knows what to make of %s', async (_, options, answer, ok, told) => {
  backend.answer({ method: 'POST', path: 'x/y', status: 200, ...answer });
  const outcome = await request('POST', 'x/y', options);
  expect(outcome).toMatchObject(ok ? { ok } : { ok, shown: told.length > 0 });
  expect(toasts()).toEqual(told);
});

it('warns who develops a change whose yes has no body, and nobody else', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const send = (options?: object) => apiClient.put('x/y', { ifLost: 'unknown', ...options });
  backend.answer({ method: 'PUT', path: 'x/y', status: 204, times: 2 });
  expect(await send({ expects: 'nothing' })).toMatchObject({ ok: true });
  expect(warn).not.toHaveBeenCalled();
  expect(await send()).toMatchObject({ ok: false });
  expect(warn.mock.calls).toEqual([[expect.stringMatching(/^PUT x\/y: .*'nothing'/)]]);
  warn.mockRestore();
});

it('reads nothing where an old register has filled a column, and all else as it came', async () => {
  const said = { hora: '00:00:00', valor: '0', codigo: '00000000', texto: ' Olá  ', dia: null };
  const none = { nome: '', fim: '', dias: ['', { fim: '' }] };
  const body = {
    ...said,
    nome: '   ',
    fim: '00/00/0000 00:00',
    dias: ['0000-00-00', { fim: '0000-00-00T00:00:00' }],
  };
  for (const status of [200, 422]) backend.answer({ method: 'GET', path: 'x/y', status, body });
  expect(await apiClient.get('x/y')).toEqual(success({ ...said, ...none }));
  expect(await apiClient.get('x/y')).toMatchObject({ error: { body: { ...said, ...none } } });
  expect(withoutFillers(said)).toBe(said);
});

it.each<[string, object, object?]>([
  ['a row of null among records', [{ id: 1 }, null, { id: 2 }], [{ id: 1 }, { id: 2 }]],
  ['nothing but null', { list: [null] }, { list: [] }],
  ['the one of two values that is missing', { valor: [120, null] }],
  ['a place without a record', { photos: [null, { id: 2 }] }],
])('reads %s as it is meant', (_, answer, said = answer) => {
  expect(withoutFillers(answer, 'photos')).toEqual(said);
});

it('goes on to the next page after one that was full but for its nulls', async () => {
  const first = [null, ...Array(29).fill({ id: 1 })];
  for (const body of [first, [{ id: 2 }]])
    backend.answer({ method: 'GET', path: 'x/list', status: 200, body });
  const rows = await allPages(() => apiClient.list('x/list'))();
  expect(rows).toEqual(success([...first.slice(1), { id: 2 }]));
});

const lists = {
  rows: (options?: object) => apiClient.list<number>('x/list', options),
  page: (options?: object) => apiClient.page<number>('x/list', options),
};

it.each<[string, keyof typeof lists, object, unknown, object?]>([
  ['no body', 'rows', {}, []],
  ['204', 'page', { status: 204 }, {}],
  ['null', 'rows', { body: null }, []],
  ['null', 'page', { body: null }, {}],
  ['rows', 'rows', { body: [1] }, [1]],
  ['a page', 'page', { body: { list: [1], totalPages: 2 } }, { list: [1], totalPages: 2 }],
  ['a page of null', 'page', { body: { list: null } }, { list: null }],
  ['a record', 'rows', { body: { list: [1] } }, undefined],
  ['a record that says none', 'rows', { body: { ok: true } }, [], { orRecord: true }],
  ['bare rows', 'page', { body: [1] }, undefined],
  ["a gateway's page", 'rows', { body: '<html>' }, undefined, { orRecord: true }],
  ["a gateway's page", 'page', { body: '<html>' }, undefined],
  ['a broken line', 'rows', { drop: true }, undefined],
  ['none', 'rows', {}, undefined, { expects: ({ length }: number[]) => length > 0 }],
])('takes %s for what it says of a list: %s', async (_, kind, answer, data, options = {}) => {
  backend.answer({ method: 'GET', path: 'x/list', status: 200, ...answer });
  const outcome = await lists[kind](options);
  expect(outcome).toMatchObject(data ? { ok: true, data } : { ok: false, shown: true });
});

it.each([
  ['a list', () => apiClient.list<number>('x/y', { method: 'POST' }), [1], [2]],
  ['a record', () => apiClient.ask('x/y'), { a: 1 }, { a: 2 }],
])('answers each who asks for %s, whatever is on its way to another', async (_, ask, old, now) => {
  backend.answer({ method: 'POST', path: 'x/y', status: 200, body: old, delay: 100 });
  const first = ask();
  await waitFor(() => expect(requests('x/y')).toHaveLength(1));
  backend.answer({ method: 'POST', path: 'x/y', status: 200, body: now });
  expect([await ask(), await first]).toEqual([success(now), success(old)]);
});

it('does not blame the connection when a call cannot be prepared', async () => {
  const broken = service('x/y', () => Promise.reject(new TypeError('No photo')));
  expect(await broken()).toMatchObject({ shown: false, error: { message: UNEXPECTED_MESSAGE } });
});

it('says what it would send also when it only asks, and wants nothing kept on the disk', async () => {
  await apiClient.get(RESOURCE);
  expect(requests(RESOURCE)[0]?.headers).toMatchObject({
    'content-type': 'application/json',
    'cache-control': 'no-store',
  });
});

it('renews a refused token for a download', async () => {
  await signIn('marina');
  backend.revoke(MARINA);
  const refused = `Bearer ${memberToken()}`;
  phone.answer(
    'files.download',
    async (...[, , uri, headers]: Parameters<typeof files.download>) =>
      headers?.Authorization === refused ? { status: 401 } : { status: 200, uri },
  );
  expect(await download(addressOf('x/y'), 'temporary', 'guia.pdf')).toBe('guia.pdf');
});

it.each([addressOf('x/y'), 'https://site.example/y'])(
  'keeps no file from %s that comes after its member has left',
  async (address) => {
    await signIn('marina');
    phone.answer('files.download', async () => {
      await signOut();
      return { status: 200, uri: await files.write('documents', 'a.pdf', { base64: 'AAAA' }) };
    });
    await expect(download(address, 'documents', 'a.pdf')).rejects.toThrow();
    expect(phone.files()).toEqual([]);
  },
);

it('gives a resource that reads the token from its address the fresh one too', async () => {
  await signIn('marina');
  backend.answer({ method: 'GET', path: 'x/y', status: 401 });
  backend.answer({ method: 'GET', path: 'x/y', status: 200, body: {} });
  const options = { params: { file: 'a' }, clientConfig: { tokenParam: 'token' } };
  const former = memberToken();
  expect(await apiClient.get('x/y', options)).toMatchObject({ ok: true });
  const queries = requests('x/y').map(({ query }) => query);
  expect(queries).toEqual([former, memberToken()].map((token) => ({ file: 'a', token })));
  expect(memberToken()).not.toBe(former);

  await signOut();
  await apiClient.get('x/y', options);
  expect(requests('x/y').at(-1)?.query).toEqual({ file: 'a' });
});

it('sends a form again whole, and reads why bytes were refused', async () => {
  await signIn('marina');
  backend.revoke(MARINA);
  const data = new FormData();
  data.append('nome', 'Ção');
  const refused = { errorCode: 'GEN-7', errorMessage: 'Grande demais' };
  for (const status of [401, 413])
    backend.answer({ method: 'POST', path: 'x/y', status, body: refused });

  await request('POST', 'x/y', { data, clientConfig: { responseType: 'arraybuffer' } });

  expect(requests('x/y').map(({ body }) => body)).toEqual([
    [expect.objectContaining({ name: 'nome', value: 'Ção' })],
    [expect.objectContaining({ name: 'nome', value: 'Ção' })],
  ]);
  expect(toasts()).toEqual(['Grande demais']);
});

it('gives photos and documents more time than all else', async () => {
  const times: unknown[] = [];
  setTransport(async (config) => {
    times.push(config.timeout);
    return { config, data: {}, headers: {}, status: 200, statusText: '' };
  });
  const imagem = 'A'.repeat(150_000);
  const clientConfig = { responseType: 'arraybuffer' } as const;
  await apiClient.ask('x/y', { data: { id: 1 } });
  await apiClient.ask('x/y', { data: { imagem } });
  await apiClient.get('x/y', { clientConfig });
  await apiClient.ask('x/y', { data: new FormData() });
  await apiClient.get('x/y', { clientConfig: { ...clientConfig, timeout: 8000 } });
  expect(times).toEqual([30_000, 180_000, 180_000, 180_000, 8000]);
});

it('keeps the phone awake while a photo is on its way, whatever becomes of it', async () => {
  const calls: string[] = [];
  phone.answer('keepAwake.start', () => void calls.push('awake'));
  phone.answer('keepAwake.stop', () => void calls.push('asleep'));
  backend.answer({ method: 'POST', path: 'x/y', drop: true });
  await apiClient.post('x/y', { data: new FormData(), ifLost: 'unknown' });
  await apiClient.post('x/y', { data: {}, ifLost: 'unknown' });
  expect(calls).toEqual(['awake', 'asleep']);
});

describe('what the phone breaks off while the app is behind others', () => {
  const leave = () => void phone.emit('appEvents.onState', 'background');
  const comeBack = () => void phone.emit('appEvents.onState', 'active');
  const broken = async () => {
    await waitFor(() => expect(requests('x/y')).toHaveLength(1));
    await clock.sleep(20);
  };
  const settle = async () => {
    await clock.sleep(0);
    phone.clock.advance(1000);
  };
  const question = () => apiClient.get('x/y');
  const change = (ifLost: 'again' | 'unknown') => () => apiClient.post('x/y', { ifLost });

  beforeEach(async () => {
    await signIn('marina');
    for (const method of ['GET', 'POST'] as const) {
      backend.answer({ method, path: 'x/y', drop: true });
      backend.answer({ method, path: 'x/y', status: 200, body: { id: 1 } });
    }
  });
  afterEach(comeBack);

  it.each([
    ['a question', question],
    ['a change that may be done twice', change('again')],
  ])('is asked once more when the member is back: %s', async (_, send) => {
    leave();
    const sent = send();
    await broken();
    phone.clock.advance(60_000);
    expect(requests('x/y')).toHaveLength(1);
    comeBack();
    await settle();
    expect(await sent).toEqual({ ok: true, data: { id: 1 } });
    expect(toasts()).toEqual([]);
  });

  it('is asked once more where the line turns out dead on return', async () => {
    leave();
    comeBack();
    const sent = question();
    await broken();
    await settle();
    expect(await sent).toEqual({ ok: true, data: { id: 1 } });
  });

  it.each([
    ['another change', change('unknown'), { ok: false, shown: true }, () => {}],
    ['what a member asked who has left', question, DROPPED, signOut],
  ])('is not sent twice: %s', async (_, send, outcome, meanwhile) => {
    leave();
    const sent = send();
    await broken();
    await meanwhile();
    comeBack();
    await settle();
    expect(await sent).toMatchObject(outcome);
    expect(requests('x/y')).toHaveLength(1);
  });
});

it('sends no credential to another host', async () => {
  await signIn('marina');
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
  backend.answer({
    method: 'GET',
    path: 'jwt/app/v1/configuracao/BENEFICIARIO',
    status: 500,
  });
  expect(await login({ username: 'marina@example.com', password: 'abc12345' })).toMatchObject({
    ok: false,
    shown: true,
  });
  await apiClient.get(RESOURCE);
  expect(requests(RESOURCE).at(-1)?.credential).toBe('client');
});

it.each([
  // Too many wrong passwords lock the account.
  ['once, where it is refused without a code', 400, 1],
  ['once more, where the server is in trouble', 500, 2],
])('tries a password %s', async (_, status, times) => {
  const body = { error: 'invalid_grant', error_description: 'Bad credentials' };
  backend.answer({ method: 'POST', path: 'jwt/oauth/token', status, body, times });
  expect(await login({ username: 'marina@example.com', password: 'x' })).toMatchObject({
    ok: false,
    shown: true,
  });
  expect(requests('/jwt/oauth/token')).toHaveLength(times);
});

describe('a change whose answer is lost', () => {
  const LIST = 'x/list';
  const lose = () => backend.answer({ method: 'POST', path: 'x/y', drop: true });
  const answer = (method: string, path: string, body: object) =>
    backend.answer({ method, path, status: 200, body });
  const change = (ifLost: IfLost | Promise<IfLost>) =>
    apiClient.post('x/y', { data: { a: 1 }, ifLost });
  const listed = seenIn(
    () => apiClient.list<{ id: number }>(LIST),
    (rows) => rows.find(({ id }) => id === 1),
  );
  const sent = () => requests('x/y').length;

  it('is sent again where that does no harm, unless the server has too much to do', async () => {
    lose();
    answer('POST', 'x/y', { id: 1 });
    expect(await change('again')).toEqual({ ok: true, data: { id: 1 } });
    expect([sent(), toasts()]).toEqual([2, []]);
    for (const status of [429, 503]) {
      backend.answer({ method: 'POST', path: 'x/y', status });
      expect(await change('again')).toMatchObject({ ok: false });
    }
    expect(sent()).toBe(4);
  });

  describe('has all that is shown asked for anew', () => {
    const renewed = jest.fn();
    const settle = async () => {
      phone.clock.advance(3000);
      // The line is asked for first.
      await clock.sleep(1);
    };
    let stop = () => {};
    beforeEach(() => {
      stop = everything.onChange(renewed.mockClear());
    });
    afterEach(() => stop());

    const lost = { drop: true, times: 2 };
    const refused = { status: 422, body: { errorCode: 'GEN-9', errorMessage: 'Não' } };
    const ask = () => apiClient.ask('x/y');
    it.each<[string, number, () => Promise<unknown>, object]>([
      ['where nothing tells', 1, () => change('unknown'), lost],
      ['where the look is lost too', 1, () => change(listed), lost],
      ['where both tries are lost', 1, () => change('again'), lost],
      ['not where the second try is answered', 0, () => change('again'), { drop: true }],
      ['not after a no', 0, () => change('again'), refused],
      ['not from a server with too much to do', 0, () => change('unknown'), { status: 503 }],
      ['not for a question', 0, ask, lost],
      ['not where nobody pressed for it', 0, () => quietly(() => change('unknown')), lost],
    ])('%s', async (_, times, send, script) => {
      backend.answer({ method: 'POST', path: 'x/y', ...script });
      backend.answer({ method: 'POST', path: 'x/y', status: 200, body: { id: 1 } });
      backend.answer({ method: 'GET', path: LIST, drop: true });
      await send();
      expect(renewed).not.toHaveBeenCalled();
      await settle();
      expect(renewed).toHaveBeenCalledTimes(times);
    });

    it('once, though a second change is lost while the phone is asked for its line', async () => {
      lose();
      await change('unknown');
      let tell = (_: boolean) => {};
      const told = new Promise<boolean>((resolve) => {
        tell = resolve;
      });
      phone.answer('network.online', () => told, 1);
      await settle();
      lose();
      await change('unknown');
      phone.set({ online: false });
      tell(false);
      await settle();
      for (const online of [true, false, true]) phone.set({ online });
      expect(renewed).toHaveBeenCalledTimes(1);
    });

    it('once there is a line, and not for who had none as they pressed', async () => {
      lose();
      await change('unknown');
      phone.set({ online: false });
      await settle();
      await change('unknown');
      expect(renewed).not.toHaveBeenCalled();
      phone.set({ online: true });
      expect(renewed).toHaveBeenCalledTimes(1);
      await settle();
      expect(renewed).toHaveBeenCalledTimes(1);
    });
  });

  describe('with a token that has expired', () => {
    const loseRenewals = (times: number) =>
      backend.answer({ method: 'POST', path: 'jwt/oauth/token', drop: true, times });
    beforeEach(async () => {
      backend.change(MARINA, { expiresIn: 60 });
      await signIn('marina');
    });

    it('outlasts a renewal that is lost, where twice does no harm', async () => {
      phone.clock.advance(2 * MINUTE);
      loseRenewals(1);
      answer('POST', 'x/y', { id: 1 });
      expect(await change('again')).toEqual({ ok: true, data: { id: 1 } });
    });

    it('is still looked for after a try that never went out', async () => {
      const body = { errorCode: 'GEN-9', errorMessage: 'Fora do ar' };
      backend.answer({ method: 'POST', path: 'x/y', status: 500, body });
      answer('GET', LIST, []);
      await change(listed);
      phone.clock.advance(2 * MINUTE);
      // Of the look, and of the change itself.
      loseRenewals(2);
      expect(await change(listed)).toMatchObject({ ok: false });
      answer('GET', LIST, [{ id: 1 }]);
      expect(await change(listed)).toEqual({ ok: true, data: { id: 1 } });
      expect(sent()).toBe(1);
    });
  });

  const YES = { status: 200, body: {} };
  const NO = { status: 422, body: { errorCode: 'GEN-9', errorMessage: 'Não' } };
  it.each([
    // The first press may have reached the back end after the second, whoever is answered first.
    ['the answers come in order', [YES, 50], [YES, 100], [1, 2, 2]],
    ['the first answer comes last', [YES, 100], [YES, 50], [1, 2, 2]],
    ['the first answer is lost', [{ drop: true }, 50], [YES, 100], [1, 2, 2]],
    ['the last press is refused', [YES, 50], [NO, 100], [1, 2]],
    ['one between is refused', [YES, 100], [NO, 20], [YES, 50], [1, 2, 3, 3]],
  ])('ends as it was pressed last where %s', async (_, ...all) => {
    const wanted = all.pop();
    const answers = all as [object, number][];
    for (const [how, delay] of answers)
      backend.answer({ method: 'POST', path: 'x/y', delay, ...how });
    const presses = answers.map((_, turn) =>
      apiClient.post('x/y', { data: { press: turn + 1 }, ifLost: 'again', sets: 'a switch' }),
    );
    const isTaken = answers.at(-1)?.[0] === YES;
    expect(await presses.at(-1)).toMatchObject({ ok: isTaken });
    expect(await presses[0]).toMatchObject(isTaken ? DROPPED : { ok: true });
    const bodies = requests('x/y').map(({ body }) => body);
    expect(bodies).toEqual((wanted as number[]).map((press) => ({ press })));
  });

  it('is told to be unknown where nothing can be asked', async () => {
    lose();
    expect(await change('unknown')).toMatchObject({ ok: false, shown: true });
    expect([sent(), toasts()]).toEqual([1, [UNKNOWN_MESSAGE]]);
  });

  it.each([
    ['found', [{ id: 1 }], true, []],
    ['missing', [{ id: 2 }], false, [DEFAULT_MESSAGE]],
  ])('counts by what the back end shows: %s', async (_, rows, ok, told) => {
    lose();
    answer('GET', LIST, rows);
    expect(await change(listed)).toMatchObject({ ok });
    expect([sent(), toasts()]).toEqual([1, told]);
  });

  it('is looked for where a word comes with a status that says neither yes nor no', async () => {
    backend.answer({ method: 'POST', path: 'x/y', status: 202, body: 'Recebido' });
    answer('GET', LIST, [{ id: 1 }]);
    const expects = (_: unknown, status: number) => status === 200;
    const outcome = await apiClient.post<object>('x/y', { expects, ifText: {}, ifLost: listed });
    expect(outcome).toEqual({ ok: true, data: { id: 1 } });
  });

  it('is looked for before it is sent a second time', async () => {
    lose();
    backend.answer({ method: 'GET', path: LIST, drop: true, times: 2 });
    for (const _ of ['first', 'second']) expect(await change(listed)).toMatchObject({ ok: false });
    expect([sent(), toasts()]).toEqual([1, [TRY_AGAIN_MESSAGE]]);

    answer('GET', LIST, [{ id: 1 }]);
    expect(await change(listed)).toEqual({ ok: true, data: { id: 1 } });
    answer('POST', 'x/y', { id: 3 });
    expect(await change(listed)).toEqual({ ok: true, data: { id: 3 } });
    expect(sent()).toBe(2);
  });

  it('is the same one when it is pressed again meanwhile', async () => {
    backend.answer({ method: 'POST', path: 'x/y', status: 200, body: { id: 5 }, delay: 100 });
    const both = await Promise.all([change('unknown'), change('unknown')]);
    expect(both).toEqual([
      { ok: true, data: { id: 5 } },
      { ok: true, data: { id: 5 } },
    ]);
    expect(sent()).toBe(1);
  });

  it('is the same one also while the second press looks at what is there', async () => {
    backend.answer({ method: 'POST', path: 'x/y', status: 200, body: { id: 5 }, delay: 50 });
    const first = change('unknown');
    const second = change(first.then(() => 'unknown' as const));
    expect(await second).toEqual(await first);
    expect(sent()).toBe(1);
  });

  it('is not taken for one that is made on purpose later', async () => {
    lose();
    answer('GET', LIST, []);
    await change(listed);
    phone.clock.advance(60 * 60_000);
    answer('POST', 'x/y', { id: 4 });
    expect(await change(listed)).toEqual({ ok: true, data: { id: 4 } });
  });

  it('is not in doubt when it was refused, or never left the phone', async () => {
    const refused = { errorCode: 'GEN-9', errorMessage: 'Não' };
    backend.answer({ method: 'POST', path: 'x/y', status: 422, body: refused });
    await change(listed);
    phone.set({ online: false });
    lose();
    await change(listed);
    expect([requests(LIST), toasts()]).toEqual([[], ['Não', DEFAULT_MESSAGE]]);
  });

  describe('but was refused with a reason', () => {
    const body = { errorCode: 'GEN-9', errorMessage: 'Serviço fora do ar' };
    const refuse = () => backend.answer({ method: 'POST', path: 'x/y', status: 500, body });
    const press = async (ifLost: IfLost) => {
      refuse();
      return change(ifLost);
    };

    it('is told so at every press, and nothing is tried or sent by itself', async () => {
      const guess = jest.fn();
      for (const ifLost of ['again', 'unknown', { withoutAnswer: guess }] as const)
        for (const _ of ['first', 'second'])
          expect(await press(ifLost)).toMatchObject({ error: { code: 'GEN-9' }, shown: true });
      expect([sent(), guess.mock.calls]).toEqual([6, []]);
      expect(toasts()).toEqual([body.errorMessage]);
    });

    it('is told so while no look finds it, and counts as soon as one does', async () => {
      const told = { error: { message: body.errorMessage }, shown: true };
      answer('GET', LIST, []);
      expect(await press(listed)).toMatchObject(told);
      backend.answer({ method: 'GET', path: LIST, drop: true, times: 2 });
      expect(await press(listed)).toMatchObject(told);
      expect(sent()).toBe(2);

      answer('GET', LIST, [{ id: 1 }]);
      expect(await press(listed)).toEqual({ ok: true, data: { id: 1 } });
      expect(sent()).toBe(2);
    });

    it.each([
      ['refused', { status: 500 }],
      ['lost', { drop: true }],
    ])('was not taken where the token had expired and its renewal is %s', async (_, renewal) => {
      await signIn('marina');
      backend.answer({ method: 'POST', path: 'x/y', status: 401 });
      backend.answer({ method: 'POST', path: 'jwt/oauth/token', ...renewal });
      expect(await change('unknown')).toMatchObject({ ok: false, error: { status: 401 } });
      expect(sent()).toBe(1);
    });
  });

  it.each([
    ['found', [{ id: 8 }], {}, true, []],
    ['missing', [], {}, false, [DEFAULT_MESSAGE]],
    ['not the only one', [{ id: 8 }, { id: 9 }], {}, false, [UNKNOWN_MESSAGE]],
    // The list came so late that it may have had the new one.
    ['missing after a late look', [], { delay: 50 }, false, [UNKNOWN_MESSAGE]],
    ['not to be told', [], { delay: 50, drop: true }, false, [UNKNOWN_MESSAGE]],
  ])('is known by being new: %s', async (_, fresh, first, ok, told) => {
    backend.answer({ method: 'GET', path: LIST, status: 200, body: [{ id: 7 }], ...first });
    const find = newIn(
      () => apiClient.list<{ id: number }>(LIST),
      () => true,
    );
    if ('delay' in first) phone.clock.advance(2000);
    lose();
    answer('GET', LIST, [{ id: 7 }, ...fresh]);
    expect(await change(find)).toMatchObject({ ok });
    expect([sent(), toasts()]).toEqual([1, told]);
  });
});

it.each([
  [
    'a list of pages',
    [{ list: [1, 2], totalPages: 3 }, { list: [3], totalPages: 3 }, { list: [] }],
  ],
  ['bare lists', [Array(30).fill(1), [2]]],
])('reads %s to its end, and nothing where one page is missing', async (_, pages) => {
  const load = async (page: number) => success(pages[page] ?? []);
  const rows = pages.flatMap((page) => (Array.isArray(page) ? page : page.list));
  expect(await allPages(load)()).toEqual(success(rows));
  const broken = async (page: number) => (page === 1 ? failure('Fora do ar') : load(page));
  expect(await allPages<number>(broken)()).toEqual(failure('Fora do ar'));
});
