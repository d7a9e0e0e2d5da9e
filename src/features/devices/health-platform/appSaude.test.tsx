import { signOut } from '@/core/session';
import { storage } from '@/platform/storage';
import { act, backend, open, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { giveBothToMarina, openContract } from '../testContract';
import { CardIot } from './CardIot';
import { ConexaoSaude } from './ConexaoSaude';
import { ConfiguracoesAppSaude } from './ConfiguracoesAppSaude';
import { connectAppSaude, fetchSaude } from './connection';
import { askDevicePermissions } from './permissions';

const JOAO = 502;

const isTicked = (checked: boolean) =>
  waitFor(() => expect(screen.getByRole('checkbox', { checked })).toBeVisible());

const HOME = ['ben_zl_health_connect_home', 'ben_zl_apple_health_home', 'ben_zl_medicoes'];
const SYNC = ['ben_zl_health_connect', 'ben_zl_apple_health'];

const mayConnectOnHome = () => backend.change(JOAO, { authorities: [...HOME, ...SYNC] });

it('connects and disconnects in the settings, and forgets it at the sign-out', async () => {
  await renderApp(<ConfiguracoesAppSaude />, { as: 'joao' });
  await isTicked(false);
  await press('Conectar');
  await isTicked(true);
  expect(toasts()).toEqual(['Conectado com sucesso']);

  await press('Conectado');
  await isTicked(false);
  expect(toasts()).toContain('Desconectado com sucesso');
  expect(await storage.keys()).toContain('@zelora:googlefit-medicoes');

  await act(signOut);
  await waitFor(async () => expect((await storage.keys()).join()).not.toContain('googlefit'));
});

it.each([
  ['status', 'update', /^Instale ou atualize/, 'Abrir loja', 'links.open'],
  ['granted', [], /^Permita o acesso/, 'Abrir configurações', 'healthConnect.openSettings'],
])('leads to what is missing when %s answers %j', async (question, answer, told, way, opened) => {
  phone.answer(`healthConnect.${question}`, answer);
  await renderApp(<ConfiguracoesAppSaude />, { as: 'joao' });
  for (const choice of ['Agora não', way]) {
    await press('Conectar');
    await screen.findByText(told);
    expect(phone.calls(opened)).toEqual([]);
    await press(choice);
  }
  await waitFor(() => expect(phone.calls(opened)).toHaveLength(1));
  await isTicked(false);
  expect(toasts()).toEqual([]);
});

const comeBack = () => act(async () => phone.emit('appEvents.onState', 'active'));

it('is offered again once the phone lets nothing be read, not while it can tell nothing', async () => {
  mayConnectOnHome();
  await renderApp(<ConexaoSaude />, { as: 'joao' });
  await press('Conectar');
  await waitFor(() => expect(screen.queryByText('Conectar')).toBeNull());

  phone.answer('healthConnect.granted', []);
  phone.answer('healthConnect.status', 'update');
  await comeBack();
  phone.fail('healthConnect.status', 'timeout');
  await comeBack();
  expect(screen.queryByText('Conectar')).toBeNull();
  phone.answer('healthConnect.status', 'available');
  await comeBack();
  await isTicked(false);
});

it('says in the settings what the member has changed on the phone meanwhile', async () => {
  await renderApp(<ConfiguracoesAppSaude />, { as: 'joao' });
  await press('Conectar');
  await isTicked(true);
  phone.answer('healthConnect.granted', [{ accessType: 'read', recordType: 'Distance' }]);
  await comeBack();
  await isTicked(false);
});

it("keeps the phone's own words to itself", async () => {
  phone.fail('healthConnect.request', 'failed', 'SecurityException token=abc');
  await renderApp(<ConfiguracoesAppSaude />, { as: 'joao' });
  await press('Conectar');
  await waitFor(() => expect(toasts()).toEqual(['Ocorreu um erro no vínculo da conta']));
});

it('is offered on the home until it is connected; an iPhone first hears what may be read', async () => {
  phone.os = 'ios';
  phone.hang('healthKit.request');
  mayConnectOnHome();
  await renderApp(<ConexaoSaude />, { as: 'joao' });
  await press('Conectar');
  await waitFor(() => expect(phone.calls('healthKit.request')).toHaveLength(1));
  expect(await storage.keys()).not.toContain('@zelora:healthkit');

  await act(async () => phone.release('healthKit.request'));
  await waitFor(() => expect(screen.queryByText('Apple Health')).toBeNull());
  expect(toasts()).toEqual(['Conectado com sucesso']);
});

it('is offered on the home only where its readings may come', async () => {
  backend.change(JOAO, { authorities: HOME });
  await renderApp(<ConexaoSaude />, { as: 'joao' });
  expect(screen.queryByText('Conectar')).toBeNull();
});

it('brings in what is there as soon as it is connected above the measurements', async () => {
  await renderApp(<CardIot />, { as: 'joao' });
  await press('Trazer dados do Conexão Saúde Google');
  await press('Conectar');
  await waitFor(() => expect(backend.log.at(-1)?.path).toMatch(/health-connect\/agora$/));
  expect(screen.queryByText(/^Trazer dados/)).toBeNull();
  const weights = backend.log.find(({ path }) => path.endsWith('health-connect/peso'));
  expect(weights?.body).toContainEqual(expect.objectContaining({ weight: { inKilograms: 78.4 } }));
});

describe.each([
  ['android', '@zelora:googlefit', 'healthConnect.status', 'missing'],
  ['ios', '@zelora:healthkit', 'healthKit.available', false],
] as const)('on %s, of several contracts', (os, key, question, refusal) => {
  const RUI = 777;
  const offers = async () => {
    await open('Medicoes');
    await screen.findByText('Registro de medidas');
    const isOffered = screen.queryByText(/^Trazer dados/) !== null;
    await open('Perfil');
    await screen.findByText('Configuração de conta');
    return [isOffered, screen.queryByText('Aplicativo de saúde') !== null];
  };

  it("another person's gets nothing, and what was left there counts as none", async () => {
    phone.os = os;
    await renderApp('Perfil', { as: 'marina' });
    expect(await offers()).toEqual([true, true]);
    await openContract('222');
    expect(await offers()).toEqual([false, false]);
    await open('AplicativoSaude');
    await press('Conectar');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/de quem entrou/)]));

    await storage.set(key, String(RUI));
    await storage.set(`${key}-medicoes`, String(RUI));
    await act(fetchSaude);
    expect(backend.log.filter(({ path }) => /health-connect|apple-health/.test(path))).toEqual([]);
    await openContract('111');
    expect(await offers()).toEqual([true, true]);
  });

  it('a second one of the same person takes over in the settings', async () => {
    phone.os = os;
    giveBothToMarina();
    await renderApp('Perfil', { as: 'marina' });
    await act(connectAppSaude);
    await openContract('222');
    expect(await offers()).toEqual([false, true]);
    await open('AplicativoSaude');
    await isTicked(false);
    phone.answer(question, refusal, 1);
    await press('Conectar');
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect(await storage.get(key)).toBe('501');
    await press('Conectar');
    await isTicked(true);
    expect(await storage.get(key)).toBe(String(RUI));
  });
});

it('asks for what devices need once on a phone, also after a sign-out', async () => {
  await renderApp(<CardIot />, { as: 'joao' });
  await askDevicePermissions();
  await act(signOut);
  await askDevicePermissions();
  expect(phone.calls('permissions.requestAndroid')).toHaveLength(1);
});
