import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput, type TextInputProps } from './TextInput';

type Value = TextInputProps['value'];

function Held({ value: first, onChange, ...props }: TextInputProps) {
  const [value, setValue] = useState(first);
  const store = (next: string | number) => {
    setValue(next);
    onChange?.(next);
  };
  return <TextInput accessibilityLabel="Campo" {...props} onChange={store} value={value} />;
}

/** A field with what stands in it, and a member's fingers on a phone. */
function held(props: TextInputProps) {
  let stored = props.value;
  render(
    <Held
      {...props}
      onChange={(next) => {
        stored = next;
      }}
    />,
  );
  const field = () => screen.getByLabelText('Campo');
  const text = () => String(field().props.value);
  return {
    stored: () => stored,
    tap: () => fireEvent(field(), 'focus'),
    /** Each key at so many signs from the end. */
    keys(keys: string, fromEnd = 0) {
      for (const key of keys) {
        const place = Math.max(0, text().length - fromEnd);
        fireEvent.changeText(field(), text().slice(0, place) + key + text().slice(place));
      }
    },
    /** The phone reports all of them before it has drawn anything of the first. */
    fastKeys(keys: string, fromEnd = 0) {
      const place = text().length - fromEnd;
      const [before, after] = [text().slice(0, place), text().slice(place)];
      for (const end of Array.from(keys, (_, index) => index + 1)) {
        fireEvent.changeText(field(), before + keys.slice(0, end) + after);
      }
    },
    paste: (copied: string) => fireEvent.changeText(field(), text() + copied),
    clear: () => fireEvent.changeText(field(), text().slice(0, -1)),
  };
}

const pressure = { type: 'number', mask: Array(3).fill(/\d/), isQuantity: true } as const;

it.each<[string, TextInputProps, string, Value]>([
  ['a pressure', { ...pressure, value: '120', initialValue: '120' }, '145', '145'],
  ['a short one, entered just before', { ...pressure, value: '72' }, '145', '145'],
  ['an hour', { type: 'hour', value: '2253' }, '0730', '0730'],
  ['a mobile number', { type: 'mobile-phone', value: '41999990000' }, '27988887777', '27988887777'],
  ['an amount', { type: 'real', value: 150 }, '8000', 80],
  ['a weight', { type: 'decimal-number', value: '80,5' }, '79,25', '79,25'],
  ['an age', { type: 'number', maxLength: 3, value: '108', initialValue: '108' }, '45', '45'],
  ['a branch on file', { type: 'number', value: '12', initialValue: '12' }, '3456', '3456'],
])('%s is replaced by what is typed after a tap, wherever that was', (_, props, keys, stored) => {
  for (const fromEnd of [0, 2]) {
    const slow = held(props);
    slow.tap();
    // The caret follows a moment after the first.
    slow.keys(keys.slice(0, 2), fromEnd);
    slow.keys(keys.slice(2));
    expect(slow.stored()).toBe(stored);
    screen.unmount();
    const fast = held(props);
    fast.tap();
    fast.fastKeys(keys, fromEnd);
    expect(fast.stored()).toBe(stored);
    screen.unmount();
  }
});

it('is gone on with where it is a code that has room left, and mended after a deletion', () => {
  const cpf = held({ type: 'cpf', value: '123456' });
  cpf.tap();
  cpf.keys('78');
  expect(cpf.stored()).toBe('12345678');
  cpf.clear();
  cpf.keys('9');
  expect(cpf.stored()).toBe('12345679');
});

it('keeps the last digit where one too many is put in, and takes a whole number that is pasted', () => {
  const cpf = held({ type: 'cpf', value: '' });
  cpf.tap();
  cpf.keys('12345678909');
  cpf.keys('5', 4);
  expect(cpf.stored()).toBe('12345678909');
  cpf.clear();
  cpf.paste('987.654.321-00');
  expect(cpf.stored()).toBe('98765432100');
});
