import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { say } from '@/core/say';
import { phone } from '@/platform/phone';
import { back } from '@/testing/member';
import { WithStore } from '@/testing/WithStore';
import { Text } from '../Text';
import { Button } from './Button';
import { Modal } from './Modal';
import { ModalBottom } from './ModalBottom';

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 24, left: 0, right: 0, bottom: 16 },
};

test('the next modal opens once the one before has gone, with its last content', async () => {
  const events: string[] = [];
  const screenWith = (open: 'first' | 'second') => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Modal name="Janela" isVisible={open === 'second'}>
        <Text>segunda</Text>
      </Modal>
      <Modal
        name="Janela"
        isVisible={open === 'first'}
        modalProps={{
          onModalHide: () => events.push(screen.queryByText('segunda') ? 'too late' : 'gone'),
        }}
      >
        <Text>{open === 'first' ? 'primeira' : 'sem dados'}</Text>
      </Modal>
    </SafeAreaProvider>
  );
  const { rerender } = render(screenWith('first'), { wrapper: WithStore });

  rerender(screenWith('second'));
  expect(screen.getByText('primeira')).toBeOnTheScreen();
  expect(screen.queryByText('segunda')).toBeNull();

  await waitFor(() => expect(screen.getByText('segunda')).toBeOnTheScreen());
  expect(screen.queryByText('primeira')).toBeNull();
  expect(events).toEqual(['gone']);
});

test("shows toasts, since it hides the app's own", () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Modal name="Janela" isVisible />
    </SafeAreaProvider>,
    { wrapper: WithStore },
  );
  act(() => void say('error', 'Sem conexão'));
  expect(screen.getByText('Sem conexão')).toBeOnTheScreen();
});

test('stays open while one of its buttons sends, however it would be closed, and looks so', async () => {
  const close = jest.fn();
  const sheet = (isSending: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ModalBottom
        footerShowCloseButton
        footerTitle="VOLTAR"
        modal={{ isVisible: true, onBackdropPress: close }}
      >
        <Button label="Excluir" loading={isSending} type="red" />
        <Button disabled={isSending} label="Cancelar" type="cancel" />
      </ModalBottom>
    </SafeAreaProvider>
  );
  async function closeInEveryWay() {
    fireEvent.press(screen.getByTestId('backdrop'));
    fireEvent.press(screen.getByLabelText('Fechar'));
    fireEvent.press(screen.getByText('VOLTAR'));
    await back();
  }
  const faded = () =>
    screen
      .UNSAFE_getAllByType(TouchableOpacity)
      .filter(({ props }) => StyleSheet.flatten(props.style)?.opacity < 1)
      .map(({ props }) => props.accessibilityLabel);
  const { rerender } = render(sheet(true), { wrapper: WithStore });
  await closeInEveryWay();
  expect(close).not.toHaveBeenCalled();
  expect(faded()).toEqual(['Fechar', 'Cancelar']);

  rerender(sheet(false));
  await closeInEveryWay();
  expect(close).toHaveBeenCalledTimes(4);
});

test('takes no tap that was meant for what lay there before, and closes for an impatient one in time', async () => {
  const shields = () => screen.queryAllByTestId('shield');
  const advance = (ms: number) => act(async () => phone.clock.advance(ms));
  const close = jest.fn();
  const pressBack = () => act(async () => void phone.emit('appEvents.onBack'));
  const sheetBeneath = (isChoosing: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Modal name="Folha" isVisible onBackdropPress={close} type="bottom">
        <Modal name="Rodas" isVisible={isChoosing} type="bottom">
          <Text>Selecionar</Text>
        </Modal>
      </Modal>
    </SafeAreaProvider>
  );
  phone.clock.pause();
  const { rerender } = render(sheetBeneath(false), { wrapper: WithStore });
  for (const wait of [0, 700]) {
    await advance(wait);
    expect(shields()).not.toEqual([]);
    for (const shield of shields()) fireEvent(shield, 'touchStart');
    await pressBack();
  }
  expect(close).not.toHaveBeenCalled();
  await advance(400);
  expect(shields()).toEqual([]);
  await pressBack();
  expect(close).toHaveBeenCalledTimes(1);

  rerender(sheetBeneath(true));
  await advance(1000);
  rerender(sheetBeneath(false));
  await waitFor(() => expect(screen.queryByText('Selecionar')).toBeNull());
  expect(shields()).toHaveLength(1);
  await advance(400);
  expect(shields()).toEqual([]);
});
