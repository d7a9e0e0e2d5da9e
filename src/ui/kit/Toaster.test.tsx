import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store';
import { toast } from '@/core/slices';
import { phone } from '@/platform/phone';
import { Toaster } from './Toaster';

const store = createStore([]);
const say = (message: string) => act(() => void store.dispatch(toast({ message, type: 'info' })));
const wait = (ms: number) => act(() => phone.clock.advance(ms));
const shown = () => screen.queryAllByText(/^aviso/).map((text) => text.props.children);

beforeEach(() => phone.clock.pause());
afterEach(() => phone.clock.run());

test('each message has its own time, whatever becomes of the ones before it', async () => {
  // Two messages were waiting when the app stopped: they show for their whole time.
  store.dispatch(toast({ message: 'aviso 1', type: 'success' }));
  store.dispatch(toast({ message: 'aviso 2', type: 'error' }));
  render(<Toaster />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  await wait(1000);
  say('aviso 3');
  expect(shown()).toEqual(['aviso 1', 'aviso 2', 'aviso 3']);

  fireEvent.press(screen.getAllByRole('button', { name: 'Fechar' })[0] as never);
  await wait(199);
  expect(shown()).toEqual(['aviso 1', 'aviso 2', 'aviso 3']);
  await wait(1);
  expect(shown()).toEqual(['aviso 2', 'aviso 3']);

  await wait(4000);
  expect(shown()).toEqual(['aviso 3']);
  await wait(999);
  expect(shown()).toEqual(['aviso 3']);
  await wait(1);
  expect(shown()).toEqual([]);

  // The second half of a double press does not wipe out what the first has led to.
  say('aviso 4');
  fireEvent.press(screen.getByText('aviso 4'));
  await wait(500);
  fireEvent.press(screen.getByText('aviso 4'));
  await wait(200);
  expect(shown()).toEqual([]);
});

test('what is said again stays for its whole time anew, also while it was going', async () => {
  render(<Toaster />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  say('aviso 1');
  say('aviso 2');
  await wait(5100);
  say('aviso 1');
  await wait(200);
  expect(shown()).toEqual(['aviso 1']);
  await wait(4999);
  expect(shown()).toEqual(['aviso 1']);
  await wait(1);
  expect(shown()).toEqual([]);
});

test('a dialog shows what is said in it, but no former complaint of the form below', () => {
  const complain = (message: string) =>
    act(() => void store.dispatch(toast({ message, type: 'error', letsThrough: true })));
  phone.os = 'ios';
  complain('aviso do formulário');
  say('aviso anterior');
  render(<Toaster overDialog />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  complain('aviso do diálogo');
  expect(shown()).toEqual(['aviso anterior', 'aviso do diálogo']);
  // Screen readers have said the other one.
  const said = phone.calls('screenReader.announce').map(({ args }) => args[0]);
  expect(said).toEqual(['aviso do diálogo']);
  phone.reset();
});

test('an open dialog shows them in place of the app: through its backdrop they would be doubled', () => {
  const queues = (...dialogs: number[]) => (
    <Provider store={store}>
      <Toaster />
      {dialogs.map((id) => (
        <Toaster key={id} overDialog />
      ))}
    </Provider>
  );
  say('aviso');
  const { rerender } = render(queues(1));
  for (const dialogs of [[1, 2], [2], []]) {
    rerender(queues(...dialogs));
    expect(screen.getAllByText('aviso')).toHaveLength(1);
  }
});
