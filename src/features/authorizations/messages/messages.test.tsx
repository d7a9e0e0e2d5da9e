import {
  act,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  type,
  waitFor,
} from '@/testing';
import { asHtml } from './asHtml';
import { HistoricoMensagens } from './HistoricoMensagens';
import { enviarResposta } from './services';

const MESSAGES = '/autorizacao/app/v1/solicitacoes/mensagem';

async function openFollowUp(protocol: number) {
  await renderApp('LiberacaoGuia', { as: 'marina' });
  await press(`Protocolo: ${protocol}`);
  await press('Acompanhamento');
  await screen.findByText('Guia recebida');
}

it("cuts long messages to a line, but for the cooperative's last, which can be answered", async () => {
  await renderApp(<HistoricoMensagens exibirBotaoResposta id={71} />, { as: 'marina' });
  const bodies = await screen.findAllByTestId('mensagem');
  for (const [place, body] of bodies.entries()) {
    const layout = { height: place === 1 ? 22 : 200 };
    await act(async () => fireEvent(body, 'layout', { nativeEvent: { layout } }));
  }
  const cut = () => screen.getAllByTestId('mensagem').map(({ props }) => Boolean(props.style));
  expect(cut()).toEqual([true, false, false]);
  expect(screen.getAllByText('Responder')).toHaveLength(1);

  await press('Corvia:');
  expect(cut()).toEqual([true, false, true]);
});

it('keeps the lines of what was typed, and adds none to markup', () => {
  expect(asHtml('Bom dia\r\n\nSegue < 1')).toBe('Bom dia<br><br>Segue < 1');
  expect(asHtml('Maria\n<maria@exemplo.com>')).toBe('Maria<br><maria@exemplo.com>');
  expect(asHtml('Envie o <CPF>\nou ligue')).toBe('Envie o <CPF><br>ou ligue');
  expect(asHtml('<p>Bom dia</p>\n<p>Segue</p>')).toBe('<p>Bom dia</p>\n<p>Segue</p>');
});

it('offers no message while the request waits for the member', async () => {
  await openFollowUp(5071);
  await screen.findByText('Sua resposta');
  expect(screen.queryByText(/^(Enviar mensagem|Responder)$/)).toBeNull();
});

it('sends a message after asking, stays until it has arrived, and shows it on the way back', async () => {
  // The card has the name that the login lacks.
  backend.rewrite = (answer) => {
    const { usuario } = Object(answer);
    return usuario ? { ...Object(answer), usuario: { ...usuario, nome: null } } : answer;
  };
  await openFollowUp(5010);
  await press('Enviar mensagem');
  await type('Mensagem', 'Há previsão?');
  await press('Enviar');
  await screen.findByText('Você confirma o envio desta mensagem?');
  const sent = () => backend.log.filter(({ path }) => path.endsWith(MESSAGES));
  expect(sent()).toEqual([]);

  const release = holdAnswers(/mensagem$/);
  await press('Sim, enviar');
  await waitFor(() => expect(sent()).toHaveLength(1));
  await back();
  expect(currentRoute().name).toBe('EnviarMensagemSolicitacao');
  await release();
  await screen.findByText('Mensagem enviada');
  await press('Fechar');
  await isAt('DetalheSolicitacao');
  await waitFor(() => expect(screen.getByText('Há previsão?')).toBeTruthy());
  expect(sent().map(({ body }) => body)).toEqual([
    {
      idSolicitacaoAutorizacao: 73,
      nome: expect.stringMatching(/Marina/i),
      mensagem: 'Há previsão?',
      envioConcluido: true,
    },
  ]);
});

it('needs to know which message it is only where photos follow', async () => {
  await signIn('marina');
  const message = { idSolicitacaoAutorizacao: 73, nome: 'Marina', mensagem: 'Há previsão?' };
  for (const [body, envioConcluido, ok] of [
    [{ ok: true }, true, true],
    [{}, true, true],
    [{ ok: false }, true, false],
    [{ ok: 'false' }, true, false],
    [{ ok: true }, false, false],
  ] as const) {
    backend.answer({ method: 'POST', path: MESSAGES, body });
    expect(await enviarResposta({ ...message, envioConcluido })).toMatchObject({ ok });
  }
});

it('comes forward with a begun message before the way home drops it', async () => {
  await openFollowUp(5010);
  await press('Enviar mensagem');
  await type('Mensagem', 'Há previsão?');
  const notify = (page: string) => act(async () => phone.emit('push.onOpened', { page }));
  await notify('NoticiasPage');
  await notify('Home');
  await isAt('EnviarMensagemSolicitacao');
  expect(await screen.findByDisplayValue('Há previsão?')).toBeTruthy();
  await notify('Home');
  await isAt('Home');
});

it('asks who leaves only where the words have arrived without their photo', async () => {
  await openFollowUp(5010);
  await press('Enviar mensagem');
  await type('Mensagem', 'Segue o laudo.');
  await back();
  await isAt('DetalheSolicitacao');

  await press('Enviar mensagem');
  await type('Mensagem', 'Segue o laudo.');
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await screen.findByLabelText(/^Remover foto/);
  backend.answer({ method: 'POST', path: `${MESSAGES}/{id}/foto`, status: 500 });
  await press('Enviar');
  await press('Sim, enviar');
  await isAt('Suporte');
  await back();
  await back();
  await screen.findByText('Envio incompleto');
  await press('Sim, sair');
  await isAt('DetalheSolicitacao');
});
