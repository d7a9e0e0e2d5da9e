/*
 * Runs the billing screens in the rendered app against a simulated back end and phone, from the
 * list of pending bills through e-mail, payment and paid bills to the detailed invoice. A test
 * first sets the member's rights and the answers, then opens a screen with `open` and presses its
 * way on. What it checks is the text on screen, the toasts, the requests in `backend.log` and the
 * calls made to the phone. The order matters: rights and answers have to stand before the step
 * that loads them.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { beneficiario, useUsuario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { ExtratoDetalhado } from './invoice/ExtratoDetalhado';
import { ModalInadimplentes } from './overdue/ModalInadimplentes';
import type { Boleto } from './services';

const MARINA = 501;
const CARD = '01000000000123458';
const PENDING = '/beneficiario/app/v1/boletos/beneficiario/{cartao}';
const PAID = `${PENDING}/pagos`;
const INVOICE = '/beneficiario/app/v1/boletos/detalhamento/boleto/{cartao}/{doc}';
const MAIL = '/boleto/app/v1/boletos/mail';

/**
 * The amount and dates come back as text in the expectations: 1234.5 is looked for as 'R$
 * 1.234,50', and the month '03/2025' as 'Fatura de março'. Tests spread this bill and override the
 * fields they are about.
 */
const BILL = {
  doc: 4810320,
  valor: 1234.5,
  vencimento: '10/03/2025',
  competencia: '03/2025',
  situacao: '1',
  situacaoDesc: 'Vencido',
  link: 'https://boletos.example/1.pdf',
  codigoBarra: '99991090080',
  codigoPixQrcode: '00020101 br.gov.bcb.pix ***',
};

/** The home beneath asks for the pending bills as well. */
const pendingAre = (body: Boleto[]) =>
  backend.answer({ method: 'GET', path: PENDING, body, times: 9 });
const allow = (...authorities: string[]) => backend.change(MARINA, { authorities });
/**
 * The parameter `screen` hides the imported `screen` inside this function, so no query can be made
 * here.
 */
const open = (screen = 'Boletos', params?: object) =>
  renderApp('Boletos', { as: 'marina', params: { screen, params } });

/**
 * Matches any part of the path, so '/boletos/' counts the requests for pending, paid, detailed and
 * mailed bills together.
 */
const asked = (part: string) => backend.log.filter(({ path }) => path.includes(part));
const told = (message: string) => waitFor(() => expect(toasts()).toContain(message));
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
/**
 * Keeps the order of the texts passed in, not their order on the screen, so an expected list has
 * to follow the argument. A text that appears several times counts once.
 */
const shownOf = (texts: (string | RegExp)[]) =>
  texts.filter((text) => screen.queryAllByText(text).length > 0);
/**
 * 'Documento: ' is 11 characters long, and what follows is the number. Unlike `shownOf`, this
 * gives the order on the screen, which is how sorting is checked.
 */
const documents = () =>
  screen.queryAllByText(/^Documento: /).map(({ props }) => Number(props.children.slice(11)));

describe('pending bills', () => {
  // Bills 1 and 3 belong to contract 900 and bill 4 to 111. Bill 2 has neither contract nor due
  // date, so it shows where such a bill is put and how it is sorted.
  const mixed = [
    { doc: 1, vencimento: '02/01/2026', contrato: { numero: '900', nomeTitular: 'RUI PRADO' } },
    { doc: 2 },
    { doc: 3, vencimento: '20/12/2025', contrato: { numero: '900' } },
    { doc: 4, vencimento: '05/11/2025', contrato: { numero: '111', produto: 'VIDA MAIS' } },
  ];

  it("shows one contract at a time, and a bill that names none under the card's own", async () => {
    pendingAre(mixed);
    await open();
    await screen.findByText('Contrato: 900');
    // By date, 20/12/2025 comes before 02/01/2026. Compared as text the two would change places.
    expect(documents()).toEqual([3, 1]);
    expect(screen.getByText('PLANO VIDA')).toBeTruthy();
    // Taken before the contract is switched, so that the comparison at the end proves that neither
    // the switch nor the new record asked the back end again.
    const questions = asked('/boletos/').length;

    await press('Rui Prado');
    await press('VIDA MAIS Contrato: 111');
    await screen.findByText('VIDA MAIS');
    // Bill 2 falls under 111, the contract of the card, and follows bill 4 because it has no date.
    expect(documents()).toEqual([4, 2]);

    // A renewed token brings the record anew.
    await act(async () => void dispatch(beneficiario(structuredClone(getState().beneficiario))));
    // The clone has the same contents under new identities, so the choice of contract must not
    // hang on the identity of the record.
    expect(documents()).toEqual([4, 2]);
    expect(asked('/boletos/')).toHaveLength(questions);
  });

  // While the bills of 900 are shown, the payment method and the history are labelled with
  // contract 111, since they belong to the card. Once 111 is chosen the label would say nothing
  // new and has to be gone. The history is opened in both states, hence two answers for the paid
  // bills.
  it("says whose the debit and the payments are that stand beside another contract's bills", async () => {
    pendingAre(mixed);
    backend.answer({ method: 'GET', path: PAID, body: [{ doc: 5 }], times: 2 });
    await open();
    await press(/^Forma de pagamento do contrato 111/);
    await screen.findByText('Alterar forma de pagamento do contrato 111');
    await press('Voltar');
    await press('Histórico de pagamentos');
    await screen.findByText('Contrato: 111');
    await press('Voltar');

    await press('Rui Prado');
    await press('VIDA MAIS Contrato: 111');
    await screen.findByText('Forma de pagamento');
    await press('Histórico de pagamentos');
    await screen.findByText('R$ ');
    expect(screen.queryByText('Contrato: 111')).toBeNull();
  });

  // The first column only completes the title. In the first row the right is missing, so all four
  // bills stand together by date, the undated one last. In the second the right is there, but no
  // bill names a contract.
  it.each([
    ['contracts are switched off', [], mixed, [4, 3, 1, 2]],
    ['no bill names one', [F.FUNC_BOLETOS_EXIBIR_CONTRATOS_2VIA], [{ doc: 2 }], [2]],
  ])('shows all, with no contract to choose, when %s', async (_, codes, bills, order) => {
    allow(...codes);
    pendingAre(bills);
    await open();
    await screen.findByText('Contrato: 111');
    expect(documents()).toEqual(order);
    expect(screen.queryByRole('button', { name: /Contrato: 111/ })).toBeNull();
  });

  // Contract 900 is shown first although the card's own is 111. After the contract is taken off
  // every card, the list must still hold bill 1 alone.
  it('begins with the first contract, also where the card names none', async () => {
    pendingAre([{ doc: 1, contrato: { numero: '900' } }, { doc: 2 }]);
    await open();
    await screen.findByText('Contrato: 900');
    const member = getState().beneficiario;
    const cartoes = member.cartoes?.map((card) => ({ ...card, contrato: null }));
    await act(async () => void dispatch(beneficiario({ ...member, cartoes })));
    expect(documents()).toEqual([1]);
  });

  const OFFERS = ['Faturas', 'Pagar', 'Fatura detalhada', 'Enviar por email', 'Ver boleto'];
  // Each offer needs both the right and the data. With the right to see the document but no link,
  // 'Ver boleto' is missing. An empty barcode still leaves 'Pagar', as the PIX code remains, while
  // situation '2' takes 'Pagar' away. The history is looked for too and appears in no row, as none
  // grants its page.
  it.each([
    [[F.FUNC_BOLETO_COMO_FATURA], BILL, ['Faturas', 'Pagar']],
    [[F.FUNC_BOLETOS_DETALHAMENTO_COBRANCA], { doc: 1 }, ['Fatura detalhada']],
    [[F.FUNC_BOLETOS_EMAIL, F.FUNC_BOLETOS_VER_BOLETO], { doc: 1 }, ['Enviar por email']],
    [[F.FUNC_BOLETOS_VER_BOLETO], { ...BILL, codigoBarra: '' }, ['Pagar', 'Ver boleto']],
    [[F.FUNC_BOLETOS_VER_BOLETO], { ...BILL, situacao: '2' }, ['Ver boleto']],
  ])('offers what the rights %j and the bill allow', async (codes, bill, offers) => {
    allow(...codes);
    pendingAre([bill]);
    await open();
    await screen.findByText(/^Documento/);
    expect(shownOf([...OFFERS, 'Histórico de pagamentos'])).toEqual(offers);
  });

  // An error must not look like an empty list: after the 500 none of the three parts may show, and
  // one toast is raised. The empty answer then brings the first two, while the line about payments
  // by boleto stays away.
  it('says that nothing is due only when the back end has said so', async () => {
    allow(F.PAGE_BOLETOS_PAGOS);
    backend.answer({ method: 'GET', path: PENDING, status: 500 });
    await open();
    await screen.findByText('Problemas ao carregar');
    const parts = ['Nenhum boleto pendente', 'Histórico de pagamentos', /^Pagamentos por boleto/];
    expect(shownOf(parts)).toEqual([]);
    expect(toasts()).toHaveLength(1);

    pendingAre([]);
    await press('Tentar novamente');
    await screen.findByText('Nenhum boleto pendente');
    expect(shownOf(parts)).toEqual(parts.slice(0, 2));
  });

  it("shows the cooperative's notice, and opens no document that is not on the web", async () => {
    backend.change(MARINA, { record: { singular: { mensagemInterfaceBoleto: 'Pague em dia.' } } });
    pendingAre([{ ...BILL, link: 'javascript:alert(1)' }]);
    await open();
    await screen.findByText('Pague em dia.');
    await press(/^Ver boleto R\$/);
    await told('Não foi possível abrir o boleto.');
  });

  // An unknown screen name ends at 'Boletos'. The notifications are then sent with the app already
  // open, so each has to move the navigation that exists, there and back.
  it('leads a notification to its screen, also while the bills are open', async () => {
    await open('Nowhere');
    await isAt('Boletos');
    await screen.findAllByText(/^Documento/);
    const tap = (data: object) => act(async () => void phone.emit('push.onOpened', data));

    await tap({ page: 'BoletosPagosPage' });
    await isAt('BoletosPagos');
    await tap({ page: 'BoletosPage' });
    await isAt('Boletos');
  });
});

describe('a bill by e-mail', () => {
  async function send(address: string) {
    await press('Enviar por email');
    await type('Email', address);
    await press('ENVIAR');
  }

  // An incomplete address sends nothing and raises a toast, which goes as soon as the field is
  // edited. The answer is then held back so that the second press falls while the first request is
  // under way. Matching against a list of one also checks its length, so a second mail would fail
  // the test. The number of the bill travels as text.
  it('goes once, to a valid address', async () => {
    pendingAre([BILL]);
    await open();
    await send('rui@');
    expect(asked(MAIL)).toEqual([]);

    const release = holdAnswers(/mail/);
    expect(toasts()).toEqual(['Verifique o campo em destaque']);
    await type('Email', 'rui@example.com');
    expect(toasts()).toEqual([]);
    await press('ENVIAR');
    await press('ENVIAR');
    expect(toasts()).toEqual([]);
    await release();
    await told('Email enviado com sucesso.');
    await gone('ENVIAR POR EMAIL');
    expect(asked(MAIL)).toMatchObject([
      { body: { numero: CARD, to: ['rui@example.com'], doc: '4810320' } },
    ]);
  });

  // The chosen bill is second in the list at first and alone in it after the absence. The open
  // form must stay with document 4810320 and keep the typed address, so it can't be tied to a
  // position in the list. Waiting for the second request makes sure that the shorter list was
  // asked for before sending.
  it('is still being addressed when the bill above it has been paid elsewhere', async () => {
    const list = { method: 'GET', path: PENDING };
    backend.answer({ ...list, body: [{ doc: 1, vencimento: '10/02/2025' }, BILL] });
    await open();
    await press('Enviar por email R$ 1.234,50');
    await type('Email', 'rui@example.com');
    backend.answer({ ...list, body: [BILL] });
    await away(2 * HOUR);
    await waitFor(() => expect(asked('/boletos/beneficiario/')).toHaveLength(2));
    await press('ENVIAR');
    await told('Email enviado com sucesso.');
    expect(asked(MAIL)).toMatchObject([{ body: { to: ['rui@example.com'], doc: '4810320' } }]);
  });

  it('is asked for once more, unseen, when the answer is lost', async () => {
    pendingAre([BILL]);
    await open();
    loseAnswer(/mail$/);
    await send('rui@example.com');
    await told('Email enviado com sucesso.');
    await gone('ENVIAR POR EMAIL');
  });

  // The 500 is set for two requests, so that a repeated one would fail as well. The other row is
  // an answer that arrives but says `ok: false`. Either way the form closes, one error toast is
  // left and the member stays on the list.
  it.each([{ status: 500, times: 2 }, { body: { ok: false } }])(
    'is not called sent after %j',
    async (no) => {
      backend.answer({ method: 'POST', path: MAIL, ...no });
      await open();
      await send('rui@example.com');
      await gone('ENVIAR POR EMAIL');
      expect(getState().toast).toMatchObject([{ type: 'error' }]);
      expect(currentRoute().name).toBe('Boletos');
    },
  );
});

describe('paying', () => {
  // The PIX code is copied at 0 ms and the barcode at 1500 ms, so both labels read 'Copiado!'
  // together. At 3000 ms the first has turned back while the second has half its time left. Two
  // copies so close together leave a single toast.
  it('copies each code as the bank gave it, and says so for three seconds', async () => {
    pendingAre([BILL]);
    await open();
    await press('Pagar R$ 1.234,50');
    expect(phone.calls('analytics.event').map(({ args }) => args[0])).toContain(
      'boletos_botao_pagar',
    );

    await press('Copiar código PIX');
    await advance(1500);
    await press('Copiar código de barras');
    expect(screen.getAllByText('Copiado!')).toHaveLength(2);
    expect(toasts()).toEqual(['Código copiado!']);
    await advance(1500);
    expect(screen.getByLabelText('Copiar código PIX')).toBeTruthy();
    expect(screen.getAllByText('Copiado!')).toHaveLength(1);

    await press('Gerar QR Code');
    await screen.findByLabelText('QR Code PIX');
    expect(shownOf(['R$ 1.234,50', 'Vencido em 10/03/2025'])).toHaveLength(2);
    const copied = phone.calls('clipboard.copy').map(({ args }) => args[0]);
    expect(copied).toEqual([BILL.codigoPixQrcode, BILL.codigoBarra]);
  });

  // The second press comes at 1500 ms. Had it started the time anew, the label would last until
  // 4500 ms, but at 3000 ms it must be gone, with both copies made.
  it('copies again at a second press, which does not prolong the three seconds', async () => {
    await open('PagarFatura', { boleto: BILL });
    await press('Copiar código PIX');
    await advance(1500);
    await press('Copiado!');
    await advance(1500);
    expect(screen.queryByText('Copiado!')).toBeNull();
    expect(phone.calls('clipboard.copy')).toHaveLength(2);
  });

  it('writes the amount as the phone writes numbers', async () => {
    phone.set({ locale: 'en-US' });
    await open('PagarQRCode', { boleto: BILL });
    expect(await screen.findByText(/^R\$/)).toHaveTextContent('R$ 1,234.50');
  });

  // The screen starts from the bill in its parameters, and the pending list is asked for on
  // return. Missing from that list and listed with situation '2' must end in the same message.
  it.each([
    ['is gone', []],
    ['says so', [{ ...BILL, situacao: '2' }]],
  ])('offers no code for a bill that %s when the member comes back', async (_, pending) => {
    await open('PagarFatura', { boleto: BILL });
    await screen.findByText('Código PIX');
    pendingAre(pending);
    await away(HOUR);
    await screen.findByText('Este boleto não está mais pendente');
    expect(screen.queryByText('Código PIX')).toBeNull();
  });

  // Both share the document number of `BILL`. `again` differs in due date and barcode, `renewed`
  // in the barcode alone, so the number by itself can't tell which one is the bill on screen.
  const again = { ...BILL, vencimento: '20/03/2025', codigoBarra: 'again' };
  const renewed = { ...BILL, codigoBarra: 'renewed' };
  // With one bill of the same number and due date, its new code is copied. With none, or with two
  // that fit equally well, the code already shown is kept.
  it.each([
    ['renewed', [again, renewed]],
    [BILL.codigoBarra, [again]],
    [BILL.codigoBarra, [again, renewed, renewed]],
  ])('copies the code %s, also where another has the same number', async (code, pending) => {
    await open('PagarFatura', { boleto: BILL });
    await screen.findByText('Código PIX');
    pendingAre(pending);
    await away(HOUR);
    await press('Copiar código de barras');
    expect(phone.calls('clipboard.copy').at(-1)?.args[0]).toBe(code);
  });

  it('does not call copied what the phone refused', async () => {
    phone.fail('clipboard.copy', 'refused');
    await open('PagarFatura', { boleto: BILL });
    await press('Copiar código PIX');
    await told('Não foi possível copiar o código');
    expect(shownOf(['Copiado!', 'Código copiado!'])).toEqual([]);
  });

  // An empty PIX code counts as none. One that is present gives two ways, the code to copy and the
  // QR code. The screen was opened directly, so going back ends at the home.
  it.each([
    [{ codigoBarra: '1', codigoPixQrcode: '' }, ['Código de barras']],
    [{ codigoPixQrcode: 'P' }, ['Código PIX', 'QR Code']],
  ])('offers the ways of %j, and leads back to the home', async (boleto, ways) => {
    await open('PagarFatura', { boleto });
    await screen.findByText('Copiar código');
    expect(shownOf(['Código PIX', 'QR Code', 'Código de barras'])).toEqual(ways);
    await press('Voltar');
    await isAt('Home');
  });
});

/**
 * Reads the bills from the store, not from a fixed list, so that a dispatched record reaches the
 * open modal.
 */
const Overdue = () => (
  <ModalInadimplentes
    data={useUsuario()?.boletosInadimplentes ?? []}
    isVisible
    onClose={jest.fn()}
  />
);

// Confirming enables 'Fechar' for the bills listed at that moment. When the record brings another
// bill, the confirmation no longer holds and the button is disabled again.
it('asks anew whether overdue bills were read, once there are others', async () => {
  await renderApp(<Overdue />, { as: 'marina' });
  await press('Estou ciente');
  expect(screen.getByRole('button', { name: 'Fechar' })).toBeEnabled();
  const { usuario, ...rest } = getState().beneficiario;
  const renewed = usuario && { ...usuario, boletosInadimplentes: [{ doc: 2 }] };
  await act(async () => void dispatch(beneficiario({ ...rest, usuario: renewed })));
  expect(screen.getByRole('button', { name: 'Fechar' })).toBeDisabled();
});

describe('paid bills', () => {
  const dadosDebitoAutomatico = { nomeInstituicao: 'Banco A', agencia: '1234', conta: '56789' };
  const paid = { ...BILL, situacao: '2', situacaoDesc: 'Pago', valor: 150, dadosDebitoAutomatico };

  // Two answers for the same path are used in turn, the failure first and the list at the second
  // try.
  it('lists them after a second try, each with its details and document', async () => {
    allow(F.FUNC_BOLETOS_PAGOS_VIA_EMAIL, F.FUNC_BOLETOS_VER_BOLETO);
    backend.answer({ method: 'GET', path: PAID, status: 500 });
    backend.answer({ method: 'GET', path: PAID, body: [{ ...paid, pagamento: '09/03/2025' }] });
    await open('BoletosPagos');
    await press('Tentar novamente');
    await press('R$ 150,00');
    await screen.findByText('Fatura de março');
    const facts = ['Vencimento em 10/03/2025', '09/03/2025', '4810320', 'Enviar por email'];
    expect(shownOf(facts)).toEqual(facts);
    await press('Ver boleto');
    expect(phone.calls('links.open').at(-1)?.args[0]).toBe(BILL.link);
  });

  // The bill of 20 names no contract and is shown under the card's 111. Without the right neither
  // label appears, although the other bill does carry a contract.
  it.each([
    ['names their contracts', [F.FUNC_BOLETOS_EXIBIR_CONTRATOS_2VIA], ['111', '900']],
    ['leaves those out', [], []],
  ])('%s with the rights %j, also for who comes by a notification', async (_, codes, named) => {
    allow(...codes);
    const body = [{ valor: 20 }, { valor: 30, contrato: { numero: '900' } }];
    backend.answer({ method: 'GET', path: PAID, body });
    await open('BoletosPagos');
    await screen.findByText('R$ 30,00');
    expect(shownOf(['Contrato: 111', 'Contrato: 900'])).toEqual(
      named.map((contrato) => `Contrato: ${contrato}`),
    );
  });

  it('says so when there are none', async () => {
    backend.answer({ method: 'GET', path: PAID, body: [] });
    await open('BoletosPagos');
    expect(await screen.findByText('Nenhum pagamento encontrado')).toBeTruthy();
  });

  const FACTS = ['Débito em conta', 'Desconto em folha', 'Boleto', 'Banco A', 'Valor à pagar:'];
  // Automatic debit goes before payroll deduction when both are set, and the bank is named for
  // that one alone, though each row carries its data. Of 150, '99.9' was paid, which leaves R$
  // 50,10, so a paid amount in text form has to be reckoned with too. With 153 paid nothing is
  // left to pay, and no remainder is shown. 'Enviar por email' is in no row, even with its right.
  it.each([
    [
      { debitoAutomatico: true, descontoEmFolha: true, valorPago: '99.9' },
      ['Débito em conta', 'Banco A', 'Valor à pagar:', 'R$ 50,10'],
    ],
    [{ descontoEmFolha: true, valorPago: 153 }, ['Desconto em folha']],
    [{}, ['Boleto']],
  ])('tells how one with %j was paid', async (payment, facts) => {
    allow(F.FUNC_BOLETOS_PAGOS_VIA_EMAIL);
    await open('DetalhesBoletos', { boleto: { ...paid, ...payment } });
    await screen.findByText('Valor pago:');
    expect(shownOf([...FACTS, 'R$ 50,10', 'Enviar por email'])).toEqual(facts);
  });
});

describe('the detailed invoice', () => {
  const use = { descricao: 'Consulta', valor: 34.5, competenciaUtilizacao: '202412' };
  // Three people for three cases: Rui and Joao have a use with a month, Caio a charge without one.
  // The names are in capitals here and are pressed as 'Rui Prado' on the screen.
  const body = {
    link: 'https://boletos.example/detalhe.pdf',
    beneficiarios: [
      { cartao: '01000000000678905', nome: 'RUI PRADO', valorTotal: '1200', detalhes: [use] },
      { cartao: '01000000000555013', nome: 'JOAO PRADO', detalhes: [use] },
      { cartao: '01000000000777008', nome: 'CAIO DIAS', detalhes: [{ descricao: 'Mensalidade' }] },
    ],
  };
  const USAGE = ['Ver extrato de utilização', /^Sem permissão de acesso/, /peça acesso ao cartão/];
  // The first text is the link to the statement. The other two, kept together, are the explanation
  // shown in its place.
  const [LINK, ...REFUSED] = USAGE;

  // The right alone is not enough: Joao's card is refused even with it. Caio's charge has no month
  // of use, so neither link nor explanation appears.
  it.each([
    ['Rui Prado', [F.PAGE_EXTRATO_UTILIZACAO], [LINK]],
    ['Rui Prado', [], REFUSED],
    ['Joao Prado', [F.PAGE_EXTRATO_UTILIZACAO], REFUSED],
    ['Caio Dias', [], []],
  ])('leads to what %s used only where that is allowed: %j', async (name, codes, shown) => {
    allow(...codes);
    backend.answer({ method: 'GET', path: INVOICE, body });
    await open('ExtratoDetalhadoBoletos', { boleto: BILL });
    await screen.findByText('R$ 1.200,00');
    // The details stay folded until the name is pressed. Without this check the later one could
    // pass on text that was there from the start.
    expect(shownOf([/Consulta|Mensalidade/])).toEqual([]);
    await press(name);
    expect(screen.getByText(/Consulta|Mensalidade/)).toBeTruthy();
    expect(shownOf(USAGE)).toEqual(shown);
  });

  // A 204 brings no invoice and is treated as a failed load, not as an empty one. The two requests
  // counted are that one and the retry. The statement opens for '202412', the month in which the
  // service was used, and not for the 03/2025 of the bill.
  it("opens, after a second try, its PDF and a member's statement of the month", async () => {
    backend.answer({ method: 'GET', path: INVOICE, status: 204 });
    backend.answer({ method: 'GET', path: INVOICE, body });
    const params = { boleto: BILL };
    await renderApp(<ExtratoDetalhado />, { as: 'marina', params, routes: ['ExtratoUtilizacao'] });
    await screen.findByText('Problemas ao carregar');
    expect(screen.queryByText('Fatura de março')).toBeNull();
    await press('Tentar novamente');
    await press('Baixar fatura detalhada em pdf');
    expect(phone.calls('links.open').at(-1)?.args[0]).toBe(body.link);
    expect(asked(`/${CARD}/4810320`)).toHaveLength(2);

    await press('Rui Prado');
    await press('Ver extrato de utilização');
    await isAt('ExtratoUtilizacao');
    const cartao = { numero: '01000000000678905', nome: 'RUI PRADO' };
    expect(currentRoute().params).toMatchObject({ params: { cartao, periodo: '202412' } });
  });

  // Without `doc` the path of the invoice can't be filled in, so no request goes out, but the
  // heading still appears.
  it('asks nothing for a bill without a number', async () => {
    await open('ExtratoDetalhadoBoletos', { boleto: { valor: 10 } });
    await screen.findByText('Gastos referentes ao valor original da fatura');
    expect(asked('/detalhamento/')).toEqual([]);
  });
});
