import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import {
  act,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  open,
  press,
  renderApp,
  screen,
  type,
  waitFor,
} from '@/testing';
import { guias } from '../topics';
import { AutorizacaoList } from './AutorizacaoList';

const MARINA = 501;
const RECENT = '/autorizacao/app/v1/autorizacoes/{cartao}/recentes';

const openStack = (params?: object) =>
  renderApp('Autorizacao', { as: 'marina', params: { screen: 'Autorizacao', params } });

const openAlone = (params?: object) =>
  renderApp(<AutorizacaoList />, {
    as: 'marina',
    params,
    routes: ['AutorizacaoDetail', 'AutorizacaoPendenciaList', 'Suporte'] as never[],
  });

const answer = (body: unknown) => backend.answer({ method: 'GET', path: RECENT, body });
const row = (text: string) => screen.findByRole('button', { name: new RegExp(text) });
const lastSearch = () => backend.log.findLast(({ path }) => path.includes('/pesquisar/'));

async function chooseRui() {
  await press(/Marina/i);
  await press(/Rui Prado/i);
}

describe('a row', () => {
  const solicitante = { nome: 'ANA LIMA', sexo: 'F' };
  const usual = {
    autorizacao: '9',
    protocolo: '5',
    validade: '01/02/2030',
    servicoProprio: 'Aqui',
  };

  it.each([
    [
      { situacao: '1', solicitante },
      /Autorização: 9Solicitante: Dra. Ana LimaValidade: 01\/02\/2030.*Aqui/,
    ],
    [{ situacao: '2' }, /^XProtocolo: 5\W*$/],
    [{ situacao: '2', protocolo: null }, /^XAutorização: 9\W*$/],
    [{ situacao: null }, /^X\W*$/],
  ])('of %j reads %s', async (record, text) => {
    answer([{ ...usual, situacaoDesc: 'X', ...record }]);
    await openAlone();
    expect(await row('^X')).toHaveTextContent(text);
  });

  it.each([
    [
      [F.FUNC_AUTORIZACOES_EXIBIR_MOTIVO_NEGATIVA, F.FUNC_AUTORIZACOES_CARTA_PROCEDIMENTOS_NEGADOS],
      2,
      0,
    ],
    [[F.FUNC_AUTORIZACOES_CARTA_PROCEDIMENTOS_NEGADOS], 0, 1],
    [[], 0, 0],
  ])('with %j points to %i motives and %i letters', async (authorities, motives, letters) => {
    backend.change(MARINA, { authorities });
    await openAlone({ filtro: { situacao: '3' } });
    await row('5004');
    expect(screen.queryAllByText('Ver detalhes')).toHaveLength(motives);
    expect(screen.queryAllByLabelText('Carta de negativa disponível')).toHaveLength(letters);
  });

  it.each([
    ['5002', 'AutorizacaoPendenciaList', { autorizacao: { autorizacao: '900002' } }],
    ['5003', 'AutorizacaoDetail', { item: { numeroAutorizacao: '900003' } }],
  ])('with the protocol %s opens %s', async (protocol, name, params) => {
    await openAlone();
    await press(new RegExp(protocol));
    expect(currentRoute()).toMatchObject({ name, params });
  });
});

it('heads each day once, and shows only the answer for the chosen card', async () => {
  await openAlone();
  await row('900001');
  expect(screen.getAllByText(/^(Hoje|Ontem)$/)).toHaveLength(2);

  const release = holdAnswers(/0123458\/recentes/);
  await act(async () => guias.changed());
  await chooseRui();
  await row('900005');
  await release();
  expect(screen.queryByText(/900001/)).toBeNull();
});

it('takes an answer that is no list for a failure, and tries again', async () => {
  answer({ not: 'a list' });
  answer([]);
  await openAlone();
  await screen.findByText(/Tentar novamente/i);
  expect(screen.queryByText('Pesquisar Autorizações')).toBeNull();
  await press(/Tentar novamente/i);
  await screen.findByText('No momento não existem Autorizações para acompanhar');
});

it.each([[{ autorizacao: 900003 }], ['{"autorizacao":"900003"}'], ['900003']])(
  'opens the authorization of a notification with %j, once',
  async (autorizacao) => {
    await openAlone({ notification: { autorizacao } });
    await isAt('AutorizacaoDetail');
    await open('Screen', {});
    answer([{ autorizacao: '900003', situacao: '1', situacaoDesc: 'Nova' }]);
    await act(async () => guias.changed());
    await row('Nova');
    expect(currentRoute().name).toBe('Screen');
  },
);

it.each([
  ['another search is open', '900003', { filtro: { situacao: '1' } }, 'Marina Souza Prado'],
  ['it is a dependant’s', '900005', {}, 'Rui Prado'],
])(
  'opens the authorization of a notification also when %s',
  async (_, autorizacao, params, nome) => {
    await openAlone({ ...params, notification: { autorizacao } });
    await isAt('AutorizacaoDetail');
    const item = { numeroAutorizacao: autorizacao, nomeBeneficiario: nome };
    expect(currentRoute().params).toMatchObject({ item });
  },
);

it('says that the cards could not be asked for it, and opens it at the next try', async () => {
  const path = '/autorizacao/app/v1/autorizacoes/pesquisar/{cartao}/';
  backend.answer({ method: 'GET', path, status: 500, times: 3 });
  await openAlone({ notification: { autorizacao: '900005' } });
  await screen.findByText('Problemas ao carregar');
  expect(screen.queryByText(/5002/)).toBeNull();
  await press('Tentar novamente');
  await isAt('AutorizacaoDetail');
});

describe('the search', () => {
  const ANY = { situacaoDescricao: 'Qualquer', quantDiasDescricao: 'Qualquer' };

  it('runs for an empty form too, follows the card, and ends only at "Limpar"', async () => {
    await openStack();
    await press('Pesquisar Autorizações');
    await press('BUSCAR');
    await screen.findByText('Situação: Qualquer');
    await row('900001');
    expect(lastSearch()?.query).toEqual(ANY);

    await press('Refazer');
    await type('Código da autorização', '900.005');
    await press('BUSCAR');
    await screen.findByText('Nenhuma autorização encontrada');
    await chooseRui();
    await row('900005');
    expect(lastSearch()?.query).toEqual({ ...ANY, numero: '900005' });
    expect(screen.queryByText(/5006/)).toBeNull();

    await press('Limpar');
    await row('5006');
    expect(screen.queryByText('Você pesquisou por:')).toBeNull();
  });

  it.each([
    ['5', 30, 'Com pendência (documentação)', 'Último mês'],
    // Marina's cooperative gives this code as a number.
    ['3', 7, 'Negado', 'Última semana'],
    ['8', 90, 'Da home', 'Qualquer'],
  ])('begun at the home with %s and %i days is %s, %s', async (situacao, days, name, period) => {
    await openStack({
      filtro: { ...ANY, situacao, situacaoDescricao: 'Da home', quantDias: days },
    });
    await press('Refazer');
    await press('BUSCAR');
    await isAt('Autorizacao');
    await screen.findByText(`Situação: ${name}`);
    await waitFor(() =>
      expect(lastSearch()?.query).toEqual({
        situacao,
        situacaoDescricao: name,
        quantDias: String(days),
        quantDiasDescricao: period,
      }),
    );
  });
});

it("explains the situations, in the cooperative's words where it has its own", async () => {
  answer([]);
  await openAlone();
  await press('Informações');
  await screen.findByText('Negada: fale com o atendimento.');
  expect(screen.getAllByText('Com pendência')).toHaveLength(1);
  await press('Ok');
  await waitFor(() => expect(screen.queryByText('Cancelado')).toBeNull());
});

it('gives what waits another colour than what is authorized', async () => {
  answer(['1', '2', '4'].map((situacao) => ({ situacao, situacaoDesc: `Situação ${situacao}` })));
  await openAlone();
  const grounds = (await screen.findAllByText(/^Situação \d/)).map((label) => {
    let capsule = label.parent;
    while (capsule && String(capsule.type) !== 'View') capsule = capsule.parent;
    return StyleSheet.flatten(capsule?.props.style).backgroundColor;
  });
  expect(new Set(grounds).size).toBe(3);
});

it.each(['Autorizacao', 'LiberacaoGuia'] as const)(
  '%s says that there is no card where nothing could be asked for',
  async (page) => {
    backend.change(MARINA, { record: { cartoes: [] } });
    await renderApp(page, { as: 'marina' });
    await screen.findByText('Nenhum cartão encontrado');
    expect(screen.queryByText(/^(Pesquisar|Solicitar nova)/)).toBeNull();
  },
);
