/*
 * Runs the answering screens inside the whole app against a simulated backend, and checks both
 * what the user sees and which posts were made. The helpers open a screen with the list beneath
 * it, add photos, confirm an answer and come back from the support screen after a dropped request.
 * Most cases turn on what is sent again after such a drop, so the order and number of logged posts
 * matter as much as the final message.
 */
import {
  back,
  backend,
  currentRoute,
  fireEvent,
  isAt,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { enviarResposta } from '../messages/services';
import type { LiberacaoGuiaRoutes } from '../routes';
import { CaixaMensagem } from './CaixaMensagem';

const S = '/autorizacao/app/v1/solicitacoes';
const FIELD = 'Sua mensagem de resposta ao solicitante';

/**
 * With initial set to false, the navigator keeps its first screen, the list, beneath the one
 * opened, so going back has somewhere to land.
 */
function open<Name extends keyof LiberacaoGuiaRoutes>(
  name: Name,
  params: LiberacaoGuiaRoutes[Name],
) {
  backend.change(501, { record: { singular: { instrucoesEnvioFoto: '' } } });
  return renderApp('LiberacaoGuia', {
    as: 'marina',
    params: { screen: name, params, initial: false },
  });
}

const openQuestion = () =>
  open('SolicitacaoPendenteEnvioInfoResponder', {
    item: { idSolicitacaoAutorizacao: 71, mensagem: '<p>Envie o laudo</p>' },
  });

/**
 * A body made of parts becomes a list of each part's value or, for a photo, its file name; other
 * bodies stay whole. One photo thus reads as 'true' and 'foto_1.jpg'.
 */
const posted = () =>
  backend.log
    .filter(({ method, path }) => method === 'POST' && path.startsWith(S))
    .map(({ body }) => (Array.isArray(body) ? body.map(({ value, file }) => value ?? file) : body));

/**
 * Waits until one more photo is listed than before, so a second call in a row can't take the first
 * photo for its own.
 */
async function addPhoto() {
  const before = screen.queryAllByLabelText(/^Remover foto/).length;
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await waitFor(() => expect(screen.queryAllByLabelText(/^Remover foto/)).toHaveLength(before + 1));
}

async function answer() {
  await press('Enviar resposta');
  await press('Sim, enviar');
}

/**
 * A dropped request lands on the support screen; going back returns to the same form, with its
 * words and photos still there for another try.
 */
async function returnFromSupport() {
  await waitFor(() => expect(currentRoute().name).toBe('Suporte'));
  await back();
}

it('sends the photos asked for, and leaves for the list however the receipt is closed', async () => {
  await open('SolicitacaoPendenteEnvioFoto', { solicitacao: { id: 74, fotos: null } });
  await press('Enviar');
  expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);

  await addPhoto();
  await addPhoto();
  await press('Enviar');
  await press('Confirmar');
  await screen.findByText('O protocolo da sua solicitação é 5074.');
  // One post for each photo and none for a message; only the last is marked 'true', which tells
  // the backend that the set is complete.
  expect(posted()).toEqual([
    ['false', 'foto_0.jpg'],
    ['true', 'foto_1.jpg'],
  ]);
  await back();
  await isAt('LiberacaoGuiaLista');
});

it('answers the last question of the history in words alone', async () => {
  await open('SolicitacaoPendenteEnvioInfo', { solicitacao: { id: 71 } });
  await press('Responder');
  await type(FIELD, 'Não tenho o laudo.');
  await answer();
  await screen.findByText('Mensagem enviada');
  expect(posted()).toEqual([
    {
      idSolicitacaoAutorizacao: 71,
      nome: expect.stringMatching(/^Marina/i),
      mensagem: 'Não tenho o laudo.',
      envioConcluido: true,
    },
  ]);
  await press('Fechar');
  await isAt('LiberacaoGuiaLista');
});

it('keeps the message whose photo failed, unless its words were changed', async () => {
  await openQuestion();
  await type(FIELD, 'Segue.');
  await addPhoto();
  // The message itself arrives; only its photo is dropped, on the first try and on the second.
  backend.answer({ method: 'POST', path: `${S}/mensagem/{id}/foto`, drop: true, times: 2 });
  await answer();
  await returnFromSupport();
  await answer();
  await returnFromSupport();
  await type(FIELD, 'Segue o laudo.');
  await answer();
  await screen.findByText('Mensagem enviada');

  // Five posts in three tries: the second repeats the photo alone, as the message with the same
  // words had arrived, while the changed words of the third make a new message that needs the
  // photo again.
  const photo = ['foto_0.jpg', 'true'];
  expect(posted()).toMatchObject([
    { mensagem: 'Segue.', envioConcluido: false },
    photo,
    photo,
    { mensagem: 'Segue o laudo.', envioConcluido: false },
    photo,
  ]);
});

it('lets whose photo never arrived say so on leaving, and answer the same question again', async () => {
  await open('SolicitacaoPendenteEnvioInfo', { solicitacao: { id: 71 } });
  await press('Responder');
  await type(FIELD, 'Segue.');
  await addPhoto();
  backend.answer({ method: 'POST', path: `${S}/mensagem/{id}/foto`, drop: true });
  await answer();
  await returnFromSupport();
  await back();
  await screen.findByText(/^Ainda faltam anexos/);
  await press('Sim, sair');

  await isAt('SolicitacaoPendenteEnvioInfo');
  await screen.findByText('Segue.');
  // The button is still offered although the words are in the history, because the answer lacks
  // its photo and the question stays open.
  await press('Responder');
  await screen.findByText(/laudo do exame anterior/);
  await type(FIELD, 'Agora com o laudo.');
  await addPhoto();
  await answer();
  await screen.findByText('Mensagem enviada');
  expect(posted().at(-1)).toEqual(['foto_0.jpg', 'true']);
});

it('takes no earlier message of the same words for one that never arrived', async () => {
  await openQuestion();
  const earlier = { idSolicitacaoAutorizacao: 71, nome: 'MARINA', envioConcluido: true };
  // Goes straight to the service, so a message with the same words exists before the screen sends
  // its own.
  await enviarResposta({ ...earlier, mensagem: 'Segue.' });
  await type(FIELD, 'Segue.');
  backend.answer({ method: 'POST', path: `${S}/mensagem`, drop: true });
  await answer();
  await returnFromSupport();
  await answer();
  await screen.findByText('Mensagem enviada');
  // One post from the service, one dropped and one sent again; only two would mean that the
  // earlier message had passed for the dropped one.
  expect(posted()).toHaveLength(3);
});

it('asks before a photo is left behind', async () => {
  await openQuestion();
  await addPhoto();
  await back();
  // Cancelling has to keep the user on the form; only the second attempt, once confirmed, leaves
  // it.
  await press('Cancelar');
  await waitFor(() => expect(screen.queryByText('Descartar resposta')).toBeNull());
  expect(currentRoute().name).toBe('SolicitacaoPendenteEnvioInfoResponder');
  await back();
  await press('Sim, descartar');
  await isAt('LiberacaoGuiaLista');
});

it('folds only a long message', async () => {
  await renderApp(<CaixaMensagem html="<p>Envie o laudo</p>" />);
  // No real layout happens in the test, so heights are fed in by hand, one on each side of the
  // limit of 100.
  const measure = (height: number) =>
    fireEvent(screen.getByTestId('mensagem'), 'layout', { nativeEvent: { layout: { height } } });
  measure(100);
  expect(screen.queryByText('Ver toda mensagem')).toBeNull();
  measure(101);
  await press('Ver toda mensagem');
  expect(screen.getByText('Ver menos')).toBeOnTheScreen();
});
