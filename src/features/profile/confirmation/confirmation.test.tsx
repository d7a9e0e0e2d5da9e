import { fireEvent } from '@testing-library/react-native';
import { getState } from '@/core/store';
import {
  advance,
  back,
  backend,
  isAt,
  open,
  press,
  renderApp,
  screen,
  see,
  toasts,
  type,
  waitFor,
} from '@/testing';

const OLIVIA = 533;
const CODE = 'Código de validação';
const SEND = '/seguranca/private/v2/registro/enviar-token';
const CHECK = '/seguranca/app/v1/validar-chave-acesso/{codigo}';

const checks = () => backend.log.filter(({ path }) => path.includes('validar-chave-acesso'));
const refusal = (errorCode: string, errorMessage: string) => ({
  status: 422,
  body: { errorCode, errorMessage },
});

async function choose(channel: 'SMS' | 'E-mail') {
  await renderApp('ConfirmarDadosOperadora', { as: 'codigo' });
  await press(`Receber código por ${channel}`);
}

it('sends nothing to a phone that the cooperative does not know', async () => {
  backend.change(OLIVIA, { record: { usuario: { celularMascara: '' } } });
  await choose('SMS');
  await see('Informações incompletas');
  expect(backend.world.outbox).toEqual([]);

  // Back on the page, the back key is still the dialog's: the page's own signs the member out.
  await open('Notificacoes');
  await back();
  await see('Informações incompletas');
  await back();
  await isAt('ConfirmarDadosOperadora');
  await waitFor(() => expect(screen.queryByText('Informações incompletas')).toBeNull());
});

it.each([
  ['SEG-51:  Outro endereço: o***', 'Outro endereço'],
  ['Sem dois pontos', /^Ocorreu um erro ao confirmar seu e-mail/],
])('explains the refused e-mail "%s" in its dialog alone', async (message, shown) => {
  backend.answer({ method: 'POST', path: SEND, ...refusal('SEG-51', message) });
  await choose('E-mail');
  await type('Confirme seu e-mail acima', 'codigo@example.com');
  await press('Confirmar e-mail');
  await screen.findByText(shown);
  expect(toasts()).toEqual([]);

  await press('Entendi');
  await press('Confirmar e-mail');
  await isAt('ValidarToken');
});

it.each([
  ['SEG-49', 1],
  ['SEG-50', 0],
])('checks at the sixth character; %s fills %i red lines', async (code, lines) => {
  backend.answer({ method: 'POST', path: CHECK, ...refusal(code, `${code}: Vencido: peça outro`) });
  await choose('SMS');
  await type(CODE, 'ABCDE');
  expect(checks()).toHaveLength(0);
  await type(CODE, 'ABCDEF');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  expect(screen.queryAllByText('Vencido')).toHaveLength(lines);
  fireEvent.press(screen.getByText('D', { includeHiddenElements: true }));
  expect(screen.getByLabelText(CODE)).toHaveProp('value', 'ABC');
  expect(screen.queryByText('Vencido')).toBeNull();

  await type(CODE, 'ABCXYZ');
  await waitFor(() => expect(screen.getByLabelText(CODE)).toBeEnabled());
  // Another one replaces it as a whole.
  fireEvent(screen.getByLabelText(CODE), 'focus');
  await type(CODE, 'ABCXYZG');
  expect(screen.getByLabelText(CODE)).toHaveProp('value', 'G');
});

it('calls neither address nor code wrong without signal, and checks the same code again', async () => {
  backend.answer({ method: 'POST', path: SEND, drop: true, times: 2 });
  backend.answer({ method: 'POST', path: CHECK, drop: true, times: 2 });
  await choose('E-mail');
  await type('Confirme seu e-mail acima', 'codigo@example.com');
  await press('Confirmar e-mail');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/confirmar seu e-mail/)]));
  expect(screen.queryByText('E-mail não confere')).toBeNull();

  await press('Confirmar e-mail');
  await isAt('ValidarToken');
  await type(CODE, backend.world.outbox.at(-1)?.code ?? '');
  await press('Tentar novamente');
  await waitFor(() => expect(getState().confirmacaoDados).toBe(true));
});

it('waits a minute before each new code, also after one that was not sent', async () => {
  const again = () => screen.getByLabelText('Enviar código novamente');
  async function waitOut() {
    await advance(61_000);
    await waitFor(() => expect(again()).toBeEnabled());
  }
  await choose('SMS');
  await type(CODE, 'ABC');
  expect(again()).toBeDisabled();

  await waitOut();
  backend.answer({ method: 'POST', path: SEND, status: 500, times: 2 });
  await press('Enviar código novamente');
  await screen.findByText(/^Você pode solicitar um novo código em/);
  expect(again()).toBeDisabled();
  expect(screen.getByLabelText(CODE)).toHaveProp('value', 'ABC');

  await waitOut();
  await press('Enviar código novamente');
  await screen.findByText('Um novo código foi enviado para o número: (11) *****-4321');
  expect(screen.getByLabelText(CODE, { includeHiddenElements: true })).toHaveProp('value', '');
});
