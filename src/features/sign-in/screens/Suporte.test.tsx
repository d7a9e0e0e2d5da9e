/*
 * Drives the support page through the rendered app against a simulated back end. The tests follow
 * a request from the form to the body that is sent, then cover a lost answer, an answer that comes
 * after the member has moved on, and failures of other calls while something is being typed.
 */
import { apiClient } from '@/core/http';
import { openFromAnywhere } from '@/core/navigation';
import { phone } from '@/platform/phone';
import {
  act,
  back,
  backend,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  press,
  renderApp,
  screen,
  toasts,
  type,
} from '@/testing';
import { Suporte } from './Suporte';

const SUPPORT = '/singular/app/v1/suporte';
/**
 * Reads the log anew on each call, so it must be called after the request has been sent.
 */
const tickets = () => backend.log.filter(({ path }) => path === SUPPORT).map(({ body }) => body);

it('takes the request of a member without a card, with the failure that led here', async () => {
  // Has to come before `renderApp`, so that the member is loaded with the card already empty.
  backend.change(501, { record: { usuario: { cartao: '' } } });
  await renderApp(<Suporte />, {
    as: 'marina',
    params: {
      error: { code: 'GEN-1', message: 'Serviço indisponível' },
      errorString: '{"status":500}',
      semModal: false,
    },
  });
  expect(screen.getByText('(GEN-1)')).toBeVisible();
  await press('Solicitar suporte');
  await type('Telefone', '(11) 9 9999-8888');
  await type('Conte o que aconteceu que entraremos em contato', 'Não abre');
  await press('Enviar');
  await press('Ok');
  await isAt('Before');
  // The list has one element, so a second ticket would fail the test too. The phone number typed
  // as (11) 9 9999-8888 goes out as 11999998888.
  expect(tickets()).toEqual([
    expect.objectContaining({
      nome: 'Marina Souza Prado',
      cartao: '',
      celular: '11999998888',
      emailResposta: 'marina@example.com',
      mensagem: 'Não abre',
      erro: '{"status":500}',
      plataforma: 'android',
    }),
  ]);
});

it('asks who is signed out for everything, and keeps it when the answer is lost', async () => {
  await renderApp(<Suporte />);
  await press('Enviar');
  // Nobody is signed in to fill anything in, so all five fields filled below are reported.
  expect(screen.getAllByText('Campo obrigatório')).toHaveLength(5);

  loseAnswer(/suporte$/);
  await type('Nome', 'João');
  await type('Carteirinha', '01000000000123458');
  await type('Telefone', '1133334444');
  await type('E-mail', 'joao@example.com');
  await type('Conte o que aconteceu que entraremos em contato', 'Não entro');
  await press('Enviar');
  // This is the start of the `ifUnknown` text in `sendSupportTicket`: the request may or may not
  // have arrived, so the form stays filled for another press.
  await screen.findByText(/^Não sabemos se o seu pedido/);
  expect(screen.getByLabelText('Nome')).toHaveProp('value', 'João');
  // Any answer is a yes, also a mere text.
  backend.answer({ method: 'POST', path: SUPPORT, body: 'Registrado' });
  await press('Enviar');
  await press('Ok');
  await isAt('Before');
});

const MESSAGE = 'Conte o que aconteceu que entraremos em contato';

it('confirms a request to who has another page open by then, and does not offer it again', async () => {
  await renderApp(<Suporte />, {
    as: 'marina',
    params: { semModal: false },
    routes: ['Perfil'],
  });
  // Holds the answer until `answer()` is called, which lets Perfil open while the request is still
  // under way.
  const answer = holdAnswers(/suporte/);
  await press('Solicitar suporte');
  await type('Telefone', '1133334444');
  await type(MESSAGE, 'Não abre');
  await press('Enviar');
  await open('Perfil');
  await answer();
  expect(toasts()).toEqual([expect.stringMatching(/^Solicitação de suporte enviada\. Protocolo/)]);

  await back();
  // The page beneath is still mounted, but its form has given way to the confirmation.
  expect(await screen.findByText('Solicitação de suporte')).toBeOnTheScreen();
  expect(screen.queryByText('Enviar')).toBeNull();
});

it('keeps what is being typed when a call of the screen before or after fails', async () => {
  await renderApp(undefined, { as: 'marina' });
  // This call starts before the support page opens and fails only after text has been typed there.
  const answer = holdAnswers(/lento/);
  backend.answer({ method: 'GET', path: '/lento', status: 500 });
  void apiClient.get('/lento');
  await act(async () => void openFromAnywhere('Suporte', undefined));
  await type(MESSAGE, 'Não abre');
  await answer();
  expect(toasts()).toHaveLength(1);
  expect(screen.getByLabelText(MESSAGE)).toHaveProp('value', 'Não abre');

  // Puts another page on top, so the next failure opens a second support page instead of reaching
  // the one with the text.
  await act(async () => phone.emit('push.onOpened', { page: 'PoliticaPrivacidade' }));
  backend.answer({ method: 'GET', path: '/outro', status: 500 });
  await act(async () => void apiClient.get('/outro'));
  expect(await screen.findByText('Solicitar suporte')).toBeVisible();
  // From the top the stack is the new Suporte, PoliticaPrivacidade, then the first Suporte. Two
  // steps back must pass them in that order and find the text intact.
  for (const name of ['PoliticaPrivacidade', 'Suporte']) {
    await back();
    await isAt(name);
  }
  expect(screen.getByLabelText(MESSAGE)).toHaveProp('value', 'Não abre');
});
