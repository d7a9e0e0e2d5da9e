/*
 * Plays the reimbursement screens through as a member would, from the list over the rules, the
 * form and the receipts to the details, against a simulated backend and phone. The tests open the
 * list as marina, act through the helpers below and then check the screen, the toasts and the
 * calls that the backend logged. Scripted answers are used up in the order in which they were
 * queued. They, as well as held or lost answers, must be set up before the press that causes the
 * call.
 */
import { DEFAULT_MESSAGE, UNKNOWN_MESSAGE } from '@/core/http';
import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  back,
  backend,
  choose,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';

const REEMBOLSOS = '/beneficiario/app/v1/reembolsos';
const EMPTY = 'No momento não existem solicitações pendentes para acompanhar.';
/**
 * Serves for two ways of telling. The toast for a member who has gone on is the sending screen's
 * own text, while in the dialog the sentence has to come from the backend, as the screen's
 * fallback title is worded differently.
 */
const RECEIVED = 'Recebemos o seu pedido de reembolso!';
const MARINA = 501;

const openList = () => renderApp('Reembolso', { as: 'marina' });
const row = (text: RegExp) => screen.findByRole('button', { name: text });
/**
 * Without times it answers a single reading of the list, so a test that needs two states calls it
 * twice.
 */
const answer = (body: unknown) =>
  backend.answer({ method: 'GET', path: `${REEMBOLSOS}/{cartao}`, body });

/**
 * Reads the log of calls, not of answers, so a request whose answer got lost is counted too.
 */
const posted = (path: RegExp) =>
  backend.log.filter((call) => call.method === 'POST' && path.test(call.path));
/**
 * The $ keeps the uploads out, whose address goes on with an id such as R-1.
 */
const created = () => posted(/reembolsos$/);
/** Name and flag of each file that arrived. */
const uploaded = () =>
  posted(/reembolsos\/R-\d+$/).map(({ body }) =>
    (body as { file?: string; value?: string }[]).map(({ file, value }) => file ?? value),
  );

/**
 * Starts at the list and stops before CONTINUAR, so a test can still change a field. The holder,
 * e-mail and phone number aren't typed here, yet they turn up in the body that is sent: the form
 * fills them in from the member.
 */
async function fillIn() {
  await press('SOLICITAR REEMBOLSO');
  await press('Estou ciente');
  // Digits are taken as cents: 25050 is sent as 250.5.
  await type('Valor', '25050');
  await choose('Motivo', 'Exame');
  await choose('Instituição', '104 - Caixa do Vale');
  await choose('Tipo de conta', 'Conta poupança');
  await type('Agência', '1234');
  // Copied with a blank that never breaks, and gone on with after a look elsewhere.
  await type('Conta', '\u00a0123456');
  fireEvent(screen.getByLabelText('Conta'), 'focus');
  // Ten digits are the most that the form accepts for an account.
  await type('Conta', '1234567890');
}

async function attach(name: string) {
  // Counted beforehand, so the helper also works for a second or third file: it returns once there
  // is one more button for removing.
  const count = screen.queryAllByLabelText(/^Remover foto/).length;
  // Must be set before the press, which opens the picker.
  phone.answer('pickers.chooseFile', new File(['x'], name));
  await press('Adicionar anexo');
  await press('Anexar arquivo');
  await waitFor(() => expect(screen.getAllByLabelText(/^Remover foto/)).toHaveLength(count + 1));
}

/**
 * Needs a connection and at least one file; otherwise the question doesn't open and there is no
 * Confirmar to press.
 */
async function send() {
  await press('SOLICITAR');
  await press('Confirmar');
}

// In the second case two notifications arrive before the question is answered, and the later one
// decides where leaving leads.
it.each([[['Home']], [['NoticiasPage', 'Home']]])(
  'asks in its second step before a notification to %j ends it',
  async (pages) => {
    await openList();
    await press('SOLICITAR REEMBOLSO');
    await press('Estou ciente');
    await type('Valor', '25050');
    // Cancelar goes first because it keeps the form open, so the same notifications can raise the
    // question once more.
    for (const answer of ['Cancelar', 'Sim, sair']) {
      for (const page of pages) await act(async () => phone.emit('push.onOpened', { page }));
      await screen.findByText('Deseja sair?');
      await press(answer);
      await isAt(answer === 'Cancelar' ? 'SolicitacaoReembolso' : 'Home');
    }
  },
);

// Neither answer holds beneficiario, so the name in the details can only stem from the card whose
// list was read.
it('knows by its list whom a request is for that does not say so, also as it is renewed', async () => {
  const request = { protocolo: '77', valor: 10, situacaoDesc: 'Em análise' };
  answer([request]);
  answer([{ ...request, situacaoDesc: 'Deferido' }]);
  await openList();
  await press(/^Valor: R\$ 10,00/);
  await screen.findByText('Solicitação para: Marina Souza Prado');
  // Being away this long makes the details read the list again, which uses up the second answer.
  await away(2 * HOUR);
  await screen.findByText('Deferido');
});

/** Sends a request whose answer waits for the returned call. */
async function sendSlowly() {
  await openList();
  await fillIn();
  await press('CONTINUAR');
  await attach('recibo.pdf');
  const release = holdAnswers(/reembolsos$/, 1);
  await send();
  // The backend has the request by now and only its answer is outstanding, so what a test does
  // next happens in the middle of sending.
  await waitFor(() => expect(created()).toHaveLength(1));
  return release;
}

it('comes forward unasked on the way home while it is sent, and shows how it ends', async () => {
  const release = await sendSlowly();
  for (const page of ['NoticiasPage', 'Home'])
    await act(async () => phone.emit('push.onOpened', { page }));
  await isAt('SolicitacaoReembolsoAnexo');
  // While the request is under way there is nothing for the member to decide, so no alert may
  // show.
  expect(phone.calls('alerts.show')).toEqual([]);
  await release();
  await screen.findByText(RECEIVED);
  // The dialog has told the result already; a toast would tell it twice.
  expect(toasts()).toEqual([]);
});

it('is told of to who has gone on, and never called lost on the way home', async () => {
  const release = await sendSlowly();
  const notify = (page: string) => act(async () => phone.emit('push.onOpened', { page }));
  await notify('NoticiasPage');
  await release();
  // The same release as in the test before, but the member is at the news now, so a toast has to
  // carry the result.
  await waitFor(() => expect(toasts()).toEqual([RECEIVED]));
  await notify('Home');
  await isAt('Home');
  expect(screen.queryByText('Deseja sair?')).toBeNull();
});

it('tells who has gone on of a file that fails, and takes them nowhere', async () => {
  const release = await sendSlowly();
  await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
  // Queued while the request itself is still held, so it is the file that meets the failure.
  backend.answer({ method: 'POST', path: `${REEMBOLSOS}/{id}`, status: 500 });
  await release();
  await waitFor(() => expect(toasts()).toContain('Nem todos os seus anexos foram enviados.'));
  // A failure that the member watches leads to Suporte, as a later test shows; one that happens
  // behind their back must not.
  await isAt('Noticias');
});

describe('the list', () => {
  it('shows the requests of a card by day, with what each situation means', async () => {
    const at = (dataSolicitacao: string, more: object) => ({ dataSolicitacao, ...more });
    answer([
      at('2025-03-05', { protocolo: '1', valor: 1234.5, motivoDescricao: 'Exame', situacao: 7 }),
      // Late in the evening of the same day here.
      at('2025-03-06T01:30:00Z', { protocolo: '2', valor: 0, motivo: 3, situacaoDesc: 'Nova' }),
      at('2025-03-04', { protocolo: '3' }),
    ]);
    await openList();
    // Exame7 is the reason followed by the bare number of the situation, which stands in where
    // there is no description.
    expect(await row(/1\.234,50/)).toHaveTextContent(/^Valor: R\$\s1\.234,50Exame7/);
    // A valor of 0 shows no amount, so the 3 here is the number of the reason, again for want of a
    // description.
    expect(await row(/^Nova$/)).toHaveTextContent(/^Valor: 3Nova/);
    // Three requests, but two headings: 01:30 UTC on 6 March is still 22:30 on 5 March three hours
    // further west, so the second request joins the first.
    expect(screen.getAllByText(/^\w{3} \. 0\d mar 2025$/)).toHaveLength(2);

    await press('Entender');
    await screen.findByText('Solicitação analisada e teve parecer desfavorável.');
  });

  it('tells a failure from an empty list, and one card from another', async () => {
    backend.answer({ method: 'GET', path: `${REEMBOLSOS}/{cartao}`, status: 500 });
    await openList();
    await isAt('Suporte');
    await back();
    // The scripted failure was used up by the first reading, so this one gets the card's real
    // list.
    await press('Tentar novamente');
    await row(/Vacina de viagem/);

    await press(/Marina/i);
    await press(/Helena/i);
    // Helena's card was read and has no requests. That sentence has to replace Marina's rows, not
    // stand beside them.
    await screen.findByText(EMPTY);
    expect(screen.queryByText('Vacina de viagem')).toBeNull();
  });
});

describe('the details', () => {
  it('open the letter with a fresh token, which stays in the app', async () => {
    await openList();
    await press(/Indeferido/);
    // Comes after the list was read, so the download has to manage with a token that no longer
    // holds.
    backend.revoke(MARINA);
    await press('BAIXAR CARTA');
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
    // getCarta sends the token as a parameter of the address, so opening that address as a link
    // would carry it out of the app.
    expect(phone.calls('links.open')).toEqual([]);
    expect(phone.calls('files.write').at(-1)?.args[1]).toBe('carta-indeferimento-312900042.pdf');
  });

  it('open a letter that was photographed as a picture', async () => {
    answer([{ protocolo: '7', motivoDescricao: 'Exame', cartaIndeferimento: 'guia.png' }]);
    await openList();
    await press('Exame');
    await press('BAIXAR CARTA');
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
    // The ending follows what was received, so the same button yields .png here and .pdf in the
    // test above.
    expect(phone.calls('files.write').at(-1)?.args[1]).toBe('carta-indeferimento-7.png');
  });

  it('say how the request stands by now to who comes back', async () => {
    const request = { protocolo: '7', beneficiario: '01000000000123458' };
    answer([{ ...request, situacaoDesc: 'Em análise' }]);
    await openList();
    await press(/Em análise/);
    // The request has moved to second place, so it must be recognised by its own data; taking the
    // first entry would show protocol 8.
    answer([{ protocolo: '8' }, { ...request, situacaoDesc: 'Pago' }]);
    await away(HOUR);
    await screen.findByText('Pago');
  });

  it('have no button where there is no letter', async () => {
    await openList();
    await press(/Parcial/);
    // Waits for the details to be drawn, since a button is also missing while a screen is still
    // empty.
    await screen.findByText('Conta poupança');
    expect(screen.queryByText('BAIXAR CARTA')).toBeNull();
  });
});

describe('a request', () => {
  it('goes out with its files in order, and then stands in the list', async () => {
    await openList();
    await fillIn();
    // Eleven digits, one too many, so the form must stay where it is.
    await type('Conta', '12345678901');
    await press('CONTINUAR');
    await screen.findByText('No máximo 10 caracteres');
    // Thirteen characters, but ten digits once the separators are gone, and those ten are what the
    // body below holds.
    await type('Conta', '12.345.678-90');
    await press('CONTINUAR');
    await press('SOLICITAR');
    // With no file the strip complains and the question stays closed.
    expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);
    for (const name of ['nota.pdf', 'recibo.png', 'pedido.jpg']) await attach(name);
    phone.set({ online: false });
    await press('SOLICITAR');
    await screen.findByText(/^Para enviar anexos é necessário/);
    await press('Ok');
    phone.set({ online: true });

    const release = holdAnswers(/reembolsos$/);
    await send();
    await waitFor(() => expect(created()).toHaveLength(1));
    // Going back during sending must neither ask about the files nor stop them from going out.
    await back();
    expect(screen.queryByText('Deseja voltar?')).toBeNull();
    await release();
    await screen.findByText(RECEIVED);
    expect(created().map(({ body }) => body)).toEqual([
      {
        beneficiario: '01000000000123458',
        beneficiarioNome: 'MARINA SOUZA PRADO',
        valor: 250.5,
        motivo: 4,
        motivoDescricao: 'Exame',
        motivoCategoria: 'EXA',
        email: 'marina@example.com',
        celular: '11987654321',
        dadosBancarios: {
          instituicao: '104',
          instituicaoDesc: 'Caixa do Vale',
          tipoConta: 'CONTA_POUPANCA',
          agencia: '1234',
          conta: '1234567890',
          nomeTitular: 'Marina Souza Prado',
          cpf: '12345678909',
        },
      },
    ]);
    // Files are renamed by position and keep just their ending. The flag is true for the last
    // alone, whose answer brings the closing texts.
    expect(uploaded()).toEqual([
      ['foto_0.pdf', 'false'],
      ['foto_1.png', 'false'],
      ['foto_2.jpg', 'true'],
    ]);
    await press('Ok');
    expect(await row(/250,50/)).toHaveTextContent(/Exame.*Em análise/);
  });

  it('is filed once, though a file fails and the member steps back, and is then in view', async () => {
    await openList();
    await fillIn();
    // Switches to Helena's card after the form was filled in, so the request is hers.
    await press(/Marina/i);
    await press(/Helena/i);
    await press('CONTINUAR');
    await attach('nota.pdf');
    await attach('recibo.pdf');
    // The first file is taken and the second fails, which leaves the request filed with one of its
    // two files.
    backend.answer({ method: 'POST', path: `${REEMBOLSOS}/{id}`, body: {} });
    backend.answer({ method: 'POST', path: `${REEMBOLSOS}/{id}`, status: 500 });
    await send();
    await isAt('Suporte');
    await back();
    await screen.findByText(/Já recebemos 1 anexo/);

    // No question this time: files that were sent in part stay in the draft, so nothing is lost by
    // stepping back.
    await press('Voltar');
    await isAt('SolicitacaoReembolso');
    await press('CONTINUAR');
    await send();
    await screen.findByText(RECEIVED);
    expect(created()).toHaveLength(1);
    // Three uploads for two files, as the second was refused once. The first isn't repeated, and
    // the single creation shows that sending went on with the existing request.
    expect(uploaded().map(([name]) => name)).toEqual(['foto_0.pdf', 'foto_1.pdf', 'foto_1.pdf']);
    await press('Ok');
    await row(/250,50/);
    // The list has turned to Helena's card, so a row of Marina's must not show.
    expect(screen.queryByText('Terapia')).toBeNull();
  });

  it('goes on with an account that was begun before a step back, and refuses one that is too long', async () => {
    await openList();
    await press('SOLICITAR REEMBOLSO');
    await press('Estou ciente');
    const leaveAndReturn = async () => {
      await back();
      await press('Estou ciente');
      fireEvent(await screen.findByLabelText('Conta'), 'focus');
    };
    await type('Conta', '000123');
    await leaveAndReturn();
    // Continues what was typed before the step back, up to the full ten characters, with the
    // leading zeros kept.
    await type('Conta', '0001234567');
    expect(screen.getByLabelText('Conta')).toHaveDisplayValue('0001234567');

    // One character too many must survive the step back uncut, so that CONTINUAR can refuse it
    // instead of sending a shortened account.
    await type('Conta', '00012345678');
    await leaveAndReturn();
    await press('CONTINUAR');
    await see('No máximo 10 caracteres');
  });

  it('goes out for the card chosen last, with the phone number on file by then', async () => {
    await openList();
    await fillIn();
    backend.change(MARINA, { record: { usuario: { celular: '27999990000' } } });
    await away(2 * HOUR);
    await screen.findByDisplayValue('(27) 9 9999-0000');
    await press('CONTINUAR');
    await isAt('SolicitacaoReembolsoAnexo');
    // Nothing is attached yet, so this leads back to the form without a question.
    await press('Voltar');
    backend.change(MARINA, { record: { usuario: { celular: '27988880000' } } });
    await away(2 * HOUR);
    await screen.findByDisplayValue('(27) 9 8888-0000');
    await press(/Marina/i);
    await press(/Helena/i);
    await press('CONTINUAR');
    await attach('nota.pdf');
    await send();
    await waitFor(() => expect(created()).toHaveLength(1));
    // The name belongs to the card chosen last and the number is the second one on file, while the
    // branch typed at the start has outlived both changes.
    expect(created()[0]?.body).toMatchObject({
      beneficiarioNome: 'HELENA SOUZA',
      celular: '27988880000',
      dadosBancarios: { agencia: '1234' },
    });
  });

  it('names no reason or bank that was renamed or given up meanwhile', async () => {
    await openList();
    await fillIn();
    const path = `${REEMBOLSOS}/parametros-solicitacao`;
    const instituicoes = [{ codigo: '104', descricao: 'Banco do Vale' }];
    const body = { motivos: [{ id: 9, descricao: 'Exames' }], instituicoes };
    // Two readings fail before the new lists arrive: the first CONTINUAR ends in a toast, and the
    // second finds that the chosen reason is gone.
    backend.answer({ method: 'GET', path, status: 500, times: 2 });
    backend.answer({ method: 'GET', path, body });
    await away(2 * HOUR);
    await press('CONTINUAR');
    await waitFor(() => expect(toasts()).toEqual([DEFAULT_MESSAGE]));
    await press('CONTINUAR');
    await screen.findByText('Campo obrigatório');
    await choose('Motivo', 'Exames');
    await press('CONTINUAR');
    await attach('nota.pdf');
    await send();
    await waitFor(() => expect(created()).toHaveLength(1));
    // Code 104 is still listed, so the bank needs no new choice and goes out under its new name.
    // Reason 4 isn't, and had to be replaced by 9.
    expect(created()[0]?.body).toMatchObject({
      motivo: 9,
      motivoDescricao: 'Exames',
      dadosBancarios: { instituicaoDesc: 'Banco do Vale' },
    });
  });

  it('asks before files that nobody has sent are left behind', async () => {
    await openList();
    await fillIn();
    await press('CONTINUAR');
    await attach('nota.pdf');
    await press('Voltar');
    await screen.findByText('Deseja voltar?');
    fireEvent.press(screen.getByText('Voltar'));
    await isAt('SolicitacaoReembolso');
    await press('CONTINUAR');
    await press('SOLICITAR');
    // Leaving has emptied the strip, so the way back to this step starts without files.
    expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);
  });

  it.each([
    ['the request', /reembolsos$/, RECEIVED],
    ['its file', /reembolsos\/R-\d+$/, 'Sua solicitação foi enviada com sucesso!'],
  ])('is sent once where the answer to %s is lost', async (_, address, told) => {
    await openList();
    await fillIn();
    await press('CONTINUAR');
    await attach('nota.pdf');
    // Set once the file is attached, so only what send causes can be hit.
    loseAnswer(address);
    await send();
    await screen.findByText(told);
    // One call each: the list is searched for what may have arrived before anything is sent again.
    // If the file's answer is the lost one, the backend's text is missing and the screen's own
    // title shows.
    expect([created(), uploaded()].map(({ length }) => length)).toEqual([1, 1]);
    expect(toasts()).toEqual([]);
  });

  it('can not be looked for in a list without ids: the member is told to look', async () => {
    // Strips the ids from lists only. The answer to a new request is a single object and keeps its
    // id.
    backend.rewrite = (sent) =>
      Array.isArray(sent) ? sent.map((each) => ({ ...each, id: undefined })) : sent;
    await openList();
    await fillIn();
    await press('CONTINUAR');
    await attach('nota.pdf');
    loseAnswer(/reembolsos$/);
    await send();
    // The list holds an entry that could be the request, but without an id no file can be sent to
    // it, so the outcome stays unknown.
    await waitFor(() => expect(toasts()).toEqual([UNKNOWN_MESSAGE]));
    // Only one answer was lost, so this attempt gets its id directly.
    await send();
    await screen.findByText(RECEIVED);
  });

  it('says so when it was taken without an id', async () => {
    await openList();
    await fillIn();
    await press('CONTINUAR');
    await attach('nota.pdf');
    backend.answer({ method: 'POST', path: REEMBOLSOS, body: {}, times: 2 });
    await send();
    await waitFor(() => expect(toasts()).toHaveLength(1));
    // The id is part of the upload's address, so without one no file may go out.
    expect(uploaded()).toEqual([]);
  });

  it('asks for a reason that is not listed, and is given up only knowingly', async () => {
    await openList();
    await fillIn();
    await choose('Motivo', 'Outros');
    await press('CONTINUAR');
    await screen.findByText('Campo obrigatório');
    await type('Especifique o motivo', 'Vacina');
    // The first step back leads to the rules and keeps the draft; the second would give it up and
    // therefore asks.
    await press('Voltar');
    await press('Voltar');
    await press('Cancelar');
    await press('Estou ciente');
    expect(await screen.findByDisplayValue('Vacina')).toBeVisible();
  });

  it.each([{ status: 500 }, { body: { motivos: [], instituicoes: [{ codigo: '1' }] } }])(
    'can not be made now: %j',
    async (script) => {
      backend.answer({ method: 'GET', path: `${REEMBOLSOS}/parametros-solicitacao`, ...script });
      await openList();
      await press('SOLICITAR REEMBOLSO');
      await press('Estou ciente');
      await screen.findByText(/^Esta funcionalidade não esta disponível/);
      // The screen itself tells the failure, which is why the call is made with hideToast.
      expect(toasts()).toEqual([]);
      // Trying again is offered after a failed call, but not after a proper answer that lists no
      // reasons.
      expect(Boolean(screen.queryByText('Tentar novamente'))).toBe('status' in script);
    },
  );
});

takesNulls('reimbursements', {
  needs: ['cartoes', 'cartao', 'motivos', 'instituicoes'],
  // Walks through list, details and form without sending anything, and waits on each screen for a
  // label that is there even if the value beside it is missing.
  async go() {
    await openList();
    await see(/^Valor:/);
    await press(/^Valor:/);
    await see('Protocolo:');
    await press('Voltar');
    await press('SOLICITAR REEMBOLSO');
    await press('Estou ciente');
    await see('Valor');
  },
});
