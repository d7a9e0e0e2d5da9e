import { useState } from 'react';
import { Text } from 'react-native';
import { useLoad, usePress, useSecondsLeft } from '@/core/hooks';
import { apiClient, type Outcome, outcomeOf, service } from '@/core/http';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { act, advance, backend, press, renderApp, screen } from '@/testing';

const getBill = service('bills/{card}', (url, card: string) =>
  apiClient.get<string>({ url, vars: { card } }, { hideSupport: true }),
);

function Bill() {
  const [card, setCard] = useState('one');
  const { data, error, isLoading } = useLoad(card, () => outcomeOf(getBill, card));
  return (
    <>
      <Text>{isLoading ? 'wait' : `${data} ${error?.code}`}</Text>
      <Text onPress={() => setCard('two')}>next</Text>
    </>
  );
}

it('shows only what belongs to the present key, however late the former answer comes', async () => {
  const GET = { method: 'GET', status: 200 };
  backend.answer({ ...GET, path: 'bills/one', body: 'first', delay: 200 });
  backend.answer({ ...GET, path: 'bills/two', body: 'second' });
  await renderApp(<Bill />, { as: 'marina' });
  await press('next');
  expect(await screen.findByText('second undefined')).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(screen.getByText('second undefined')).toBeVisible();
});

it('ends its waiting with an error when the call fails', async () => {
  const body = { errorCode: 'GEN-9', errorMessage: 'Fora do ar' };
  backend.answer({ method: 'GET', path: 'bills/one', status: 500, body });
  await renderApp(<Bill />, { as: 'marina' });
  expect(await screen.findByText('undefined GEN-9')).toBeVisible();
});

interface SaveProps {
  call: () => Promise<Outcome<string>>;
  done: () => void;
}

function Save({ call, done }: SaveProps) {
  const [save, isBusy] = usePress(call, { done });
  return <Text onPress={() => save()}>{isBusy ? 'saving' : 'save'}</Text>;
}

it('sends once for two presses, and claims no success that was none', async () => {
  let finish = (_: Outcome<string>) => {};
  const call = jest.fn(
    () =>
      new Promise<Outcome<string>>((resolve) => {
        finish = resolve;
      }),
  );
  const done = jest.fn();
  await renderApp(<Save call={call} done={done} />);
  await press('save');
  await press('saving');
  expect(call).toHaveBeenCalledTimes(1);

  finish({ ok: false, shown: false, error: { code: '', message: 'Não salvou' } });
  expect(await screen.findByText('save')).toBeVisible();
  expect(done).not.toHaveBeenCalled();
  expect(getState().toast).toMatchObject([{ message: 'Não salvou' }]);
});

function Wait() {
  const [end, setEnd] = useState(() => clock.now() + 2500);
  const seconds = useSecondsLeft(end);
  return <Text onPress={() => setEnd(clock.now() + 9500)}>{`${seconds} s`}</Text>;
}

it('counts the seconds left, also after a new start', async () => {
  await renderApp(<Wait />);
  await advance(1000);
  await screen.findByText('1 s');
  await advance(60_000);
  await press('0 s');
  expect(screen.getByText('9 s')).toBeVisible();
});
