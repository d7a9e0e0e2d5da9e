/*
 * Drives the card-sharing screens in a rendered app against a simulated back end, comparing what
 * is on the screen, what the store holds and which requests went out. A test signs in as one
 * member, often through manage(), and then acts by visible texts and labels. Answers can be
 * refused, held, lost or rewritten, so much here is about order: what may be sent before something
 * else has succeeded, and which of two answers wins. A queued answer is used up by the request
 * that meets it, so it has to be queued after earlier requests to the same path.
 */
import { DEFAULT_MESSAGE } from '@/core/http';
import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  pressBeside,
  pull,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { access } from '../../../../backend/areas/family';
import { shares } from '../../../../backend/areas/sharing';

const S = '/beneficiario/app/v1/compartilhamento/cartao';
const GRANT = '/beneficiario/app/v1/cartoes/{cartao}/permissao';
const SETTING = '/beneficiario/app/v1/configuracoes';
/**
 * These numbers serve as identities throughout: grant paths, the store's cards and permissions,
 * and the grants in the simulated back end are compared by them.
 */
const [MARINA, RUI, JOAO, CAIO] = [
  '01000000000123458',
  '01000000000678905',
  '01000000000555013',
  '01000000000777008',
];
const OWN_CARD = 'Compartilhar o cartão de Marina Souza Prado';
const DEPENDANTS = 'Dependentes podem ver os cartões dos outros dependentes';
const LIA = '11144477735';
const NO_TERM = 'Não foi possível carregar o termo de aceite. Tente novamente.';

/**
 * Meets a single request, which is why tests repeat the same press afterwards and expect it to
 * succeed. Its message is what the toast "Recusado" comes from.
 */
const refuse = (method: string, path: string, status = 400) =>
  backend.answer({
    method,
    path,
    status,
    body: { errorCode: 'BEN-1', errorMessage: 'Recusado' },
  });

/**
 * Matches by the end of the path, so '/permissao' covers the grants of all cards, and an empty
 * list proves that none was asked for. '/cartoes/permissoes' does not match it.
 */
const sent = (end: string) =>
  backend.log.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
const told = (message: string) => waitFor(() => expect(toasts()).toContain(message));
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const isOn = (name: string) => screen.getByLabelText(name).props.accessibilityState.checked;
/**
 * Keeps the order of the record, which the toEqual checks rely on, and is undefined while no cards
 * are loaded.
 */
const heldCards = () => getState().beneficiario.cartoes?.map(({ numero }) => numero);
/**
 * Entries that exist but are not permitted are left out. An empty list therefore means that nobody
 * may see the card, while undefined means that no permissions are loaded.
 */
const whoSees = () =>
  getState()
    .beneficiarioPermissoes.permissoes?.filter(({ permitido }) => permitido)
    .map(({ numero }) => numero);

/**
 * Returns once at least one card can be shared, so it fails where the screen cannot load. Tests of
 * such failures render the app themselves.
 */
async function manage(as = 'marina', tab?: string) {
  await renderApp('GerenciamentoCompartilhamento', { as, params: { tab } });
  await screen.findAllByLabelText(/^Compartilhar o cartão/);
}

describe('the management screen', () => {
  // João is sent to the dependants' tab by parameter, so this also covers a route that names a tab
  // he does not get.
  it('gives a dependant no tabs, and lets them withdraw a request and send another', async () => {
    await manage('joao', 'dependentes');
    expect(screen.queryByText('Meus dependentes')).toBeNull();

    await press('Excluir solicitação enviada: Marina Souza Prado');
    await press('Excluir');
    await gone('Aguardando compartilhamento');
    // Withdrawing and refusing use the same call: when Marina turns this request down in a later
    // test, it is again id 31 with aceite false.
    expect(sent('/aceite')).toEqual([{ id: 31, aceite: false }]);

    await press('Ver cartão virtual familiar');
    await press(/^Solicitar.*Rui Prado/);
    await screen.findByText('Aguardando compartilhamento');
  });

  // The middle case answers 200 with no body: a family that came empty counts as a failure, just
  // like a status of 500.
  it.each([
    ['the requests', `${S}/mesmo/contrato/consulta`, 500],
    ['the family, answered empty', '/beneficiario/app/v1/cartoes/permissoes', 200],
    ['who sees the card', `${S}/terceiros`, 500],
  ])('shows nothing but a second try without %s', async (_, path, status) => {
    await renderApp(undefined, { as: 'marina' });
    // The home screen asks for the requests too. Its call must be out before the fault is queued,
    // or it would use the fault up and the management screen would load normally.
    await waitFor(() => expect(sent('/consulta')).toHaveLength(1));
    backend.answer({ method: 'GET', path, status });
    await press('Gerenciar compartilhamento do cartão virtual');
    await isAt('Suporte');
    await press('Voltar');
    // One failed part hides the whole list, so that nobody decides on a card from half of the
    // facts. The fault is used up by now, and trying again brings everything.
    expect(screen.queryByLabelText(OWN_CARD)).toBeNull();
    await press('Tentar novamente');
    await screen.findByText('Lia Reis');
  });

  it('copies a waiting code, and ends its share', async () => {
    await manage();
    await press('Código de acesso AB12CD');
    await press('Copiar o código AB12CD');
    await told('Código de acesso copiado!');
    expect(phone.calls('clipboard.copy')).toMatchObject([{ args: ['AB12CD'] }]);

    await gone('Código enviado:');
    await press('Encerrar compartilhamento: Lia Reis');
    // The name stands in the list and in the question. While both are there, queryByText throws
    // and waitFor keeps trying, so gone() below passes only when both have left.
    expect(await screen.findAllByText('Lia Reis')).toHaveLength(2);
    await press('Encerrar');
    await gone('Lia Reis');
    expect(sent('/excluir/terceiro/44')).toHaveLength(1);
  });
});

describe('the family', () => {
  it("is never the former contract's, even when the new one's can't be read", async () => {
    await manage();
    await open('Perfil');
    await press('Trocar');
    await press('Contrato 222');
    // The new contract has to be fully signed in before the refusal is queued, so that the opening
    // of the management screen meets it and not the switch of contracts.
    await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(777));
    await waitFor(() => expect(getState().authLoading).toBe(false));

    refuse('GET', '/beneficiario/app/v1/cartoes/permissoes');
    await open('GerenciamentoCompartilhamento');
    await isAt('Suporte');
    await press('Voltar');
    await press(/^Compartilhar o cartão/);
    // With a family, its sheet would have opened.
    await isAt('CompartilharCartao');
  });

  it('keeps the question open until a request is really deleted', async () => {
    refuse('POST', `${S}/mesmo/contrato/aceite`, 500);
    await manage();
    await press('Excluir solicitação: João Prado');
    // The answer is held while the member taps beside the question. Neither that tap nor the
    // refusal may close it, since "Excluir" is pressed again below without opening the question
    // anew.
    const answer = holdAnswers(/aceite/);
    await press('Excluir');
    await pressBeside();
    await answer();
    await told('Recusado');

    await press('Excluir');
    await gone('Solicitações de compartilhamento');
    // This test presses "Excluir" twice, so only the last logged answer is compared.
    expect([sent('/aceite').at(-1), whoSees()]).toEqual([{ id: 31, aceite: false }, []]);
  });

  it('asks no longer about a request that was withdrawn meanwhile', async () => {
    await manage();
    await press('Excluir solicitação: João Prado');
    // The request disappears from the back end while its question is open. Unlike a plain refusal,
    // this leaves nothing to try again, so the question closes and the list loses the request.
    backend.world.shared(access).requests = [];
    await press('Excluir');
    await told('Esta solicitação não existe mais.');
    await gone(/^Tem certeza/);
    await gone('Solicitações de compartilhamento');
  });

  it('keeps a request until its grant is given', async () => {
    // Accepting takes two calls, and the grant goes first. Were the request answered first, a
    // refused grant would leave João with an accepted request and no card to see.
    refuse('PUT', GRANT);
    await manage();
    await press('Aceitar a solicitação de João Prado');
    await press('Aceitar');
    await told('Recusado');
    expect([sent('/aceite'), whoSees()]).toEqual([[], []]);

    await gone('Não aceito');
    await press('Aceitar a solicitação de João Prado');
    await press('Aceitar');
    await told('Compartilhamento realizado com sucesso!');
    // The mark for a new request goes down only after the second call, the answer to the request,
    // so the checks below wait for it.
    await waitFor(() => expect(getState().compartilhamentoCartao.novaSolicitacao).toBe(false));
    expect([sent('/aceite'), whoSees()]).toEqual([[{ id: 31, aceite: true }], [JOAO]]);
  });

  it.each([
    ['a request', ['Aceitar a solicitação de João Prado'], JOAO],
    ['a relative', [OWN_CARD, 'Rui Prado'], RUI],
  ])('lets %s see the card under the term that was read', async (_, way, numero) => {
    await manage();
    for (const step of way) await press(step);
    // From here on the term has id 99 in every answer. The comma in the pattern keeps longer ids
    // that begin with 9 from being changed, and empty answers pass as they are.
    backend.rewrite = (answer) =>
      answer && JSON.parse(JSON.stringify(answer).replaceAll('"id":9,', '"id":99,'));
    await away(2 * HOUR);
    // Waiting for 99 in the store gives the test its point: the question was opened with term 9, a
    // newer one has been loaded behind it, and acceptance must still name the 9 that the member
    // read.
    await waitFor(() => expect(getState().beneficiarioPermissoes.termoIndividual?.id).toBe(99));
    await press('Aceitar');
    await waitFor(() => expect(sent(`${numero}/permissao`)).toEqual([{ idTermoConsentimento: 9 }]));
  });

  it('tells who sees the card though their request can no longer be answered', async () => {
    refuse('POST', `${S}/mesmo/contrato/aceite`);
    await manage();
    await press('Aceitar a solicitação de João Prado');
    await press('Aceitar');
    await told('Recusado');
    // The grant went through and only the answer to the request was refused. The refusal alone
    // would suggest that nothing happened, so a second message follows, and João is listed as
    // somebody whose access can be ended.
    expect(toasts()).toEqual([
      'Recusado',
      'Mesmo assim, João Prado já pode ver o seu cartão virtual.',
    ]);
    expect(screen.getByLabelText('Encerrar compartilhamento: João Prado')).toBeTruthy();
  });

  // Takes one switch through four outcomes in turn: declined by the member, granted, revocation
  // refused, revocation done. Switch and store are compared together, since either could run ahead
  // of the other.
  it('switches a card only by a yes of both the member and the back end', async () => {
    await manage();
    await press(OWN_CARD);
    await press('Rui Prado');
    expect(whoSees()).toEqual([]);
    await press('Não aceito');
    await gone('Não aceito');
    expect([isOn('Rui Prado'), sent('/permissao')]).toEqual([false, []]);

    await press('Rui Prado');
    await press('Aceitar');
    await told('Alterado com sucesso.');
    await gone('Não aceito');
    expect(sent(`${RUI}/permissao`)).toEqual([{ idTermoConsentimento: 9 }]);

    // Switching off asks no question: the press itself sends the DELETE. While that is refused,
    // Rui keeps the card and the switch stays on.
    refuse('DELETE', GRANT);
    await press('Rui Prado');
    await told('Recusado');
    expect([isOn('Rui Prado'), whoSees()]).toEqual([true, [RUI]]);

    await press('Rui Prado');
    await told('Permissão de acesso revogada!');
    expect([isOn('Rui Prado'), whoSees()]).toEqual([false, []]);
  });

  it('stays as it was last switched when an older list arrives after the new one', async () => {
    await manage();
    await press(OWN_CARD);
    // Holds just one list, the one loaded after the grant, while the list after the revocation
    // gets through. The held one still names Rui as permitted, and though it arrives last it must
    // not switch him on again.
    const older = holdAnswers(/cartoes\/permissoes$/, 1);
    await press('Rui Prado');
    await press('Aceitar');
    await told('Alterado com sucesso.');
    await gone('Não aceito');
    await press('Rui Prado');
    await told('Permissão de acesso revogada!');
    await older();
    expect([isOn('Rui Prado'), whoSees()]).toEqual([false, []]);
  });
});

describe("the dependants' access", () => {
  it('answers their requests only once it is saved', async () => {
    refuse('POST', SETTING);
    await manage('marina', 'dependentes');
    await press(DEPENDANTS);
    await press('Aceitar');
    await told('Recusado');
    await gone('Não aceito');
    // Rui's request has to stay unanswered while the setting is refused, or he would be told yes
    // without being able to see the card.
    expect([isOn(DEPENDANTS), sent('/aceite')]).toEqual([false, []]);

    await press(DEPENDANTS);
    await press('Aceitar');
    await gone('Rui está pedindo a visualização.');
    await screen.findByText(/^Agora seus dependentes/);
    // Saving the setting answers the waiting request 32 by itself; nobody presses anything on the
    // request.
    expect(sent('/aceite')).toEqual([{ id: 32, aceite: true }]);
  });

  it('answers no request when it is switched off', async () => {
    // The record holds the value as the string 'true', whereas a change sends a boolean, as the
    // false expected below shows.
    const on = { configuracao: 'ACESSO_DEPENDENTE', valor: 'true', descricao: DEPENDANTS };
    backend.change(501, { record: { configuracoesBeneficiario: [on] } });
    await manage('marina', 'dependentes');
    await press(DEPENDANTS);
    await screen.findByText(/^Seus dependentes não estão vendo/);
    expect(sent(SETTING)).toEqual([{ configuracao: 'ACESSO_DEPENDENTE', valor: false }]);
    expect(sent('/aceite')).toEqual([]);
  });

  it.each([
    ['failed to load', { status: 500 }],
    ['came empty', { status: 200, body: '' }],
    ['holds nothing', { body: {} }],
  ])('is not asked for under a term that %s, which is loaded anew', async (_, answer) => {
    const path = '/singular/app/v1/termo-consentimento/permissao-acesso-titular';
    // Two bad answers are queued, so the first press still finds no usable term and ends in the
    // message. By the second press they are used up, and the real term opens.
    backend.answer({ method: 'GET', path, ...answer, times: 2 });
    await manage('marina', 'dependentes');
    await press(DEPENDANTS);
    await told(NO_TERM);
    expect([screen.queryByText('Não aceito'), isOn(DEPENDANTS)]).toEqual([null, false]);

    await press(DEPENDANTS);
    await screen.findByText('Não aceito');
  });
});

/**
 * Where this ends depends on the CPF and the member: at the form, at a choice among several users,
 * at the notice for people who are no clients, or at the support screen.
 */
async function lookUp(cpf: string, card: string | RegExp = /^Compartilhar o cartão/) {
  await press(card);
  await type('CPF', cpf);
  await press('Continuar');
}

/**
 * Fills only what the look-up never supplies. Name and e-mail come with a known user, and tests
 * type them where they need others. No degree is named, and PAI is what gets sent.
 */
async function fillIn() {
  await type('Telefone', '41999990001');
  await choose('Grau de parentesco');
}

/**
 * "Continuar" only opens the question with the term; the share goes out with "Aceitar".
 */
async function send() {
  await press('Continuar');
  await press('Aceitar');
}

/** What stands in place of the term under which somebody may see a card. */
function replaceTerm(termoIndividual: unknown) {
  // Object() makes null and plain values readable, so answers without a term pass through
  // untouched. In the others only the term is replaced and the rest is kept.
  backend.rewrite = (answer) =>
    Object(answer).termoIndividual ? { ...Object(answer), termoIndividual } : answer;
}

// The three rows give three ways of lacking a text: no term, an empty one, and one with an id but
// a null text. All of them must stop the question from opening.
it.each<[string, unknown, string, () => unknown, string]>([
  ['a request', null, 'Aceitar a solicitação de João Prado', () => {}, 'João Prado'],
  ['a relative', {}, 'Rui Prado', () => press(OWN_CARD), 'Rui Prado'],
  [
    'somebody by code',
    { id: 9, termo: null },
    'Continuar',
    async () => {
      // The dependants' tab makes Rui's card the one being shared, hence his name in the expected
      // title.
      await press('Meus dependentes');
      await lookUp(LIA);
      await fillIn();
    },
    'Cartão de Rui Prado para Lia Reis',
  ],
])(
  'asks anew for a term that came without its text, and says whom it is for: %s',
  async (_, termo, opens, goThere, nome) => {
    replaceTerm(termo);
    await manage();
    await goThere();
    await press(opens);
    await told(NO_TERM);
    expect(screen.queryByText('Não aceito')).toBeNull();

    // The name may already be on the screen behind the question, so the count is taken first. The
    // question must add exactly one: a name shown once before is then found twice.
    const named = screen.queryAllByText(nome).length;
    backend.rewrite = undefined;
    await press(opens);
    await screen.findByText('Não aceito');
    expect(screen.getAllByText(nome)).toHaveLength(named + 1);
  },
);

describe('a share by access code', () => {
  // The number in the middle says how often the box is ticked off again. With 0 the share is
  // temporary and sends 30 minutes; with 1 it sends temporario false and 0 minutes, although 30
  // had been chosen.
  it.each([
    ['for the chosen time', 0, 30],
    ['without the time that was taken back', 1, 0],
  ])("shares a dependant's card %s, and returns to its tab", async (_, unticks, minutes) => {
    await manage('marina', 'dependentes');
    await lookUp(LIA);
    await fillIn();
    expect(screen.getByText('Rui Prado')).toBeVisible();
    await press(/seja temporário/);
    // The box is ticked but no time is chosen yet, so "Continuar" must not get as far as the term.
    await press('Continuar');
    expect(screen.queryByText('Não aceito')).toBeNull();
    await choose('Tempo de liberação do cartão virtual');
    if (unticks) await press(/seja temporário/);
    await send();

    await screen.findByText('E-mail enviado!');
    // 1 - unticks is the number of times the text is expected: once for the temporary share, not
    // at all for the other.
    expect(screen.queryAllByText('Tempo de compartilhamento é de 30 minutos')).toHaveLength(
      1 - unticks,
    );
    expect(sent('/usuario/externo')).toEqual([
      {
        cpf: LIA,
        numeroCartao: RUI,
        nome: 'Lia Reis',
        email: 'lia@example.com',
        idUsuario: 44,
        telefone: '41999990001',
        grauParentesco: 'PAI',
        temporario: !unticks,
        tempoLiberacaoCartaoVirtual: minutes,
      },
    ]);
    await press('Fechar');
    await screen.findByText('Com quem está sendo compartilhado');

    await press('Encerrar compartilhamento: Lia Reis');
    await press('Encerrar');
    await gone('Com quem está sendo compartilhado');
    // Ending the share of a dependant's card names the card after the user's id, while the share
    // of Marina's own card is ended by '/excluir/terceiro/44' alone.
    expect(sent(`/terceiro/44/${RUI}`)).toHaveLength(1);
    await isAt('dependentes');
  });

  it('lets the member choose among several users of a CPF', async () => {
    await manage('caio');
    await lookUp('41051161266');
    await press('familia@exemplo.com.br');
    // The e-mail of the chosen user is now the value of a form field, which shows that the choice
    // was carried over.
    await screen.findByDisplayValue('familia@exemplo.com.br');
  });

  it('reaches somebody without the app only where the cooperative allows it', async () => {
    await manage('marina', 'dependentes');
    // The next test looks up the same CPF as Caio and reaches the form. For Marina it ends in the
    // notice, and she stays on the look-up screen.
    await lookUp('82292302420');
    await screen.findByText('Compartilhamento não realizado!');
    await isAt('CompartilharCartao');
  });

  it.each([
    ['', /não é cliente Corvia.* por 2 horas$/],
    [', without the number when the answer is lost', /não é cliente Corvia.* por tempo limitado$/],
  ])('tells how long somebody without the app sees the card%s', async (lost, notice) => {
    await manage('caio');
    // The form offers no time for somebody without the app, so the two hours are known only from
    // the back end's answer. When that is lost, the share still counts as sent, but the notice can
    // name no number.
    if (lost) loseAnswer(/usuario\/externo$/);
    await lookUp('82292302420');
    await type('Nome', 'Gabriela');
    await type('E-mail', 'gabi@example.com');
    expect(screen.queryByText(/seja temporário/)).toBeNull();
    await fillIn();
    await send();
    await screen.findByText(notice);
  });

  it.each([
    [
      'a refusal',
      { status: 404, body: { errorCode: 'GEN-4', errorMessage: 'Ninguém' } },
      'FormCompartilharCartao',
      ['Ninguém'],
    ],
    ['a refusal without a code', { status: 404 }, 'FormCompartilharCartao', []],
    ['a lost answer', { drop: true }, 'Suporte', []],
    ['a server in trouble', { status: 500 }, 'Suporte', []],
  ])('takes only the back end\'s word for "nobody": %s', async (_, answer, route, says) => {
    // A 404 means that nobody was found, with or without an error code, and leads on to the form;
    // a message is shown only if one came. A lost answer or a 500 proves nothing about the person,
    // so those lead to support.
    backend.answer({ method: 'GET', path: `${S}/usuarios/{cpf}`, ...answer });
    await manage('caio');
    await lookUp(LIA);
    await isAt(route);
    expect(toasts()).toEqual(says);
    await press('Voltar');
    await isAt('CompartilharCartao');
  });

  const forHalfAnHour = async () => {
    await press(/seja temporário/);
    await choose('Tempo de liberação do cartão virtual');
  };

  it.each<[string, unknown, string, () => unknown, RegExp]>([
    [
      'no term',
      { termoIndividual: null },
      LIA,
      () => {},
      /até você encerrar o compartilhamento\.$/,
    ],
    ['one without an id', { termoIndividual: {} }, LIA, forHalfAnHour, /por 30 minutos\.$/],
    ['no terms at all', {}, '82292302420', () => {}, /por tempo limitado\.$/],
  ])(
    'says what it opens where the back end has %s to accept',
    async (_, body, cpf, choice, end) => {
      const list = { method: 'GET', path: '/beneficiario/app/v1/cartoes/permissoes' };
      // Stays in force to the end of the test, so lists loaded later bring no term either.
      replaceTerm(null);
      await manage('caio');
      await lookUp(cpf);
      await type('Nome', 'Lia');
      await type('E-mail', 'lia@example.com');
      await fillIn();
      await choice();

      // A list that fails to load must not pass for a back end without a term, so this try stops
      // with the message.
      backend.answer({ ...list, status: 500 });
      await press('Continuar');
      await told(NO_TERM);
      expect(screen.queryByText('Não aceito')).toBeNull();

      // A fresh answer without a term, or with one that has no id, lets a share by code go ahead.
      // The question then states card, recipient and duration instead. A term with an id but no
      // text still stops it, as tested above.
      backend.answer({ ...list, body });
      await press('Continuar');
      await screen.findByText(/^Cartão de Caio Dias para Lia/);
      await screen.findByText(end);
      await press('Não aceito');
      await gone('Não aceito');
      // Declining sends nothing even where there is no term to decline.
      expect(sent('/usuario/externo')).toEqual([]);

      await send();
      await screen.findByText('E-mail enviado!');
    },
  );

  it('sends no second code to who was elsewhere when the first went out', async () => {
    await manage('marina', 'dependentes');
    await lookUp(LIA);
    await fillIn();
    // The answer is held while a push notification takes the member to another page. On release a
    // toast tells of the success in place of the "E-mail enviado!" screen, and going back leads to
    // the list with the share, not to a form that could be sent again.
    const release = holdAnswers(/usuario\/externo$/);
    await send();
    await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
    await release();
    await told('Enviamos o código de acesso para o e-mail informado.');
    await back();
    await screen.findByText('Com quem está sendo compartilhado');
  });

  it("offers the dependants' access for somebody of the same plan", async () => {
    await manage();
    await press(OWN_CARD);
    await press('Compartilhar com outra pessoa');
    await type('CPF', '52998224725');
    await press('Continuar');
    await fillIn();
    await send();
    await press('Habilitar visualização');
    await press('Aceitar');
    await told('Suas permissões foram concedidas! Caso precise você pode alterar no perfil.');
    expect(sent('/usuario/externo')).toMatchObject([{ numeroCartao: MARINA }]);
    // Unlike the switch in the dependants' tab, this one leaves the waiting requests unanswered.
    expect([isOn('Habilitar visualização'), sent('/aceite')]).toEqual([true, []]);

    // Taken, though neither answer arrives.
    for (const _ of ['the first try', 'the second']) loseAnswer(/configuracoes$/);
    // The member gets an error message, yet the switch must end up off, because the back end did
    // take the change.
    await press('Habilitar visualização');
    await told(DEFAULT_MESSAGE);
    await waitFor(() => expect(isOn('Habilitar visualização')).toBe(false));
  });
});

/**
 * Works the validation screen from the outside, unlike the function of the same name in
 * temporaryCards that the screen calls. It is done when the card can be opened, not merely when
 * the code was sent.
 */
async function openShare(time = '2 horas') {
  await press('Validar o compartilhamento de Caio Dias');
  await screen.findByText(`O acesso ficará liberado por ${time}`);
  await type('Código de acesso', 'EF34 GH');
  await press('Validar');
  await screen.findByLabelText('Ver cartão virtual de Caio Dias');
}

describe('a card that is shared with the member', () => {
  // The home screen lies beneath the management screen here; the last test of this group goes back
  // to it. The mark for a new share must be gone once the code is accepted.
  async function validate() {
    await renderApp('GerenciamentoCompartilhamento', { as: 'marina', home: true });
    await openShare();
    expect(heldCards()).toContain(CAIO);
    expect(getState().compartilhamentoCartao.novoCompartilhamento).toBe(false);
  }

  it('is known to be blocked as soon as it is there', async () => {
    const path = '/beneficiario/app/v1/cartoes/bloqueados/{cartao}';
    // The home has asked before.
    backend.answer({ method: 'GET', path, delay: 1 });
    // Only this second answer names Caio's card, so the store can learn of the block just by
    // asking again after the card has joined the others.
    backend.answer({ method: 'GET', path, body: [{ numero: CAIO }] });
    await validate();
    await waitFor(() => expect(getState().cartoesBloqueados).toEqual([CAIO]));
  });

  it('leaves their cards when they end the share', async () => {
    await validate();
    await press('Deixar de ver o cartão: Caio Dias');
    await press('Encerrar');
    await gone('Caio Dias');
    expect(heldCards()).not.toContain(CAIO);
  });

  it('goes from the screen in the second its time is over, without asking anybody', async () => {
    await validate();
    await press('Ver cartão virtual de Caio Dias');
    await screen.findByText('VERSO');
    // Stops at 119 of the 120 minutes, when the card must still be there. The next 60,000 ms reach
    // the end exactly, and the open card has to give way to the message without a pull or a new
    // visit.
    await advance(2 * 3_600_000 - 60_000);
    expect(heldCards()).toContain(CAIO);

    await advance(60_000);
    expect(heldCards()).not.toContain(CAIO);
    expect(screen.getByText('Seu acesso a este cartão terminou')).toBeVisible();
    expect(screen.queryByText('VERSO')).toBeNull();
  });

  it('stays beyond that time where the member had added it before', async () => {
    const cards = backend.world.member(501)?.record.cartoes ?? [];
    // Gives Marina a copy of her first card under Caio's number. openShare then finds the card in
    // her record with no temporary access noted for it, takes it as held for good and sets no end.
    const added = cards.slice(0, 1).map((card) => ({ ...card, numero: CAIO, adicional: true }));
    backend.change(501, { record: { cartoes: [...cards, ...added] } });
    await validate();
    await advance(2 * 3_600_000);
    expect(heldCards()).toContain(CAIO);
  });

  it('goes by its latest code', async () => {
    await validate();
    // Caio shares anew: the share is unopened again and now runs for 480 minutes. The card is
    // still held, but as a temporary one, so the second code sets a new end eight hours on, and
    // the card outlives the first two.
    const world = backend.world.shared(shares);
    world.list = world.list.map((share) =>
      share.numeroCartao === CAIO
        ? { ...share, isOpened: false, expiracao: undefined, minutes: 480 }
        : share,
    );
    await pull();
    await openShare('8 horas');
    await advance(2 * 3_600_000);
    expect(heldCards()).toContain(CAIO);
  });

  it('is listed as expired afterwards', async () => {
    backend.change(501, { expiresIn: 86_400 });
    await validate();
    await press('Voltar');
    await advance(2 * 3_600_000);
    await press('Gerenciar compartilhamento do cartão virtual');
    await waitFor(() => expect(heldCards()).not.toContain(CAIO));
    // The share outlives the card: it stays in the list as expired, without the button that would
    // open the card.
    expect(screen.getByText('Caio Dias')).toBeTruthy();
    expect(screen.getByText('Expirado')).toBeTruthy();
    expect(screen.queryByLabelText('Ver cartão virtual de Caio Dias')).toBeNull();
  });
});

describe('what Marina decides on her phone', () => {
  const DAY = 86_400_000;
  const RECORD = /configuracao\/BENEFICIARIO$/;
  // Changes the grant in the back end alone, as a decision on another phone would. João's app
  // knows nothing of it until it asks.
  const letsSee = (isAllowed: boolean) => {
    backend.world.shared(access).grants = isAllowed ? [{ owner: MARINA, viewer: JOAO }] : [];
  };
  const comes = () => waitFor(() => expect(heldCards()).toEqual([JOAO, MARINA]));
  const goes = () => waitFor(() => expect(heldCards()).toEqual([JOAO]));

  it.each([
    ['the sharing page', 'GerenciamentoCompartilhamento'],
    ['the card list', 'CartaoVirtual'],
  ])('shows on %s when that is opened, pulled, or come back to', async (_, route) => {
    // The grant flips before each step, so opening, pulling and coming back after a day must each
    // fetch the change themselves; none can pass on what an earlier step loaded.
    await renderApp(undefined, { as: 'joao' });
    letsSee(true);
    await open(route);
    await comes();

    letsSee(false);
    await pull();
    await goes();

    letsSee(true);
    await away(DAY);
    await comes();
  });

  it('takes the card from who opens it, or asks for its token', async () => {
    letsSee(true);
    await renderApp('CartaoVirtual', { as: 'joao' });
    // With the record's answer held, the refused token alone has to take the card away. The late
    // answer is released afterwards and must not bring it back.
    const answer = holdAnswers(RECORD, 1);
    letsSee(false);
    await press('Marina Souza Prado');
    await screen.findByText('VERSO');
    await press('QRCode/Token');
    await told('Este cartão não está no seu acesso.');
    await screen.findByText('Seu acesso a este cartão terminou');
    await answer();
    expect(heldCards()).toEqual([JOAO]);
  });

  it('stands whatever comes late or not at all', async () => {
    letsSee(true);
    await renderApp(undefined, { as: 'joao' });
    letsSee(false);
    // The held record dates from the opening, when Marina's card was not allowed; the pull then
    // fetches one that has it. Released last, the older record must not remove the card.
    const older = holdAnswers(RECORD, 1);
    await open('CartaoVirtual');
    letsSee(true);
    await pull();
    await older();
    expect(heldCards()).toEqual([JOAO, MARINA]);

    // A lost answer says nothing about the cards, so both stay, and the member gets a single
    // message.
    backend.answer({ method: 'GET', path: '/jwt/app/v1/configuracao/BENEFICIARIO', drop: true });
    await pull();
    expect(heldCards()).toEqual([JOAO, MARINA]);
    expect(toasts()).toHaveLength(1);
  });
});

describe('a change whose answer is lost is made once, and shows', () => {
  // The pattern is anchored at both ends so that it finds the button of the question and not
  // labels such as "Encerrar compartilhamento: Lia Reis". Waiting for the question to close shows
  // that the lost answer did not leave it hanging.
  async function end(what: string) {
    await press(what);
    await press(/^(Encerrar|Excluir)$/);
    await gone(/Tem certeza/);
  }

  it.each<[string, RegExp, string, () => Promise<unknown>]>([
    [
      'a share by code',
      /usuario\/externo$/,
      'caio',
      async () => {
        await lookUp(LIA);
        await fillIn();
        await send();
        await screen.findByText('E-mail enviado!');
        await press('Fechar');
        await screen.findByText('Lia Reis');
      },
    ],
    [
      'its end',
      /excluir\/terceiro/,
      'marina',
      async () => {
        await end('Encerrar compartilhamento: Lia Reis');
        await gone('Lia Reis');
      },
    ],
    [
      'a request for a card',
      /mesmo\/contrato$/,
      'joao',
      async () => {
        await press('Ver cartão virtual familiar');
        await press(/^Solicitar.*Rui Prado/);
        await screen.findByText('Rui Prado');
      },
    ],
    [
      'its refusal',
      /aceite$/,
      'marina',
      async () => {
        await end('Excluir solicitação: João Prado');
        await gone('Solicitações de compartilhamento');
      },
    ],
    ['a code that opens a card', /acesso\/interno$/, 'marina', () => openShare()],
    [
      'a card given back',
      /excluir\/beneficiario/,
      'marina',
      async () => {
        await openShare();
        await end('Deixar de ver o cartão: Caio Dias');
        await gone('Caio Dias');
      },
    ],
  ])('%s', async (_, address, as, change) => {
    await manage(as);
    // The back end carries the change out and only its answer is lost. For the codes and cards
    // shared with the member, the app settles this by checking whether the record now holds the
    // card, or no longer does.
    loseAnswer(address);
    await change();
    // A second request would repeat a change that was already made, such as sending another code,
    // so exactly one may be logged. The member must not land on the support screen either.
    expect(backend.log.filter(({ path }) => address.test(path))).toHaveLength(1);
    expect(currentRoute().name).not.toBe('Suporte');
  });
});
