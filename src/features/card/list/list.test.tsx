import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { dispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import {
  back,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { ModalSolicitarCompartilhamento } from '../sharing/ModalSolicitarCompartilhamento';
import { setFimDoAcesso } from '../slice';

const MARINA = 501;
const ANA = { cartao: '09010000000001014', cpf: '10120230364' };
const JOAO = { cartao: '01000000000555013', cpf: '52998224725' };
const OTAVIO = { cartao: '01000000005190005', cpf: '14077873495' };
const HELENA = 'Remover cartão de Helena Souza';

/** As the back end has them. */
const cards = () => backend.world.member(MARINA)?.record.cartoes ?? [];
const numbers = () => getState().beneficiario.cartoes?.map(({ numero }) => numero);
const sentTo = (end: string) =>
  backend.log.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
const RECORD = '/jwt/app/v1/configuracao/BENEFICIARIO';
const without = (right: string) =>
  backend.change(MARINA, { authorities: BASE_AUTHORITIES.filter((code) => code !== right) });

describe('the list', () => {
  it('leads to a card, which says that it is blocked until it has been unblocked', async () => {
    await renderApp('CartaoVirtual', { as: 'cartaobloqueado' });
    expect(await screen.findByText('Titular')).toBeVisible();
    expect(screen.queryByText('Remover cartões')).toBeNull();
    await press('Otávio Brandão');
    await isAt('Meu cartão');
    await press('Toque aqui para desbloquear');
    await press('CARTÃO BLOQUEADO');
    await press('DESBLOQUEAR');
    await press('Ok');
    await screen.findByText('No momento não existem cartões para desbloqueio.');
    await press('Voltar');
    await isAt('Meu cartão');
    expect(screen.queryByText('Cartão bloqueado')).toBeNull();
  });

  it('neither adds nor removes without the right to', async () => {
    without(F.FUNC_CARTAO_ADICIONAL);
    await renderApp('CartaoVirtual', { as: 'marina' });
    await screen.findByText('Cartão adicional');
    expect(screen.queryByText(/Remover|Adicionar/)).toBeNull();
  });

  it('removes additional cards only, and only on a 204', async () => {
    const path = '/beneficiario/app/v1/beneficiarios/{cartao}/cartao-adicional/{adicional}';
    backend.answer({ method: 'DELETE', path, status: 200, body: {} });
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Remover cartões');
    expect(screen.getByLabelText('Remover cartão de Rui Prado')).toBeDisabled();
    await press(HELENA);
    expect(await screen.findAllByText('Helena Souza')).toHaveLength(2);
    await press('Excluir');
    await isAt('Suporte');
    expect(numbers()).toHaveLength(3);

    await press('Voltar');
    await press(HELENA);
    loseAnswer(/cartao-adicional/);
    await press('Excluir');
    await waitFor(() => expect(toasts()).toContain('Cartão removido'));
    expect(numbers()).toEqual(['01000000000123458', '01000000000678905']);
    expect(await screen.findByText('Adicionar cartão virtual')).toBeOnTheScreen();
  });

  it('shows no removed card again because the record hears of it late', async () => {
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Remover cartões');
    const asked = sentTo(RECORD).length;
    const before = getState().beneficiario;
    backend.answer({ method: 'GET', path: RECORD, body: before, times: 3 });
    await press(HELENA);
    await press('Excluir');
    await waitFor(() => expect(toasts()).toContain('Cartão removido'));
    await press('Rui Prado');
    await isAt('Meu cartão');
    await back();
    await waitFor(() => expect(sentTo(RECORD).length).toBeGreaterThan(asked + 1));
    expect(numbers()).toHaveLength(2);
  });

  it('learns from the refusal that a card was removed on another phone', async () => {
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Remover cartões');
    const others = cards().filter(({ adicional }) => !adicional);
    backend.change(MARINA, { record: { cartoes: others } });
    await press(HELENA);
    await press('Excluir');
    await waitFor(() => expect(numbers()).toEqual(others.map(({ numero }) => numero)));
  });

  it('gives up removing at the back key, and stays', async () => {
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Remover cartões');
    await back();
    expect(screen.getByText('Remover cartões')).toBeVisible();
    expect(currentRoute().name).toBe('CartaoVirtual');
  });
});

describe('adding a card', () => {
  async function add({ cartao, cpf }: typeof ANA, meanwhile = () => {}) {
    // The wheels open at today.
    phone.clock.set(new Date(2030, 11, 31, 10));
    const { enrolled } = backend.world;
    for (const [index, person] of enrolled.entries())
      enrolled[index] = { ...person, cartao: { ...person.cartao, validade: '31/12/2030' } };
    await renderApp('CartaoVirtual', { as: 'marina' });
    await press('Adicionar cartão virtual');
    await type('Número do cartão', cartao);
    await choose('Data de validade');
    await type('CPF', cpf);
    await type('Celular', '41999998888');
    await press(/O titular do cartão está ciente/);
    meanwhile();
    await press('Continuar');
  }

  it.each([
    ['/cartao-adicional', []],
    ['/solicitacao-cartao-adicional', [F.FUNC_CARTAO_ADICIONAL_SOLICITACAO]],
  ])('goes to %s and back to the list', async (path, rights) => {
    backend.change(MARINA, { authorities: [...BASE_AUTHORITIES, ...rights] });
    await add(ANA);
    await isAt('CartaoVirtual');
    expect(screen.getByText('Ana Souza')).toBeVisible();
    expect(toasts()).toEqual(['Cartão adicionado com sucesso']);
    expect(sentTo(path)).toEqual([
      { ...ANA, validade: '2030-12-31', celular: '41999998888', termo: true },
    ]);
  });

  it('knows at once that the card is blocked', async () => {
    await add(OTAVIO);
    await isAt('CartaoVirtual');
    await press('Otávio Brandão');
    await screen.findByText('Cartão bloqueado');
  });

  it('keeps it beyond the end of a share that its owner had withdrawn', async () => {
    await add(ANA, () => {
      const fim = clock.now() + 3_600_000;
      dispatch(setFimDoAcesso({ usuario: MARINA, numero: ANA.cartao, fim }));
    });
    await isAt('CartaoVirtual');
    expect(getState().acessosTemporarios).toEqual([]);
  });

  it('finds the card on the login when the answer is lost', async () => {
    loseAnswer(/cartao-adicional$/);
    await add(ANA);
    await isAt('CartaoVirtual');
    expect(toasts()).toEqual(['Cartão adicionado com sucesso']);
    expect(sentTo('/cartao-adicional')).toHaveLength(1);
  });

  it('learns from the refusal that the card was added on another phone', async () => {
    await add(ANA, () => {
      const added = cards().map((card) => ({ ...card, numero: ANA.cartao, adicional: true }));
      backend.change(MARINA, { record: { cartoes: [...cards(), ...added.slice(0, 1)] } });
    });
    await waitFor(() => expect(numbers()).toContain(ANA.cartao));
    expect(sentTo('/cartao-adicional')).toHaveLength(1);
  });

  it('says so when the request was taken but brought no card', async () => {
    const path = '/seguranca/app/v2/cartoes/cartao-adicional';
    backend.answer({ method: 'POST', path, body: { cartoes: null } });
    await add(ANA);
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/ainda não está/)]));
    expect(numbers()).toHaveLength(3);
    expect(currentRoute().name).toBe('AdicionarCartaoVirtual');
  });

  it('offers to ask for the cards of the contract that are missing', async () => {
    await add(JOAO);
    await screen.findByText('João Prado');
    expect(screen.queryByLabelText(/Rui Prado|todos os cartões/)).toBeNull();
    expect(sentTo('/permissao/visualizar')).toEqual([]);
    await press('Solicitar: João Prado');
    await isAt('CartaoVirtual');
    expect(sentTo('/mesmo/contrato')).toEqual([{ numeroCartao: JOAO.cartao }]);
    expect(toasts()).toEqual(['Solicitação de compartilhamento enviado']);
  });

  it.each([
    ['may not ask', () => without(F.FUNC_CARTAO_SOLICITACAO_COMPARTILHAMENTO)],
    [
      'has nobody to ask',
      () =>
        backend.answer({
          method: 'GET',
          path: '/beneficiario/app/v1/cartoes/permissoes',
          status: 204,
        }),
    ],
  ])('tells the refusal to a member who %s', async (_, prepare) => {
    prepare();
    await add(JOAO);
    await waitFor(() =>
      expect(toasts()).toEqual(['Peça ao titular do cartão que o compartilhe com você.']),
    );
    expect(currentRoute().name).toBe('AdicionarCartaoVirtual');
  });

  it('tells it also to who has left before the family was there, and stores nothing of that', async () => {
    const release = holdAnswers(/cartoes\/permissoes$/);
    await add(JOAO);
    await waitFor(() => expect(sentTo('/permissoes')).toHaveLength(1));
    await back();
    await isAt('CartaoVirtual');
    await release();
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Peça ao titular/)]));
    expect(getState().beneficiarioPermissoes).toEqual({});
  });

  it('asks again whether the holder knows, once the card is another one', async () => {
    without(F.FUNC_CARTAO_SOLICITACAO_COMPARTILHAMENTO);
    await add(JOAO);
    await waitFor(() => expect(toasts()).toHaveLength(1));
    await type('Número do cartão', ANA.cartao);
    await press('Continuar');
    expect(screen.getByRole('checkbox')).not.toBeChecked();
    expect(sentTo('/cartao-adicional')).toHaveLength(1);
  });
});

it('lets a dependant ask for all cards, one request at a time', async () => {
  const sent = { idSolicitacao: 1, tipo: 'INDIVIDUAL', nome: '', cpf: '', numeroCartao: '1' };
  const release = holdAnswers(/mesmo\/contrato$/);
  await renderApp(
    <ModalSolicitarCompartilhamento
      dependentes={[
        { numero: '1', nome: 'RUI' },
        { numero: '2', nome: 'LIA' },
      ]}
      onClose={() => {}}
      solicitacoesEnviadas={[sent]}
      visible
    />,
    { as: 'joao', routes: ['GerenciamentoCompartilhamento'] },
  );
  expect(await screen.findByLabelText('Enviado: Rui')).toBeDisabled();
  await press('Solicitar: todos os cartões');
  await press('Solicitar: Lia');
  await release();
  await isAt('GerenciamentoCompartilhamento');
  expect(sentTo('/mesmo/contrato')).toEqual([{}]);
});
