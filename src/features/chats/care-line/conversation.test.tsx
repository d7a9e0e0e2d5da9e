import { View } from 'react-native';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { advance, backend, loseAnswer, phone, renderApp, toasts, waitFor } from '@/testing';
import { openChats, say } from '../../../../backend/areas/careLineChat';
import { textOf } from '../conversation/records';
import { createConversation } from './conversation';
import { getChatHistory } from './services';
import { isUncertain } from './timeline';

const assuntos = [{ nome: 'Dúvidas', valor: 'DUVIDAS' }];
const SOCKET = '/sockets/zelora';

let leave = () => {};
afterEach(() => leave());

/** Enters the chat of a care line as Marina, who has never asked about this subject. */
async function enter() {
  await renderApp(<View />, { as: 'marina' });
  const chat = createConversation({ linhaCuidado: { id: 22 }, assuntos, nome: 'Marina' });
  leave = chat.enter();
  await waitFor(() => expect(chat.state().check).toBe('done'));
  return chat;
}

type Chat = Awaited<ReturnType<typeof enter>>;

/** The member's own, the oldest first, with what is said of their way. */
const own = (chat: Chat) =>
  chat
    .state()
    .items.filter(({ received, type }) => !received && !type)
    .map((item) => (item.envio ? `${textOf(item)}: ${item.envio}` : textOf(item)))
    .reverse();

const heard = (chat: Chat) =>
  chat
    .state()
    .items.filter(({ received }) => received)
    .map(textOf)
    .reverse();

/** What the care team has of the member, in its order. */
async function arrived() {
  const history = await getChatHistory(22, 'DUVIDAS', 0);
  if (!history.ok) throw new Error(history.error.message);
  const entries = history.data.list ?? [];
  return entries
    .filter(({ origem }) => origem === 'CLIENTE')
    .map(({ mensagem }) => mensagem)
    .reverse();
}

/** Opens a conversation with a first text, and waits for its line. */
async function begin() {
  const chat = await enter();
  chat.setSelectedAssunto(assuntos[0] as (typeof assuntos)[0]);
  chat.addMessage({ message: 'Bom dia' });
  await waitFor(() => expect(backend.sockets.log.at(-1)?.frames.length).toBeGreaterThan(0));
  return chat;
}

const REFUSAL = { errorCode: 'ZEL-1', errorMessage: 'Tente mais tarde.' };

/** The nurse writes by herself. */
function write(mensagem: string) {
  const { world } = backend;
  for (const chat of world.shared(openChats).values())
    say(world, chat, { mensagem, origem: 'COLABORADOR' });
}

const send = (chat: Chat, message: string) => chat.addMessage({ status: 'MESSAGE', message });

test('a frame that makes no sense ends nothing', async () => {
  const chat = await begin();
  const frames = ['{', 7, null, { tipo: 'mensagem', mensagem: {}, anexos: { length: 1 } }];
  for (const frame of [
    ...frames,
    { tipo: 'mensagem', mensagem: 7, tsCriacao: 'hoje', anexos: [null] },
  ])
    backend.sockets.command({ socket: SOCKET, send: frame });
  await waitFor(() => expect(heard(chat)).toContain('7'));
});

test('a conversation: opened by its first text, answered, found again, ended by the team', async () => {
  const chat = await begin();
  await advance(2000);
  await waitFor(() => expect(heard(chat)).toHaveLength(2));
  send(chat, 'Estou com dor');
  await advance(3500);
  await waitFor(() => expect(heard(chat)).toHaveLength(4));
  expect(own(chat)).toEqual(['Bom dia', 'Estou com dor']);

  leave();
  const again = await enter();
  await waitFor(() => expect(own(again)).toEqual(['Bom dia', 'Estou com dor']));
  expect(heard(again)).toEqual(heard(chat).slice(1));
  send(again, 'Obrigada!');
  await advance(2000);
  await waitFor(() => expect(again.state().hasEnded).toBe(true));
  expect(again.state().items[0]?.message).toMatch(/^Chat encerrado às \d\d:\d\d\nProtocolo/);
  expect(await arrived()).toEqual(['Bom dia', 'Estou com dor', 'Obrigada!']);
});

test('a file waits for the one before to arrive, and holds up no text', async () => {
  const chat = await begin();
  await advance(2000);
  backend.sockets.command({ socket: SOCKET, silence: true });
  const file = `data:image/png;base64,${btoa('foto')}`;
  for (const message of ['um', 'dois']) chat.addMessage({ message, file });
  send(chat, 'Dá para ver?');
  expect(own(chat)).toEqual(['Bom dia', 'um: sent', 'dois: waiting', 'Dá para ver?: sent']);

  const echo = { tipo: 'mensagem', origem: 'CLIENTE', mensagem: 'um' };
  backend.sockets.command({ socket: SOCKET, silence: false, send: echo });
  await waitFor(() => expect(own(chat)[2]).toBe('dois'));
});

test('a large file still goes up after a long look for the next one', async () => {
  const chat = await begin();
  await advance(2000);
  backend.sockets.command({ socket: SOCKET, silence: true });
  chat.addMessage({ message: 'um', file: `data:image/png;base64,${'A'.repeat(2_000_000)}` });
  phone.emit('appEvents.onState', 'background');
  await advance(40_000);
  phone.emit('appEvents.onState', 'active');
  await advance(1000);
  expect(own(chat)).toEqual(['Bom dia', 'um: sent']);
  expect(backend.sockets.log).toHaveLength(1);
});

describe('every message is there once, or visibly unsent', () => {
  test('when the line is refused', async () => {
    backend.sockets.command({ socket: SOCKET, refuse: 2 });
    const chat = await enter();
    chat.setSelectedAssunto(assuntos[0] as (typeof assuntos)[0]);
    send(chat, 'Bom dia');
    await waitFor(() => expect(chat.state().connected).toBe(false));
    expect(toasts()).toEqual(['Conexão fechada 1006, reconectando...']);
    send(chat, 'Tenho uma dúvida');
    expect(own(chat)).toEqual(['Bom dia', 'Tenho uma dúvida: waiting']);
    await advance(5000);
    await waitFor(() => expect(backend.sockets.log).toEqual([]));
    await advance(5000);
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Tenho uma dúvida']));
    expect(await arrived()).toEqual(['Bom dia', 'Tenho uma dúvida']);
    expect(toasts()).toEqual([]);
  });

  test.each([
    ['before', { silence: true }, 'Tenho uma dúvida: unsent'],
    ['after', {}, 'Tenho uma dúvida'],
  ])('when the line drops %s the message has arrived', async (_, first, shown) => {
    const chat = await begin();
    backend.sockets.command({ socket: SOCKET, ...first });
    send(chat, 'Tenho uma dúvida');
    backend.sockets.command({ socket: SOCKET, cut: true });
    await waitFor(() => expect(chat.state().connected).toBe(false));
    await advance(5000);
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', shown]));

    const last = chat.state().items.find(({ envio }) => envio);
    if (last) await chat.sendAgain(last);
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Tenho uma dúvida']));
    expect(await arrived()).toEqual(['Bom dia', 'Tenho uma dúvida']);
  });

  test('when the line is silent and nobody says so', async () => {
    const chat = await begin();
    await advance(2000);
    backend.sockets.command({ socket: SOCKET, silence: true });
    send(chat, 'Você está aí?');
    expect(chat.state().items.some(isUncertain)).toBe(false);
    await advance(2000);
    expect(chat.state().items.some(isUncertain)).toBe(true);
    await advance(8000);
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Você está aí?: unsent']));

    // What the history brings tells as well that the line is dead.
    await waitFor(() => expect(backend.sockets.log).toHaveLength(2));
    backend.sockets.command({ socket: SOCKET, silence: true });
    write('Posso ligar para você?');
    await advance(60_000);
    await waitFor(() => expect(heard(chat).at(-1)).toBe('Posso ligar para você?'));
    await waitFor(() => expect(backend.sockets.log).toHaveLength(3));
    expect(heard(chat).filter((text) => text === 'Posso ligar para você?')).toHaveLength(1);
  });

  test('when more was written meanwhile than a page holds', async () => {
    const chat = await begin();
    await advance(2000);
    const before = heard(chat);
    backend.sockets.command({ socket: SOCKET, cut: true });
    const texts = Array.from({ length: 45 }, (_, number) => `Dica ${number + 1}`);
    texts.forEach(write);
    await advance(5000);
    await waitFor(() => expect(heard(chat)).toEqual([...before, ...texts]));
    expect(own(chat)).toEqual(['Bom dia']);
  });

  test('when the line says goodbye', async () => {
    const chat = await begin();
    backend.sockets.command({ socket: SOCKET, silence: true });
    send(chat, 'Só mais uma coisa');
    backend.sockets.command({ socket: SOCKET, close: 1000 });
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Só mais uma coisa: unsent']));
    expect(chat.state().hasEnded).toBe(true);

    await chat.resetChat();
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Só mais uma coisa: unsent']));
    expect(chat.state().hasEnded).toBe(false);
  });

  test('when it is a file that follows into the next conversation, or is sent again much later', async () => {
    const chat = await begin();
    backend.sockets.command({ socket: SOCKET, silence: true });
    chat.addMessage({ message: '', file: `data:image/png;base64,${btoa('foto')}` });
    for (const each of backend.world.shared(openChats).values()) each.isOpen = false;
    backend.sockets.command({ socket: SOCKET, close: 1000 });
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', ': unsent']));

    await chat.resetChat();
    phone.clock.set(clock.now() + HOUR);
    chat.setSelectedAssunto(assuntos[0] as (typeof assuntos)[0]);
    const [file] = chat.state().items;
    if (file) await chat.sendAgain(file);
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', '']));
    await advance(2000);
    backend.sockets.command({ socket: SOCKET, cut: true });
    await advance(5000);
    await waitFor(() => expect(chat.state().connected).toBe(true));
    await waitFor(() => expect(chat.state().items.find((each) => each.file)?.isKept).toBe(true));
    expect(own(chat)).toEqual(['Bom dia', '']);
  });

  test('when the phone was asleep', async () => {
    const chat = await begin();
    await advance(2000);
    backend.sockets.command({ socket: SOCKET, silence: true });
    phone.emit('appEvents.onState', 'background');
    write('Boa noite');
    phone.clock.set(clock.now() + HOUR);
    phone.emit('appEvents.onState', 'active');
    await waitFor(() => expect(heard(chat).at(-1)).toBe('Boa noite'));
    send(chat, 'Boa noite, Júlia');
    await waitFor(async () => expect(await arrived()).toContain('Boa noite, Júlia'));
  });

  test('when it opens a conversation whose answer is lost', async () => {
    const chat = await enter();
    chat.setSelectedAssunto(assuntos[0] as (typeof assuntos)[0]);
    loseAnswer(/\/chat$/);
    send(chat, 'Bom dia');
    await waitFor(() => expect(chat.state().connected && own(chat)).toEqual(['Bom dia']));
    expect(await arrived()).toEqual(['Bom dia']);
  });

  test('when no conversation can be opened', async () => {
    backend.answer({ method: 'POST', path: '/zelora/app/v3/chat', status: 422, body: REFUSAL });
    const chat = await enter();
    chat.setSelectedAssunto(assuntos[0] as (typeof assuntos)[0]);
    send(chat, 'Bom dia');
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia: unsent']));
    send(chat, 'Alguém me ouve?');
    await waitFor(() => expect(own(chat)).toEqual(['Bom dia', 'Alguém me ouve?']));
    expect(await arrived()).toEqual(['Bom dia', 'Alguém me ouve?']);
  });
});
