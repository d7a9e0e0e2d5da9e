import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../../backend/accounts';
import { followInstructions, waitForPhoto } from '../../../identity/testFaces';

const A = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';
const NO = { errorCode: 'BEN-1', errorMessage: 'Tente mais tarde.' };
const FAILED = 'Não foi possível solicitar a alteração, tente novamente.';

const sent = (method: string) =>
  backend.log.filter((each) => each.method === method && each.path.includes('alteracao-cadastral'));

async function change(field: string, value: string, name = 'Lívia Moura') {
  await press(name);
  await type(field, value);
  await press('Solicitar alteração');
}

it('sends a change to the staff, and shows it in the list', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await change('Email', 'livia@example.com');
  await screen.findByText(/^O protocolo da sua solicitação é P-/);
  await press('Ok');
  await screen.findByText('Solicitada');
  const body = sent('PUT')[0]?.body;
  expect(body).toMatchObject({ titular: true, nascimento: '19830509', email: 'livia@example.com' });
  expect(body).not.toHaveProperty('desbloqueioCartao');
});

it('goes on to the documents that the staff ask for', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await change('Nome da mãe', 'ANA MOURA');
  await isAt('AnexarDocumentos');
  expect(currentRoute().params).toMatchObject({
    nome: expect.stringMatching(/^LÍVIA MOURA/),
    solicitacaoAnalise: { anexos: [{ descricao: expect.stringMatching(/^Nome da mãe/) }] },
  });
});

it('has a name end with its last letter, for who adds to what an old register has padded', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await press('Lívia Moura');
  const name = await screen.findByLabelText('Nome do beneficiário');
  expect(name).toHaveProp('value', 'LÍVIA MOURA');
});

it('changes the register at once, unless something has to be proved', async () => {
  await renderApp('AlteracaoCadastral', { as: 'marina' });
  await change('Email', 'prado@example.com', 'Marina Souza Prado');
  await press('Ok');
  await screen.findByText('Solicitada');
  const body = sent('POST')[0]?.body as { name: string; value: string }[];
  expect(body.map(({ name }) => name)).toEqual([
    ...['id', 'cep', 'tipoEndereco', 'endereco', 'numero', 'bairro', 'complemento'].map(
      (key) => `enderecos[0].${key}`,
    ),
    ...['municipio', 'estado', 'codigoIbge', 'telefone'].map((key) => `enderecos[0].${key}`),
    ...['nomeSocial', 'nome', 'numero', 'nascimento', 'nomeMae', 'cpf', 'rg', 'email', 'pis'],
    'celular',
  ]);
  expect(body).toContainEqual({ name: 'nascimento', value: '19850201' });
});

it.each([
  ['the register', [{ campo: 'nome' }], false],
  ['the staff', undefined, true],
])("takes an address's mobile number to %s: %p", async (_, camposAnexos, isTaken) => {
  const enderecos = [{ id: 7, celular: '27999991111', editavel: true }];
  const ana = { numero: '1', nome: 'ANA', titular: true, editavel: true, enderecos, camposAnexos };
  await renderApp(undefined, { as: 'marina' });
  backend.answer({ method: 'GET', path: A, body: [ana], times: 9 });
  await open('AlteracaoCadastral');
  await press('Ana');
  expect((await screen.findByLabelText('Celular')).props.editable).toBe(isTaken);
});

it('takes what has to be proved along to its documents, and goes with them over the data of that day', async () => {
  await renderApp('AlteracaoCadastral', { as: 'marina' });
  await change('Nome da mãe', 'ANA', 'Marina Souza Prado');
  await isAt('AnexarDocumentosIntegracao');
  expect(currentRoute().params).toMatchObject({
    camposAnexos: [{ campo: 'nomeMae', documento: 'RG ou CNH' }],
    form: { nomeMae: 'ANA' },
  });
  expect(sent('POST')).toEqual([]);

  phone.answer('alerts.choose', 1);
  await press(/^RG OU CNH/i);
  await screen.findByLabelText(/foto anexada$/);
  backend.rewrite = (answer) => JSON.parse(JSON.stringify(answer).replaceAll('1234567', '7654321'));
  await away(2 * HOUR);
  await press('Continuar');
  await waitFor(() => expect(sent('POST')).toHaveLength(1));
  expect(sent('POST')[0]?.body).toEqual(
    expect.arrayContaining([
      { name: 'nomeMae', value: 'ANA' },
      { name: 'rg', value: '7654321' },
    ]),
  );
});

it.each([
  [
    'a reason',
    { body: { erro: true, situacaoDesc: 'CPF de outra pessoa.' } },
    'CPF de outra pessoa.',
  ],
  ['no reason', { body: { erro: 'true' } }, FAILED],
  [
    'a register out of order',
    { status: 422, body: { errorCode: 'INT-1', errorMessage: 'Tente à noite.' } },
    'Tente à noite.',
  ],
])('stays with what was entered after a refusal with %s', async (_, answer, told) => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  backend.answer({ method: 'PUT', path: A, ...answer });
  await change('Email', 'livia@example.com');
  await waitFor(() => expect(toasts()).toEqual([told]));
  expect(screen.getByDisplayValue('livia@example.com')).toBeVisible();
  expect(screen.queryByText('Ok')).toBeNull();

  await press('Solicitar alteração');
  await screen.findByText('Solicitação enviada');
});

it('asks before what was changed is lost, and only then', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await press('Lívia Moura');
  await type('Email', 'livia@example.com');
  await press('Voltar');
  await press('Cancelar');
  expect(screen.getByDisplayValue('livia@example.com')).toBeVisible();
  await press('Voltar');
  await press('Sim, sair');
  await isAt('AlteracaoCadastral');

  await press('Lívia Moura');
  await press('Voltar');
  await isAt('AlteracaoCadastral');
});

it('says over the support page what did not come about', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  backend.answer({ method: 'PUT', path: A, status: 500 });
  await change('Email', 'livia@example.com');
  await isAt('Suporte');
  expect(toasts()).toEqual([FAILED]);
});

it('comes forward to ask before the way home closes it beneath other pages', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await press('Lívia Moura');
  await type('Email', 'livia@example.com');
  const notify = (page: string) => act(async () => phone.emit('push.onOpened', { page }));
  const goHome = async () => {
    await notify('NoticiasPage');
    await isAt('Noticias');
    await notify('Home');
    await screen.findByText('Deseja sair?');
    await isAt('SolicitarAlteracao');
    await notify('Home');
    expect(screen.getAllByText('Deseja sair?')).toHaveLength(1);
  };
  await goHome();
  await press('Cancelar');
  expect(screen.getByDisplayValue('livia@example.com')).toBeVisible();
  await goHome();
  await press('Sim, sair');
  await isAt('Home');
});

it('tells who has gone on that documents are missing', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await press('Lívia Moura');
  await type('Nome da mãe', 'ANA');
  const answer = holdAnswers(/alteracao-cadastral/);
  await press('Solicitar alteração');
  await waitFor(() => expect(sent('PUT')).toHaveLength(1));
  await act(async () => phone.emit('push.onOpened', { page: 'NoticiasPage' }));
  await answer();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Faltam os documentos/)]));
});

it('asks for the missing documents alone, once the change itself was taken', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await change('Nome da mãe', 'ANA');
  await isAt('AnexarDocumentos');
  await act(async () => phone.emit('push.onOpened', { page: 'Home' }));
  await screen.findByText('Faltam os documentos');
  await press('Sim, sair');
  await isAt('AlteracaoCadastral');
  expect(screen.queryByText('Deseja sair?')).toBeNull();
});

describe('with a face check', () => {
  beforeEach(() => {
    backend.change(583, {
      authorities: [
        ...BASE_AUTHORITIES,
        F.FUNC_ATUALIZACAO_CADASTRAL_ANALISE,
        F.FUNC_ATUALIZACAO_POSITIVACAO,
      ],
      record: { singular: { verificacaoReconhecimentoFacial: true } } as never,
    });
    Object.assign(backend.world.member(583) ?? {}, { faceEnrolled: true });
  });

  async function showFace() {
    await press('Continuar');
    await followInstructions();
    await waitForPhoto();
    await press('Fechar');
  }

  it('sends once after it, and not when it returns to the form', async () => {
    await renderApp('AlteracaoCadastral', { as: 'cadastro' });
    backend.answer({ method: 'PUT', path: A, status: 422, body: NO });
    const release = holdAnswers(/positivacao\/beneficiario$/);
    await change('Email', 'livia@example.com');
    await release();
    await isAt('IntroPositivar');
    await showFace();
    await isAt('Suporte');
    await press('Voltar');
    expect(currentRoute()).toMatchObject({
      name: 'SolicitarAlteracao',
      params: { positivacao: undefined },
    });
    expect(sent('PUT')).toHaveLength(1);
  });

  it('sends what was let stand as it is by the end of it', async () => {
    await renderApp('AlteracaoCadastral', { as: 'cadastro' });
    await change('RG', '998877');
    await isAt('IntroPositivar');
    backend.rewrite = (answer) =>
      JSON.parse(JSON.stringify(answer).replaceAll('CECÍLIA MOURA', 'INES MOURA'));
    await away(2 * HOUR);
    await showFace();
    await waitFor(() => expect(sent('PUT')).toHaveLength(1));
    expect(sent('PUT')[0]?.body).toMatchObject({
      rg: '998877',
      nomeMae: expect.stringMatching(/^INES MOURA/),
    });
  });
});

it('sends what was changed beside what another phone has changed meanwhile', async () => {
  const home = { id: 7, cep: '29101-111', endereco: 'RUA A', municipio: 'VITORIA', estado: 'ES' };
  const [first, second] = [
    { ...home, numero: '1', celular: '27999991111', editavel: true },
    { ...home, id: 8, numero: '2', editavel: true },
  ];
  const ana = { numero: '1', nome: 'ANA', titular: true, editavel: true, celular: '27999991111' };
  const answer = (record: object, times: number) =>
    backend.answer({ method: 'GET', path: A, body: [{ ...ana, ...record }], times });
  await renderApp(undefined, { as: 'cadastro' });
  answer({ email: 'old@example.com', enderecos: [first, second] }, 1);
  await open('AlteracaoCadastral');
  await press('Ana');
  await screen.findByDisplayValue('old@example.com');
  await act(async () => fireEvent.changeText(screen.getAllByLabelText('Nº')[1] as never, '22'));
  // An address and its phones are told apart.
  await act(async () =>
    fireEvent.changeText(screen.getAllByLabelText('Telefone Fixo')[0] as never, '2733335555'),
  );

  const moved = { ...first, endereco: 'RUA B', numero: '5', celular: '27999992222' };
  answer({ email: 'new@example.com', enderecos: [{ ...second, endereco: 'RUA C' }, moved] }, 9);
  await away(2 * HOUR);
  await screen.findByDisplayValue('new@example.com');
  await press('Solicitar alteração');
  await waitFor(() => expect(sent('PUT')).toHaveLength(1));
  expect(sent('PUT')[0]?.body).toMatchObject({
    email: 'new@example.com',
    enderecos: [
      { id: 8, endereco: 'RUA A', numero: '22' },
      {
        id: 7,
        endereco: 'RUA B',
        numero: '5',
        telefone: '2733335555',
        celular: '27999992222',
      },
    ],
  });
});

it.each(['Complemento', 'Telefone Fixo'])(
  'sends no %s of an address that was removed elsewhere, and says so',
  async (field) => {
    const home = { cep: '29101-111', endereco: 'RUA A', numero: '1', municipio: 'A', estado: 'ES' };
    const [first, second] = [7, 8].map((id) => ({ ...home, id, editavel: true }));
    const ana = { numero: '1', nome: 'ANA', titular: true, editavel: true, celular: '27999991111' };
    const answer = (enderecos: object[], times: number) =>
      backend.answer({ method: 'GET', path: A, body: [{ ...ana, enderecos }], times });
    await renderApp(undefined, { as: 'cadastro' });
    answer([first as object, second as object], 1);
    await open('AlteracaoCadastral');
    await press('Ana');
    await screen.findByText('Solicitar alteração');
    await act(async () =>
      fireEvent.changeText(screen.getAllByLabelText(field)[1] as never, '2733335555'),
    );
    answer([first as object], 9);
    await away(2 * HOUR);
    await press('Solicitar alteração');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/não está mais no/)]));
    expect(sent('PUT')).toEqual([]);

    await press('Solicitar alteração');
    await waitFor(() => expect(sent('PUT')).toHaveLength(1));
    expect(sent('PUT')[0]?.body).toMatchObject({ enderecos: [{ id: 7 }] });
  },
);

describe('on the way to unblock a card', () => {
  const ana = { numero: '1', nome: 'ANA', editavel: true, celular: '11987654321' };
  const rui = { numero: '2', nome: 'RUI', editavel: true };

  async function unblock(body: object) {
    await renderApp('DesbloqueioCartao', { as: 'cadastro' });
    await open('AlteracaoCadastral', {
      screen: 'SolicitarAlteracao',
      params: { item: ana, desbloqueioCartao: true },
    });
    backend.answer({ method: 'PUT', path: A, body });
    backend.answer({ method: 'GET', path: A, body: [ana, rui], times: 9 });
    await press('Solicitar alteração');
    await press('Ok');
  }

  it.each([
    [{ situacao: 8 }, ['O seu cartão foi desbloqueado!']],
    [{ situacaoDesc: 'Pronto' }, ['Pronto']],
    [{}, ['O seu cartão foi desbloqueado!']],
    [{ situacao: 1 }, []],
  ])('returns to the cards after %j, and says no more than is true', async (answer, told) => {
    await unblock(answer);
    await isAt('DesbloqueioCartao');
    expect(toasts()).toEqual(told);
  });

  it('shows the list while the change is examined, and begins afresh for someone else', async () => {
    await unblock({ acessarCadastro: true, situacaoDesc: 'Recebida' });
    await isAt('AlteracaoCadastral');
    expect(toasts()).toEqual(['Sua solicitação cadastral está em análise.', 'Recebida']);

    await press('Rui');
    await screen.findByDisplayValue('RUI');
    expect(screen.queryByText('Celular')).toBeNull();
    await press('Solicitar alteração');
    await waitFor(() => expect(sent('PUT')).toHaveLength(2));
    expect(sent('PUT').at(-1)?.body).toEqual({ enderecos: [], numero: '2', nome: 'RUI' });
  });
});
