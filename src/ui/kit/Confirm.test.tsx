import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone';
import { back } from '@/testing/member';
import { WithStore } from '@/testing/WithStore';
import { Confirm, type ConfirmProps } from './Confirm';

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 24, left: 0, right: 0, bottom: 16 },
};

/** A dialog whose owner hides it when it is cancelled. */
function show(props: Partial<ConfirmProps>) {
  const dialog = (isVisible: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Confirm title="Excluir?" {...props} isVisible={isVisible} onCancel={() => set(false)} />
    </SafeAreaProvider>
  );
  const { rerender } = render(dialog(true), { wrapper: WithStore });
  const set = (isVisible: boolean) => rerender(dialog(isVisible));
  return set;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isGone = () => waitFor(() => expect(screen.queryByText('Excluir?')).toBeNull());

test('confirms once, and only after the dialog has gone', async () => {
  const onConfirm = jest.fn(() => expect(screen.queryByText('Excluir?')).toBeNull());
  const set = show({ confirmOnHide: true, onConfirm });

  press('Ok');
  expect(onConfirm).not.toHaveBeenCalled();
  await isGone();
  expect(onConfirm).toHaveBeenCalledTimes(1);

  act(() => set(true));
  await back();
  await isGone();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('every way out waits for the action, and works again after one that failed', async () => {
  let fail = () => {};
  const onConfirm = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('sem rede'));
      }),
  );
  phone.answer('crashReports.error', () => undefined);
  show({ onConfirm });

  press('Ok');
  press('Ok');
  press('Cancelar');
  await back();
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Excluir?')).toBeOnTheScreen();

  await act(async () => fail());
  expect(phone.calls('crashReports.error')).toHaveLength(1);
  press('Cancelar');
  await isGone();
});

test('a dialog that must be answered stays when the back key is pressed', async () => {
  show({ modal: { dismissible: false } });
  await back();
  fireEvent.press(screen.getByTestId('backdrop'));
  await act(() => clock.sleep(400));
  expect(screen.getByText('Excluir?')).toBeOnTheScreen();
});
