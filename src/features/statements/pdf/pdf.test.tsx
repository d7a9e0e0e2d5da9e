/*
 * Tests the way from the download button to the opened file, against a simulated backend and
 * phone. The first tests draw the button alone, with its hook, and look at the files kept, the
 * files opened, the toasts and the requests made. The last one runs the real statement screens, to
 * see that their choices are locked during a download.
 */
import { DEFAULT_MESSAGE, UNEXPECTED_MESSAGE } from '@/core/http';
import {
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
import { askedAt, downloadPdf, MARINA } from '../testStatements';
import { ButtonDownloadPDF, useDownloadPdf } from './ButtonDownloadPDF';

const PDF = { method: 'GET', path: '/beneficiario/app/v1/pdf/utilizacao/{n}' };
/**
 * Starts with a slash, which `pdfExtrato` strips before it puts the path behind its own prefix.
 */
const LINK = `/app/v1/pdf/utilizacao/${MARINA}?de=202312&ate=202312`;

/**
 * Calls the hook as a screen would. Months count from zero, so `new Date(2023, 11)` is December
 * and the file becomes "extrato-dez-2023.pdf".
 */
const Statement = ({ link }: { link: string }) => (
  <ButtonDownloadPDF
    {...useDownloadPdf()}
    link={link}
    periodo={new Date(2023, 11)}
    prefix="extrato"
  />
);

/**
 * The `Suporte` route is registered because a server error leads there.
 */
const open = (link = LINK) =>
  renderApp(<Statement link={link} />, { as: 'marina', routes: ['Suporte'] });

it('keeps one file for a period, which a failed download leaves as it was', async () => {
  await open();
  await downloadPdf();
  const { name, text } = await downloadPdf();
  expect(name).toBe('extrato-dez-2023.pdf');
  expect(text).toMatch(/^%PDF.*Período: 12\/2023.*%%EOF\n$/s);

  const kept = phone.files();
  backend.answer({ ...PDF, status: 500 });
  await press('Baixar PDF');
  await isAt('Suporte');
  expect(phone.files()).toEqual(kept);
  // The two openings are those of the good downloads; the failed one adds none.
  expect(phone.calls('files.open')).toHaveLength(2);
});

it('neither keeps nor opens an answer that is no PDF, and says so', async () => {
  await open();
  await downloadPdf();
  const kept = phone.files();
  backend.answer({ ...PDF, status: 200, body: '<html>Entre na rede</html>' });
  await press('Baixar PDF');
  await waitFor(() => expect(toasts()).toEqual([DEFAULT_MESSAGE]));
  expect(phone.files()).toEqual(kept);
  expect(phone.calls('files.open')).toHaveLength(1);
});

it.each(['files.write', 'files.open'])('says so when %s fails, and tries again', async (call) => {
  await open();
  // Fails just once, so that the second try can succeed.
  phone.fail(call, 'failed', undefined, 1);
  await press('Baixar PDF');
  await waitFor(() =>
    expect(toasts()).toEqual(['Não foi possível abrir o documento, tente novamente']),
  );
  // A press during the running download would be ignored, so the retry waits for the button to be
  // enabled.
  await waitFor(() => expect(screen.getByLabelText('Baixar PDF')).toBeEnabled());
  await downloadPdf();
});

it('asks nothing for a link that climbs out, and says so', async () => {
  await open('/../autorizacao/app/v1/arquivo');
  await press('Baixar PDF');
  await waitFor(() => expect(toasts()).toEqual([UNEXPECTED_MESSAGE]));
  expect(askedAt('/arquivo')).toEqual([]);
});

// The answer is held back so that the second press and the way back both happen while the first
// request is still open.
it('downloads once at a time, and opens the file for a member who has left the screen', async () => {
  await open();
  const release = holdAnswers(/pdf/);
  await press('Baixar PDF');
  await press('Baixar PDF');
  await back();
  await release();
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  expect(askedAt('/pdf/')).toHaveLength(1);
});

it.each([
  ['ExtratoUtilizacao', 'Baixar PDF'],
  ['ExtratoCoparticipacao', 'Baixar PDF'],
  ['DemonstrativoIR', 'Baixar'],
] as const)('%s keeps to what is fetched until its file opens', async (statement, button) => {
  phone.clock.set(new Date(2025, 2, 12));
  await renderApp(statement, { as: 'marina' });
  await screen.findByText(button);
  // Matches the buttons for person and period: a label starting with "Marina Souza", a bare year
  // such as "2025", or one with the month, such as "março / 2025". The clock is set to March 2025
  // for this.
  const name = /^Marina Souza|^(março . )?202\d$/;
  const choices = () => screen.queryAllByRole('button', { name }).length;
  const offered = choices();
  expect(offered).toBeGreaterThan(0);

  const release = holdAnswers(/pdf/);
  await press(button);
  // Read-only choices are no longer buttons, so none may be found until the file has opened.
  expect(choices()).toBe(0);
  await release();
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  await waitFor(() => expect(choices()).toBe(offered));
});
