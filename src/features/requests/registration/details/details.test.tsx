import { HOUR } from '@/core/util/durations';
import {
  away,
  back,
  backend,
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

const A = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';
const CANCELLED = 'A solicitação de atualização cadastral foi cancelada';

const JORGE = '01000000005640000';

const ana = { numero: '1', nome: 'ANA', titular: true, editavel: true };

const asked = () => backend.log.filter(({ path }) => path === A).length;

/** Opens the list with one record, and taps it. */
async function openRecord(record: object, as = 'marina') {
  await renderApp(undefined, { as });
  backend.answer({ method: 'GET', path: A, body: [{ ...ana, ...record }], times: 9 });
  await open('AlteracaoCadastral');
  await press('Ana');
}

it('offers a second try for records that could not be loaded', async () => {
  await renderApp(undefined, { as: 'marina' });
  backend.answer({ method: 'GET', path: A, status: 500 });
  await open('AlteracaoCadastral');
  await isAt('Suporte');
  await press('Voltar');
  await press('Tentar novamente');
  expect(await screen.findByText('Marina Souza Prado')).toBeVisible();
});

it.each([
  [{}, 'SolicitarAlteracao'],
  [{ situacao: 2 }, 'SolicitarAlteracao'],
  [{ editavel: false }, 'DetalheCadastro'],
  [{ editavel: null }, 'DetalheCadastro'],
  [{ validarCadastro: true }, 'DetalheCadastro'],
  [{ situacao: 1 }, 'DetalheSolicitacao'],
  [{ situacao: 3, obs: 'Falta o CEP' }, 'DetalheSolicitacao'],
  [{ situacao: 3, obs: '' }, 'SolicitarAlteracao'],
])('opens a record with %j at %s', async (record, screenName) => {
  await openRecord(record);
  await isAt(screenName);
});

it('leaves a cancelled request behind where staff examine them', async () => {
  await openRecord({ situacao: 3, obs: 'Falta o CEP' }, 'cadastro');
  await isAt('SolicitarAlteracao');
});

it('shows a rejected request with what the staff wrote, and leads to its correction', async () => {
  const solicitacaoAnalise = {
    idSolicitacao: 901,
    protocolo: 'P-901',
    dataAtualizacao: '2025-03-06T14:30:00-03:00',
    motivoRejeicao: 'Foto ilegível',
  };
  const record = { situacao: 5, situacaoDesc: 'Devolvida', dataSolicitacao: '20250305', obs: 'x' };
  await openRecord({ ...record, solicitacaoAnalise }, 'cadastro');
  for (const text of [
    'Devolvida',
    'Data da solicitação: 05/03/2025',
    'Atualizado em: 06/03/2025 às 14:30',
    'Protocolo: P-901',
    'Motivo da reprovação: Foto ilegível',
  ])
    expect(await screen.findByText(text)).toBeVisible();
  await press('Corrigir alteração');
  await isAt('CorrigirCadastro');
  expect(currentRoute().params).toMatchObject({ solicitacaoAnalise, nome: 'ANA' });
});

it('takes the documents of a request that was left without them', async () => {
  await renderApp('AlteracaoCadastral', { as: 'cadastro' });
  await press('Lívia Moura');
  await type('Nome da mãe', 'ANA MOURA');
  await press('Solicitar alteração');
  await isAt('AnexarDocumentos');
  await back();
  await press('Sim, sair');
  await screen.findByText('Solicitada');
  await press('Lívia Moura');
  await press('Enviar documentos');
  await isAt('AnexarDocumentos');
  phone.answer('alerts.choose', 1);
  await press(/^RG ou CNH/);
  await press('RG');
  await waitFor(() => expect(screen.queryByText(/^Escolha o documento/)).toBeNull());
  phone.answer('alerts.show', 1);
  await press('Continuar');
  await press('Ok');
  await isAt('AlteracaoCadastral');
  await press('Lívia Moura');
  await screen.findByText('Cancelar solicitação');
  expect(screen.queryByText('Enviar documentos')).toBeNull();
});

it('reads days and moments that are written as numbers', async () => {
  const dataAtualizacao = Date.parse('2025-03-06T14:30:00-03:00');
  await openRecord({ situacao: 1, dataSolicitacao: 20250305, dataAtualizacao });
  await screen.findByText('Data da solicitação: 05/03/2025');
  await screen.findByText('Atualizado em: 06/03/2025 às 14:30');
});

it('does not cancel a request that has taken the place of the one asked about', async () => {
  const request = (atendimento: string) => ({ ...ana, situacao: 1, atendimento });
  backend.answer({ method: 'GET', path: A, body: [request('7')] });
  backend.answer({ method: 'GET', path: A, body: [request('8')], times: 9 });
  await renderApp('AlteracaoCadastral', { as: 'marina' });
  await press('Ana');
  await press('Cancelar solicitação');
  await away(2 * HOUR);
  await screen.findByText('Protocolo: 8');
  await press('Sim');
  await waitFor(() => expect(toasts()).toEqual(['Esta solicitação mudou. Confira-a novamente.']));
  expect(backend.log.filter(({ path }) => path.includes('cancelar'))).toEqual([]);
});

it('offers only what can be done about a request', async () => {
  const request = { situacao: 5, atendimento: '7', reenviarAnexo: false, obs: 'Não confere' };
  await openRecord({ ...request, dataAtualizacao: '2025-03-06' });
  await screen.findByText('Motivo da reprovação: Não confere');
  expect(screen.getByText('Atualizado em: 06/03/2025')).toBeVisible();
  expect(screen.queryByText('Reenviar anexo')).toBeNull();
});

it('never puts one person in the place of another where their records have no number', async () => {
  const { numero: _, ...nobody } = ana;
  const body = [nobody, { ...nobody, nome: 'RUI' }];
  backend.answer({ method: 'GET', path: A, body, times: 9 });
  await renderApp('AlteracaoCadastral', { as: 'marina' });
  await press('Rui');
  await screen.findByDisplayValue('RUI');
  await away(2 * HOUR);
  await waitFor(() => expect(asked()).toBe(2));
  expect(screen.getByDisplayValue('RUI')).toBeVisible();
});

it.each([
  ['marina', false],
  ['cadastro', true],
])("shows %s the data, and a dependant's address: %p", async (as, showsAddress) => {
  const record = {
    validarCadastro: true,
    titular: false,
    nascimento: '19850201',
    cpf: '12345678909',
    enderecos: [{ id: 7, tipoEnderecoDesc: 'Residencial', endereco: 'RUA A', numero: '10' }],
  };
  await openRecord(record, as);
  expect(await screen.findByText('Data de nascimento: 01/02/1985')).toBeVisible();
  expect(screen.getByText('CPF: 123.456.789-09')).toBeVisible();
  expect(screen.queryByText('Endereço: RUA A, 10') !== null).toBe(showsAddress);
});

it.each([
  ['confirmed', 'marina', 'João Prado', 'Nova solicitação', 'SOUZA PRADO'],
  ['corrected', 'cadastro', 'Téo Moura', 'Corrigir alteração', 'ANA PRADO'],
])('shows data to be %s as another phone has changed them', async (...row) => {
  const [, as, name, next, mother] = row;
  const find = (end: string) => {
    const text = new RegExp(`${end}$`);
    return screen.queryByText(text) ?? screen.queryByDisplayValue(text);
  };
  await renderApp('AlteracaoCadastral', { as });
  await press(name);
  await press(next);
  await waitFor(() => expect(find(mother)).toBeVisible());
  backend.rewrite = (answer) => JSON.parse(JSON.stringify(answer).replaceAll(mother, 'INES LIMA'));
  await away(2 * HOUR);
  await waitFor(() => expect(find('INES LIMA')).toBeVisible());
});

describe('the question whether the data still hold', () => {
  it('is answered with yes, or leads to a change', async () => {
    await renderApp('AlteracaoCadastral', { as: 'marina' });
    await press('João Prado');
    await press('Nova solicitação');
    await press('Não, desejo solicitar alteração');
    await isAt('SolicitarAlteracao');
    await press('Voltar');
    await press('Sim, confirmar dados');
    await screen.findByText('Dados confirmados');
    await press('Ok');
    await isAt('AlteracaoCadastral');
  });

  it('stays open after a refusal', async () => {
    const path = '/beneficiario/app/v2/beneficiarios/{cartao}/verificacao-cadastral';
    backend.answer({ method: 'POST', path, body: { erro: true, situacaoDesc: 'CPF inválido' } });
    await openRecord({ validarCadastro: true });
    await press('Sim, confirmar dados');
    await waitFor(() => expect(toasts()).toEqual(['CPF inválido']));
    expect(screen.getByText('Sim, confirmar dados')).toBeVisible();
  });

  it('is put again where the data are no longer those that were read', async () => {
    const find = (text: RegExp) => screen.findByText(text);
    const confirmed = () => backend.log.filter(({ path }) => path.includes('verificacao')).length;
    await renderApp('AlteracaoCadastral', { as: 'marina' });
    await press('João Prado');
    await press('Nova solicitação');
    await find(/SOUZA PRADO$/);
    backend.rewrite = (answer) =>
      JSON.parse(JSON.stringify(answer).replaceAll('SOUZA P', 'INES P'));
    // Asked for at the return to the app, by the press, and at the return from the support page.
    backend.answer({ method: 'GET', path: A, status: 500, times: 3 });
    await away(2 * HOUR);
    await find(/^Não foi possível atualizar/);
    await press('Sim, confirmar dados');
    await isAt('Suporte');
    await back();
    await press('Sim, confirmar dados');
    await find(/INES PRADO$/);
    expect(toasts()).toEqual(['Estes dados mudaram. Confira-os novamente.']);
    expect(confirmed()).toBe(0);
    await press('Sim, confirmar dados');
    await find(/^Dados confirmados$/);
    expect(confirmed()).toBe(1);
  });

  it('leaves who has gone on meanwhile where they are, whatever becomes of it', async () => {
    await renderApp('AlteracaoCadastral', { as: 'marina' });
    await press('João Prado');
    await press('Nova solicitação');
    backend.answer({ method: 'GET', path: A, status: 500 });
    await away(2 * HOUR);
    await screen.findByText(/^Não foi possível atualizar/);
    const path = '/beneficiario/app/v2/beneficiarios/{cartao}/verificacao-cadastral';
    const body = { errorCode: 'BEN-1', errorMessage: 'Tente depois' };
    backend.answer({ method: 'POST', path, status: 422, body });
    const release = holdAnswers(/alteracao-cadastral$/);
    await press('Sim, confirmar dados');
    await open('PerguntasFrequentes');
    await release();
    const told = ['Tente depois', 'Não foi possível confirmar os seus dados, tente novamente.'];
    await waitFor(() => expect(toasts()).toEqual(told));
    await isAt('PerguntasFrequentes');
  });

  it.each([
    ['as it was', {}],
    ['refused', { status: 403 }],
    ['out of order', { status: 500 }],
    ['without them', { body: [] }],
    ['with others', { body: [{ numero: JORGE, nome: 'JOÃO', validarCadastro: false }] }],
  ])('unblocks a card that waits for it, with the register %s', async (_, register) => {
    await renderApp('DesbloqueioCartao', { as: 'cartaoalteracao' });
    await press('Jorge Freire');
    await press('DESBLOQUEAR');
    await screen.findByText('Sim, confirmar dados');
    backend.answer({ method: 'GET', path: A, ...register, times: 99 });
    await away(2 * HOUR);
    await press('Sim, confirmar dados');
    await press('Ok');
    await screen.findByText('No momento não existem cartões para desbloqueio.');
    expect(toasts()).toEqual(['Cartão desbloqueado']);
  });
});

it('leads from the documents of a change to the list, for the card waits for the staff', async () => {
  phone.answer('alerts.choose', 1);
  phone.answer('alerts.show', 1);
  await renderApp('DesbloqueioCartao', { as: 'cartaoalteracao' });
  await press('Jorge Freire');
  await press('DESBLOQUEAR');
  await press('Não, desejo solicitar alteração');
  await type('Nome da mãe', 'MARIA FREIRE');
  await press('Solicitar alteração');
  await press(/^RG ou CNH/);
  await press('RG');
  await waitFor(() => expect(screen.queryByText(/^Escolha o documento/)).toBeNull());
  await press('Continuar');
  await press('Ok');
  await isAt('AlteracaoCadastral');
  expect(toasts()).toEqual(['Sua solicitação cadastral está em análise.', 'Solicitação enviada']);
});

it('tells who has left that their card was unblocked by the confirmation', async () => {
  await renderApp('DesbloqueioCartao', { as: 'cartaoalteracao' });
  await press('Jorge Freire');
  await press('DESBLOQUEAR');
  const release = holdAnswers(/verificacao-cadastral$/);
  await press('Sim, confirmar dados');
  await back();
  await screen.findByText('CARTÃO BLOQUEADO');
  await release();
  await screen.findByText('No momento não existem cartões para desbloqueio.');
  expect(toasts()).toEqual(['Cartão desbloqueado']);
});

describe('a change whose answer is lost', () => {
  const cancel = async () => {
    await press('Cancelar solicitação');
    await press('Sim');
  };
  const ask = () => press('Solicitar alteração');
  const confirm = async () => {
    await press('Nova solicitação');
    await press('Sim, confirmar dados');
  };

  it.each([
    ['to the staff', 'cadastro', 'Lívia Moura', ask, /alteracao-cadastral$/, /^Protocolo: P-/],
    ['to the register', 'marina', /^Marina/, ask, /automatizado$/, /^Protocolo: \d+$/],
    ['a confirmation', 'marina', 'João Prado', confirm, /verificacao/, 'Dados confirmados'],
    ['a cancellation by staff', 'cadastro', 'Cecília Moura', cancel, /cancelamento$/, CANCELLED],
    ['a cancellation', 'marina', 'Rui Prado', cancel, /cancelar/, CANCELLED],
  ])('counts as the back end shows it: %s', async (_, as, name, go, address, told) => {
    await renderApp('AlteracaoCadastral', { as });
    loseAnswer(address);
    await press(name);
    await go();
    if (told === CANCELLED) await waitFor(() => expect(toasts()).toEqual([told]));
    else expect(await screen.findByText(told)).toBeTruthy();
    expect(toasts()).toEqual(told === CANCELLED ? [told] : []);
  });
});
