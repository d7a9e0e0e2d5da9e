import { StackActions } from '@react-navigation/native';
import { View } from 'react-native';
import type { Cartao } from '@/core/member';
import { topLevelNavigationRef } from '@/core/navigation';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  fireEvent,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  type,
  waitFor,
} from '@/testing';
import { createConversation } from './conversation';

const SOCKET = '/sockets/assistente';
const FIELD = 'Envie sua mensagem';
const RESTART = 'Reiniciar conversa';

const frames = (place = -1) =>
  (backend.sockets.log.at(place)?.frames ?? []).map((text) => text && JSON.parse(text));

const command = (what: Omit<Parameters<typeof backend.sockets.command>[0], 'socket'>) =>
  act(async () => backend.sockets.command({ socket: SOCKET, ...what }));

async function say(text: string) {
  await type(FIELD, text);
  await press('Enviar');
}

async function enter() {
  await renderApp('Chatbot', { as: 'marina' });
  await press('Marina Souza Prado');
  await isAt('Conversa');
}

describe('the cards to talk about', () => {
  const HOLDERS_OWN = { titularNaoVisualizaCartoesDependentes: true };
  const OTHERS_OWN = { titularNaoPermitiDependentesVeremCartoes: true };

  test.each([
    ['a holder', {}, true],
    ['a holder', HOLDERS_OWN, false],
    ['a holder', OTHERS_OWN, true],
    ['a dependant', HOLDERS_OWN, true],
    ['a dependant', OTHERS_OWN, false],
  ])('are those that the cooperative lets %s see: %j', async (who, singular, seesAll) => {
    backend.change(501, { record: { singular } });
    const [own] = backend.world.member(501)?.record.cartoes ?? [];
    if (own) own.titular = who === 'a holder';
    await renderApp('Chatbot', { as: 'marina' });
    expect(await screen.findByText('Marina Souza Prado')).toBeVisible();
    expect(screen.queryByText('Rui Prado') !== null).toBe(seesAll);
  });
});

describe('the conversation', () => {
  it('is greeted, answers by a button and is kept awake', async () => {
    await enter();
    await advance(1000);
    await screen.findByText('Encerrar');
    phone.clock.pause();
    await press('Exames e vacinas');
    // The second half of a double tap: the list has moved under the thumb.
    await press('Encerrar');
    await advance(3000);
    expect(await screen.findByText('Veja a campanha deste mês:')).toBeVisible();
    expect(screen.getByLabelText(/^Foto anexada/)).toBeVisible();
    await advance(60_000);
    const [opening, answer, ...awake] = frames();
    expect(opening).toMatchObject({
      status: 'CONNECTED',
      userName: expect.stringMatching(/marina/i),
    });
    expect(answer).toMatchObject({ message: 'Exames e vacinas', userId: opening.userId });
    expect(Number(opening.timestamp) / Number(answer.timestamp)).toBeCloseTo(1000);
    expect(awake).toEqual(['']);
  });

  it('keeps every message or says that it is unsent, and goes on below a line', async () => {
    backend.sockets.command({ socket: SOCKET, delay: 5000, refuse: true });
    await enter();
    await say('Estou com febre');
    expect(screen.getByText('Enviando...')).toBeVisible();
    await type(FIELD, 'e com tos');
    await advance(5000);
    expect(await screen.findByText('Não enviada')).toBeVisible();
    expect(screen.queryByLabelText(FIELD)).toBeNull();

    await press(RESTART);
    expect(screen.getByLabelText(FIELD).props.value).toBe('e com tos');
    await waitFor(() => expect(frames()).toHaveLength(2));
    expect(frames()[1]).toMatchObject({ message: 'Estou com febre' });
    expect(screen.getAllByText('Estou com febre')).toHaveLength(1);
    expect(screen.queryByText('Não enviada')).toBeNull();

    await command({ cut: true });
    expect(screen.getByText('Sem resposta')).toBeVisible();
    await press(RESTART);
    await waitFor(() => expect(frames()).toHaveLength(1));
  });

  it('says when nobody answers, until somebody does', async () => {
    await enter();
    await advance(1000);
    await command({ silence: true });
    await say('Alguém aí?');
    await advance(30_000);
    expect(await screen.findByText('Sem resposta')).toBeVisible();
    expect(screen.getByText(RESTART)).toBeVisible();
    await command({ silence: false, send: { status: 'MESSAGE', message: 'Sim', elements: 7 } });
    expect(await screen.findByText('Sim')).toBeVisible();
    expect(screen.queryByText('Sem resposta')).toBeNull();
    await command({ send: 'no JSON' });
    await command({ send: { status: 'TYPING', message: 'nada' } });
    expect(screen.queryByText('nada')).toBeNull();
  });

  it('sends no two files at once that a line of Android could not hold', async () => {
    await renderApp(<View />, { as: 'marina' });
    const talk = createConversation({ numero: '1', nome: 'Marina' } as Cartao);
    const leave = talk.enter();
    const file = 'A'.repeat(9_000_000);
    for (const name of ['um.pdf', 'dois.pdf']) talk.sendFile(file, name, 'application/pdf');
    talk.sendMessage('Pode ler?');
    const sent = () => frames().map(({ fileName, message }) => fileName ?? message);
    await waitFor(() => expect(sent()).toEqual([undefined, 'um.pdf', 'Pode ler?']));
    // Nor does it say too soon that nobody answers: a new beginning would cut the first one off.
    await command({ silence: true });
    await advance(45_000);
    expect(talk.state().items.map(({ envio }) => envio)).toEqual([undefined, 'waiting', undefined]);
    await command({ silence: false });

    await command({ send: { status: 'MESSAGE', message: 'Olá!' } });
    expect(sent()).toHaveLength(3);
    await command({ send: { status: 'MESSAGE', message: 'Recebi um.pdf' } });
    await waitFor(() => {
      expect(sent().at(-1)).toBe('dois.pdf');
      // At once: it is answered a moment later.
      backend.sockets.command({ socket: SOCKET, cut: true });
    });

    // The answer to the first stands below the second, and says nothing of it.
    const unsure = () => talk.state().items.filter(({ envio }) => envio === 'unanswered');
    await waitFor(() => expect(unsure().map(({ fileName }) => fileName)).toEqual(['dois.pdf']));
    leave();
  });

  it.each([
    ['fails', { refuse: true }],
    ['stays silent', { delay: 100 }],
  ])('can be begun again when the line %s before anybody spoke', async (_, how) => {
    backend.sockets.command({ socket: SOCKET, ...how });
    await enter();
    await advance(100);
    await command({ silence: true });
    await advance(30_000);
    await press(RESTART);
    await advance(1000);
    expect(await screen.findByText(/^Olá, Marina/i)).toBeVisible();
  });

  it('is another one for who acts for another contract', async () => {
    await enter();
    await say('Bom dia');
    await act(() => signIn('joao'));
    await waitFor(() => expect(backend.sockets.log).toMatchObject([{ code: 1000 }, {}]));
    expect(frames()[0].userId).not.toBe(frames(0)[0].userId);
    expect(screen.queryByText('Bom dia')).toBeNull();
  });

  it('is about the card pressed last, before the first page covers the list', async () => {
    await renderApp('Chatbot', { as: 'marina' });
    const names = ['Rui Prado', 'Marina Souza Prado'];
    const rows = await Promise.all(names.map((name) => screen.findByText(name)));
    for (const row of rows) await act(async () => fireEvent.press(row));
    await isAt('Conversa');
    await say('Bom dia');
    await waitFor(() => expect(frames()).toHaveLength(2));
    expect(currentRoute().params).toMatchObject({ cartao: { numero: frames()[1].userId } });
    expect(frames()[1].userName).toMatch(/marina/i);
  });

  it('asks before it ends, and ends with its screen', async () => {
    await enter();
    await back();
    await press('Cancelar');
    expect(currentRoute().name).toBe('Conversa');
    await back();
    await press('Encerrar');
    await isAt('SelecionarCartao');
    expect(backend.sockets.log).toMatchObject([{ code: 1000 }]);
  });

  it('asks after an iPhone’s swipe once the page has slid back, and otherwise at once', async () => {
    phone.os = 'ios';
    await enter();
    phone.clock.pause();
    await act(async () => topLevelNavigationRef.dispatch(StackActions.pop()));
    await advance(500);
    expect(screen.queryByText('Encerrar conversa')).toBeNull();
    await advance(100);
    await press('Cancelar');
    await advance(2000);
    expect(currentRoute().name).toBe('Conversa');

    await back();
    expect(screen.getByText('Encerrar conversa')).toBeOnTheScreen();
  });
});
