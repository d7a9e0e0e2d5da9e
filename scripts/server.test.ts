import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildConfigFaults } from '../config/build-config';
import { type AppServer, builtApp, serve } from './server';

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

it('says which port is in use', async () => {
  const { port } = new URL(server.address);
  await expect(serve(builtApp('.'), Number(port))).rejects.toThrow(
    `Port ${port} is in use: set PORT to another one.`,
  );
});

it('names each missing or malformed key of the build configuration, never its value', () => {
  expect(buildConfigFaults(process.env)).toEqual([]);
  const broken = { ...process.env, EXPO_PUBLIC_OAUTH_BASIC: 'app:secret', EXPO_PUBLIC_UF: '' };
  expect(buildConfigFaults(broken)).toEqual([
    'EXPO_PUBLIC_OAUTH_BASIC is malformed: it must be Base64 of "client:secret".',
    'EXPO_PUBLIC_UF is missing: it must be the two letters of a state.',
  ]);
});
