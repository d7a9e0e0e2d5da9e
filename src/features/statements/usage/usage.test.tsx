import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import {
  askedAt,
  choosePeriod,
  downloadPdf,
  giveSocialName,
  MARINA,
  RUI,
  textsLike,
  withdraw,
} from '../testStatements';
import { rowsOf } from './dataSheet';

const CARD = '/beneficiario/app/v1/beneficiarios/{cartao}';
const USES = { method: 'GET', path: `${CARD}/utilizacoes/{periodo}` };
const SHEET = { method: 'GET', path: `${CARD}/detalhes` };
const NONE = 'Nenhum extrato de utilização encontrado.';
const NOTE = /^\* Pode haver alterações/;

const visit = {
  data: '05/03/2024',
  evento: '10101012',
  descricao: 'CONSULTA',
  servico: 'Consultas',
  quantidade: 1,
  valorPago: 1000,
  cpfCnpj: '11222333000181',
};

const statement = (valorCoparticipacao = 0) => ({
  linkDownload: '/app/v1/pdf',
  totais: [
    {
      qtdTotal: 3,
      servico: 'Consultas',
      valorTotal: 1234.5,
      valorCoparticipacaoTotal: valorCoparticipacao,
    },
  ],
  lancamentos: [
    { ...visit, valorCoparticipacao },
    {
      data: '01/03/2024',
      descricao: 'HEMOGRAMA',
      quantidade: 1.5,
      valorPago: 0,
      cpfCnpj: '1234567890',
    },
    { ...visit, descricao: 'RAIO X', valorPago: 234.5 },
  ],
});

const open = (params?: object, as = 'marina') =>
  renderApp('ExtratoUtilizacao', { as, params: { screen: 'ExtratoUtilizacao', params } });

const loaded = () => screen.findByText('Resumo do extrato');

/** Card and period of each request. */
const asked = () => askedAt('/utilizacoes/').map(({ path }) => path.split('beneficiarios/')[1]);

beforeEach(() => {
  phone.clock.set(new Date(2024, 6, 20));
  // The semesters are dated when they are seeded.
  backend.reset();
});

describe('the statement', () => {
  it('groups the entries by date as they came, under their totals', async () => {
    backend.answer({ ...USES, body: statement() });
    backend.change(501, { record: { singular: { tipoExtratoUtilizacao: undefined } } });
    await open();
    await loaded();

    expect(asked()).toEqual([`${MARINA}/utilizacoes/202407`]);
    expect(askedAt('/utilizacoes/')[0]?.query).toEqual({
      tipoExtrato: 'MENSAL',
      competenciaFinal: '',
    });
    expect(textsLike(/Mar 2024$|^(Consulta|Hemograma|Raio X)$/)).toEqual([
      ...['Ter . 05 Mar 2024', 'Consulta', 'Raio X'],
      ...['Sex . 01 Mar 2024', 'Hemograma'],
    ]);
    expect(textsLike(/^R\$/).map((text) => text.slice(3))).toEqual([
      '1.234,50',
      '1.234,50',
      '0,00',
    ]);
    expect(screen.getByText('Quantidade: 1 Valor do Procedimento: R$ 1.000,00')).toBeVisible();
    expect(screen.getByText('Quantidade: 1.5')).toBeVisible();
    expect(screen.queryByText(NOTE)).toBeNull();

    await press('Sobre o extrato');
    await screen.findByText(/^Nesta lista serão apresentados/);
    await press('OK');
    await waitFor(() => expect(screen.queryByText(/^Nesta lista/)).toBeNull());
  });

  it('notes under the summary and every group that co-payments may change', async () => {
    backend.answer({ ...USES, body: statement(30) });
    await open();
    await loaded();
    expect(screen.getAllByText(NOTE)).toHaveLength(3);
    expect(screen.getByText(/Valor da Coparticipação\*: R\$ 30,00/)).toBeVisible();
  });

  it("shows nothing of the holder under a dependant's name, whose PDF has their figures", async () => {
    await open();
    await loaded();
    const holders = textsLike(/^R\$/).at(-2);

    const release = holdAnswers(/utilizacoes/);
    await press('Marina Souza Prado');
    await press(/^Rui Prado/i);
    await screen.findByLabelText('Carregando');
    expect(textsLike(/R\$/)).toEqual([]);
    expect(screen.queryByRole('button', { name: /67890 5|julho/ })).toBeNull();
    await release();
    await loaded();
    expect(textsLike(/^R\$/).at(-2)).not.toBe(holders);

    await choosePeriod('julho / 2024', 'fevereiro');
    await loaded();
    const [procedures, share] = textsLike(/^R\$/).slice(-2);
    const { name, text } = await downloadPdf();
    expect(name).toBe('extrato-utilizacao-fev-2024.pdf');
    expect(text).toContain(`RUI PRADO - cartão ${RUI}`);
    expect(text).toContain(`procedimentos: R$ ${procedures?.slice(3)}`);
    expect(text).toContain(`coparticipação: R$ ${share?.slice(3)}`);

    await choosePeriod('fevereiro / 2024');
    await waitFor(() =>
      expect(asked().slice(2)).toEqual(Array(2).fill(`${RUI}/utilizacoes/202402`)),
    );
  });

  it('moves on to the new year as soon as it has come, and offers it', async () => {
    phone.clock.set('2024-12-31T23:59');
    await open();
    await loaded();
    await advance(2 * 60_000);
    await choosePeriod('janeiro / 2025', '2025', 'fevereiro');
    await screen.findByText('fevereiro / 2025');
  });

  it.each([
    [
      'the invoice',
      { cartao: { numero: RUI, nome: 'RUI PRADO' }, periodo: '202402' },
      RUI,
      '202402',
    ],
    ['a notification', { cartao: RUI, periodo: '202312' }, RUI, '202312'],
    ['nonsense', { cartao: '../1', periodo: '202413' }, MARINA, '202407'],
  ])('opens once on what is named by %s', async (_, params, cartao, periodo) => {
    await open(params);
    await loaded();
    expect(asked()).toEqual([`${cartao}/utilizacoes/${periodo}`]);
    expect(screen.getByText(cartao === RUI ? 'Rui Prado' : 'Marina Souza Prado')).toBeVisible();
  });

  it('follows each notification that comes while it is open, with nothing of the one before', async () => {
    async function follows(data: object, name: string, month: string, path: string) {
      const push = { page: 'ExtratoUtilizacaoPage', ...data };
      await act(async () => void phone.emit('push.onOpened', push));
      await screen.findByText(month);
      await loaded();
      expect(screen.getByText(name)).toBeVisible();
      expect(asked().at(-1)).toBe(path);
    }
    const ruis = { cartao: RUI, periodo: '202401' };
    await open({ cartao: RUI });
    await loaded();
    await follows({}, 'Marina Souza Prado', 'julho / 2024', `${MARINA}/utilizacoes/202407`);
    await follows(ruis, 'Rui Prado', 'janeiro / 2024', `${RUI}/utilizacoes/202401`);

    await choosePeriod('janeiro / 2024', 'fevereiro');
    await loaded();
    await press('Dados do beneficiário');
    await screen.findByText('10/02/1990');
    await follows(ruis, 'Rui Prado', 'janeiro / 2024', `${RUI}/utilizacoes/202401`);

    const own = { periodo: '202403' };
    await follows(own, 'Marina Souza Prado', 'março / 2024', `${MARINA}/utilizacoes/202403`);
    expect(asked()).toHaveLength(6);
  });

  it('tells a failure from a month without uses', async () => {
    backend.answer({
      ...USES,
      status: 422,
      body: { errorCode: 'BEN-1', errorMessage: 'Em manutenção' },
    });
    backend.answer({ ...USES, status: 204 });
    await open();
    await screen.findByText('Problemas ao carregar');
    expect(toasts()).toEqual(['Em manutenção']);
    expect(screen.queryByText(NONE)).toBeNull();

    await press('Tentar novamente');
    expect(await screen.findAllByText(NONE)).toHaveLength(2);
  });

  it('stays in view for who comes back later without a signal', async () => {
    backend.answer({ ...USES, body: statement() });
    await open();
    await loaded();
    phone.set({ online: false });
    await away(HOUR);
    await screen.findByText('Não foi possível atualizar estas informações');
    expect(screen.getByText('Hemograma')).toBeVisible();
    expect(toasts()).toEqual([]);
  });

  it.each([
    ['the right', statement(), 'ben_extrato_utilizacao_baixar_pdf'],
    ['a link', { ...statement(), linkDownload: '' }, ''],
    ['entries', { ...statement(), lancamentos: [] }, ''],
  ])('offers no PDF without %s', async (_, body, right) => {
    backend.answer({ ...USES, body });
    withdraw(right);
    await open();
    await loaded();
    expect(screen.queryByText('Baixar PDF')).toBeNull();
  });

  it('asks nothing without a card, and says so', async () => {
    backend.change(501, { record: { usuario: { cartao: '' }, cartoes: [] } });
    await open();
    await screen.findByText('Nenhum cartão encontrado');
    expect(asked()).toEqual([]);
  });
});

describe('semesters', () => {
  it('keeps label and figures when a semester has no statement', async () => {
    await open({ periodo: '202301' }, 'semestral');
    await loaded();
    const figures = textsLike(/^R\$/);

    await choosePeriod('01º semestre de 2024', '02º semestre de');
    expect(toasts()).toEqual(['Ainda não há extrato para o período informado']);
    expect(textsLike(/^R\$/)).toEqual(figures);

    await choosePeriod('01º semestre de 2024', '2023');
    await screen.findByText('02º semestre de 2023');
    await loaded();
    expect(textsLike(/^R\$/)).not.toEqual(figures);
    expect(askedAt('/utilizacoes/').map(({ path, query }) => [path.slice(-6), query])).toEqual([
      ['202401', { tipoExtrato: 'SEMESTRAL', competenciaFinal: '202406' }],
      ['202307', { tipoExtrato: 'SEMESTRAL', competenciaFinal: '202312' }],
    ]);
    expect((await downloadPdf()).text).toContain('Período: 07/2023 a 12/2023');
  });

  it('asks nothing before the first one is closed', async () => {
    backend.change(581, { record: { singular: { semestres: [] } } });
    await open({}, 'semestral');
    await screen.findByText(NONE);
    expect(asked()).toEqual([]);
  });
});

it('shows an entry in detail, with only the values that it has', async () => {
  backend.answer({ ...USES, body: statement(30) });
  giveSocialName();
  await open({ cartao: RUI });
  await press('Consulta');
  for (const text of [
    'Extrato de utilização de: Ruth Prado',
    'R$ 1.000,00',
    'Valor da coparticipação*: R$ 30,00',
    '11.222.333/0001-81',
    'Consultas 10101012 CONSULTA',
    /^\* Podem haver/,
  ]) {
    expect(await screen.findByText(text)).toBeVisible();
  }

  await press('Voltar');
  await press('Hemograma');
  await screen.findByText('1,5');
  expect(screen.getByText('1234567890')).toBeVisible();
  expect(textsLike(/^Valor d[ao] (procedimento|coparticipação)|^\* Podem/)).toEqual([]);
  expect(asked()).toHaveLength(1);
});

describe('the data sheet', () => {
  it("is the chosen card's, and loads again after a failure", async () => {
    backend.answer({ ...SHEET, status: 204 });
    await open({ cartao: RUI });
    await loaded();
    await press('Dados do beneficiário');
    await isAt('Suporte');
    await back();
    await press('Tentar novamente');

    await screen.findByText('10/02/1990');
    expect(screen.getByText('31234-5')).toBeVisible();
    expect(screen.getByText('www.gov.br/ans - 0800 000 0000')).toBeVisible();
    expect(screen.getByText('Rui Prado')).toBeVisible();
    expect(screen.queryByRole('button', { name: /Rui Prado/ })).toBeNull();
  });

  it.each([
    [{ apolice: '', prazoHospitalar: 0, prazoParto: 300 }, ['parto a termo', '300 dias']],
    [{ apolice: 'A-7', prazoOdonto: 180 }, ['apólice', 'A-7', 'odontológicos', '180 dias']],
  ])('has rows for the policy and the grace periods only where they are: %j', (plano, rows) => {
    const shown = rowsOf({ plano }, null)
      .flat()
      .filter((text) => /apólice|^A-7|^Prazo|dias$/.test(text ?? ''));
    expect(shown).toEqual(rows.map((row) => expect.stringContaining(row)));
  });
});

it('sets entries without a date apart from the day above them', async () => {
  backend.answer({
    ...USES,
    status: 200,
    body: { lancamentos: [visit, { ...visit, data: null }] },
  });
  await open();
  await loaded();
  expect(textsLike(/Mar 2024|^Data não/)).toEqual(['Ter . 05 Mar 2024', 'Data não informada']);
});
