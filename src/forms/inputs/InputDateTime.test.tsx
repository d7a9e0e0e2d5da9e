/*
 * Drives the date field as a user would, by opening it, turning wheels and confirming, then reads
 * the text it shows. The cases cover days that a month lacks, two turns in one go, and a day to
 * come where none is allowed. The clock stands still, so "today" is known.
 */
import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { Dia } from '@/core/format';
import { phone } from '@/platform/phone';
import { WithStore } from '@/testing/WithStore';
import { InputDateTime } from './InputDateTime';

/**
 * Keeps the day as a form would, so a choice comes back as `value`.
 */
function Field({ start }: { start?: Dia }) {
  const [day, setDay] = useState(start);
  return <InputDateTime futureDate={false} label="Dia" onChange={setDay} value={day} />;
}

/**
 * Each press has its own `act`: the next name is looked up only after the wheels have moved and
 * effects have run.
 */
const press = async (...names: string[]) => {
  for (const name of names) await act(async () => fireEvent.press(screen.getByText(name)));
};

// Month 0 is January, so today is 10/01/2027.
beforeEach(() => phone.clock.set(new Date(2027, 0, 10)));
afterEach(() => phone.reset());

// In the first case April cuts the 31st to 30, but the day meant survives and March shows 31. In
// the second February cuts it to 28 on the way. In the third no longer month follows, so 30 stays.
it.each<[what: string, start: Dia, turns: string[], day: string]>([
  ['the day before its month', '2026-04-15', ['31', 'março'], '31/03/2026'],
  ['the month, past a shorter one', '2025-12-31', ['fevereiro', 'março'], '31/03/2025'],
  ['a day that the month has not', '2026-04-15', ['31'], '30/04/2026'],
])('takes the day that was meant by who turns %s', async (_, start, turns, day) => {
  await renderAsync(<Field start={start} />, { wrapper: WithStore });
  await press('Dia', ...turns, 'Selecionar');
  expect(screen.getByText(day)).toBeOnTheScreen();
});

it('takes both of two wheels that come to rest at once', async () => {
  await renderAsync(<Field start="2026-04-15" />, { wrapper: WithStore });
  await press('Dia');
  // Both keys go down inside one `act`, before a new render. The second turn must build on the
  // first, or one of the steps from 15 to 14 and from April to March would be lost.
  await act(async () => {
    for (const name of ['Dia', 'Mês']) {
      const next = { nativeEvent: { key: 'ArrowDown' }, preventDefault: jest.fn() };
      fireEvent(screen.getByRole('adjustable', { name }), 'keyDown', next);
    }
  });
  await press('Selecionar');
  expect(screen.getByText('14/03/2026')).toBeOnTheScreen();
});

// With no start the wheels stand at today, so the turns mean 12/02/2027, which is still to come.
// Opening the field again clears the notice, and the 2026 wheel then leads to a day that has
// passed.
it('says that today was taken in place of a day to come, until another is chosen', async () => {
  await renderAsync(<Field />, { wrapper: WithStore });
  await press('Dia', '12', 'fevereiro', 'Selecionar');
  expect(screen.getByText('10/01/2027')).toBeOnTheScreen();
  expect(screen.getByRole('alert')).toHaveTextContent(/^Data não pode ser futura/);

  await press('10/01/2027', '2026', 'Selecionar');
  expect(screen.getByText('10/01/2026')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();
});
