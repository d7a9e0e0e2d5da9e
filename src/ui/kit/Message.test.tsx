import { useState } from 'react';
import { Text } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { act, currentRoute, fireEvent, isAt, press, renderApp, screen } from '@/testing';
import { Message } from './Message';

function Sent() {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Text onPress={() => navigation.goBack()}>leave</Text>
      <Message
        isVisible={isOpen}
        next={() => navigation.navigate('Perfil')}
        onClose={() => setOpen(false)}
        title="Pedido enviado"
      />
    </>
  );
}

const open = () => renderApp(<Sent />, { as: 'marina', routes: ['Perfil'] });

it.each([
  ['its button', () => press('Ok')],
  ['the backdrop', () => act(async () => fireEvent.press(screen.getByTestId('backdrop')))],
])('is followed by the same, closed by %s', async (_, close) => {
  await open();
  await screen.findByText('Pedido enviado');
  await close();
  expect(currentRoute().name).toBe('Screen');
  await isAt('Perfil');
});

it('takes nobody along who has left meanwhile', async () => {
  await open();
  await press('Ok');
  await press('leave');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(currentRoute().name).toBe('Before');
});
