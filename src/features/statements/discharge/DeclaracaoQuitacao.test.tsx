import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import {
  advance,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { chooseYear, liveIn2025, sendTo } from '../yearly/testYears';
import { dayOf, monthOf } from './dates';

const OWN = '01000000000123458';
const PATH = '/beneficiario/app/v1/beneficiarios/quitacao';
const DECLARATION = { method: 'GET', path: `${PATH}/{ano}` };

beforeEach(liveIn2025);

const open = () => renderApp('DeclaracaoQuitacao', { as: 'marina' });

/** The texts that match, in the order in which they are read. */
const read = (pattern: RegExp) =>
  screen.getAllByText(pattern).map(({ props }) => [props.children].flat().join(''));

it('names operator and payer, and offers the ten years that ended before it was opened', async () => {
  phone.clock.set(new Date(2031, 0, 1));
  await open();
  await screen.findByText('Declaramos quitadas as faturas de 2030 relacionadas abaixo.');
  for (const text of ['Corvia vale', 'CNPJ: 11.222.333/0001-81', 'Documento: 123.456.789-09']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  await press('2030');
  await screen.findByText('2021');
  expect(screen.queryByText(/^(2020|2031)$/)).toBeNull();
});

it("gathers a month's bills where it first occurs, each with the members' parts", async () => {
  const detalhamento = [
    { nomeBeneficiario: 'MARINA', responsavelFinanceiro: true, valor: 1250, numeroCartao: OWN },
    { nomeBeneficiario: 'RUI', responsavelFinanceiro: false },
  ];
  const days = { vencimento: '2024-03-10', pagamento: '2024-03-19' };
  const faturas = [
    { mes: '2024-03', fatura: 'F1', ...days, desconto: 2, acrescimo: 5, valor: 1253, detalhamento },
    { mes: '2024-01', fatura: 'F2', detalhamento: [] },
    { mes: '2024-03', fatura: 'F3' },
  ];
  backend.answer({ ...DECLARATION, body: { faturas } });
  await open();
  await screen.findByText('F1');

  const PARTS = 'Valor por beneficiário';
  expect(read(/^(Março|Janeiro|F\d|Valor por beneficiário)$/)).toEqual([
    'Março',
    'F1',
    PARTS,
    'F3',
    'Janeiro',
    'F2',
    PARTS,
  ]);
  expect(
    read(/^(R\$|\d\d\/|Titular|Dependente|0100)/)
      .slice(0, 10)
      .join(' | ')
      .replaceAll('\u00a0', ' '),
  ).toBe(
    `10/03/2024 | 19/03/2024 | R$ 2,00 | R$ 5,00 | R$ 1.253,00 | Titular | R$ 1.250,00 | ${OWN} | Dependente | R$ 0,00`,
  );
});

it.each([
  ['2024-03-09', '09/03/2024', 'Março'],
  ['20241209', '09/12/2024', 'Dezembro'],
  ['2024/1/9', '09/01/2024', 'Janeiro'],
  ['2024-03-01T00:00:00Z', '01/03/2024', 'Março'],
  ['202411', '-', 'Novembro'],
  ['0000-00-00', '-', 'Mês não informado'],
  [null, '-', 'Mês não informado'],
])('reads %s as the day %s of %s', (text, day, month) => {
  expect([dayOf(text), monthOf(text)]).toEqual([day, month]);
});

it('shows an empty declaration of a year that is answered with nothing', async () => {
  backend.answer({ ...DECLARATION, status: 200 });
  await open();
  await screen.findByText('Dados da operadora');
  expect(currentRoute().name).toBe('DeclaracaoQuitacao');
});

it('does not pass a failure off as an empty declaration', async () => {
  backend.answer({ ...DECLARATION, status: 500 });
  await open();
  await isAt('Suporte');
  await press('Voltar');
  await screen.findByText('Problemas ao carregar');
  expect(screen.queryByText('Dados da operadora')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Janeiro');
});

it('is not taken away by the late failure of a year that was left', async () => {
  backend.answer({ method: 'GET', path: `${PATH}/2024`, status: 500 });
  const release = holdAnswers(/quitacao\/2024/);
  await open();
  await screen.findByText('2024');
  expect(screen.queryByText('ENVIAR POR EMAIL')).toBeNull();
  await chooseYear(2024, 2016);
  await screen.findByText('Não há faturas pagas em 2016.');
  await release();
  await advance(100);
  expect(currentRoute().name).toBe('DeclaracaoQuitacao');
  expect(toasts()).toEqual([]);
});

it('has the chosen year sent by e-mail, in the name of who is signed in', async () => {
  const email = 'marina@example.com';
  await open();
  await chooseYear(2024, 2022);
  await sendTo(email);
  expect(toasts()).toEqual(['Email enviado com sucesso.']);
  const sent = backend.log.find(({ path }) => path.endsWith('quitacao/email'));
  expect(sent?.body).toEqual({ email, competencia: '2022', numero: OWN, corvia: '0100' });
  expect(backend.world.outbox).toEqual([{ to: email, text: expect.stringContaining('de 2022') }]);
});

it('offers no e-mail without the right to it', async () => {
  const authorities = BASE_AUTHORITIES.filter((code) => code !== F.FUNC_DECLARACAO_QUITACAO_EMAIL);
  backend.change(501, { authorities });
  await open();
  await screen.findByText('Janeiro');
  expect(screen.queryByText('ENVIAR POR EMAIL')).toBeNull();
});
