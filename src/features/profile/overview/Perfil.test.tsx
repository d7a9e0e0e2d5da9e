import { memberToken } from '@/core/session';
import { backend, currentRoute, isAt, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { rests } from '../testSwitches';
import { nomesDoContrato } from './nomesDoContrato';

const MARINA = 501;
const DEPENDANTS = 'Dependentes podem ver os cartões dos outros dependentes';
const SETTINGS = '/beneficiario/app/v1/configuracoes';

const open = (as = 'marina') => renderApp('Perfil', { as });
const saved = () => backend.log.filter(({ path }) => path === SETTINGS).map(({ body }) => body);
const refuse = (method: string, path: string, times = 1) =>
  backend.answer({
    method,
    path,
    times,
    status: 400,
    body: { errorCode: 'BEN-1', errorMessage: 'Não pode.' },
  });

it('names who is on the contract, in the order of their cards', () => {
  const own = { numero: '2', nome: 'MARINA', contrato: 'A' };
  const cartoes = [
    { numero: '1', nome: 'RUI PRADO', contrato: 'A' },
    own,
    { numero: '3', nome: 'HELENA', contrato: 'B' },
    { numero: '4', nome: 'JOÃO PRADO', nomeSocial: 'JOANA PRADO', contrato: 'A' },
  ];
  expect(nomesDoContrato(own, { cartoes })).toBe('Rui, Você e Joana estão nesse contrato');
  expect(nomesDoContrato(own, { cartoes: [own] })).toBe('Você está nesse contrato');
  const listed = { contrato: 'A', nomesVinculados: ['Marina', 'RUI PRADO', 'João Prado', 'LIA'] };
  expect(nomesDoContrato(own, { cartoes }, [listed])).toBe(
    'Rui, Você, Joana e Lia estão nesse contrato',
  );
  const unnamed = [...cartoes, own].map(({ contrato: _, ...card }) => card).slice(2);
  expect(nomesDoContrato({ numero: '2', nome: 'MARINA' }, { cartoes: unnamed })).toBe(
    'Você está nesse contrato',
  );
});

it.each([
  ['a member', {}, true],
  ['a visitor', { visitante: true }, false],
  ['who only pays', { usuario: { respFinanceiro: true } }, false],
])('offers access and notifications to %s', async (_, record, isOffered) => {
  backend.change(MARINA, { record });
  await open();
  await screen.findByText('Configuração de conta');
  expect(screen.queryAllByText(/^(Permitir acesso às informações|Notificações)$/)).toHaveLength(
    isOffered ? 2 : 0,
  );
});

it('offers the support only together with the contact', async () => {
  backend.change(MARINA, { authorities: ['suporte'] });
  await open();
  await screen.findByText('Dicas sobre o aplicativo');
  expect(screen.queryByText(/Suporte do aplicativo|Avalie o aplicativo/)).toBeNull();
});

it('opens the support without a failure', async () => {
  await open();
  await press('Suporte do aplicativo');
  await isAt('Suporte');
  expect(currentRoute().params).toEqual({ error: null, errorString: '' });
});

describe("the dependants' access", () => {
  it('goes on under the term, and off without it', async () => {
    await open();
    await press(DEPENDANTS);
    // The switch stands on already: a second quick press takes nothing back.
    await press(DEPENDANTS);
    await press('Cancelar');
    await rests(DEPENDANTS, false);
    await press(DEPENDANTS);
    await press('Aceitar');
    await rests(DEPENDANTS, true);
    await press(DEPENDANTS);
    await rests(DEPENDANTS, false);

    const configuracao = 'ACESSO_DEPENDENTE';
    expect(saved()).toEqual([true, false].map((valor) => ({ configuracao, valor })));
    expect(toasts()).toEqual(['Alterado com sucesso.']);
  });

  it('goes back without a term, and when it is not saved', async () => {
    refuse('GET', '/singular/app/v1/termo-consentimento/permissao-acesso-titular', 2);
    refuse('POST', SETTINGS);
    await open();
    await press(DEPENDANTS);
    await rests(DEPENDANTS, false);
    expect(screen.queryByText('Aceitar')).toBeNull();

    await press(DEPENDANTS);
    await press('Aceitar');
    await rests(DEPENDANTS, false);
    expect(toasts()).toEqual(['Não pode.']);
  });
});

describe('the pilot of the facial check', () => {
  const PILOT = 'Positivação facial';

  it('is joined with a renewed token, and stays so in the record that follows it', async () => {
    await open('fabio');
    const token = memberToken();
    await press(PILOT);
    // The phone is registered anew once the record is there.
    const registrations = () => backend.log.filter(({ path }) => path.endsWith('/onesignal'));
    await waitFor(() => expect(registrations()).toHaveLength(2));
    await rests(PILOT, true);
    expect(memberToken()).not.toBe(token);
    expect(toasts()).toEqual(['Configuração salva com sucesso.']);
  });

  it.each([
    [
      'PUT',
      '/beneficiario/app/v1/positivacao/trocar-adesao-piloto',
      false,
      ['Não pode.', 'Não foi possível salvar sua prefeeência, tente novamente.'],
    ],
    ['POST', '/jwt/oauth/token', true, []],
  ])('shows what the back end holds when %s %s fails', async (method, path, isOn, told) => {
    await open('fabio');
    refuse(method, path);
    await press(PILOT);
    await rests(PILOT, isOn);
    expect(toasts()).toEqual(told);
  });
});
