/*
 * Checks the denial letter through both of its entry points, the button and the link in the motive
 * box. A simulated backend serves or refuses the PDF, and a simulated phone records the file being
 * written and opened, so failures can be placed at each step.
 */
import { backend, currentRoute, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { BotaoDownloadCartaNegativa } from './BotaoDownloadCartaNegativa';
import { MotivoNegativa } from './MotivoNegativa';

const PDF = '/autorizacao/app/v1/autorizacoes/{cartao}/autorizacao/{autorizacao}/negativas/pdf';
const DOWNLOAD = 'Baixar carta de negativa';
const denied = { autorizacao: '900003', cartao: '01000000000123458' };
const box = <MotivoNegativa {...denied} exibirCartaNegativa motivoNegativa="Carência." />;
const button = <BotaoDownloadCartaNegativa {...denied} />;

it.each([
  ['button', button],
  ['link', box],
])('the %s tells of a letter that is missing, and opens one that is there', async (_, view) => {
  // Fails a single request, so the same button gets the letter at the second press.
  backend.answer({ method: 'GET', path: PDF, status: 500 });
  await renderApp(view, { as: 'marina', routes: ['Suporte'] });
  await press(DOWNLOAD);
  await waitFor(() => expect(toasts()).toEqual(['Carta de procedimento negado indisponível']));
  // The support route is registered here, so staying on this screen shows that a missing letter
  // doesn't lead there.
  expect(currentRoute().name).toBe('Screen');

  await press(DOWNLOAD);
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  // The file is named after the authorization number, and its bytes have to be a whole PDF, from
  // header to end marker.
  const [folder, name, bytes] = phone.calls('files.write').at(-1)?.args ?? [];
  expect([folder, name]).toEqual(['documents', 'carta-negativa-900003.pdf']);
  expect(Buffer.from(bytes as Uint8Array).toString('latin1')).toMatch(/^%PDF.*%%EOF\n$/s);
});

it.each(['files.write', 'files.open'] as const)('says so when %s fails', async (call) => {
  await renderApp(box, { as: 'marina' });
  phone.fail(call, 'failed');
  await press(DOWNLOAD);
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível abrir/)]));
  // The usual label has to return, or the member couldn't try again.
  await screen.findByText(DOWNLOAD);
});

it('shows the motive alone to who has no right to the letter', async () => {
  // Without authorities both the link and the button vanish, while the motive remains.
  backend.change(501, { authorities: [] });
  await renderApp(
    <>
      {box}
      {button}
    </>,
    { as: 'marina' },
  );
  await screen.findByText('Carência.');
  expect(screen.queryByText(DOWNLOAD)).toBeNull();
});
