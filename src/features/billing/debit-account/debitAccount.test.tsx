import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  pressBeside,
  renderApp,
  screen,
  type,
} from '@/testing';

const B = '/beneficiario/app/v1';
const STATE = `${B}/debito-automatico/resposta/{cartao}`;
const REQUEST = `${B}/debito-automatico/{cartao}/solicitar`;
const TERMS = `${B}/beneficiarios/{cartao}/termo-consentimento-lgpd`;
const TICK = 'Eu li e aceito os termos acima';
const BANK = /^Banco(,|$)/;

const sent = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));

async function openForm() {
  await renderApp('Boletos', { as: 'marina' });
  await press('Alterar');
}

async function fill() {
  await choose(BANK);
  await type('Agência', '0123');
  await type('Conta', '4567');
  fireEvent(screen.getByLabelText('Conta'), 'focus');
  await type('Conta', '456789');
}

async function fillAndAccept() {
  await fill();
  await press('Solicitar alteração');
  await press(TICK);
  await press('Aceitar');
}

async function seeConfirmation() {
  await advance(500);
  await screen.findByText('Solicitação enviada!');
}

async function leaveSupport() {
  await isAt('Suporte');
  await press('Voltar');
}

it('is asked for after consent, and followed from a list with no way back to the form', async () => {
  await openForm();
  await press('Solicitar alteração');
  await screen.findByText('Campo obrigatório');
  expect(sent('lgpd')).toEqual([]);

  await press(BANK);
  await screen.findByText('Banco Capixaba');
  expect(screen.queryByText('Banco Boreal')).toBeNull();
  await press('Cancelar');
  await fill();
  // As after every renewal of the token.
  await act(async () => dispatch(beneficiario(structuredClone(getState().beneficiario))));

  await press('Solicitar alteração');
  await screen.findByText(/Autorizo o envio dos meus dados bancários/);
  expect(screen.queryByText('Aceitar')).toBeNull();
  await press(TICK);
  await press('Fechar');
  await advance(500);
  await press('Solicitar alteração');

  const release = holdAnswers(/solicitar$/);
  await press('Aceitar');
  await press('Aceitar');
  await release();
  expect(screen.queryByText('Solicitação enviada!')).toBeNull();
  await seeConfirmation();
  screen.getByText(/^Acompanhe pelo protocolo \d+/);
  expect(sent('solicitar').map(({ body }) => body)).toEqual([
    { instituicao: '001', agencia: '0123', conta: '456789' },
  ]);

  await press('Fechar');
  await screen.findByText('Alteração bancária em análise');
  expect(screen.queryByText('Solicitar alteração', { includeHiddenElements: true })).toBeNull();
  await press('Visualizar');
  await screen.findByText('Banco Aurora');
  expect(screen.getByRole('button', { name: 'Alterar conta' })).toBeDisabled();
});

it('takes no bank that was withdrawn after it was chosen', async () => {
  await openForm();
  await fill();
  const body = [{ codigo: '237', descricao: 'Banco B', debitoConta: true }];
  backend.answer({ method: 'GET', path: `${B}/instituicoes/{singular}`, body });
  await away(2 * HOUR);
  await press('Solicitar alteração');
  await screen.findByText('Campo obrigatório');
  expect(sent('lgpd')).toEqual([]);
});

it.each([
  ['has no debited card', 'joao', undefined],
  ['lacks the right', 'marina', ['ben_segunda_via_boleto']],
])('is not offered to who %s', async (_, as, authorities) => {
  backend.change(501, { authorities });
  await renderApp('Boletos', { as });
  await screen.findAllByText(/^Contrato/);
  expect(screen.queryByText('Forma de pagamento')).toBeNull();
});

it.each([
  { situacao: 0, line: 'Alteração bancária em análise' },
  { situacao: 1, line: 'Alteração bancária aprovada' },
  { situacao: 2, line: 'Alteração bancária reprovada' },
  { situacao: '0', line: undefined },
])('shows a request in state %j', async ({ situacao, line }) => {
  const body = {
    situacao,
    textoRetorno: 'Resposta',
    dataPrevistaRetorno: '2025-03-20T00:00:00Z',
    dataHoraSolicitacao: new Date(2025, 2, 5, 14, 30).toISOString(),
  };
  backend.answer({ method: 'GET', path: STATE, body });
  await renderApp('Boletos', { as: 'marina' });
  await screen.findByText('Visualizar');
  expect(screen.queryByText(/^Alteração bancária/)?.props.children).toBe(line);

  await press('Visualizar');
  await screen.findByText('05/03 às 14:30h');
  const isShown = (text: string) => screen.queryByText(text) !== null;
  expect(isShown('Data prevista de retorno: 20/03')).toBe(situacao === 0);
  expect(isShown('Resposta')).toBe(situacao !== 0);
});

it('opens the details for each notification once, as they stand by then', async () => {
  const notify = (idNotificacao: string) =>
    act(async () => {
      phone.emit('push.onOpened', { page: 'FaturaAlteracaoConta', idNotificacao });
    });
  await renderApp('Home', { as: 'debito' });
  await notify('1');
  await screen.findByText('Reprovada');
  await press('Alterar conta');
  await fillAndAccept();
  await seeConfirmation();
  await press('Fechar');
  await screen.findByText('Alteração bancária em análise');
  expect(currentRoute().name).toBe('Boletos');

  await advance(120_000);
  await notify('2');
  await screen.findByText('Aprovada');
});

it('shows the new request to who goes back instead of pressing Fechar', async () => {
  await renderApp('Boletos', { as: 'debito' });
  await press('Visualizar');
  await press('Alterar conta');
  await fillAndAccept();
  await seeConfirmation();
  await pressBeside();
  await advance(500);
  expect(currentRoute().name).toBe('FormaPagamento');
  await press('Voltar');
  await screen.findByText('Em análise');
  await press('Voltar');
  await screen.findByText('Alteração bancária em análise');
});

it('is confirmed and sent once, though the answer was lost', async () => {
  await openForm();
  loseAnswer(/solicitar$/);
  // The register has its own way to write them.
  const onFile = { situacao: 0, agencia: '123', conta: '45678-9' };
  backend.answer({ method: 'GET', path: STATE, body: onFile });
  await fillAndAccept();
  await seeConfirmation();
  expect(sent('solicitar')).toHaveLength(1);
});

it('gets past a failure of each step, without a term and without a body', async () => {
  backend.answer({ method: 'GET', path: STATE, status: 500 });
  backend.answer({ method: 'GET', path: `${B}/instituicoes/{codigo}`, status: 500 });
  backend.answer({ method: 'GET', path: TERMS, status: 500 });
  backend.answer({ method: 'GET', path: TERMS, body: [] });
  backend.answer({ method: 'POST', path: REQUEST, status: 500 });
  backend.answer({ method: 'POST', path: REQUEST, status: 204 });
  await renderApp('Boletos', { as: 'marina' });
  await leaveSupport();
  await screen.findByText(/^Não foi possível carregar a alteração/);
  await press('Alterar');
  await leaveSupport();
  await press('Tentar novamente');
  await fill();
  await press('Solicitar alteração');
  await leaveSupport();
  expect(screen.queryByText(TICK)).toBeNull();

  await press('Solicitar alteração');
  await press(TICK);
  await press('Aceitar');
  await leaveSupport();
  await press('Aceitar');
  await seeConfirmation();
});
