import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseEnv } from 'node:util';
import { buildConfigFaults } from '../config/build-config';
import { type AppServer, builtApp, checkPort, serve } from './server';

let server: AppServer;

beforeAll(async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'corvia-'));
  mkdirSync(path.join(folder, 'app'));
  writeFileSync(path.join(folder, 'app/index.html'), 'start page');
  writeFileSync(path.join(folder, 'app/logo.svg'), '<svg/>');
  writeFileSync(path.join(folder, 'secret'), 'secret');
  server = await serve(builtApp(path.join(folder, 'app')));
});

afterAll(() => server.close());

/** Sends the path as it stands, as no browser would. */
const get = (rawPath: string) =>
  new Promise<string>((resolve, reject) => {
    const { port } = new URL(server.address);
    request({ port, path: rawPath }, async (response) => {
      let text = '';
      for await (const part of response) text += part;
      resolve(text);
    })
      .on('error', reject)
      .end();
  });

it.each([
  ['/logo.svg?v=2', '<svg/>'],
  ['/', 'start page'],
  ['/kit/buttons', 'start page'],
  ['/adm/recuperar-senha-cliente.jsf?token=1', 'start page'],
  ['/../secret', 'start page'],
  ['/%2e%2e/secret', 'start page'],
  ['/%E0%A4%A', 'start page'],
  ['//', 'start page'],
])('answers %s with the file or the page of the app', async (address, text) => {
  expect(await get(address)).toBe(text);
});

it('says which port is in use, that of the server or of the bundler', async () => {
  const port = Number(new URL(server.address).port);
  const fault = `Port ${port} is in use: set PORT to another one.`;
  await expect(serve(builtApp('.'), port)).rejects.toThrow(fault);
  await expect(checkPort(port)).rejects.toThrow(fault);
});

it('names every key of the build configuration that is missing, empty ones too', () => {
  const keys = Object.keys(parseEnv(readFileSync('.env', 'utf8')));
  const missing = keys.map((key) => `${key} is missing`).sort();
  for (const value of [undefined, '']) {
    const env = { ...process.env, ...Object.fromEntries(keys.map((key) => [key, value])) };
    const faults = buildConfigFaults(env).map((fault) => fault.split(':')[0]);
    expect(faults.sort()).toEqual(missing);
  }
});

/** The keys with a value that the build refuses as one of the local run. */
const refused = (env: NodeJS.ProcessEnv, isLocal?: boolean) =>
  buildConfigFaults(env, isLocal).flatMap((fault) =>
    fault.endsWith(' has a value for the local run alone.') ? (fault.split(' ')[0] ?? []) : [],
  );

it('takes no value of the local run for members, though its file is still there', () => {
  const local = parseEnv(readFileSync('.env', 'utf8'));
  const named = refused({ ...process.env, ...local, EXPO_PUBLIC_ENV: 'PROD' });
  const accepted = Object.keys(local).filter((key) => !named.includes(key));
  // These may be the same for members.
  expect(accepted.sort()).toEqual([
    'BUILD_NUMBER',
    'EXPO_PUBLIC_APP_NAME',
    'EXPO_PUBLIC_ENV',
    'EXPO_PUBLIC_LAT',
    'EXPO_PUBLIC_LNG',
    'EXPO_PUBLIC_UF',
    'EXPO_PUBLIC_WHATSAPP_URL',
  ]);
});

it('takes nothing for testers that works here alone, but a file from anywhere', () => {
  const env = { ...process.env, GOOGLE_SERVICES_JSON: '/srv/google-services.json' };
  expect(refused(env, true)).toEqual([]);
  const local = refused(env, false);
  expect(local).toContain('EXPO_PUBLIC_BASE_URL');
  expect(local).not.toContain('GOOGLE_SERVICES_JSON');
});

it.each([
  ['EXPO_PUBLIC_BASE_URL', 'http://api.example', '"https:", not with "http:"'],
  ['EXPO_PUBLIC_WS_ENDPOINTS', 'ws://chat.example', '"wss:", not with "ws:"'],
])('asks members for an encrypted %s', (key, value, expected) => {
  const env = { ...process.env, [key]: value };
  expect(buildConfigFaults(env)).toEqual([]);
  const forMembers = { ...env, EXPO_PUBLIC_ENV: 'PROD' };
  expect(buildConfigFaults(forMembers)).toContain(`${key} must begin with ${expected}.`);
});

it.each([
  ['EXPO_PUBLIC_OAUTH_BASIC', 'app:secret', 'Base64 of "client:secret"'],
  ['EXPO_PUBLIC_ADM_URL', 'https://adm.example', 'a host name without "https://"'],
  ['EXPO_PUBLIC_ADM_URL', 'adm.example:443', 'a host name without "https://"'],
  ['BUILD_NUMBER', '1.0.1', 'a whole number below 2100000000'],
  ['BUILD_NUMBER', '2612291104', 'a whole number below 2100000000'],
  ['GOOGLE_SERVICES_JSON', 'nowhere.json', expect.stringContaining('fingerprints')],
  ['GOOGLE_SERVICE_INFO_PLIST', '.env', expect.stringContaining('REVERSED_CLIENT_ID')],
])('names %s where it does not fit, never its value', (key, value, expected) => {
  expect(buildConfigFaults(process.env)).toEqual([]);
  const [fault = '', ...others] = buildConfigFaults({ ...process.env, [key]: value });
  expect(others).toEqual([]);
  expect(fault.split(/ doesn't fit: it must be |\.$/)).toEqual([key, expected, '']);
});
