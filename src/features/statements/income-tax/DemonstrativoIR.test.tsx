/*
 * Drives the income tax page inside the rendered app, signed in as one member, with liveIn2025 run
 * before each test. The tests choose persons and years, then check the figures, the file, the
 * e-mail and what is shown when a year fails or has nothing. Answers come from a simulated back
 * end unless a test sets or holds one, and a failure is told apart by its toast and by whether the
 * support page opens.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { signOut } from '@/core/session';
import {
  act,
  advance,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { chooseYear, liveIn2025, sendTo } from '../yearly/testYears';

const MARINA = 501;
const OWN = '01000000000123458';
const B = '/beneficiario/app/v1/beneficiarios';
/**
 * Spread into backend.answer along with a status or a body, to replace the reply for a year's
 * statement.
 */
const STATEMENT = { method: 'GET', path: `${B}/impostorenda/{ano}` };

/** What was paid, as the local back end counts them. */
const PAID = { marina2024: 'R$ 6.950,11', rui2024: 'R$ 6.328,47', rui2023: 'R$ 6.080,07' };

beforeEach(liveIn2025);

const open = () => renderApp('DemonstrativoIR', { as: 'marina' });

const choosePerson = (name: RegExp) => choose('Marina Souza Prado', name);

it('opens on the last year with the own figures, and offers five years', async () => {
  await open();
  await screen.findByText(PAID.marina2024);
  for (const text of ['CORVIA VALE', '11.222.333/0001-81', 'R$ 0,00', 'R$ 1.140,00']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.getByText('45.723.174/0001-10')).toBeOnTheScreen();
  expect(screen.getByText('27180493678')).toBeOnTheScreen();

  // Opens the list of years. Seen from 2025 it runs from 2024 down to 2020, so neither the current
  // year nor 2019 may be offered.
  await press('2024');
  await screen.findByText('2020');
  expect(screen.queryByText(/^(2019|2025)$/)).toBeNull();
});

it("keeps to the chosen person through the years, and hands out that person's file", async () => {
  const cartoes = backend.world.member(MARINA)?.record.cartoes ?? [];
  // The social name is what the page must show, while the file is still expected to carry the
  // registered one. The checks below therefore look for different names on screen and in the file.
  Object.assign(cartoes[1] ?? {}, { nomeSocial: 'RUTH PRADO' });
  await open();
  await choosePerson(/Ruth Prado/i);
  await screen.findByText(PAID.rui2024);
  expect(screen.getByText('Não possui reembolso')).toBeOnTheScreen();

  await chooseYear(2024, 2023);
  await screen.findByText(PAID.rui2023);
  expect(screen.getByText('Ruth Prado')).toBeOnTheScreen();

  await press('Baixar');
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  const [file] = phone.files();
  expect(file).toMatchObject({ folder: 'documents', name: 'Extrato de IR 2023.pdf' });
  // latin1 turns each byte into one character, so the file can be searched as text whatever bytes
  // it holds.
  const content = Buffer.from(file?.bytes ?? []).toString('latin1');
  expect(content).toContain('RUI PRADO');
  expect(content).toContain(PAID.rui2023);

  // The downloaded statement must not outlive the session: signing out has to leave no files
  // behind.
  await act(() => signOut());
  await waitFor(() => expect(phone.files()).toEqual([]));
});

it('shows no figures for somebody whom the year does not know', async () => {
  await open();
  await choosePerson(/João Prado/i);
  // The statement of 2021 does load but has no entry for this person, so the operator's block
  // stays and only the figures give way to the message.
  await chooseYear(2024, 2021);
  await screen.findByText('Não há valores de 2021 para este beneficiário.');
  expect(screen.queryByText('Mensalidades')).toBeNull();
  expect(screen.getByText('CORVIA VALE')).toBeOnTheScreen();
});

it('says so also of a year that is answered with nothing', async () => {
  // A success without a body must read as a year without figures, not as an error.
  backend.answer({ ...STATEMENT, status: 200 });
  await open();
  await screen.findByText('Não há valores de 2024 para este beneficiário.');
  expect(currentRoute().name).toBe('DemonstrativoIR');
});

it('does not call an unknown list of reimbursements empty', async () => {
  // The entry has no list of reimbursements at all. That is not the same as an empty one, so the
  // page may not claim that there were none.
  const body = { IR: { beneficiarios: [{ numero: OWN, nome: 'MARINA' }] } };
  backend.answer({ ...STATEMENT, body });
  await open();
  await screen.findByText('Reembolso de serviços médicos');
  expect(screen.queryByText('Não possui reembolso')).toBeNull();
});

it('says why a year has no statement, without the support page', async () => {
  await open();
  await chooseYear(2024, 2020);
  // The reason appears twice, as a heading in the page and as a toast with its code. The member
  // stays on the page, whereas a 500 leads to the support page.
  const reason = 'Não há demonstrativo disponível para o ano de 2020.';
  await screen.findByRole('header', { name: reason });
  expect(toasts()).toEqual([`INT-1: ${reason}`]);
  expect(currentRoute().name).toBe('DemonstrativoIR');
  expect(screen.queryByText('Baixar')).toBeNull();
});

it('shows nothing of the former year after a failure, and tries again', async () => {
  await open();
  await screen.findByText(PAID.marina2024);
  // Set after the 2024 figures are in, so that it meets the request for 2023. Back from the
  // support page, neither old amounts nor the text for an empty year may show, since nothing is
  // known of 2023 until the retry succeeds.
  backend.answer({ ...STATEMENT, status: 500 });
  await chooseYear(2024, 2023);
  await isAt('Suporte');
  await press('Voltar');
  await screen.findByText('Problemas ao carregar');
  expect(screen.queryByText(/^R\$|^Não há valores/)).toBeNull();
  await press('Tentar novamente');
  await screen.findByText(/reembolsados em 2023/);
});

it.each([
  ['figures', 2023],
  ['refusal', 2020],
])('lets the late %s of a year that was left go unseen', async (_, left) => {
  await open();
  await screen.findByText(PAID.marina2024);
  // Only the year about to be left is held, so 2022 can load while the other reply is pending.
  // 2020 is the year that gets refused; its late reply would show as a toast if it were not
  // ignored.
  const release = holdAnswers(new RegExp(`impostorenda/${left}`));
  await chooseYear(2024, left);
  expect(screen.queryByText(PAID.marina2024)).toBeNull();
  await chooseYear(left, 2022);
  await screen.findByText(/reembolsados em 2022/);
  await release();
  // Gives the late reply time to do harm before the checks: without the wait they could pass
  // merely by being early.
  await advance(100);
  expect(screen.getByText(/reembolsados em 2022/)).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

it('tells of a file that no app opens', async () => {
  // Here it is the opening of the file that fails, and the member still has to be told.
  phone.fail('files.open', 'unavailable');
  await open();
  await press('Baixar');
  await waitFor(() =>
    expect(toasts()).toEqual([
      'Não foi possível baixar os Procedimentos selecionados, tente novamente!',
    ]),
  );
});

it('has the chosen year sent by e-mail', async () => {
  await open();
  await chooseYear(2024, 2023);
  await sendTo('contador@example.com');
  expect(toasts()).toEqual(['Email enviado com sucesso.']);
  const sent = backend.log.find(({ path }) => path.endsWith('impostorenda/email'));
  // The year travels as text. The outbox is checked as well, so the message must also hold the
  // figures of the chosen year, not just its number.
  expect(sent?.body).toEqual({ email: 'contador@example.com', competencia: '2023' });
  expect(backend.world.outbox).toEqual([
    { to: 'contador@example.com', text: expect.stringContaining(PAID.rui2023) },
  ]);
});

it.each([
  [F.FUNC_DEMONSTRATIVO_DOWNLOAD_PDF, 'Baixar', 'ENVIAR POR EMAIL'],
  [F.FUNC_DEMONSTRATIVO_FINANCEIRO_EMAIL, 'ENVIAR POR EMAIL', 'Baixar'],
])('without %s has no "%s"', async (code, hidden, other) => {
  // Takes one right out of the base set. Waiting for the other button first proves that the
  // actions have been drawn, so the missing one is not merely late.
  backend.change(MARINA, { authorities: BASE_AUTHORITIES.filter((each) => each !== code) });
  await open();
  await screen.findByText(other);
  expect(screen.queryByText(hidden)).toBeNull();
});
