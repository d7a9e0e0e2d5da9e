import {
  act,
  advance,
  back,
  backend,
  choose,
  currentRoute,
  fireEvent,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  type,
  waitFor,
} from '@/testing';

const OPTIONS = { method: 'GET', path: '/zelora/app/v3/chat/opcoes-atendimento' };
const LAST = { method: 'GET', path: '/zelora/app/v3/chat/ultimoAtendimento/{id}' };
const HISTORY = { method: 'POST', path: '/zelora/app/v3/chat/historico/mensagens' };

const REFUSAL = { errorCode: 'ZEL-1', errorMessage: 'Tente mais tarde.' };

const FIELD = 'Envie sua mensagem';

const enter = () => renderApp('ChatMonitoramento', { as: 'marina' });

describe('the care lines to talk to', () => {
  test.each([
    ['08:00:00', true],
    ['12:00:00', true],
    ['07:59:59', false],
    ['12:00:01', false],
  ])('open and close to the second: %s', async (time, isOpen) => {
    phone.clock.set(`2026-03-07T${time}`);
    phone.clock.pause();
    await enter();
    await press('Vida ativa');
    await isAt(isOpen ? 'ChatMonitoramento' : 'ChatMonitoramentoMenu');
    expect(phone.calls('analytics.event').length).toBe(isOpen ? 1 : 0);
  });

  test('say when they answer, also where they are closed', async () => {
    phone.clock.set('2026-03-08T10:00');
    await enter();
    expect(await screen.findAllByText('estamos atendendo')).toHaveLength(1);
    await press('atendimento encerrado');
    expect(screen.getAllByText('Sábado')).toHaveLength(1);
    expect(screen.getByText('08:00 - 12:00')).toBeVisible();
    expect(screen.getByText('Sem atendimento')).toBeVisible();
  });

  const follow = (id: string | number) =>
    renderApp('ChatMonitoramento', {
      as: 'marina',
      params: { screen: 'ChatMonitoramentoMenu', params: { notification: { id } } },
    });

  test('a notification leads to its own, whatever the hour', async () => {
    phone.clock.set('2026-03-08T10:00');
    backend.answer({ ...OPTIONS, status: 500 });
    await follow('25');
    await back();
    expect(await screen.findByText('Erro ao buscar chats')).toBeVisible();
    await press('Tentar novamente');
    await isAt('ChatMonitoramento');
    expect(currentRoute().params).toMatchObject({ linhaCuidado: { titulo: 'Vida ativa' } });
    await back();
    await isAt('ChatMonitoramentoMenu');
  });

  test('a notification may name one that the member has left', async () => {
    await follow(99);
    await waitFor(() => expect(toasts()).toContain('Não achamos esse chat.'));
  });

  test('may be none', async () => {
    await renderApp('ChatMonitoramento', { as: 'joao' });
    await screen.findByText('Você ainda não participa de nenhuma linha de cuidado.');
  });
});

describe('the chat', () => {
  const enterChat = async () => {
    await enter();
    await press('Diabetes sob controle');
  };

  const field = () => screen.getByLabelText(FIELD);

  const page = 'ZELORA_CHAT_MONITORAMENTO';
  const isNotified = () => act(async () => phone.emit('push.onForeground', { page }));

  async function say(text: string) {
    await type(FIELD, text);
    await press('Enviar');
  }

  test('begins with a subject, and takes files once a conversation is open', async () => {
    await enterChat();
    expect(await screen.findByText('Como podemos ajudar?')).toBeVisible();
    expect(field().props.editable).toBe(false);
    await press('Dúvidas');
    await screen.findByText('Olá! Como podemos ajudar?');
    expect(screen.getByLabelText('Anexar arquivo')).toBeDisabled();

    await say('  ');
    expect(backend.log.filter(({ path }) => path.endsWith('/chat'))).toEqual([]);
    await say('Bom dia');
    await waitFor(() => expect(screen.getByLabelText('Anexar arquivo')).toBeEnabled());

    phone.answer('pickers.choosePhoto', new File(['x'], 'almoço.png', { type: 'image/png' }));
    await press('Anexar arquivo');
    await press('Escolher foto da galeria');
    await press('Remover anexo');
    expect(screen.queryByText('PNG')).toBeNull();
    await press('Anexar arquivo');
    await press('Escolher foto da galeria');
    await screen.findByLabelText(/^Ver almoço/);
    await press('Enviar');
    const sent = () => JSON.parse(backend.sockets.log[0]?.frames.at(-1) ?? '');
    await waitFor(() => expect(sent().anexos).toHaveLength(1));
    expect(sent()).toMatchObject({ mensagem: '', assunto: 'DUVIDAS', nome: 'Marina Souza Prado' });
    expect(screen.queryByLabelText(/^Ver almoço/)).toBeNull();

    await say('Obrigada!');
    await advance(2000);
    expect(await screen.findByText(/^Chat encerrado às/)).toBeVisible();
    expect([field().props.editable, await isNotified()]).toEqual([false, true]);
    await press('Reiniciar conversa');
    expect(await screen.findByText('Como podemos ajudar?')).toBeVisible();
    expect(await isNotified()).toBe(false);
  });

  test('says what did not arrive, and asks before it is lost', async () => {
    await enterChat();
    await press('Dúvidas');
    backend.answer({ method: 'POST', path: '/zelora/app/v3/chat', status: 500 });
    await say('Bom dia');
    await isAt('Suporte');
    await back();
    expect(await screen.findByText('Não enviada')).toBeVisible();
    await back();
    await press('Cancelar');
    await press('Tentar novamente');
    await waitFor(() => expect(screen.queryByText('Não enviada')).toBeNull());
    await waitFor(() => expect(backend.sockets.log).toHaveLength(1));
    await type(FIELD, 'Tenho');
    await back();
    await press('Cancelar');
    await type(FIELD, '');
    // The line is dead, and nobody has said so yet.
    backend.sockets.command({ socket: '/sockets/zelora', silence: true });
    await say('Estou passando mal');
    await back();
    await press('Sim, sair');
    await isAt('ChatMonitoramentoMenu');
    await waitFor(() => expect(backend.sockets.log[0]?.code).toBe(1000));
  });

  test('ends for who acts for another contract meanwhile', async () => {
    await enterChat();
    await press('Dúvidas');
    await say('Bom dia');
    await waitFor(() => expect(backend.sockets.log).toHaveLength(1));
    await act(() => signIn('joao'));
    await waitFor(() => expect(backend.sockets.log[0]?.code).toBe(1000));
    expect(screen.queryByText('Bom dia')).toBeNull();
  });

  test('goes to the team whose name shows, also where two rows are pressed quickly', async () => {
    phone.clock.set('2026-03-07T10:00');
    await enter();
    const names = ['Diabetes sob controle', 'Vida ativa'];
    const rows = await Promise.all(names.map((name) => screen.findByText(name)));
    for (const row of rows) await act(async () => fireEvent.press(row));
    expect(await screen.findByText('Linha de cuidado: Vida ativa')).toBeVisible();
    await press('Dúvidas');
    await say('Bom dia');
    const sent = () => backend.log.find(({ path }) => path.endsWith('/chat'));
    await waitFor(() => expect(sent()?.body).toMatchObject({ idProgramaSaude: 25 }));
  });

  test('is returned to by its notifications, which stay hidden while it is in view', async () => {
    await enterChat();
    await press('Dúvidas');
    await say('Bom dia');
    await waitFor(() => expect(backend.sockets.log).toHaveLength(1));
    const tap = () =>
      act(async () => void phone.emit('push.onOpened', { page, id: '22', idNotificacao: '7' }));
    expect(await isNotified()).toBe(false);
    await tap();
    await open('Notificacoes');
    expect(await isNotified()).toBe(true);

    await tap();
    await isAt('ChatMonitoramento');
    expect(screen.getByText('Bom dia')).toBeVisible();
    expect(backend.sockets.log).toHaveLength(1);
    await back();
    await isAt('ChatMonitoramentoMenu');
    await back();
    await isAt('Home');
  });

  test('is not returned to over a request that was begun, unless the member gives it up', async () => {
    await enterChat();
    const tap = (name: string, id?: string) =>
      act(async () => void phone.emit('push.onOpened', { page: name, id, idNotificacao: '7' }));
    await tap('SegundaViaCartaoPage');
    await press('SOLICITAR');
    await choose('Motivo', 'Perda');
    await choose('Forma entrega', 'Receber em casa');
    await press('CONTINUAR');
    await isAt('SegundaViaCartaoAnexos');

    const asked = phone.calls('alerts.show').length;
    phone.answer('alerts.show', 1);
    await tap(page, '22');
    expect([currentRoute().name, phone.calls('alerts.show').length]).toEqual([
      'SegundaViaCartaoAnexos',
      asked + 1,
    ]);
    phone.answer('alerts.show', 0);
    await tap(page, '22');
    await isAt('ChatMonitoramento');
  });

  test.each([
    ['without a word', { status: 404 }],
    ['with a reason', { status: 422, body: REFUSAL }],
  ])('begins where "no former one" is a refusal %s', async (_, answer) => {
    backend.answer({ ...LAST, ...answer });
    await enterChat();
    await press('Dúvidas');
    await say('Bom dia');
    await waitFor(() => expect(backend.sockets.log).toHaveLength(1));
    expect(toasts()).toEqual([]);
  });

  test.each([
    ['a server in trouble', { status: 500, body: REFUSAL }],
    ['a lost answer', { drop: true }],
    ['a refused token', { status: 401, times: 2 }],
    ['one that has too much to do', { status: 429 }],
  ])(
    'begins no second one after %s, and asks again for all that failed to come',
    async (_, answer) => {
      backend.answer({ ...LAST, ...answer });
      await enterChat();
      await screen.findByText('Tentar novamente');
      expect(screen.queryByText('Como podemos ajudar?')).toBeNull();
      await isAt('ChatMonitoramento');
      await press('Tentar novamente');
      backend.answer({ ...HISTORY, status: 422, body: REFUSAL });
      await press('Resultados de exames');
      await press('Tentar novamente');
      expect(await screen.findByText('Está tudo bem?')).toBeVisible();
      expect(screen.getByText('Protocolo de atendimento: 42000')).toBeVisible();
    },
  );
});
