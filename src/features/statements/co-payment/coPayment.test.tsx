import { setBeneficiarioAndFotos } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import { act, away, back, backend, isAt, phone, press, renderApp, screen } from '@/testing';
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

const CHARGES = {
  method: 'GET',
  path: '/beneficiario/app/v1/beneficiarios/{cartao}/coparticipacao/{periodo}',
};

const entry = (numero: string, nome: string, descricao: string) => ({
  numero,
  nome,
  descricao,
  valorCoparticipacao: 20.5,
  atendimento: '05/03/2024',
});

const statement = {
  total: 1234.5,
  linkDownload: '/app/v1/pdf',
  lancamentos: [
    entry(RUI, 'RUI PRADO', 'HEMOGRAMA'),
    entry(MARINA, 'MARINA S PRADO', 'CONSULTA'),
    entry(RUI, 'RUI PRADO', 'GLICOSE'),
    entry('01000000000555013', 'JOAO PRADO', 'CURATIVO'),
  ],
};

const open = (as = 'marina') => renderApp('ExtratoCoparticipacao', { as });
const months = () =>
  askedAt('/beneficiarios/').flatMap(({ path }) => /coparticipacao\/(\d+)$/.exec(path)?.[1] ?? []);

beforeEach(() => phone.clock.set(new Date(2024, 10, 30)));

it('groups by member as they came, under the names that they go by', async () => {
  backend.answer({ ...CHARGES, body: statement });
  giveSocialName();
  await open();
  await screen.findByText('R$ 1.234,50');
  expect(textsLike(/Prado$|^(Hemograma|Consulta|Glicose|Curativo)$/)).toEqual([
    ...['Ruth Prado', 'Hemograma', 'Glicose'],
    ...['Marina Souza Prado', 'Consulta'],
    ...['Joao Prado', 'Curativo'],
  ]);

  await press('Glicose');
  await screen.findByText('Extrato de coparticipação de Ruth Prado');
  expect(screen.getByText('0')).toBeVisible();
  await press('Voltar');
  await press('Consulta');
  await screen.findByText(/^Extrato de coparticipação de Marina S Prado$/i);
  expect(months()).toEqual(['202411']);
});

it.each([
  [
    'marina',
    'Coparticipação',
    'Total da coparticipação',
    'da Coparticipação',
    ' da coparticipação',
  ],
  ['custos', 'Custos', 'Total de custos', 'do Custo', ''],
])('speaks to %s of %s', async (as, subject, total, inList, inDetail) => {
  backend.answer({ ...CHARGES, body: statement });
  await open(as);
  await screen.findByText(total);
  expect(screen.getByText(`Extrato de ${subject}`)).toBeVisible();

  await press(`Valor ${inList}: R$ 20,50 Data da utilização: 05/03/2024`);
  await screen.findByText(`Extrato de ${subject.toLowerCase()} de Joao Prado`);
  expect(screen.getByText(`Extrato de ${subject}`)).toBeVisible();
  expect(screen.getByText(`Valor${inDetail}: R$ 20,50`)).toBeVisible();

  // Three months ahead is next year.
  await press('Voltar');
  await choosePeriod('novembro / 2024', '2025');
  await screen.findByText(`Nenhum extrato de ${subject.toLowerCase()} encontrado.`);
  expect(months()).toEqual(['202411', '202511']);
  expect(screen.queryByText(total)).toBeNull();
});

it("opens the chosen month's PDF, with the total that is shown", async () => {
  await open();
  await screen.findByText('Total da coparticipação');
  const november = textsLike(/^R\$/);
  await choosePeriod('novembro / 2024', 'setembro');
  await screen.findByText('Total da coparticipação');
  const [total] = textsLike(/^R\$/);
  expect([total]).not.toEqual(november);

  const { name, text } = await downloadPdf();
  expect(name).toBe('extrato-copart-set-2024.pdf');
  expect(text).toContain(`Total: R$ ${total?.slice(3)}`);
});

it('stays as it is under a renewed record, and offers no PDF without the right', async () => {
  withdraw('ben_extrato_coparticipacao_baixar_pdf');
  await open();
  await screen.findByText('Total da coparticipação');
  const renewed = JSON.parse(JSON.stringify(getState().beneficiario));
  await act(async () => dispatch(setBeneficiarioAndFotos(renewed)));
  expect(months()).toHaveLength(1);
  expect(screen.queryByText('Baixar PDF')).toBeNull();
});

it('tells a failure from a month without charges', async () => {
  backend.answer({ ...CHARGES, status: 500 });
  backend.answer({ ...CHARGES, status: 204 });
  await open();
  await isAt('Suporte');
  await back();
  expect(screen.queryByText(/^Nenhum extrato/)).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Nenhum extrato de coparticipação encontrado.');
});

it('stays in view for who comes back later without a signal', async () => {
  backend.answer({ ...CHARGES, body: statement });
  await open();
  await screen.findByText('R$ 1.234,50');
  phone.set({ online: false });
  await away(HOUR);
  await screen.findByText('Não foi possível atualizar estas informações');
  expect(screen.getByText('Hemograma')).toBeVisible();
});
