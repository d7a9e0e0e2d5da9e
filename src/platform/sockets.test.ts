import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { waitFor } from '@testing-library/react-native';
import { WebSocket as NetworkWebSocket } from 'ws';
import { sockets } from '@/platform/sockets';
import { type Backend, createBackend } from '../../backend/backend';
import { localWebSocket } from '../../backend/inProcess';
import { serveBackend } from '../../backend/server';

const PATH = '/sockets/zelora/chat/0100/C%2077';

function inProcess(backend: Backend) {
  return { WebSocket: localWebSocket(backend), origin: 'ws://localhost', end: async () => {} };
}

async function overTheNetwork(backend: Backend) {
  const server = createServer();
  serveBackend(server, backend);
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return {
    WebSocket: NetworkWebSocket,
    origin: `ws://localhost:${(server.address() as AddressInfo).port}`,
    end: () => {
      backend.control.reset();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

/** A chat whose events are noted, in order. */
function talk(address: string) {
  const heard: string[] = [];
  const socket = sockets.open(address, {
    onOpen: () => heard.push('open'),
    onText: (text) => heard.push(text),
    onError: () => heard.push('error'),
    onClose: (code) => heard.push(`${code}`),
  });
  return { socket, heard, hears: (...all: string[]) => waitFor(() => expect(heard).toEqual(all)) };
}

describe.each([
  ['in process', inProcess],
  ['over the network', overTheNetwork],
])('a chat %s', (_, carry) => {
  const backend = createBackend();
  const chats = backend.control.sockets;
  let address = '';
  let end: () => Promise<unknown>;

  beforeAll(async () => {
    const carried = await carry(backend);
    Object.assign(globalThis, { WebSocket: carried.WebSocket });
    address = carried.origin + PATH;
    end = carried.end;
  });
  afterAll(() => end());
  beforeEach(() => backend.control.reset());

  test('keeps what is sent before the opening, and empty texts', async () => {
    const { socket, hears } = talk(address);
    socket.send('{"mensagem":"Oi"}');
    socket.send('');
    await waitFor(() => expect(chats.log[0]?.frames).toEqual(['{"mensagem":"Oi"}', '']));
    expect(chats.log[0]?.path).toBe(PATH);

    chats.command({ socket: '/sockets/zelora/chat/0100/C 77', send: { tipo: 'mensagem' } });
    await hears('open', '{"tipo":"mensagem"}');
    socket.close();
    await waitFor(() => expect(chats.log[0]?.code).toBe(1000));
    await hears('open', '{"tipo":"mensagem"}');
  });

  test.each([
    ['a farewell', { close: 4000 }, '4000'],
    ['a broken line', { cut: true }, '1006'],
  ])('hears of %s', async (_case, command, code) => {
    const { socket, hears } = talk(address);
    await hears('open');
    chats.command({ socket: '/sockets', ...command });
    await hears('open', code);
    socket.send('too late');
    socket.close();
    expect(chats.log[0]?.frames).toEqual([]);
  });

  test('hears that it was refused, once', async () => {
    chats.command({ socket: '/sockets', refuse: true });
    await talk(address).hears('error', '1006');
    const { socket, hears } = talk(address);
    await hears('open');
    socket.close();
  });

  test('can be silent without anybody knowing', async () => {
    const { socket, hears } = talk(address);
    await hears('open');
    chats.command({ socket: '/sockets', silence: true, send: 'lost' });
    chats.command({ socket: '/sockets', silence: false, send: 'heard' });
    await hears('open', 'heard');
    socket.close();
  });
});

test.each(['https://site.example/chat', '/sockets/assistente', 'wss://', ''])(
  'takes no other address: "%s"',
  (address) => expect(() => sockets.open(address, {})).toThrow('Not an address'),
);

test('is closed also where the phone knows it only once it is open', () => {
  const line = { isOpen: false, isClosed: false, onopen: () => {}, close() {} };
  line.close = () => {
    line.isClosed = line.isOpen;
  };
  Object.assign(globalThis, { WebSocket: jest.fn(() => line) });
  const heard = jest.fn();
  sockets.open('wss://site.example/chat', { onOpen: heard }).close();
  line.isOpen = true;
  line.onopen();
  expect([line.isClosed, heard.mock.calls]).toEqual([true, []]);
});
