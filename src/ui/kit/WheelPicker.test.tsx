import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { WheelPicker } from './WheelPicker';
import { numbers } from './WheelSheet';

const YEARS = numbers(1900, 2026);
const DAYS = numbers(1, 31);

function show(data: typeof YEARS, value: number) {
  const onChange = jest.fn();
  render(<WheelPicker data={data} onChange={onChange} value={value} />);
  return (next: number) => waitFor(() => expect(onChange.mock.calls).toEqual([[next]]));
}

const wheel = () => screen.getByRole('adjustable');

it.each([
  ['ArrowDown', 2019],
  ['PageDown', 2010],
  ['PageUp', 2026],
])('the key %s turns 2020 to %d, and does not scroll the page', async (key, year) => {
  const chooses = show(YEARS, 2020);
  const preventDefault = jest.fn();
  fireEvent(wheel(), 'keyDown', { nativeEvent: { key }, preventDefault });
  await chooses(year);
  expect(preventDefault).toHaveBeenCalled();
});

it.each([
  ["two notches of a mouse's wheel", 2018, [-100, -100]],
  ['the small steps of a trackpad', 2021, [4, 9, 20, 17, 3]],
])('%s turn 2020 to %d', async (_, year, steps) => {
  const onChange = jest.fn();
  render(<WheelPicker data={YEARS} onChange={onChange} value={2020} />);
  for (const deltaY of steps) await act(async () => void fireEvent(wheel(), 'wheel', { deltaY }));
  expect(onChange).toHaveBeenLastCalledWith(year);
});

it('offers screen readers steps of ten', async () => {
  const chooses = show(YEARS, 2020);
  const actions: { name: string; label?: string }[] = wheel().props.accessibilityActions;
  const actionName = actions.find(({ label }) => label === 'Voltar 10')?.name;
  fireEvent(wheel(), 'accessibilityAction', { nativeEvent: { actionName } });
  await chooses(2010);
});

it.each([
  ['fast on the years', YEARS, 2026, 1500, 1996],
  ['gentle on the years', YEARS, 2026, 450, 2023],
  ['fast on the days', DAYS, 31, 1500, 21],
])('a fling that is %s', async (_, data, from, velocityY, to) => {
  const chooses = show(data, from);
  act(() => fireGestureHandler(getByGestureTestId('snap'), [{ translationY: 0, velocityY }]));
  await chooses(to);
});

it('keeps even the longest names within their own row', () => {
  const label = 'LABORATÓRIO DE ANÁLISES CLÍNICAS E ANATOMIA PATOLÓGICA SÃO FRANCISCO LTDA';
  render(<WheelPicker data={[{ value: 1, label }]} />);
  const { numberOfLines, style } = screen.getByText(label).props;
  expect(numberOfLines * StyleSheet.flatten(style).lineHeight).toBeLessThan(50);
});
