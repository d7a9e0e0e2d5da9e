import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { everything } from '@/core/topic';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  stopTime,
  toasts,
  type,
  untilDialogGone,
  waitFor,
} from '@/testing';
import { guideUnits } from '../../../../backend/seeds/guideUnits';
import type { LiberacaoGuiaRoutes } from '../routes';
import { resetParams } from './flow';
import type { DadosNovaLiberacao } from './record';
import { stepsOf } from './steps';
import { draft, openStep } from './testWizard';

const CARTAO = { numero: '01000000000123458', nome: 'MARINA', rede: 'NA07' };
const VITORIA = { nome: 'Vitória', uf: 'ES', ibge: 3205309 };
const CURITIBA = { nome: 'Curitiba', uf: 'PR', ibge: 4106902 };
const CITY_FIELD = 'Pesquise e selecione onde os procedimentos serão realizados';
const SEARCH = '/guia-medico/app/v1/guia-medico/pesquisa';
const [fullUnit, plainUnit] = guideUnits;

const open = (
  step: keyof LiberacaoGuiaRoutes,
  dados: DadosNovaLiberacao = {},
  params?: { edit: true },
) => openStep(step, { cartao: CARTAO, ...dados }, params);

const asked = (path: string) => backend.log.filter((call) => call.path.includes(path));
const see = (text: string | RegExp) => screen.findByText(text);
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

async function pickCity(trigger: string, name: string, uf: string) {
  await press(trigger);
  await type('Pesquise a cidade', name);
  await press(`${name} - ${uf}`);
  await untilDialogGone();
}

test.each([
  [true, [], 'DadosProfissional Procedimentos Anexos'],
  [true, ['foto_local_realizacao'], 'DadosProfissional LocalRealizacao Procedimentos Anexos'],
  [true, ['foto_leitura_ocr'], 'DadosProfissional AnexosGuias Procedimentos Anexos'],
  [false, [], 'DadosProfissional Anexos'],
  [false, ['remover_fotos_invalidas'], 'DadosProfissional AnexosGuias'],
  [
    false,
    ['foto_leitura_ocr', 'foto_local_realizacao'],
    'DadosProfissional LocalRealizacao AnexosGuias',
  ],
])('automated: %s, switches %j: %s', (automatizado, on, steps) => {
  const cardapios = on.map((end) => ({ nome: `ben_solicitacao_liberacao_${end}`, ativado: true }));
  expect(stepsOf({ automatizado, singular: { cardapios } })).toEqual(
    `${steps} Confirmacao`.split(' ').map((step) => `Form${step}`),
  );
});

describe('city', () => {
  it('starts where the phone is, wants a type, and tells the hours only before photos', async () => {
    await open('NovaLiberacaoSelecionarCidade');
    await see('Exames');
    await press('Iniciar');
    await see('Campo obrigatório');

    await press('Terapias');
    expect(screen.queryByText('Solicitar por foto')).toBeNull();
    await press('Exames');
    await press('Solicitar por foto');
    await see('Horário de atendimento');
    await press('Ok');
    await isAt('FormDadosProfissional');
    expect(draft()).toMatchObject({ cidade: VITORIA, automatizado: false });
    await screen.findByLabelText('Etapa 1 de 4');

    await press('Voltar');
    await press('Iniciar');
    await isAt('FormDadosProfissional');
    expect(draft()).toMatchObject({ tipoSolicitacao: { id: 1 }, automatizado: true });
    await screen.findByLabelText('Etapa 1 de 6');
  });

  it('starts neither flow with a type that was withdrawn, and keeps one that was renamed', async () => {
    const path = '/autorizacao/app/v1/solicitacoes/singular/{cidade}';
    const offer = (...tiposSolicitacaoAutorizacao: object[]) =>
      backend.answer({ method: 'GET', path, body: [{ ok: true, tiposSolicitacaoAutorizacao }] });
    offer({ id: 1, nome: 'Exames', automatizado: null });
    await open('NovaLiberacaoSelecionarCidade');
    await press('Exames');
    await see('Solicitar por foto');
    offer({ id: 1, nome: 'Exames e consultas', automatizado: null });
    await away(2 * HOUR);
    await see('Exames e consultas');
    expect(screen.getByRole('radio')).toBeChecked();

    offer({ id: 2, nome: 'Cirurgia', automatizado: true });
    await away(2 * HOUR);
    await see('Cirurgia');
    expect(screen.queryByText('Solicitar por foto')).toBeNull();
    await press('Iniciar');
    await see('Campo obrigatório');
  });

  it('leads to the documents that each procedure needs in its unit, until told not to', async () => {
    const openCity = async () => {
      await press('Solicitar nova liberação');
      await press('Próximo');
      await see(/^Confira a documentação mínima/);
    };
    await renderApp('LiberacaoGuia', { as: 'marina' });
    await openCity();
    await press('Conferir no Rava Zover');
    await see('O que você procura?');
    expect(currentRoute().params).toEqual({ codigoSingular: '0100' });

    await back();
    await back();
    await openCity();
    await press('Não quero mais ver essa mensagem');
    await press('Ok');
    await back();
    await openCity();
    await advance(500);
    expect(screen.queryByText('Conferir no Rava Zover')).toBeNull();
    await press(/^Confira a documentação mínima/);
    await isAt('GuiaFacil');
  });

  it('lets go of a city that is not served, and of the type with its city', async () => {
    await open('NovaLiberacaoSelecionarCidade', { cidade: CURITIBA });
    await see('Terapias');
    await press('Terapias');
    await pickCity(CITY_FIELD, 'Manaus', 'AM');
    await see('Este processo não é atendido em Manaus - AM');
    await press('Ok');
    await gone(/Manaus/);

    await pickCity(CITY_FIELD, 'Londrina', 'PR');
    await press('Iniciar');
    await isAt('FormDadosProfissional');
    expect(draft()).toMatchObject({ tipoSolicitacao: undefined, automatizado: false });
    await screen.findByLabelText('Etapa 1 de 3');
  });

  it('does not choose a city that the plan leaves out', async () => {
    phone.set({ position: { latitude: -25.43, longitude: -49.27 } });
    await open('NovaLiberacaoSelecionarCidade', { cartao: { ...CARTAO, rede: 'ES01' } });
    await see('Selecione');
    await advance(500);
    expect(asked('/solicitacoes/singular/')).toEqual([]);
  });

  it('keeps the city that it has found while all else is asked for anew', async () => {
    await open('NovaLiberacaoSelecionarCidade');
    await see('Exames');
    phone.set({ locationServices: false });
    await act(async () => everything.changed());
    await advance(500);
    await see('Exames');
  });

  it('does not choose a city that the table does not know: no unit could be asked for', async () => {
    phone.answer('geocoder.placesAt', [{ locality: 'Vitória', adminArea: 'エスピリトサント州' }]);
    await open('NovaLiberacaoSelecionarCidade', { cartao: CARTAO });
    await see('Selecione');
  });

  it("offers the cities of the patient's regional plan, not of the member's own", async () => {
    await openStep('LiberacaoGuiaLista', {});
    const member = getState().beneficiario;
    const cartoes = member.cartoes?.map((card) => ({
      ...card,
      rede: 'RB01',
      cidades: card.numero === CARTAO.numero ? ['4115200'] : ['4106902', '4113700'],
    }));
    await act(async () => void dispatch(beneficiario({ ...member, cartoes })));
    phone.set({ position: { latitude: -25.43, longitude: -49.27 } });
    await press('Solicitar nova liberação');
    await press(/Rui Prado/i);
    await press('Próximo');
    await see('Curitiba - PR');
    await pickCity(CITY_FIELD, 'Londrina', 'PR');
    await see('Iniciar');
  });
});

test.each<[string, Partial<DadosNovaLiberacao>, string]>([
  ['as it was', {}, 'procedimentos localRealizacao'],
  ['in a city of the same unit', { cidade: CURITIBA }, 'procedimentos'],
  ['by photo', { automatizado: false }, 'localRealizacao'],
  ['in another unit', { singular: plainUnit }, ''],
])('started %s, a request keeps %j', (_, change, kept) => {
  const start = { cidade: VITORIA, singular: fullUnit, automatizado: true };
  const entered = { procedimentos: [{ codigo: 1 }], localRealizacao: { id: 2 } };
  const next = {
    ...start,
    ...entered,
    ...resetParams({ ...start, ...entered }, { ...start, ...change }),
  };
  const names = Object.keys(entered) as (keyof typeof entered)[];
  expect(names.filter((name) => next[name]).join(' ')).toBe(kept);
});

it('keeps what was entered on any step until it is given up, and asks once', async () => {
  await open('NovaLiberacaoSelecionarCidade', { cidade: CURITIBA });
  await press('Terapias');
  await press('Iniciar');
  await type('Número no conselho', '12345');
  await back();
  await press('Iniciar');
  await press('Próximo');
  await press('Confirmar');
  await isAt('FormProcedimentos');
  await press('Cadastrar');
  await type('Código', '40302040');
  await press('Confirmar');
  await see(/\(1\)$/);
  await type(/^CID ou Indicação/, 'G43');

  for (const step of ['FormDadosProfissional', 'NovaLiberacaoSelecionarCidade']) {
    await back();
    await isAt(step);
  }
  await press('Iniciar');
  await press('Próximo');
  await press('Confirmar');
  await see(/\(1\)$/);
  expect(screen.getByLabelText(/^CID ou Indicação/).props.value).toBe('G43');

  await back();
  await back();
  await back();
  await press('Sim, sair');
  await isAt('LiberacaoGuiaLista');
});

it('lies untouched beneath what a notification opens', async () => {
  await renderApp('LiberacaoGuia', { as: 'marina' });
  await press('Solicitar nova liberação');
  await press('Próximo');
  await press('Terapias');
  await press('Iniciar');
  await type('Número no conselho', '12345');
  const notification = { page: 'ConsultaSolicitacoesPage', solicitacao: '71' };
  await act(async () => void phone.emit('push.onOpened', notification));
  await see('Atualizado');
  await back();
  await isAt('FormDadosProfissional');
  expect(screen.getByLabelText('Número no conselho').props.value).toBe('12345');
});

describe('professional', () => {
  const dados = { singular: plainUnit, automatizado: true };

  it('confirms a doctor whom the directory knows, and has an unknown one named', async () => {
    await open('FormDadosProfissional', dados);
    for (const [number, message] of [
      ['1', 'Informe um número'],
      ['ab', 'Informe um número válido'],
      ['CRM 12.345 e RQE 678', 'No máximo 15 caracteres'],
    ] as const) {
      await type('Número no conselho', number);
      await press('Próximo');
      await see(message);
    }
    await type('Número no conselho', 'CRM 12.345/ES');
    await press('Próximo');
    await see('Paulo Lima');
    await press('Confirmar');
    await isAt('FormProcedimentos');
    await screen.findByLabelText('Etapa 2 de 4');
    expect(draft().solicitante).toMatchObject({
      conselhoNumero: 'CRM 12.345/ES',
      nome: 'PAULO LIMA',
      codigoPrestador: '77',
    });

    await press('Voltar');
    await type('Número no conselho', '12345-F');
    await press('Próximo');
    expect((await screen.findByLabelText('Nome do solicitante')).props.value).toBe('');
    await type('Nome do solicitante', 'Bia Reis');
    await press('Confirmar');
    await isAt('FormProcedimentos');
    expect(draft().solicitante).toEqual({
      conselho: 'CRM',
      conselhoUf: 'ES',
      conselhoNumero: '12345-F',
      nome: 'Bia Reis',
    });
  });

  it('reopened, keeps a dentist without asking anybody and returns, or gives way to another', async () => {
    const solicitante = { conselho: 'CRO', conselhoUf: 'SC', conselhoNumero: '77', nome: 'Ivo' };
    await open('FormDadosProfissional', { ...dados, solicitante }, { edit: true });
    await screen.findByLabelText('Etapa 4 de 4');
    await press('Salvar');
    await press('Confirmar');
    await isAt('FormConfirmacao');
    expect(draft().solicitante).toEqual(solicitante);
    expect(asked('/prestador/')).toEqual([]);

    await open('FormDadosProfissional', { ...dados, solicitante }, { edit: true });
    const number = await screen.findByLabelText('Número no conselho');
    fireEvent(number, 'focus');
    fireEvent.changeText(number, '778');
    expect(number).toHaveProp('value', '8');
  });
});

describe('place', () => {
  const dados = { singular: fullUnit, cidade: VITORIA, automatizado: true };

  it('is followed by a step that takes no tap of who taps on, unless they do so steadily', async () => {
    await open('FormLocalRealizacao', dados);
    await press('HOSPITAL AURORA');
    await stopTime();
    await press('Próximo');
    await isAt('FormAnexosGuias');
    for (const _ of ['first', 'second', 'third', 'fourth']) {
      await advance(799);
      fireEvent(screen.getByTestId('shield'), 'touchStart');
    }
    await advance(1);
    expect(screen.queryByTestId('shield')).toBeNull();
  });

  it('narrows the list, forgets the choice with each change, and hands on the last', async () => {
    await open('FormLocalRealizacao', dados);
    await see('Praia Do Canto, Santa Lúcia');
    await press('HOSPITAL AURORA');
    await press('Nome');
    await type('Nome do local/prestador', 'Clínica');
    await press('Pesquisar');
    await see("Nome: 'Clínica'");
    await press('Próximo');
    expect(toasts()).toEqual(['Selecione um local para realização']);
    expect(asked(SEARCH).at(-1)?.query).toMatchObject({ nomePrestador: 'Clinica', plano: 'NA07' });

    await press('CLÍNICA SÃO LUCAS');
    await press('Próximo');
    await isAt('FormAnexosGuias');
    expect(draft()).toMatchObject({ localRealizacao: { id: 2 }, filtro: { nome: 'Clínica' } });
  });

  it('tells places apart that have no id', async () => {
    const body = [{ nome: 'LOCAL A' }, { nome: 'LOCAL B' }];
    backend.answer({ method: 'GET', path: SEARCH, status: 200, body });
    await open('FormLocalRealizacao', dados);
    await press('LOCAL B');
    const chosen = () => screen.queryAllByRole('radio', { checked: true });
    expect(chosen()).toHaveLength(1);
    expect(chosen()[0]).toHaveTextContent(/^LOCAL B/);
  });

  it('keeps rows, filters and footer when a further page fails', async () => {
    const body = Array.from({ length: 30 }, (_, id) => ({ id: id + 1, nome: `LOCAL ${id}` }));
    backend.answer({ method: 'GET', path: SEARCH, status: 200, body });
    backend.answer({ method: 'GET', path: SEARCH, status: 500 });
    await open('FormLocalRealizacao', dados);
    fireEvent(await see('LOCAL 0'), 'endReached');
    await see('Não foi possível carregar o restante da lista');
    for (const text of ['LOCAL 0', 'Especialidade', /^próximo$/i]) await see(text);
    await press(/^tentar novamente$/i);
    await waitFor(() => expect(asked(SEARCH)).toHaveLength(3));
    expect(asked(SEARCH)[2]?.query.limite).toBe('30,30');
  });

  it('moves within the unit without the specialty, and starts over outside it', async () => {
    const solicitante = { conselho: 'CRO', conselhoUf: 'SC', conselhoNumero: '77', nome: 'Ivo' };
    await open('FormLocalRealizacao', { ...dados, solicitante, procedimentos: [{ codigo: 1 }] });
    await see('HOSPITAL AURORA');
    await choose('Especialidade', 'Cardiologia');
    await gone('CLÍNICA SÃO LUCAS');
    await see('HOSPITAL AURORA');
    backend.answer({ method: 'GET', path: SEARCH, status: 200, body: [] });
    await pickCity('Vitória / ES', 'Serra', 'ES');
    await see('Nenhum local de realização encontrado para a cidade selecionada');

    await pickCity('Serra / ES', 'Curitiba', 'PR');
    await see('Para continuar em Curitiba/PR, você deve recomeçar sua solicitação');
    await press('Recomeçar');
    await see('Terapias');
    await press('Terapias');
    await press('Iniciar');
    await isAt('FormDadosProfissional');
    expect(draft()).toMatchObject({ cidade: CURITIBA, solicitante, procedimentos: undefined });
  });
});

describe('procedures', () => {
  const dados = { singular: fullUnit, automatizado: true };
  const BLOOD = { codigo: 40304361, descricao: 'HEMOGRAMA', qtdeMaxima: '3' };

  async function register(code: string, by = 'Cadastrar') {
    await press(by);
    await type('Código', code);
    await press('Confirmar');
    await gone(/^Digite o código/);
  }

  it('looks a code up once, and shows no answer to a code that is gone', async () => {
    await open('FormProcedimentos', dados);
    await press('Cadastrar');
    const release = holdAnswers(/99999999/);
    for (const code of ['4030204', '99999999', '9999999']) await type('Código', code);
    await release();
    await type('Código', '4.03.02.04-0');
    await see('GLICOSE');
    await act(async () => fireEvent(screen.getByLabelText('Código'), 'blur'));
    expect(asked('/evento/').map(({ path }) => path.slice(-8))).toEqual(['99999999', '40302040']);
    expect(screen.queryByText(/não encontrado/)).toBeNull();

    await type('Código', '11111111');
    await see(/^Procedimento não encontrado/);
    expect(screen.queryByText('Confirmar')).toBeNull();
  });

  it('looks a short code up once the back key has hidden the keyboard', async () => {
    await open('FormProcedimentos', dados);
    await press('Cadastrar');
    await type('Código', '9999');
    expect(asked('/evento/')).toEqual([]);
    await act(async () => phone.emit('appEvents.onKeyboard', false, 0));
    await see(/^Procedimento não encontrado/);
  });

  it('asks again for a code whose lookup broke off', async () => {
    await open('FormProcedimentos', dados);
    const path = `/autorizacao/app/v1/solicitacoes/${CARTAO.numero}/0100/evento/40302040`;
    backend.answer({ method: 'GET', path, status: 502 });
    await press('Cadastrar');
    await type('Código', '40302040');
    await press('Tentar novamente');
    await see('GLICOSE');
  });

  it('reopened, keeps quantities and raises a repeated code up to its maximum', async () => {
    const procedimentos = [{ ...BLOOD, qtdeSolicitada: 2 }];
    await open('FormProcedimentos', { ...dados, procedimentos }, { edit: true });
    await register('40304361');
    await see('Solicitação duplicada');
    phone.os = 'ios';
    await press('Sim, continuar');
    await see('3');
    expect(phone.calls('screenReader.announce').at(-1)?.args).toEqual(['Quantidade: 3']);
    await press('Aumentar a quantidade de HEMOGRAMA');
    expect(toasts()).toEqual(['Quantidade máxima do procedimento']);

    await press('Salvar');
    await see('Solicitação de procedimento');
    await press('Sim, continuar');
    await isAt('FormConfirmacao');
    expect(draft().procedimentos).toEqual([{ ...BLOOD, qtdeSolicitada: 3 }]);
  });

  it('goes on only with unread lines mended and the indication that one demands', async () => {
    const procedimentos = [BLOOD, { erro: 'Código ilegível' }];
    await open('FormProcedimentos', { ...dados, procedimentos });
    await press('Próximo');
    expect(toasts()).toEqual(['Verifique os procedimentos com erro']);
    await register('41101014', 'Adicionar');
    await press('Diminuir a quantidade de HEMOGRAMA');
    await see('Deseja remover HEMOGRAMA?');
    await press('Remover');
    await press('Próximo');
    await see('Campo obrigatório');

    await type(/^CID ou Indicação/, 'G43');
    await press('Próximo');
    await isAt('FormAnexos');
    expect(draft()).toMatchObject({
      procedimentos: [{ codigo: '41101014', qtdeSolicitada: 1 }],
      indicacaoClinica: 'G43',
    });
  });
});
