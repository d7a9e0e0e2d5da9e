import { type ReactNode, useState } from 'react';
import { Button, Text } from 'react-native';
import { say } from '@/core/say';
import * as session from '@/core/session/flows';
import { getState } from '@/core/store';
import * as cardOfHome from '@/features/card/home/CardWithButtons';
import * as header from '@/features/home/components/HomeHeader';
import * as sheet from '@/features/profile/contracts/ContractSheet';
import { ModalSelecionarContrato } from '@/features/profile/contracts/ModalSelecionarContrato';
import { appEvents } from '@/platform/appEvents';
import { crashReports } from '@/platform/crashReports';
import { act, advance, isAt, press, renderApp, screen } from '@/testing';
import { Boundary } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import { Page } from './Page';

const NO_SIGNAL = Object.assign(new Error('No script'), { name: 'AsyncRequireError' });
const OURS = new TypeError('Cannot read properties of null');

const fail = (): never => {
  throw OURS;
};

const Loaded = () => <Text>Carteira</Text>;

/** A component whose code comes at the second try. */
const afterFailing = (error: Error) =>
  lazyComponent(jest.fn().mockRejectedValueOnce(error).mockResolvedValue({ Loaded }), 'Loaded');

beforeEach(() => {
  // React reports what a boundary catches.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(crashReports, 'error');
});
afterEach(() => jest.restoreAllMocks());

it.each([
  [NO_SIGNAL, /Verifique sua conexão/, []],
  [OURS, /erro no aplicativo/, [[OURS]]],
])('says why a page failed, and loads it again: %s', async (error, explanation, reports) => {
  const Screen = afterFailing(error);
  await renderApp(
    <Page>
      <Screen />
    </Page>,
  );
  expect(await screen.findByText(explanation)).toBeVisible();
  expect(jest.mocked(crashReports.error).mock.calls).toEqual(reports);

  await press('Tentar novamente');
  expect(await screen.findByText('Carteira')).toBeVisible();
});

it('leads back from a broken page', async () => {
  const Broken = fail;
  await renderApp(
    <Page>
      <Broken />
    </Page>,
    { as: 'marina' },
  );
  await press('Voltar');
  await isAt('Before');
});

it('shows the home although what follows the member fails', async () => {
  jest.spyOn(session, 'useLogin').mockImplementation(fail);
  await renderApp(undefined, { as: 'marina' });
  expect(await screen.findByText('Financeiro')).toBeVisible();
  expect(crashReports.error).toHaveBeenCalledWith(OURS);
});

it('says that the cards of the home are broken, keeps the rest, and draws them again', async () => {
  const broken = jest.spyOn(cardOfHome, 'CardWithButtons').mockImplementation(fail);
  await renderApp(undefined, { as: 'marina' });
  await screen.findByText(/Não foi possível mostrar o seu cartão/);
  expect(await screen.findByText('Financeiro')).toBeVisible();
  broken.mockRestore();
  await press('Tentar novamente');
  expect(await screen.findByText(/Gerar token/i)).toBeVisible();
});

it('signs out of a broken home', async () => {
  jest.spyOn(header, 'HomeHeader').mockImplementation(fail);
  await renderApp(undefined, { as: 'marina' });
  await press('Sair da conta');
  await isAt('Login');
});

it('signs out of an app that cannot be drawn, without the splash over it', async () => {
  jest.spyOn(appEvents, 'hideSplash');
  jest
    .spyOn(session, 'useFluxoDesbloqueio')
    .mockImplementation(() => (getState().auth.isAuthenticated ? fail() : false));
  await renderApp(undefined, { as: 'marina' });
  expect(appEvents.hideSplash).toHaveBeenCalled();
  await press('Sair da conta');
  expect(await screen.findByText('Criar nova conta')).toBeVisible();
});

it('shows the next toast after a broken one', async () => {
  await renderApp(<Loaded />);
  await act(async () => void say('unknown' as 'error', 'Primeiro'));
  await act(async () => void say('success', 'Segundo'));
  expect(await screen.findByText('Segundo')).toBeOnTheScreen();
  expect(screen.getByText('Carteira')).toBeVisible();
  expect(crashReports.error).toHaveBeenCalled();
});

it('asks again by itself for the code of a part that nobody pressed for', async () => {
  const Part = afterFailing(NO_SIGNAL);
  await renderApp(
    <Boundary>
      <Part />
    </Boundary>,
  );
  expect(screen.queryByText('Carteira')).toBeNull();
  await advance(5000);
  expect(await screen.findByText('Carteira')).toBeVisible();
});

it('does not hold a failed loading ahead against a component', async () => {
  const Part = afterFailing(NO_SIGNAL);
  Part.preload();
  await renderApp(
    <Page>
      <Part />
    </Page>,
  );
  expect(await screen.findByText('Carteira')).toBeVisible();
});

it('loads ahead also what is loaded by itself in another feature', async () => {
  const load = jest.fn().mockResolvedValue({ Loaded });
  const Part = lazyComponent(async () => ({ Theirs: lazyComponent(load, 'Loaded') }), 'Theirs');
  await Part.preload();
  expect(load).toHaveBeenCalled();
});

function Door({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Button onPress={() => setOpen(!isOpen)} title="Porta" />
      {isOpen && <Page>{children}</Page>}
    </>
  );
}

it('tries anew for a member who left before the code had failed to come', async () => {
  let end = (_: Error) => {};
  const underWay = new Promise((_, reject) => {
    end = reject;
  });
  const load = jest.fn().mockReturnValueOnce(underWay).mockResolvedValue({ Loaded });
  const Part = lazyComponent(load, 'Loaded');
  await renderApp(
    <Door>
      <Part />
    </Door>,
  );
  await press('Porta');
  await act(async () => end(NO_SIGNAL));
  await advance(1000);
  await press('Porta');
  expect(await screen.findByText('Carteira')).toBeVisible();
});

function Owner() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button onPress={() => setVisible(true)} title="Trocar" />
      <ModalSelecionarContrato eventName="" onCancel={() => setVisible(false)} visible={visible} />
    </>
  );
}

it('says that a dialog could not be opened, and opens it at the next press', async () => {
  let isBroken = true;
  jest.spyOn(sheet, 'ContractSheet').mockImplementation(() => (isBroken ? fail() : <Loaded />));
  await renderApp(<Owner />);
  await press('Trocar');
  expect(await screen.findByText(/Não foi possível abrir/)).toBeOnTheScreen();

  isBroken = false;
  await press('Trocar');
  expect(await screen.findByText('Carteira')).toBeVisible();
});
