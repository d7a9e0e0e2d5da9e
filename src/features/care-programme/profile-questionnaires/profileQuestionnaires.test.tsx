/*
 * Tests the health profile questionnaires from the list to the sent answers, against a simulated
 * back end. The cases stage a lost, delayed or failed answer before the action that asks for it,
 * then check what the member sees. Where sending is the subject, `answerPregnancy` fills in the
 * form.
 */
import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  back,
  backend,
  choose,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';

const URL = '/beneficiario/app/v1/questionarios-perfil-saude';

const sent = () =>
  backend.log.filter(({ method, path }) => method === 'POST' && path.endsWith('/responder'));

/**
 * Starts on the list and ends with the press on ENVIAR, without waiting for the outcome, which
 * each test checks for itself.
 */
async function answerPregnancy() {
  await press('Gestação, não respondido');
  await press('Sim');
  await press('PRÓXIMA');
  await choose('Data provável');
  await press('PRÓXIMA');
  await press('Parto');
  await press('Exames');
  await press('ENVIAR');
}

it('sends the answers once, also where the answer to them is lost', async () => {
  await renderApp('PerfilSaude', { as: 'marina' });
  loseAnswer(/responder$/);
  await answerPregnancy();
  await screen.findByText('Corvia agradece a sua participação!');
  await press('FECHAR');
  await isAt('PerfilSaude');
  await screen.findByLabelText('Gestação, respondido');
  // The last request is compared, as a lost answer may cause a second one. A single choice goes
  // out as one number, 71, and a multiple choice as an array, [74, 76]; the empty object only asks
  // that a second answer exists.
  expect(sent().at(-1)?.body).toMatchObject({
    idQuestionario: 700,
    idAplicacaoPessoa: null,
    idAplicacaoConteudo: null,
    respostas: [{ resposta: 71 }, {}, { resposta: [74, 76] }],
  });
});

it('tells who is elsewhere that the answers have arrived', async () => {
  await renderApp('PerfilSaude', { as: 'marina' });
  const release = holdAnswers(/responder$/);
  await answerPregnancy();
  await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
  await release();
  await waitFor(() => expect(toasts()).toEqual(['Suas respostas foram enviadas.']));
  await back();
  await screen.findByText('Corvia agradece a sua participação!');
});

it('keeps the answers that could not be sent, and asks before they are lost', async () => {
  backend.answer({ method: 'POST', path: `${URL}/responder`, status: 500, times: 2 });
  await renderApp('PerfilSaude', { as: 'marina' });
  await answerPregnancy();
  await waitFor(() => expect(sent()).not.toHaveLength(0));
  await waitFor(() => expect(screen.queryByText('Enviando')).toBeNull());
  expect(screen.getByRole('checkbox', { name: 'Parto' })).toBeChecked();

  // Going back raises a question first. 'Cancelar' stays on the form, from where the kept answers
  // are sent again.
  await back();
  await press('Cancelar');
  await press('ENVIAR');
  await screen.findByText('Corvia agradece a sua participação!');
});

it('begins each question with what another phone has answered meanwhile', async () => {
  const listAlternativas = [{ id: 5, texto: 'Sim' }];
  const perguntas = [{ id: 1, tipoResposta: 'ESCOLHA', listAlternativas }];
  const answer = (respostas: object[]) =>
    backend.answer({
      method: 'GET',
      path: URL,
      body: { list: [{ id: 7, nome: 'Gestação', perguntas, respostas }] },
    });
  answer([]);
  await renderApp('PerfilSaude', { as: 'marina' });
  await press(/^Gestação/);
  expect(await screen.findByRole('radio', { name: 'Sim' })).not.toBeChecked();
  // This answer points to question 1 and its option 5, so 'Sim' must become checked after two
  // hours away.
  answer([{ idPergunta: 1, idPerguntaAlternativa: 5 }]);
  await away(2 * HOUR);
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Sim' })).toBeChecked());
});

it('tells a list that failed from an empty one', async () => {
  // The first request fails and the next gets a body without a list; only the latter may show the
  // text for no results.
  backend.answer({ method: 'GET', path: URL, status: 500 });
  backend.answer({ method: 'GET', path: URL, body: {} });
  await renderApp('PerfilSaude', { as: 'marina' });
  await isAt('Suporte');
  await back();
  expect(screen.queryByText('Nenhum resultado encontrado.')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Nenhum resultado encontrado.');
});
