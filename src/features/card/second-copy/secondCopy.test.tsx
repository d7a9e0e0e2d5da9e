/*
 * Walks the second copy of a card through the rendered app, from the list over the form, photos
 * and terms to what is sent. The helpers go by visible text, so a changed label breaks them.
 * Several tests rewrite the config and then stay away for two hours, after which the app asks for
 * it again. What was sent is read from the backend's log.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { SegundaViaCartaoStack } from './SegundaViaCartaoStack';

const MARINA = 501;
const OWN = '01000000000123458';
const RUI = '01000000000678905';
const PATH = '/beneficiario/app/v1/cartoes/segundavia';
const SUCCESS = 'Cartão solicitado com sucesso!';
const CHANGED = 'Os termos mudaram. Confira e aceite novamente.';
const NOT_RENEWED = /^Não foi possível atualizar/;
const HOME = 'RUA DAS FLORES, 111, CENTRO, VILA VELHA - ES';
const MOVED = { endereco: 'Rua Nova', numero: '7' };

/**
 * The config's path goes on after PATH, so endsWith leaves its calls out and counts just the list
 * and the requests.
 */
const calls = (method: string) =>
  backend.log.filter((call) => call.method === method && call.path.endsWith(PATH));

/**
 * Replaces whole keys: a change with one motivo removes the others. A second call takes the place
 * of the first and does not add to it. Object() keeps the in operator from throwing on an answer
 * that is null or a string.
 */
function changeConfig(change: object) {
  backend.rewrite = (answer) =>
    'motivos' in Object(answer) ? { ...Object(answer), ...change } : answer;
}

/**
 * SOLICITAR is the list's button here and opens the form; in accept the same label sends the
 * request.
 */
async function fillIn(motivo: string, entrega: string) {
  await press('SOLICITAR');
  await choose('Motivo', motivo);
  await choose('Forma entrega', entrega);
}

async function accept() {
  await press('Aceito os termos apresentados acima.');
  await press('SOLICITAR');
}

/**
 * The comma tells the field, whose label goes on with its state, from the option that bears the
 * bare name. Waiting for the attached label keeps the next press from coming too early.
 */
async function photograph(documento = 'Boletim de ocorrência') {
  await press(new RegExp(`^${documento},`, 'i'));
  // The sheet bears the same name as its option.
  fireEvent.press(await screen.findByRole('button', { name: documento }));
  await press('Escolher foto da galeria');
  await screen.findByLabelText(new RegExp(`^${documento}, foto anexada$`, 'i'));
}

const openList = () => renderApp('SegundaViaCartao', { as: 'marina' });

/**
 * Opens a page over the current one, as a tap on a push message does, wherever the test stands.
 */
const tapNotification = (page: string) =>
  act(async () => void phone.emit('push.onOpened', { page }));

describe('the list', () => {
  // The third card stays closed in spite of the right, and the last, which has no contratacao, is
  // open without it.
  it.each([
    [{ tipoContratante: 1, contratacao: 3 }, true, true],
    [{ tipoContratante: 1, contratacao: 1 }, false, false],
    [{ tipoContratante: 2, contratacao: '3' }, true, false],
    [{ numero: RUI, tipoContratante: 1 }, false, true],
  ])('with the card %j and the right for companies %p is open: %p', async (card, right, isOpen) => {
    // The row's fields come after the member's own, so the last row replaces OWN with RUI.
    backend.change(MARINA, {
      record: { cartoes: [{ numero: OWN, nome: 'MARINA', ...card }] as never },
      authorities: [...BASE_AUTHORITIES, ...(right ? [F.FUNC_SEGUNDA_VIA_CARTAO_PJ] : [])],
    });
    await openList();
    await screen.findByText(isOpen ? 'Indeferido' : /entre em contato com o seu RH/);
    // A closed list must not even ask: the backend sees no GET.
    expect(calls('GET')).toHaveLength(isOpen ? 1 : 0);
  });

  it('takes an answer without a body for no requests', async () => {
    backend.answer({ method: 'GET', path: PATH, status: 204 });
    await openList();
    await screen.findByText('No momento não existem solicitações pendentes para acompanhar.');
  });

  it('groups by card, and tells of the collection only while it is to come', async () => {
    // The day follows from the protocolo: '1' gives 2026-03-01, shown as 01/03/2026.
    const pedido = (protocolo: string, beneficiarioCartao: string, situacao: number) => ({
      ...{ protocolo, beneficiarioCartao, situacao },
      dataRetirada: `2026-03-0${protocolo}`,
      unidadeAtendimento: { nome: `Unidade ${protocolo}` },
    });
    // Rui's requests lie apart here, with another card's between them, and must come out together
    // under his name. Protocolo 2 has a collection date too, but its situacao of 2 must keep that
    // line away.
    const body = [pedido('1', RUI, 0), pedido('2', '0999', 2), pedido('3', RUI, 1)];
    backend.answer({ method: 'GET', path: PATH, body });
    await openList();
    await screen.findByText('Rui Prado');

    const expected = [
      'Rui Prado',
      'Retirar a partir de: 01/03/2026',
      'Protocolo: 1',
      'Retirar a partir de: 03/03/2026',
      'Protocolo: 3',
      'Unidade de atendimento: Unidade 3',
      'Protocolo: 2',
    ];
    // The matches come in the order they are rendered, so comparing by place checks the grouping
    // as well. The length is compared first, since an extra line at the end would otherwise go
    // unnoticed.
    const lines = screen.getAllByText(/^(Rui Prado|Retirar|Protocolo|Unidade de)/);
    expect(lines).toHaveLength(expected.length);
    for (const [place, text] of expected.entries()) expect(lines[place]).toHaveTextContent(text);
  });
});

describe('a request', () => {
  it('goes out with its photo, fee and address, and then stands in the list', async () => {
    await openList();
    await fillIn('Perda', 'Buscar no local');
    // Cut like the others, it would read like that of another town.
    await choose('Retirar na unidade', 'Corvia Serrana - Unidade Serra');
    // The unit was already picked when the delivery changes. It must vanish from the form and, as
    // the body at the end shows, from the request.
    await choose('Forma entrega', 'Receber em casa');
    expect(screen.queryByText('Retirar na unidade')).toBeNull();
    await screen.findByText(HOME);
    await press('CONTINUAR');

    await press('Continuar');
    expect(toasts()).toContain('Verifique os anexos solicitados');
    await photograph();
    // Just one read fails. The next press succeeds with the same picture, so a failed read does
    // not cost the member the photo.
    phone.fail('files.readBase64', 'failed', undefined, 1);
    await press('Continuar');
    await waitFor(() => expect(toasts()).toContain('Erro ao anexar arquivo.'));
    expect(currentRoute().name).toBe('SegundaViaCartaoAnexos');
    await press('Continuar');

    await screen.findByText('Será cobrada uma taxa de R$ 25,50 para emissão do novo cartão.');
    // Without a yes, the required radio holds the request back.
    await press('SOLICITAR');
    await screen.findByText('Campo obrigatório');
    await accept();
    await screen.findByText(/dentro de 10 dias o novo cartão chegará ao endereço\s+O protocolo/);
    await press('OK');
    await screen.findByText('Em análise');
    // toEqual refuses extra fields with a value, so an idUnidadeAtendimento left from the first
    // choice would fail here.
    expect(calls('POST').map(({ body }) => body)).toEqual([
      {
        beneficiarioCartao: OWN,
        idMotivo: 1,
        idFormaEntrega: 1,
        contrato: '111',
        familia: '0001',
        valor: 25.5,
        anexos: [
          { id: 5, descricao: 'Boletim de ocorrência', contents: '/9j/', fileName: 'foto.jpg' },
        ],
        endereco: expect.objectContaining({ endereco: 'RUA DAS FLORES' }),
      },
    ]);
  });

  // Both rows collect at a unit. Without the flag the message promises 5 days, with it that a date
  // will be told.
  it.each([
    [false, /dentro de 5 dias o novo cartão chegará ao endereço da Unidade Central de Atendi$/],
    [true, /será informado uma data disponível para retirada/],
  ])('is collected for a dependant; the date is told later: %p', async (isTold, message) => {
    changeConfig({ singularEnviaDataRetiradaCartao: isTold });
    await openList();
    await fillIn('Erro no cartão', 'Buscar no local');
    await press('Marina Souza Prado');
    await press('Rui Prado');
    // Collection without a unit must not go on, as the field is required once it is shown.
    await press('CONTINUAR');
    await screen.findByText('Campo obrigatório');
    await choose('Retirar na unidade', 'Unidade Central de Atendi');
    await press('CONTINUAR');

    await screen.findByText('Onde retirar:');
    expect(screen.queryByText(/Será cobrada/)).toBeNull();
    await accept();
    await screen.findByText(message);
    const body = calls('POST')[0]?.body;
    // No charge was announced, yet the valor of 25.5 still goes with the request.
    expect(body).toMatchObject({ beneficiarioCartao: RUI, idUnidadeAtendimento: 3, valor: 25.5 });
    expect(body).not.toHaveProperty('endereco');
  });

  it('is not left while it is sent, and stands in the list after a page that was opened', async () => {
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    // Holds the answer back until answer() is called, so the steps between happen while the
    // request is on its way.
    const answer = holdAnswers(/segundavia$/);
    await accept();
    await press('Voltar');
    await isAt('SegundaViaCartaoAceitarTermo');

    // The page now lies over the terms when the answer comes. The message must still appear, and
    // going back must lead to the list, not to the terms.
    await tapNotification('CartaoVirtualListaPage');
    await answer();
    await press('OK');
    await press('Voltar');
    await screen.findByText('Em análise');
  });

  it('is found in the list when its answer is lost, and made once', async () => {
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    // The backend takes the request but its answer gets lost, so the app has to look in the list
    // for a new row of the same card.
    loseAnswer(/segundavia$/);
    await accept();
    // This text is made from the row found in the list; an answer that arrives says 'O protocolo'
    // instead, as in the first test.
    await screen.findByText(/dentro de 10 dias o novo cartão chegará ao endereço\s+Protocolo: \d+/);
    await press('OK');
    await screen.findByText('Em análise');
    // One POST proves that the request was looked up and not sent a second time.
    expect(calls('POST')).toHaveLength(1);
  });

  it('asks again for a yes to terms that have changed, and sends those that were read', async () => {
    await openList();
    await fillIn('Perda', 'Receber em casa');
    await press('CONTINUAR');
    await photograph();
    await press('Continuar');
    await press('Aceito os termos apresentados acima.');

    // The config itself carries a contents of null for the document. It must not replace the photo
    // that was taken, as the body at the end shows.
    const anexos = [{ id: 5, contents: null, fileName: null }];
    const motivos = [{ id: 1, valor: 40, solicitaAnexo: true, anexos }];
    changeConfig({ motivos, endereco: MOVED });
    // Long enough for the config to be asked for again on return, which brings the fee of 40 and
    // the new street.
    await away(2 * HOUR);
    await screen.findByText('Rua Nova, 7');
    await screen.findByText(/taxa de R\$\s40,00/);
    // The radio still holds the yes to 25.5 and the old address, which no longer equals the terms
    // on screen.
    await press('SOLICITAR');
    await screen.findByText(CHANGED);
    expect(calls('POST')).toEqual([]);

    await accept();
    await screen.findByText(SUCCESS);
    expect(calls('POST')).toMatchObject([
      { body: { valor: 40, anexos: [{ id: 5, contents: '/9j/' }], endereco: MOVED } },
    ]);
  });

  it('sends nothing at a press that finds other terms, which no screen before could learn', async () => {
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    changeConfig({ endereco: MOVED });
    // Both asks before the last press fail, one on the form and one on the terms, so each screen
    // goes on with the old address and says that it could not renew.
    backend.answer({ method: 'GET', path: `${PATH}/config`, status: 500, times: 2 });
    await away(2 * HOUR);
    await screen.findByText(NOT_RENEWED);
    await press('CONTINUAR');
    await screen.findByText(HOME);
    await screen.findByText(NOT_RENEWED);
    // This press asks a third time and gets the new address. The yes was given to the old one, so
    // nothing may be sent.
    await accept();
    await screen.findByText('Rua Nova, 7');
    await screen.findByText(CHANGED);
    expect(calls('POST')).toEqual([]);

    await accept();
    await screen.findByText(SUCCESS);
    expect(calls('POST')).toMatchObject([{ body: { endereco: MOVED } }]);
  });

  it('leads to the photos whenever another document is asked for, also at the last press', async () => {
    // Each call sets the whole list of documents for reason 2, so the second must name the first
    // document again.
    const ask = (...anexos: object[]) =>
      changeConfig({ motivos: [{ id: 2, solicitaAnexo: true, anexos }] });
    const boletim = { id: 5, descricao: 'Boletim de ocorrência' };
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    await press('Aceito os termos apresentados acima.');
    ask(boletim);
    await away(2 * HOUR);
    await press('Anexar foto');
    await isAt('SegundaViaCartaoAnexos');
    await photograph();
    await press('Continuar');

    await screen.findByText('Aceito os termos apresentados acima.');
    ask(boletim, { id: 6, descricao: 'Identidade' });
    // The terms screen misses the new document on return and learns of it at the press of
    // SOLICITAR, which must then lead to the photos and send nothing.
    backend.answer({ method: 'GET', path: `${PATH}/config`, status: 500 });
    await away(2 * HOUR);
    await screen.findByText(NOT_RENEWED);
    await accept();
    await press('Anexar foto');
    // The first document keeps its photo, but the second has none, so the page does not go on.
    await press('Continuar');
    expect(toasts()).toEqual(['Verifique os anexos solicitados']);
    await photograph('Identidade');
    await press('Continuar');
    expect(calls('POST')).toEqual([]);
    await accept();
    await screen.findByText(SUCCESS);
    // Both documents go out in the order the config asks for them, 5 before 6.
    const sent = [5, 6].map((id) => ({ id, contents: '/9j/' }));
    expect(calls('POST')).toMatchObject([{ body: { anexos: sent } }]);
  });

  it('leads back to the form when a choice is not offered any more', async () => {
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    await screen.findByText('Aceito os termos apresentados acima.');
    // The chosen reason has the id 2, which is no longer in the list, so no request can be made
    // from the draft.
    changeConfig({ motivos: [{ id: 3, descricao: 'Roubo' }] });
    await away(2 * HOUR);
    await press('Escolher novamente');
    await isAt('SegundaViaCartaoForm');
    // The old reason does not count as an answer any more, while the form of delivery need not be
    // chosen again.
    await press('CONTINUAR');
    await screen.findByText('Campo obrigatório');
    await choose('Motivo', 'Roubo');
    await press('CONTINUAR');
    await isAt('SegundaViaCartaoAceitarTermo');
  });

  it('keeps what was entered under a page that was opened, and one step back and on', async () => {
    await openList();
    await fillIn('Perda', 'Receber em casa');
    await press('CONTINUAR');
    await photograph();
    // Opens the list a second time, over the photo page. The first going back closes it, the
    // second leads from the photos to the form.
    await tapNotification('SegundaViaCartaoPage');
    await screen.findByText('Indeferido');
    await press('Voltar');
    await press('Voltar');
    await press('CONTINUAR');
    await screen.findByLabelText(/foto anexada$/);

    await press('Voltar');
    // Leaving the form with something entered asks first; the member has to confirm before the
    // list returns.
    await press('Voltar');
    await press('Sim, sair');
    await isAt('SegundaViaCartao');
  });

  it("leaves out the first person's document once it is for another", async () => {
    await openList();
    await fillIn('Perda', 'Receber em casa');
    await press('CONTINUAR');
    await photograph();
    await press('Voltar');
    // Opens the selector by the name it shows, and then picks the other person.
    await press('Marina Souza Prado');
    await press('Rui Prado');
    await press('CONTINUAR');
    await isAt('SegundaViaCartaoAnexos');
    // The photo belongs to the first card's number. The document is the same, but it has to be
    // photographed again.
    expect(screen.queryByLabelText(/foto anexada$/)).toBeNull();
    await press('Continuar');
    expect(toasts()).toEqual(['Verifique os anexos solicitados']);
  });

  it('ends on the list, without the support page, when the card has an open one', async () => {
    await openList();
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    await accept();
    await press('OK');

    // The same card again, while the request just made is still open.
    await fillIn('Erro no cartão', 'Receber em casa');
    await press('CONTINUAR');
    await accept();
    await isAt('SegundaViaCartao');
    // An exact match, so a general error message next to these words would fail the test.
    expect(toasts()).toEqual([
      'CVT-15: Já existe uma solicitação de segunda via pendente para este cartão.',
    ]);
    expect(screen.queryByText(SUCCESS)).toBeNull();
  });

  // An address of null and one with nothing but spaces both count as missing, and are noticed on
  // CONTINUAR. The last row has an address and changes it by its own button.
  it.each([
    [{ endereco: null }, 'CONTINUAR', 'Cadastrar Endereço'],
    [{ endereco: { endereco: null, numero: '   ' } }, 'CONTINUAR', 'Cadastrar Endereço'],
    [{}, 'Alterar endereço', 'Confirma Alterar'],
  ])('leads to the registration data: %j, %s', async (config, button, question) => {
    changeConfig(config);
    // Renders the stack by itself, with the registration page as a mere route to arrive at.
    await renderApp(<SegundaViaCartaoStack />, { as: 'marina', routes: ['AlteracaoCadastral'] });
    await fillIn('Perda', 'Receber em casa');
    await press(button);
    await screen.findByText(question);
    await press('Sim');
    await isAt('AlteracaoCadastral');
  });

  it('asks for a card when the member has none of their own', async () => {
    // With no card to start from, the selector reports none, and its field has to stop the form
    // though the rest is filled in.
    backend.change(MARINA, { record: { cartoes: [] } });
    await openList();
    await fillIn('Perda', 'Receber em casa');
    await press('CONTINUAR');
    await screen.findByText('Campo obrigatório');
  });
});
