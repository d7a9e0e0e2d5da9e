/*
 * Drives the automatic debit page as a member would, by pressing and typing, against a simulated
 * back end. Each test checks what the member sees, in texts and toasts, or what was sent, in the
 * back end's log, and often both. A replaced answer has to be in place before the step that loads
 * it, as the page reads its record on opening and again after hours away. Held and lost answers
 * make the races repeatable.
 */
import { TRY_AGAIN_MESSAGE } from '@/core/http';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import {
  advance,
  away,
  back,
  backend,
  choose,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  phone,
  press,
  pressBeside,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const path = '/beneficiario/app/v1/debito-automatico/{cartao}';
/**
 * The instruction over the form when no debit is in force, so finding it means that the page is
 * back at a new request.
 */
const NEW_REQUEST = /^Para solicitar débito automático/;
const OUTDATED = 'Não foi possível atualizar estas informações';
/**
 * Expected when withdrawing an update ends the debit itself, and not when a first request is
 * withdrawn.
 */
const ENDED_TOO = 'O débito automático do seu plano também foi encerrado.';
const HOLDER = 'Nome do titular da conta';

/**
 * The choices on offer. A record with another bank or day, such as 999 or 28, stands for one that
 * has been withdrawn.
 */
const configuracoes = { instituicoes: [{ codigo: '001', descricao: 'Banco A' }], dias: [5, 10] };
const dados = {
  instituicao: '001',
  dia: 10,
  agencia: '1234',
  conta: '56789',
  nomeTitular: 'Padaria Sol',
  tipoDocumento: 'CNPJ',
  documento: '11.222.333/0001-81',
};

/**
 * The default login starts at a new request; "debito" starts with a debit in force.
 */
const open = (as = 'caio') => renderApp('DebitoAutomatico', { as });

/**
 * The answer is set before the page opens, because opening it loads the record. habilitado and the
 * state of the request decide between form and status.
 */
function openWith(habilitado: boolean, solicitacao?: object, onFile: object = dados) {
  const body = { habilitado, solicitacao, dados: onFile, configuracoes };
  backend.answer({ method: 'GET', path, body });
  return open();
}

/**
 * Matches cancellations too, as their path merely adds /cancelar, so a count covers both kinds.
 */
const posts = () =>
  backend.log.filter(({ method, path }) => method === 'POST' && path.includes('debito-automatico'));

/**
 * Other toasts may be present as well; a test that allows no others compares the whole list.
 */
const told = (message: string) => waitFor(() => expect(toasts()).toContain(message));

/**
 * Holder and document are left out, since a new request already has them from the member's data.
 */
async function fill() {
  for (const field of [/^Instituição/, /^Dia de Débito/]) {
    await choose(field);
  }
  await type('Agência', '0123');
  await type('Conta corrente', '456789');
}

it('is asked for in the name of the member, followed and withdrawn', async () => {
  await open('joao');
  await fill();
  await press('Solicitar');
  await told('Solicitação realizada.');
  // Name and CPF were not typed here. The agency keeps its leading zero because it travels as
  // text, and the document goes out twice, bare in cpf and punctuated in documento.
  expect(posts()[0]?.body).toEqual({
    instituicao: '001',
    instituicaoDesc: 'Banco Aurora',
    dia: 5,
    agencia: '0123',
    conta: '456789',
    nomeTitular: 'Joao Prado',
    cpf: '52998224725',
    habilitado: true,
    tipoDocumento: 'CPF',
    documento: '529.982.247-25',
    tipoSolicitacao: 1,
  });
  for (const text of ['EM ANÁLISE', '001 - Banco Aurora', '529.982.247-25']) screen.getByText(text);

  await press('Cancelar Solicitação');
  await screen.findByText('Deseja cancelar a solicitação?');
  // Holding the answer keeps the cancellation under way during the second SIM, which must not send
  // another one.
  const release = holdAnswers(/cancelar$/);
  await press('SIM');
  await press('SIM');
  await release();
  await told('Solicitação cancelada.');
  expect(toasts()).not.toContain(ENDED_TOO);
  await screen.findByText(NEW_REQUEST);
  // One request and then one cancellation, in spite of the two presses.
  expect(posts().map((each) => each.path.endsWith('/cancelar'))).toEqual([false, true]);
});

it('shows the request to who left and came back while it was on its way', async () => {
  await renderApp('DebitoAutomatico', { as: 'caio', home: true });
  await fill();
  // Held until the member has left and opened the page anew, so the request lands while a
  // different instance of the page is showing.
  const arrive = holdChanges(/debito-automatico/);
  await press('Solicitar');
  await press('Voltar');
  await press('Financeiro');
  await press(/^Débito Automático/);
  await isAt('DebitoAutomatico');
  await arrive();
  expect(await screen.findByText('EM ANÁLISE')).toBeTruthy();
});

it('asks nothing for a login without a card, and says that there is nothing', async () => {
  backend.change(503, { record: { usuario: { cartao: '' } } });
  await open();
  await screen.findByText('Nenhuma informação encontrada');
  // The path contains the card, so without one there is nothing to load.
  expect(backend.log.some(({ path }) => path.includes('debito-automatico'))).toBe(false);
});

it('says what is wrong with a field, and sends nothing', async () => {
  await open();
  await press('Solicitar');
  // A string matches the whole text, so the two counts don't overlap: two choices say it without a
  // full stop, two text fields with one.
  expect(await screen.findAllByText('Campo obrigatório')).toHaveLength(2);
  expect(screen.getAllByText('Campo obrigatório.')).toHaveLength(2);

  // " Lara " has six characters but four once trimmed, below the minimum of five. "1e3" would pass
  // as a number but isn't all digits, and the CPF has eleven digits with wrong check digits.
  for (const [field, text, message] of [
    ['Agência', '1e3', 'Insira apenas números.'],
    [HOLDER, ' Lara ', 'Seu nome deve conter no mínimo 5 caracteres.'],
    [HOLDER, 'João Prado', 'Seu nome deve conter apenas letras.'],
    ['Número do CPF', '12345678900', 'CPF inválido!'],
  ] as const) {
    await type(field, text);
    screen.getByText(message);
  }
  expect(posts()).toEqual([]);
});

it('sends a company its own document, whatever was left in the hidden CPF', async () => {
  await open();
  await fill();
  // Invalid on purpose: once hidden, the field must neither block the request nor be sent.
  await type('Número do CPF', '123');
  await press('CNPJ');
  expect(screen.queryByLabelText('Número do CPF')).toBeNull();
  await type('Número do CNPJ', '11222333000181');
  await press('Solicitar');
  await told('Solicitação realizada.');
  expect(posts()[0]?.body).toMatchObject({
    cnpj: '11222333000181',
    tipoDocumento: 'CNPJ',
    documento: '11.222.333/0001-81',
  });
  expect(posts()[0]?.body).not.toHaveProperty('cpf');
});

it('takes no bank or day that was withdrawn after it was chosen', async () => {
  await open();
  await fill();
  // The form holds bank 001 and day 5; after the reload neither is offered, so both count as empty
  // and give the two messages.
  const body = { configuracoes: { instituicoes: [{ codigo: '237' }], dias: [20] } };
  backend.answer({ method: 'GET', path, body });
  await away(2 * HOUR);
  await press('Solicitar');
  expect(await screen.findAllByText('Campo obrigatório')).toHaveLength(2);
  expect(posts()).toEqual([]);
});

it('shows why a request was refused, with its local day and a bank that is no longer offered', async () => {
  // Half past eleven at night on 12 March, local time. West of Greenwich the ISO string may
  // already say the 13th, so taking the day from its text would show the wrong one.
  const datahoraSolicitacao = new Date(2025, 2, 12, 23, 30).toISOString();
  const refused = { situacao: 2, datahoraSolicitacao, motivoReprovado: 'Conta encerrada' };
  await openWith(true, refused, { ...dados, instituicao: '999' });
  await screen.findByText('Motivo: Conta encerrada');
  for (const text of ['12/03/2025', '999', 'CNPJ', 'Cancelar Solicitação']) screen.getByText(text);
});

// habilitado outranks the state: when false, even states 1 and 3 lead to the form. State 4 is
// shown, but StatusDebito has a link just for the two states it compares with.
it.each([
  { habilitado: false, situacao: 1, shown: NEW_REQUEST },
  { habilitado: false, situacao: 3, shown: NEW_REQUEST },
  { habilitado: true, situacao: 4, shown: '001 - Banco A' },
])('offers nothing to cancel with %j', async ({ habilitado, situacao, shown }) => {
  await openWith(habilitado, { situacao });
  await screen.findByText(shown);
  expect(screen.queryByText(/^Cancelar|Você já possui/)).toBeNull();
});

// In the first case the page has not reloaded when SIM is pressed; in the second it reloads under
// the open question.
it.each([
  ['by then', async () => phone.clock.set(clock.now() + 2 * HOUR)],
  ['beneath the question', () => away(2 * HOUR)],
])('is not ended by who gives up an earlier request, renewed %s', async (_, wait) => {
  await openWith(true, { situacao: 2, protocolo: '1' });
  await press('Cancelar Solicitação');
  // Meanwhile a newer request has come into force. The yes was about protocol 1, so it must not
  // end the debit of protocol 2.
  const body = { habilitado: true, solicitacao: { situacao: 3, protocolo: '2' }, dados };
  backend.answer({ method: 'GET', path, body, times: 2 });
  await wait();
  await screen.findByText('Deseja cancelar a solicitação?');
  await press('SIM');
  await told('Sua solicitação mudou. Confira-a novamente.');
  await screen.findByText('Você já possui este serviço!');
  expect(posts()).toEqual([]);
});

it('leaves who has gone on where they are, when the second call of an end fails', async () => {
  await open('debito');
  await press('Cancelar serviço');
  await screen.findByText('Deseja desabilitar o débito automático?');
  // Ages what was read, so that SIM reads the record again before posting. The 500 set below meets
  // that second call.
  phone.clock.set(clock.now() + 2 * HOUR);
  backend.answer({ method: 'POST', path, status: 500 });
  const release = holdAnswers(/debito-automatico/);
  await press('SIM');
  await pressBeside();
  await advance(500);
  await press('Voltar');
  await isAt('Home');
  await release();
  await waitFor(() => expect(posts()).toHaveLength(1));
  // Waiting for the toast keeps the last check from passing before the failure has arrived.
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await isAt('Home');
});

describe('in force', () => {
  it('is updated from the data on file', async () => {
    // The form takes letters alone, and nobody should have to retype their name for that.
    await openWith(true, { situacao: 3 }, { ...dados, nomeTitular: "Padaría D'Sol" });
    await screen.findByText('Você já possui este serviço!');
    await type('Conta corrente', '777');
    await press('Atualizar');
    await screen.findByText('EM ANÁLISE');
    // The name on file loses its accent and apostrophe to fit the form, and cnpj is the document
    // without its punctuation.
    expect(posts()[0]?.body).toEqual({
      ...dados,
      instituicaoDesc: 'Banco A',
      conta: '777',
      nomeTitular: 'Padaria DSol',
      cnpj: '11222333000181',
      habilitado: true,
      tipoSolicitacao: 2,
    });
  });

  // Each row gives what differs on file and what must be sent for it. Punctuation and blanks go,
  // so "0123-4" becomes "01234", but a final X stays. "Mercado 24h" has no counterpart because it
  // must go out as it is.
  it.each([
    [
      { agencia: '0123-4', conta: ' 56.789-0' },
      { agencia: '01234', conta: '567890' },
    ],
    // Some banks' accounts end in X, and companies have digits in their names.
    [{ conta: '56789-X', nomeTitular: 'Mercado 24h' }, { conta: '56789X' }],
    [{ tipoDocumento: null }, { tipoDocumento: 'CNPJ' }],
  ])('takes another day for %j, which nobody has asked for in the app', async (onFile, sent) => {
    // Enabled with no request at all still counts as in force, just without a day to show.
    await openWith(true, undefined, { ...dados, ...onFile });
    await screen.findByText('Você já possui este serviço!');
    expect(screen.queryByText(/^Solicitado em/)).toBeNull();
    screen.getByText('Cancelar serviço');
    await choose(/^Dia de Débito/, '5');
    await press('Atualizar');
    await waitFor(() => expect(posts()).toHaveLength(1));
    const unchanged = { ...dados, ...onFile, ...sent, dia: 5, tipoSolicitacao: 2 };
    expect(posts()[0]?.body).toMatchObject(unchanged);
  });

  // Agency and account both differ from dados, so the body shows which record each came from.
  const renewed = { ...dados, agencia: '4321', conta: '98765' };
  const answerWith = (onFile: object, method = 'GET') =>
    backend.answer({
      method,
      path,
      body: { habilitado: true, solicitacao: { situacao: 3 }, dados: onFile, configuracoes },
    });

  it('sends another day with the account that is on file by then', async () => {
    await openWith(true, { situacao: 3 });
    await screen.findByDisplayValue('56789');
    answerWith(renewed);
    await away(2 * HOUR);
    await screen.findByDisplayValue('98765');
    await choose(/^Dia de Débito/, '5');
    backend.answer({ method: 'GET', path, status: 500 });
    await away(2 * HOUR);
    await screen.findByText(OUTDATED);
    // Account 111 was never on the screen, as the last load failed. That it is sent shows the
    // record being read again before the POST, while the chosen day 5 is kept.
    answerWith({ ...renewed, conta: '111' });
    await press('Atualizar');
    await told('Solicitação realizada.');
    expect(posts()[0]?.body).toMatchObject({ agencia: '4321', conta: '111', dia: 5 });
  });

  it('keeps an account whole of which the member has changed a part', async () => {
    await openWith(true, { situacao: 3 });
    await type('Conta corrente', '777');
    answerWith({ ...renewed, dia: 5 });
    await away(2 * HOUR);
    await screen.findByText(/^Dia de Débito/);
    await press('Atualizar');
    await told('Solicitação realizada.');
    // Agency 1234 stays with the typed 777 although 4321 is on file by now, because the account is
    // kept whole. The day is not part of it and follows the file to 5.
    expect(posts()[0]?.body).toMatchObject({ agencia: '1234', conta: '777', dia: 5 });
  });

  it('begins with what is saved, in whatever words', async () => {
    await openWith(true, { situacao: 3 });
    await type('Conta corrente', '777');
    answerWith({ ...dados, conta: '00777' }, 'POST');
    answerWith({ ...dados, conta: '00777' });
    await press('Atualizar');
    await screen.findByDisplayValue('00777');
    // Leaving goes straight to Home: nothing counts as unsaved, though 777 was typed and 00777
    // came back.
    await back();
    await isAt('Home');
  });

  it('asks anew for a bank and a day that are no longer offered', async () => {
    // The rest of the account is valid, so exactly the bank and the day are complained about.
    await openWith(true, { situacao: 3 }, { ...dados, instituicao: '999', dia: 28 });
    await press('Atualizar');
    expect(await screen.findAllByText('Campo obrigatório')).toHaveLength(2);
    expect(posts()).toEqual([]);
  });

  it('is switched off after a yes, and leaves an empty form', async () => {
    await open('debito');
    await press('Cancelar serviço');
    await screen.findByText('Deseja desabilitar o débito automático?');
    await press('NÃO');
    await advance(1000);
    expect(posts()).toEqual([]);

    await press('Cancelar serviço');
    await press('SIM');
    await told('Débito automático cancelado.');
    // Switching off sends the flag alone, without the account.
    expect(posts().map(({ body }) => body)).toEqual([{ habilitado: false }]);
    for (const field of ['Agência', HOLDER, 'Número do CPF'])
      expect(screen.getByLabelText(field)).toHaveDisplayValue('');
  });

  it.each([
    ['it was switched off', 'Cancelar serviço', 'Débito automático cancelado.', () => {}],
    ['an update of it was withdrawn', 'Cancelar Solicitação', ENDED_TOO, () => press('Atualizar')],
  ])('is off for the bills too, as soon as %s', async (_, end, message, begin) => {
    await renderApp('DebitoAutomatico', { as: 'debito', home: true });
    const openBills = async () => {
      await back();
      await press('Financeiro');
      await press('Boletos');
      await screen.findByText(/^Vencimento em/);
    };
    // The bills are opened beforehand so that they have been loaded with the debit; the second
    // visit then proves that they don't keep showing it.
    await openBills();
    expect(screen.getAllByText('Débito em conta')).toHaveLength(2);
    await back();
    await press(/^Débito Automático/);
    await begin();
    await press(end);
    await press('SIM');
    await told(message);
    await openBills();
    expect(screen.queryByText('Débito em conta')).toBeNull();
  });
});

describe('when the back end', () => {
  it('fails to load, there is a second try', async () => {
    backend.answer({ method: 'GET', path, status: 500 });
    await open();
    // A failed load takes the member to Suporte; the page with its second try is what they find on
    // going back.
    await isAt('Suporte');
    await press('Voltar');
    await screen.findByText('Não foi possível carregar os dados do débito automático');
    await press('Tentar novamente');
    await screen.findByText(NEW_REQUEST);
  });

  it('says yes without a record, the record is asked for', async () => {
    await openWith(true, { situacao: 1 });
    // A 204 has no body, so the page has to load the record to know what to show next.
    backend.answer({ method: 'POST', path: `${path}/cancelar`, status: 204 });
    await press('Cancelar Solicitação');
    await press('SIM');
    await told('Solicitação cancelada.');
    screen.getByText(NEW_REQUEST);
  });

  it.each([
    ['a request', 'caio', fill, 'Solicitar', 'Solicitação realizada.'],
    ['an end', 'debito', () => press('Cancelar serviço'), 'SIM', 'Débito automático cancelado.'],
  ])('takes %s whose answer gets lost, that is what the member reads', async (...row) => {
    const [, as, begin, button, message] = row;
    await open(as);
    await begin();
    loseAnswer(/debito-automatico/);
    await press(button);
    await told(message);
    // One POST and one toast: the change is neither sent again nor first reported as failed.
    expect([posts().length, toasts()]).toEqual([1, [message]]);
  });

  it('is out of reach, nothing is claimed and the typed data stay', async () => {
    await open();
    await fill();
    backend.answer({ method: 'POST', path, drop: true });
    // The reads fail as well, so the page can't find out whether the request arrived and must not
    // say that it did.
    backend.answer({ method: 'GET', path, drop: true, times: 2 });
    await press('Solicitar');
    await told(TRY_AGAIN_MESSAGE);
    await screen.findByText(OUTDATED);
    await press('Tentar novamente');
    await waitFor(() => expect(screen.queryByText(OUTDATED)).toBeNull());
    expect(screen.getByLabelText('Conta corrente')).toHaveDisplayValue('456789');
    expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]);
  });
});
