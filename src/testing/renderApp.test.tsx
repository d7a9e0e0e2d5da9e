import { useState } from 'react';
import { Text } from 'react-native';
import { apiClient } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { sockets } from '@/platform/sockets';
import { act, backend, currentRoute, phone, press, renderApp, screen, waitFor } from '@/testing';
import { MenuItemSwitch } from '@/ui/kit/MenuItemSwitch';

function Greeting() {
  const { usuario } = useAppSelector(({ beneficiario }) => beneficiario);
  const { hora } = useParams<{ Greeting: { hora: string } }, 'Greeting'>();
  const navigation = useNavigation();
  return (
    <Text onPress={() => navigation.goBack()}>
      {hora}, {usuario?.nome}
    </Text>
  );
}

function Reminder() {
  const [isOn, setOn] = useState(false);
  return <MenuItemSwitch label="Lembrete" onChange={setOn} value={isOn} />;
}

it('draws a screen for a signed-in member', async () => {
  await renderApp(<Greeting />, { as: 'marina', params: { hora: 'Bom dia' } });
  await press('Bom dia, Marina Souza Prado');
  expect(currentRoute().name).toBe('Before');
});

it('opens the app where everybody begins', async () => {
  await renderApp();
  expect(await screen.findByText('Criar nova conta')).toBeVisible();
  expect(currentRoute().name).toBe('Login');
});

it('says what is in view where something is not found, without the home beneath', async () => {
  await renderApp('Perfil', { as: 'marina' });
  await screen.findByText('Sair do aplicativo');
  const search = () => screen.getByText('Nowhere');
  expect(search).toThrow(/Sair do aplicativo/);
  expect(search).not.toThrow(/Olá|home isn't drawn/);
});

it('presses a switch of the system', async () => {
  await renderApp(<Reminder />);
  for (const isOn of [true, false]) {
    await press('Lembrete');
    expect(screen.getByLabelText('Lembrete')).toHaveProp('value', isOn);
  }
});

it('reaches no back end without a signal', async () => {
  await renderApp(<Text>Pronto</Text>, { as: 'marina' });
  const load = () => act(() => apiClient.list('/beneficiario/app/v1/contratos'));
  const calls = backend.log.length;
  phone.set({ online: false });
  expect(await load()).toMatchObject({ ok: false });
  expect(backend.log).toHaveLength(calls);
  phone.set({ online: true });
  expect(await load()).toMatchObject({ ok: true });
});

it('breaks a chat with the signal, and opens none without it', async () => {
  const heard: string[] = [];
  const talk = (name: string) =>
    sockets.open('ws://localhost/sockets/zelora/chat/0100/C1', {
      onOpen: () => heard.push(`${name} opens`),
      onClose: () => heard.push(`${name} ends`),
    });
  talk('first');
  await waitFor(() => expect(heard).toEqual(['first opens']));
  phone.set({ online: false });
  talk('second');
  await waitFor(() => expect(heard).toEqual(['first opens', 'first ends', 'second ends']));
});
