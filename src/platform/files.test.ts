import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fetchWithSecrets } from '@/platform/fetchWithSecrets';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { phone } from '@/platform/phone';

afterEach(() => phone.reset());

const text = (content: string) => new TextEncoder().encode(content);

test.each([
  ['Guia de consulta.pdf', 'Guia de consulta.pdf'],
  ['../../etc/passwd', 'passwd'],
  ['C:\\exames\\raio x.png', 'raio x.png'],
  ['carta%2F..%2Flaudo%20m%C3%A9dico.pdf', 'laudo médico.pdf'],
  ['100% certo.pdf', '100% certo.pdf'],
  ['..\u202e.oculto?.pdf', 'oculto.pdf'],
  ['laudo [2] %5Bfinal%5D^.pdf', 'laudo (2) (final).pdf'],
  ['..', 'arquivo'],
  [`${'ã'.repeat(200)}.pdf`, `${'ã'.repeat(125)}.pdf`],
  [`a${'🦷'.repeat(200)}`, `a${'🦷'.repeat(63)}`],
])('%s is stored as %s', (name, stored) => {
  expect(safeName(name)).toBe(stored);
});

test('a written file is found under its name, replaced and removed', async () => {
  const uri = await files.write('documents', 'boleto maio.pdf', text('um'));
  expect(uri).toMatch(/\.pdf$/);
  expect(await files.find('documents', 'boleto maio.pdf')).toBe(uri);
  expect(await files.find('temporary', 'boleto maio.pdf')).toBeUndefined();

  const replaced = await files.write('documents', 'boleto maio.pdf', { base64: btoa('dois') });
  expect(atob(await files.readBase64(replaced))).toBe('dois');
  expect(phone.files()).toHaveLength(1);

  const copy = await files.copy(replaced, 'temporary', 'x/copia.pdf');
  await files.clear('documents');
  expect(phone.files()).toMatchObject([{ folder: 'temporary', name: 'copia.pdf' }]);
  await files.remove(copy);
  await files.remove(copy);
  expect(phone.files()).toEqual([]);
});

describe('download', () => {
  const servers: Server[] = [];
  const asked: IncomingHttpHeaders[] = [];

  async function serve(status: number, headers: Record<string, string> = {}) {
    const server = createServer((request, response) => {
      asked.push(request.headers);
      response.writeHead(status, headers).end('conteúdo');
    });
    servers.push(server);
    await new Promise<void>((resolve) => server.listen(0, resolve));
    return `http://localhost:${(server.address() as AddressInfo).port}/`;
  }

  afterEach(() => {
    for (const server of servers.splice(0)) server.close();
    asked.length = 0;
  });

  test('keeps good answers only', async () => {
    const good = await files.download(await serve(200), 'documents', 'a.pdf');
    expect(good).toEqual({ status: 200, uri: await files.find('documents', 'a.pdf') });
    const bad = await files.download(await serve(404), 'documents', 'b.pdf');
    expect(bad).toEqual({ status: 404 });
    expect(phone.files()).toHaveLength(1);
  });

  test('does not take the token to another host, and is kept in no cache', async () => {
    const elsewhere = await serve(200);
    const first = await serve(302, { location: elsewhere });
    const answer = await fetchWithSecrets(fetch, first, { authorization: 'Bearer t' });
    expect(answer.status).toBe(200);
    expect(asked.map(({ authorization }) => authorization)).toEqual(['Bearer t', undefined]);
    expect(asked.map((headers) => headers['cache-control'])).toEqual(['no-store', 'no-store']);
  });
});
