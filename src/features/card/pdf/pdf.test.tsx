import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import {
  advance,
  backend,
  holdAnswers,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';

const DOWNLOAD = '/beneficiario/app/v1/cartoes/{numero}/download';
const numero = '01000000000123458';

const openCard = (nome = 'MARINA SOUZA PRADO') =>
  renderApp('CartaoVirtual', {
    as: 'marina',
    params: { screen: 'DetalhesCartaoVirtual', params: { cartao: { numero, nome } } },
  });

async function exportCard(way: string, nome?: string) {
  await openCard(nome);
  await press('Exportar cartão');
  await press(way);
}

const sent = () => backend.log.find(({ path }) => path.endsWith('/download'))?.body;

it.each(['MARINA SOUZA PRADO', '../../Marina'])('saves and opens the PDF of %p', async (nome) => {
  phone.fail('position.current', 'denied');
  await exportCard('Baixar PDF', nome);
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  const [file] = phone.files();
  expect(file).toMatchObject({ folder: 'documents', name: `marina-${numero}.pdf` });
  expect(new TextDecoder().decode(file?.bytes)).toMatch(/^%PDF/);
  expect(sent()).toEqual({ dispositivo: expect.any(String), compartilhamentoArquivo: false });
});

it('hands the PDF to the share sheet', async () => {
  await exportCard('Compartilhar');
  await waitFor(() =>
    expect(phone.calls('share.open')).toMatchObject([
      { args: [{ file: { name: `marina-${numero}.pdf` } }] },
    ]),
  );
  expect(sent()).toMatchObject({ lat: expect.any(Number), compartilhamentoArquivo: true });
});

it('lets go who waits no longer, and opens no file over what they do by then', async () => {
  const release = holdAnswers(/download$/);
  await exportCard('Baixar PDF');
  await waitFor(() => expect(sent()).toBeDefined());
  await press('Fechar');
  await waitFor(() => expect(screen.queryByText('Preparando cartão...')).toBeNull());
  await release();
  await waitFor(() => expect(phone.files()).toHaveLength(1));
  await advance(1000);
  expect(phone.calls('files.open')).toEqual([]);
});

it.each([
  [
    'no signal',
    () => backend.answer({ method: 'POST', path: DOWNLOAD, drop: true, times: 2 }),
    'Ocorreu um erro ao comunicar com o sistema, tente novamente',
  ],
  [
    'a full disk',
    () => phone.fail('files.write', 'failed'),
    'Erro no donwload do cartão, tente novamente mais tarde!',
  ],
])('closes the sheet and tells of %s', async (_, spoil, message) => {
  spoil();
  await exportCard('Baixar PDF');
  await waitFor(() => expect(toasts()).toEqual([message]));
  await waitFor(() => expect(screen.queryByText(/Preparando|Baixar PDF/)).toBeNull());
  expect(phone.calls('files.open')).toEqual([]);
});

it.each([
  ['Baixar PDF', 'files.open', /^Não foi possível abrir o cartão/],
  ['Compartilhar', 'share.open', /^Não foi possível compartilhar o cartão/],
] as const)('tells when the phone has nothing for %p', async (way, call, message) => {
  phone.fail(call, 'failed');
  await exportCard(way);
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(message)]));
});

it('offers no export without the right to it', async () => {
  const authorities = BASE_AUTHORITIES.filter((code) => code !== F.FUNC_CARTAO_DOWNLOAD);
  backend.change(501, { authorities });
  await openCard();
  await screen.findByText('VERSO');
  expect(screen.queryByText('Exportar cartão')).toBeNull();
});
