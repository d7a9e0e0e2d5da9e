import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { RatingSlider } from './RatingSlider';
import { Slider, type SliderProps } from './Slider';
import { Switch } from './Switch';

it('a tap on a switch always reports the opposite of its value', () => {
  const onValueChange = jest.fn();
  render(<Switch value onValueChange={onValueChange} />);
  fireEvent.press(screen.getByRole('switch'));
  fireEvent.press(screen.getByRole('switch'));
  expect(onValueChange.mock.calls).toEqual([[false], [false]]);
});

it('a rating reports when the bar has arrived, the same score again too', async () => {
  const onChange = jest.fn();
  render(<RatingSlider value={7} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('Nota 3'));
  fireEvent.press(screen.getByLabelText('Nota 7'));
  expect(onChange).not.toHaveBeenCalled();
  await waitFor(() => expect(onChange).toHaveBeenCalledTimes(1));
  expect(onChange).toHaveBeenCalledWith(7);
});

/** Keeps the value, as the forms do. */
function Form({ heard, ...props }: Partial<SliderProps> & { heard: number[] }) {
  const [value, setValue] = useState<number>();
  const [hear] = useState(() => (next: number) => {
    heard.push(next);
    setValue(next);
  });
  return <Slider max={300} min={15} value={value} {...props} onChangeValue={hear} />;
}

describe('Slider', () => {
  function show(props: Partial<SliderProps>) {
    const heard: number[] = [];
    render(<Form heard={heard} {...props} />);
    return heard;
  }
  const step = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });

  it.each([
    [{ initialValue: 160 }, 160, 161],
    [{ initialValue: 12 }, 15, 16],
    [{ decimal: true, initialValue: 75.2 }, 75.2, 75.3],
  ])('%j reports %d at first and %d one step on', async (props, first, next) => {
    const heard = show(props);
    expect(heard).toEqual([first]);
    step('increment');
    await waitFor(() => expect(heard).toEqual([first, next]));
  });

  it('takes quick steps and leaps, each from where the last one leads', async () => {
    const heard = show({ initialValue: 85.00000002, measure: 'mg/dL' });
    expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: '85 mg/dL' });
    for (const name of ['leapOn', 'leapOn', 'increment', 'leapBack'])
      await act(async () => step(name));
    await waitFor(() => expect(heard.at(-1)).toBe(96));

    screen.unmount();
    const tenths = show({ decimal: true, initialValue: 75 });
    const { accessibilityActions } = screen.getByRole('adjustable').props;
    expect(accessibilityActions).toContainEqual({ name: 'leapOn', label: 'Avançar 1' });
    step('leapOn');
    await waitFor(() => expect(tenths.at(-1)).toBe(76));
  });

  it('takes nothing while disabled', async () => {
    const heard = show({ disabled: true, initialValue: 20 });
    step('increment');
    await new Promise((resolve) => setTimeout(resolve, 400));
    expect(heard).toEqual([20]);
  });
});
