import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setCheckin } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  pull,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { followInstructions, waitForPhoto } from '../../identity/testFaces';
import { DesbloqueioCartaoStack } from './DesbloqueioCartaoStack';

const LIST = '/beneficiario/app/v1/cartoes/bloqueados/{cartao}';
const UNBLOCK = '/beneficiario/app/v1/desbloqueio';
const CONFIRM = '/beneficiario/app/v2/cartoes/desbloqueio';
const REGISTER = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';
const CARD = '01000000005190005';
const UNBLOCKED = 'O seu cartão foi desbloqueado!';
const NONE = 'No momento não existem cartões para desbloqueio.';

const sentTo = (address: string) =>
  backend.log.filter(({ path }) => path.endsWith(address)).map(({ body }) => body);

const openList = (as: string) => renderApp('DesbloqueioCartao', { as });

async function askToUnblock() {
  await press('CARTÃO BLOQUEADO');
  await press('DESBLOQUEAR');
}

async function endsUnblocked() {
  await screen.findByText('Você já pode usar o seu cartão em toda a rede.');
  await press('Ok');
  await screen.findByText(NONE);
  await waitFor(() => expect(toasts()).toContain(UNBLOCKED));
  expect(getState().cartoesBloqueados).toEqual([]);
  expect(getState().beneficiario.cartoes?.some(({ bloqueado }) => bloqueado)).toBe(false);
}

it('unblocks a card from the home, which then offers its token', async () => {
  await renderApp(undefined, { as: 'cartaobloqueado' });
  await press('Desbloquear cartão');
  await press(CARD);
  expect(await screen.findByText(/^Protocolo: \d+$/)).toBeTruthy();
  expect(screen.queryByText('Validade')).toBeNull();
  await press('DESBLOQUEAR');
  await endsUnblocked();
  await press('Voltar');
  expect(await screen.findByText('Gerar token')).toBeTruthy();
});

it('stays unblocked though the home learns late which cards were blocked', async () => {
  const release = holdAnswers(/cartoes\/bloqueados/, 1);
  await renderApp(undefined, { as: 'cartaobloqueado' });
  await waitFor(() => expect(backend.log.some(({ path }) => /bloqueados/.test(path))).toBe(true));
  await open('DesbloqueioCartao');
  await askToUnblock();
  await endsUnblocked();
  await release();
  expect(getState().cartoesBloqueados).toEqual([]);
});

it('tells of an unblocked card though the record of the member is slow', async () => {
  await openList('cartaobloqueado');
  const release = holdAnswers(/configuracao\/BENEFICIARIO$/);
  await askToUnblock();
  await waitFor(() => expect(sentTo(UNBLOCK)).toHaveLength(1));
  await advance(3000);
  await press('Ok');
  await release();
  await waitFor(() =>
    expect(getState().beneficiario.cartoes?.some(({ bloqueado }) => bloqueado)).toBe(false),
  );
});

it('offers a second try for the list, and shows no more of a card than came', async () => {
  backend.change(519, { record: { cartoes: [{ numero: CARD, nomeSocial: 'TAVI' }] } as never });
  backend.answer({ method: 'GET', path: LIST, drop: true });
  await renderApp(<DesbloqueioCartaoStack />, { as: 'cartaobloqueado' });
  await screen.findByText('Não foi possível carregar seus cartões bloqueados.');

  backend.answer({ method: 'GET', path: LIST, body: [{ numero: CARD, nome: 'OTÁVIO' }] });
  await press('Tentar novamente');
  await press('Tavi');
  await screen.findByText('DESBLOQUEAR');
  expect(screen.getAllByText('Tavi')).toHaveLength(2);
  expect(screen.queryByText(/CARTÃO BLOQUEADO|Protocolo/)).toBeNull();
  expect(getState().cartoesBloqueados).toEqual([CARD]);
});

it.each([null, '0100'])('asks nothing for a login whose card is %p', async (cartao) => {
  backend.change(519, { record: { usuario: { cartao } } as never });
  await openList('cartaobloqueado');
  await screen.findByText(NONE);
  expect(backend.log.some(({ path }) => /bloqueados/.test(path))).toBe(false);
});

it.each([
  ['2026-03-10', true],
  ['2026-03-09T22:00:00-03:00', true],
  ['2026-03-10 00:00:00', true],
  ['10/03/2026', true],
  ['2026-03-11', false],
  [null, false],
])('takes the 10th of March for the expiry %p: %p', async (validade, isRight) => {
  phone.clock.set('2026-03-10T15:00:00Z');
  backend.answer({ method: 'GET', path: LIST, body: [{ numero: CARD, validade }] });
  backend.change(519, {
    authorities: [...BASE_AUTHORITIES, F.FUNC_DESBLOQUEIO_CARTAO_DATA_VALIDADE],
  });
  await renderApp(<DesbloqueioCartaoStack />, { as: 'cartaobloqueado' });
  await press(CARD);
  await press('DESBLOQUEAR');
  await screen.findByText('Campo obrigatório');
  await choose('Validade');
  await press('DESBLOQUEAR');
  await screen.findByText(isRight ? 'Cartão desbloqueado' : 'Validade incorreta');
  expect(sentTo(UNBLOCK)).toEqual(isRight ? [{ numero: CARD }] : []);
});

it('closes the sheet when the wish to unblock fails', async () => {
  backend.answer({ method: 'POST', path: UNBLOCK, drop: true });
  await openList('cartaobloqueado');
  await askToUnblock();
  await isAt('Suporte');
  await press('Voltar');
  await screen.findByText('CARTÃO BLOQUEADO');
  await waitFor(() => expect(screen.queryByText('DESBLOQUEAR')).toBeNull());
});

it.each([
  ['at once', 'cartaobloqueado', /v1\/desbloqueio$/],
  ['with confirmed data', 'cartaocadastro', /cartoes\/desbloqueio$/],
])('tells what the list shows when an answer is lost: %s', async (_, as, address) => {
  await openList(as);
  loseAnswer(address);
  await askToUnblock();
  if (as === 'cartaocadastro') await press('Solicitar alteração');
  await screen.findByText('Cartão desbloqueado');
  await press('Ok');
  await screen.findByText(NONE);
  expect(backend.log.filter(({ path }) => address.test(path))).toHaveLength(1);
});

it('has the data confirmed, and keeps them through a failure', async () => {
  backend.answer({ method: 'POST', path: CONFIRM, drop: true });
  await openList('cartaocadastro');
  await askToUnblock();
  await type('Nome da mãe', 'ROSA ALVES');
  await press('Solicitar alteração');
  await isAt('Suporte');
  expect(toasts()).toEqual(['Não foi possível solicitar a alteração, tente novamente.']);
  await press('Voltar');
  await press('Solicitar alteração');
  await endsUnblocked();
  expect(sentTo(CONFIRM).at(-1)).toMatchObject({ nomeMae: 'ROSA ALVES' });
});

it.each([
  ['never', 'RUA DAS FLORES'],
  ['no longer', 'RUA NOVA'],
])('takes corrected data of who may %s read the register', async (since, endereco) => {
  await openList('cartaocadastro');
  await askToUnblock();
  await screen.findByText('Solicitar alteração');
  if (since === 'no longer') {
    backend.rewrite = (answer) =>
      JSON.parse(JSON.stringify(answer).replaceAll('RUA DAS FLORES', endereco));
    await away(2 * HOUR);
    await screen.findByDisplayValue(endereco);
  }
  backend.answer({ method: 'GET', path: REGISTER, status: 403, times: 99 });
  const body = { errorCode: 'BEN-9', errorMessage: 'Confira o nome da mãe.' };
  backend.answer({ method: 'POST', path: CONFIRM, status: 422, body });
  await press('Solicitar alteração');
  await isAt('Suporte');
  await press('Voltar');
  await pull();
  await type('Nome da mãe', 'ROSA ALVES');
  await press('Solicitar alteração');
  await endsUnblocked();
  expect(sentTo(CONFIRM)).toHaveLength(2);
  expect(sentTo(CONFIRM)[1]).toMatchObject({ nomeMae: 'ROSA ALVES', enderecos: [{ endereco }] });
});

it('sends what was let stand as it is on file by then', async () => {
  await openList('cartaocadastro');
  await askToUnblock();
  await type('Nome da mãe', 'ROSA ALVES');
  backend.rewrite = (answer) =>
    JSON.parse(JSON.stringify(answer).replaceAll('RUA DAS FLORES', 'RUA NOVA'));
  await away(2 * HOUR);
  await press('Solicitar alteração');
  await endsUnblocked();
  expect(sentTo(CONFIRM)).toMatchObject([
    { nomeMae: 'ROSA ALVES', enderecos: [{ endereco: 'RUA NOVA' }] },
  ]);
});

it('shows the list, not the data, to who comes back after the card was unblocked', async () => {
  await openList('cartaocadastro');
  await askToUnblock();
  const release = holdAnswers(/cartoes\/desbloqueio$/);
  await press('Solicitar alteração');
  await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
  await release();
  await waitFor(() => expect(toasts()).toEqual([UNBLOCKED]));
  await back();
  await screen.findByText(NONE);
  await isAt('DesbloqueioCartao');
});

describe('with a face check', () => {
  it('begins with the document of a member who is not enrolled', async () => {
    await openList('cartaorosto');
    await askToUnblock();
    await isAt('IntroFotoDocumento');
    expect(sentTo(UNBLOCK)).toEqual([]);
  });

  it.each([false, true])('spares no enrolled member; data to confirm: %p', async (confirms) => {
    const codes = [F.FUNC_DESBLOQUEIO_POSITIVACAO, F.FUNC_DESBLOQUEIO_ALTERACAO_DESBLOQUEIO];
    backend.change(519, {
      authorities: [...BASE_AUTHORITIES, ...codes.slice(0, confirms ? 2 : 1)],
    });
    await openList('cartaobloqueado');
    await act(async () => dispatch(setCheckin({ cadastroRealizado: true })));
    await askToUnblock();
    await isAt('IntroPositivar');
    await press('Continuar');
    await followInstructions();
    await waitForPhoto();
    await press('Fechar');
    if (confirms) await press('Solicitar alteração');
    await endsUnblocked();
    expect(sentTo(UNBLOCK)).toEqual([]);
  });

  it('tells who has gone on meanwhile, and checks nobody a second time', async () => {
    await openList('cartaorosto');
    await act(async () => dispatch(setCheckin({ cadastroRealizado: true })));
    const release = holdAnswers(/desbloqueio-cartao$/);
    await askToUnblock();
    await press('Continuar');
    await followInstructions();
    await waitForPhoto();
    await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
    await release();
    await waitFor(() => expect(toasts()).toEqual([UNBLOCKED]));
    await back();
    await isAt('DesbloqueioCartao');
  });
});

describe('an answer', () => {
  async function answerWith(body: object, routes: 'AlteracaoCadastral'[] = []) {
    backend.answer({ method: 'POST', path: UNBLOCK, body });
    await renderApp(<DesbloqueioCartaoStack />, { as: 'cartaobloqueado', routes });
    await askToUnblock();
  }

  it.each([
    [{ situacao: 5, nome: null }, 'CorrigirCadastro', { solicitacaoAnalise: {}, nome: '' }],
    [{ situacao: 1 }, 'DetalheCadastro', { item: { situacao: 1 } }],
  ])('leads to the registration change %j', async (dadosCadastro, inner, params) => {
    await answerWith({ dadosCadastro }, ['AlteracaoCadastral']);
    await isAt('AlteracaoCadastral');
    expect(currentRoute().params).toEqual({
      screen: inner,
      params: { ...params, desbloqueioCartao: true },
    });
  });

  it.each([
    [{ dadosCadastro: { situacao: 1 } }, /continua bloqueado: seu cadastro/],
    [
      { desbloqueio: { cartaoDesbloqueado: 'false', mensagemProtocolo: 'Em análise' } },
      /Em análise/,
    ],
    [{}, /Não foi possível desbloquear/],
  ])('that leads nowhere is explained: %j', async (body, message) => {
    await answerWith(body);
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(message)]));
  });

  it('may both unblock and ask for the data', async () => {
    const desbloqueio = { cartaoDesbloqueado: true, situacaoDesc: 'Pronto' };
    backend.answer({ method: 'POST', path: UNBLOCK, body: { desbloqueio, dadosDesbloqueio: {} } });
    await openList('cartaobloqueado');
    await askToUnblock();
    await screen.findByText('Pronto');
    await press('Ok');
    await isAt('FormularioDesbloqueioCartao');
  });

  it('reaches a member whom a notification has led elsewhere', async () => {
    await renderApp('DesbloqueioCartao', { as: 'cartaobloqueado', home: true });
    const release = holdAnswers(/v1\/desbloqueio$/);
    await askToUnblock();
    await open('Home');
    await isAt('Home');
    await release();
    await screen.findByText('Gerar token');
    expect(toasts()).toEqual([UNBLOCKED]);
  });
});
