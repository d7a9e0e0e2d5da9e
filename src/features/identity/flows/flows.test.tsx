import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Routes } from '@/core/navigation';
import { setCheckin } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { DesbloqueioPositivacaoStack } from '@/features/card/unblock/DesbloqueioPositivacaoStack';
import { EsqueciSenhaComPositivacaoStack } from '@/features/sign-in/recovery/EsqueciSenhaComPositivacaoStack';
import { phone } from '@/platform/phone';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { followInstructions, waitForPhoto } from '../testFaces';
import { AlteracaoCadastralPositivacaoStack } from './AlteracaoCadastralPositivacaoStack';
import { TeleatendimentoPositivacaoStack } from './TeleatendimentoPositivacaoStack';

const ENROLMENT = '/positivacao/app/v1/positivacao/beneficiario';
const MARINA = 501;
const CARD = { numero: '01000000000123458', nome: 'Marina' };

async function passFaceCheck() {
  await press('Continuar');
  await followInstructions();
  await waitForPhoto();
  await press('Fechar');
}

const enrolled = { screen: 'IntroPositivar' };

it('opens the new-password screen to a face that is known', async () => {
  await renderApp(<EsqueciSenhaComPositivacaoStack />, { params: { id: 106 } });
  await passFaceCheck();
  await isAt('RecuperarSenha');
  expect(currentRoute().params).toMatchObject({ token: expect.any(String) });
  expect(backend.log.find(({ path }) => path.endsWith('/recuperar/senha'))).toMatchObject({
    credential: 'client',
    body: { id: 106 },
  });
});

it('stores the token of a card and shows it on the home', async () => {
  await renderApp('CartaoVirtualTokenPositivacao', {
    as: 'marina',
    home: true,
    params: { ...enrolled, cartao: CARD },
  });
  await passFaceCheck();
  const { token } = getState().cartaoVirtual.token[CARD.numero] ?? {};
  expect(await screen.findByText(token as string)).toBeTruthy();
  expect(currentRoute().name).toBe('Home');
  expect(getState().positivacao).toEqual({ cadastroRealizado: true });
});

it('returns to the card that asked for a token', async () => {
  const authorities = [...BASE_AUTHORITIES, F.FUNC_CARTAO_VIRTUAL_TOKEN_POSITIVACAO];
  backend.change(MARINA, { authorities });
  await renderApp('CartaoVirtual', { as: 'marina' });
  await press('Marina Souza Prado');
  await act(async () => dispatch(setCheckin({ cadastroRealizado: true })));
  await press(/QRCode\/Token/);
  await press('Continuar');
  await advance(1000);
  await passFaceCheck();
  await isAt('QRCode/Token');
  expect(await screen.findByText('Token gerado com sucesso!')).toBeTruthy();
});

it('shows the token of the card that asked last, with a check for another one left beneath', async () => {
  const authorities = [...BASE_AUTHORITIES, F.FUNC_CARTAO_VIRTUAL_TOKEN_POSITIVACAO];
  backend.change(MARINA, { authorities });
  await renderApp('CartaoVirtual', { as: 'marina' });
  await act(async () => dispatch(setCheckin({ cadastroRealizado: true })));
  for (const name of ['Marina Souza Prado', 'Rui Prado']) {
    await press(name);
    await press(/QRCode\/Token/);
    await press('Continuar');
    await advance(1000);
    await isAt('IntroPositivar');
    if (name !== 'Rui Prado')
      await act(async () => phone.emit('push.onOpened', { page: 'CartaoVirtualListaPage' }));
  }
  await passFaceCheck();
  await isAt('QRCode/Token');
  expect(currentRoute().params).toMatchObject({ cartao: { nome: 'RUI PRADO' } });
  expect(await screen.findByText('Token gerado com sucesso!')).toBeTruthy();
  for (const name of ['Meu cartão', 'CartaoVirtual', 'IntroPositivar', 'QRCode/Token']) {
    await back();
    await isAt(name);
  }
  expect(currentRoute().params).toMatchObject({
    cartao: { nome: expect.stringMatching(/marina/i) },
  });
});

describe('a check for a member of whose enrolment nothing is known yet', () => {
  async function openToken() {
    backend.change(MARINA, {
      authorities: [...BASE_AUTHORITIES, F.FUNC_CARTAO_VIRTUAL_TOKEN_POSITIVACAO],
    });
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Marina Souza Prado');
    await press(/QRCode\/Token/);
  }

  it('asks for no document as long as no answer says that it is needed', async () => {
    await openToken();
    Object.assign(backend.world.member(MARINA) ?? {}, { faceEnrolled: true });
    backend.answer({ method: 'GET', path: ENROLMENT, drop: true });
    await press('Continuar');
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect(currentRoute().name).toBe('QRCode/Token');

    const release = holdAnswers(/positivacao\/beneficiario$/);
    await press('Continuar');
    await advance(1000);
    expect(currentRoute().name).toBe('QRCode/Token');
    await release();
    await isAt('IntroPositivar');
  });

  it.each([
    [{ status: 204 }],
    [{ status: 403, body: { errorCode: 'POS-1', errorMessage: 'Sem acesso' } }],
    [{ status: 500 }],
    [{ body: 'Fora do ar' }],
  ])('begins with the document where the service answers %j', async (answer) => {
    await openToken();
    backend.answer({ method: 'GET', path: ENROLMENT, ...answer });
    await press('Continuar');
    await isAt('IntroFotoDocumento');
    expect(toasts()).toEqual([]);
    expect(getState().positivacao.cadastroRealizado).toBeUndefined();
  });
});

const UNBLOCK = '/positivacao/app/v1/positivacao/beneficiario/atendimento/desbloqueio-cartao';
const cartao = { numero: CARD.numero };
const agendamento = { id: 7 };
const cadastro = { situacao: 5, nome: 'Marina' };

it.each([
  [
    TeleatendimentoPositivacaoStack,
    { agendamento },
    undefined,
    'AgendaMedica',
    { screen: 'AgendaTeleatendimento', params: { agendamento } },
  ],
  [
    AlteracaoCadastralPositivacaoStack,
    {},
    undefined,
    'AlteracaoCadastral',
    { screen: 'SolicitarAlteracao', params: { positivacao: { ok: true } } },
  ],
  [
    DesbloqueioPositivacaoStack,
    { cartao },
    { dadosDesbloqueio: cadastro },
    'DesbloqueioCartao',
    { screen: 'FormularioDesbloqueioCartao', params: { item: cadastro } },
  ],
  [
    DesbloqueioPositivacaoStack,
    { cartao },
    { dadosCadastro: cadastro },
    'AlteracaoCadastral',
    {
      screen: 'CorrigirCadastro',
      params: { solicitacaoAnalise: {}, nome: 'Marina', desbloqueioCartao: true },
    },
  ],
])('goes on where the operation does: %#', async (Flow, params, answer, name, opened) => {
  if (answer) backend.answer({ method: 'POST', path: UNBLOCK, body: answer });
  await renderApp(<Flow />, {
    as: 'marina',
    params: { ...enrolled, ...params },
    routes: [...new Set([name as keyof Routes, 'DesbloqueioCartao' as const])],
  });
  await passFaceCheck();
  await waitFor(() => expect(currentRoute()).toEqual({ name, params: opened }));
});

it('unblocks a card', async () => {
  await renderApp('DesbloqueioPositivacao', {
    as: 'cartaobloqueado',
    params: { ...enrolled, cartao: { numero: '01000000005190005' } },
  });
  await passFaceCheck();
  await press('Ok');
  expect(await screen.findByText('O seu cartão foi desbloqueado!')).toBeTruthy();
});
