import { TRY_AGAIN_MESSAGE } from '@/core/http';
import { getCacheUser } from '@/core/session';
import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  advance,
  away,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { nesseContrato } from './nesseContrato';

const MARINA = 501;
const RUI = 777;
const CPF = '12345678909';
const NEW_CARD = '09020000000123459';
const LIST = '/beneficiario/app/v1/contratos';
const RECORD = '/jwt/app/v1/configuracao/BENEFICIARIO';
const CARDS = '/seguranca/private/v1/registro/cartoes/cpf/{cpf}';

const requests = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));
const listed = () => getState().contratos.map(({ contrato }) => contrato);

async function actsFor(id: number | undefined) {
  await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(id));
  await waitFor(() => expect(getState().authLoading).toBe(false));
}

/** Another phone removes Rui's contract, whose tokens are refused from then on. */
function removeElsewhere() {
  const rui = backend.world.member(RUI);
  if (rui) backend.world.remove(rui);
}

async function openList() {
  // The wheels of a date open at today: on a birthday none has to be turned.
  phone.clock.set(new Date(1985, 1, 1, 12));
  await renderApp('Multicontrato', { as: 'marina' });
  await screen.findByText('Contrato 222');
}

async function confirmData() {
  await choose('Data de nascimento');
  await press('Continuar');
}

/** The home asks for the list anew. Its answer is on its way until the returned call. */
async function askBefore() {
  backend.change(MARINA, { expiresIn: 24 * 3600 });
  await openList();
  await press('Voltar');
  const arrive = holdAnswers(/app\/v1\/contratos$/, 1);
  await away(2 * HOUR);
  await open('Multicontrato');
  return arrive;
}

async function openNewCard() {
  await press('Adicionar contrato');
  await screen.findByText(/^Foi encontrado 2 contratos relacionados ao seu CPF: 123.456.789-09,/);
  await press('CORVIA ODONTO');
}

it.each([
  [undefined, ''],
  [['RUI PRADO'], 'Rui está nesse contrato'],
  [['RUI PRADO', null, ' lia prado'], 'Rui e Lia estão nesse contrato'],
  [['ANA', 'RUI', 'JOÃO P'], 'Ana, Rui e João estão nesse contrato'],
])('names who is in a contract: %j', (names, line) => expect(nesseContrato(names)).toBe(line));

describe('adding', () => {
  it('acts for the new contract with the tokens of its registration', async () => {
    await openList();
    await openNewCard();
    expect(await screen.findByLabelText('Número do cartão')).toHaveProp('editable', false);
    await confirmData();
    await press('Sim, quero selecionar');
    await actsFor(getState().contratos.at(-1)?.id);

    expect(currentRoute().name).toBe('ContratosCadastrados');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Contrato 333/);
    expect(requests('contrato/login')).toEqual([]);
    expect(requests('registrar-contrato')).toMatchObject([
      { credential: MARINA, body: { cpf: CPF, cartao: NEW_CARD, nascimento: '1985-02-01' } },
    ]);
  });

  /** A refusal has the list asked for anew. */
  async function refuseFirst() {
    await openList();
    await openNewCard();
    const path = '/seguranca/private/v2/registro/validar-registro';
    const body = { errorCode: 'SEG-1', errorMessage: 'Confira a data.' };
    backend.answer({ method: 'POST', path, status: 400, body });
    const arrive = holdAnswers(/app\/v1\/contratos$/, 1);
    await confirmData();
    await waitFor(() => expect(toasts()).toEqual(['Confira a data.']));
    return arrive;
  }

  it.each([
    ['the home', askBefore],
    ['a refused try', refuseFirst],
  ])(
    'acts on for the new contract when a list from before it arrives, asked by %s',
    async (_, ask) => {
      const before = await ask();
      if (ask === askBefore) await openNewCard();
      await confirmData();
      await press('Sim, quero selecionar');
      const added = getState().contratos.at(-1)?.id;
      await actsFor(added);
      await before();
      await actsFor(added);
      expect(listed()).toEqual(['111', '222', '333']);
      expect(toasts().filter((message) => message !== 'Confira a data.')).toEqual([]);
    },
  );

  it('asks the cooperative by the CPF of the holder, whoever is acted for', async () => {
    backend.change(RUI, { authorities: ['ben_multicontrato'] });
    backend.answer({ method: 'GET', path: CARDS, status: 500 });
    await openList();
    await press('Contrato 222');
    await actsFor(RUI);
    await press('Adicionar contrato');
    await press('Selecione sua Corvia');
    await press('0902 - Corvia São Bento');
    await confirmData();
    await press('Agora não');
    await isAt('ContratosCadastrados');

    expect(listed()).toEqual(['111', '222', '333']);
    expect(getState().auth.id).toBe(RUI);
    expect(requests('registrar-contrato')).toMatchObject([
      { credential: MARINA, body: { cpf: CPF, codigoSingular: '0902' } },
    ]);
  });

  it('asks for the whole number of a card that nobody finds', async () => {
    const path = '/seguranca/private/v1/registro/validar-adesao';
    backend.answer({ method: 'POST', path, body: {} });
    backend.answer({ method: 'GET', path: CARDS, body: { cartoes: [] } });
    await openList();
    await press('Adicionar contrato');
    await press('Selecione sua Corvia');
    await press('0902 - Corvia São Bento');
    expect(await screen.findByLabelText('Número do cartão')).toHaveProp('editable', true);
    expect(requests('validar-adesao')).toMatchObject([{ body: { cpf: CPF } }]);
  });

  it.each([
    ['its record', RECORD, { status: 500 }],
    ['the list', LIST, { status: 500 }],
  ])('registers once although %s comes at the second try', async (_, path, answer) => {
    await openList();
    await openNewCard();
    backend.answer({ method: 'GET', path, ...answer });
    await confirmData();
    await waitFor(() => expect([toasts().length, listed()]).toEqual([1, ['111', '222', '333']]));
    expect(screen.queryByText('Contrato cadastrado')).toBeNull();

    await press('Continuar');
    await screen.findByText('Contrato cadastrado');
    expect(requests('registrar-contrato')).toHaveLength(1);
  });

  it.each([
    ['waits until services list it', 2, 'Contrato cadastrado', []],
    ['says that no service lists it yet', 9, /ainda falta na lista/, [expect.anything()]],
  ])('%s', async (_, times, told, said) => {
    await openList();
    await openNewCard();
    backend.answer({ method: 'GET', path: LIST, body: [], times });
    await confirmData();
    await screen.findByText(told);
    expect([toasts(), requests('registrar-contrato').length]).toEqual([said, 1]);
  });

  it('registers once although neither an answer came nor the list that would tell', async () => {
    await openList();
    await openNewCard();
    loseAnswer(/registrar-contrato/);
    backend.answer({ method: 'GET', path: LIST, drop: true });
    await confirmData();
    await waitFor(() => expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]));

    await press('Continuar');
    await press('Sim, quero selecionar');
    await actsFor(getState().contratos.at(-1)?.id);
    expect(requests('registrar-contrato')).toHaveLength(1);
  });

  it('looks for the cards of another CPF only after the consent', async () => {
    await openList();
    await open('Multicontrato', { screen: 'InformarOutroCPF' });
    await type('CPF', '92502612764');
    await press('Continuar');
    await screen.findByText('Outro CPF');
    await press('Continuar');
    expect(requests('92502612764')).toEqual([]);
    await press('Sim, está ciente.');
    await press('Continuar');
    await isAt('Carteirinhas');
  });
});

it('acts for a contract by its last login where the record of a new one cannot be had', async () => {
  await openList();
  await press('Contrato 222');
  await actsFor(RUI);
  await press('Contrato 111');
  await actsFor(MARINA);
  const body = { errorCode: 'GEN-9', errorMessage: 'Serviço fora do ar' };
  backend.answer({ method: 'GET', path: RECORD, status: 503, body });
  await press('Contrato 222');
  await actsFor(RUI);
  expect(toasts()).toEqual(['Serviço fora do ar']);
});

describe('removing', () => {
  it('takes the member off the removed contract even if no new list comes', async () => {
    await openList();
    expect(screen.queryByLabelText('Remover contrato 111')).toBeNull();
    await press('Contrato 222');
    await actsFor(RUI);
    backend.answer({ method: 'GET', path: LIST, status: 500, times: 5 });
    await press('Remover contrato 222');
    await screen.findByText(/, Contrato 222 Tem certeza que deseja remover\?$/);
    await press('Sim, quero remover');
    await actsFor(MARINA);

    expect(currentRoute().name).toBe('ContratosCadastrados');
    expect(listed()).toEqual(['111']);
    expect(toasts()).toEqual(['Contrato removido com sucesso']);
    expect(await getCacheUser(RUI)).toEqual({});
  });

  it('brings nothing back when a list from before it arrives', async () => {
    const before = await askBefore();
    await press('Remover contrato 222');
    await press('Sim, quero remover');
    await waitFor(() => expect(listed()).toEqual(['111']));
    await before();
    expect(listed()).toEqual(['111']);
  });

  it('brings nothing back while services still list it', async () => {
    await openList();
    backend.answer({ method: 'GET', path: LIST, body: getState().contratos });
    const asked = requests('v1/contratos').length;
    await press('Remover contrato 222');
    await press('Sim, quero remover');
    await waitFor(() => expect(requests('v1/contratos').length).toBeGreaterThan(asked));
    await advance(1000);
    expect(listed()).toEqual(['111']);
  });

  it.each([
    ['removes', () => press('Remover contrato 222').then(() => press('Sim, quero remover'))],
    ['chooses', () => press('Contrato 222')],
  ])('learns that another phone was faster when the member %s it', async (_, change) => {
    await openList();
    // Its last login is on the phone, and opens nothing any more.
    await press('Contrato 222');
    await actsFor(RUI);
    await press('Contrato 111');
    await actsFor(MARINA);
    removeElsewhere();
    await change();
    await waitFor(() => expect(listed()).toEqual(['111']));
    await actsFor(MARINA);
    expect(toasts()).toEqual(['Este contrato não pertence ao seu acesso.']);
  });

  it('on another phone takes who acts for the contract to the main one', async () => {
    await openList();
    await press('Contrato 222');
    await actsFor(RUI);
    await open('EntreEmContato');
    await type('Mensagem', 'Rui tem dor no peito');
    removeElsewhere();
    await away(2 * HOUR);
    await actsFor(MARINA);
    // What was begun for the one is not put to the other.
    await isAt('Home');
    expect(listed()).toEqual(['111']);
    expect(toasts()).toEqual([expect.stringMatching(/^Este contrato foi removido/)]);
  });

  async function answerExames() {
    await open('AtributosPerfilSaude');
    await press('Exames');
    await choose('Tipo sanguíneo', 'AB+');
  }

  async function enterContato() {
    await open('ContatosEmergenciaPerfil', { screen: 'ContatosEmergenciaForm' });
    await type('Nome', 'Mãe do Rui');
    await type('Celular', '27911112222');
  }

  it.each([
    ['a section of the health profile', answerExames],
    ['an emergency contact', enterContato],
  ])('on another phone closes %s that was being saved for its owner', async (_, enter) => {
    await openList();
    await press('Contrato 222');
    await actsFor(RUI);
    await enter();
    removeElsewhere();
    await press(/^salvar$/i);
    await actsFor(MARINA);
    await isAt('Home');
  });

  it.each([200, 500])('changes nothing after the status %i', async (status) => {
    backend.answer({ method: 'DELETE', path: `${LIST}/{id}`, status });
    await openList();
    await press('Remover contrato 222');
    await press('Sim, quero remover');
    await waitFor(() => expect(screen.queryByText('Sim, quero remover')).toBeNull());
    expect(listed()).toEqual(['111', '222']);
    expect(getState().toast).toMatchObject([{ type: 'error' }]);
  });
});
