import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { phone } from '@/platform/phone';
import { TextInput, type TextInputProps } from './TextInput';

type Value = TextInputProps['value'];

beforeEach(() => phone.clock.pause());
afterEach(() => {
  phone.clock.run();
  phone.reset();
});

function Held({ value: first, onChange, ...props }: TextInputProps) {
  const [value, setValue] = useState(first);
  const store = (next: string | number) => {
    setValue(next);
    onChange?.(next);
  };
  return <TextInput accessibilityLabel="Campo" {...props} onChange={store} value={value} />;
}

/** A field with what stands in it, on a phone that has a text and a caret of its own. */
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
  let text = String(field().props.value);
  let caret = text.length;
  let selectedTo = caret;
  const report = (start: number, end: number) =>
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start, end } } });
  const target = {
    isFocused: () => true,
    setSelection(place: number) {
      caret = place;
    },
  };

  function put(before: string, after: string) {
    text = before + after;
    caret = before.length;
    selectedTo = caret;
    const nativeEvent = { text, selection: { start: caret, end: caret } };
    fireEvent(field(), 'change', { nativeEvent, target });
    fireEvent.changeText(field(), text);
  }
  /** Takes over what was drawn. The caret stays as far from the end, until it is put elsewhere. */
  async function follow() {
    const drawn = String(field().props.value);
    if (drawn !== text) caret = Math.max(0, drawn.length - (text.length - caret));
    text = drawn;
    await act(() => phone.clock.advance(0));
    selectedTo = caret;
  }
  return {
    stored: () => stored,
    tap(fromEnd = 0) {
      fireEvent(field(), 'focus');
      caret = Math.max(0, text.length - fromEnd);
      selectedTo = caret;
    },
    /** As a double tap or a long press does. */
    select(part: string) {
      caret = text.indexOf(part);
      selectedTo = caret + part.length;
      report(caret, selectedTo);
    },
    /** Fast ones are all there before the phone has taken over the first. */
    async type(keys: string[], { isFast = false } = {}) {
      for (const key of keys) {
        const end = key === '⌫' ? caret - 1 : caret;
        // Androids do so just before they replace it.
        if (selectedTo > caret) report(selectedTo, selectedTo);
        put(text.slice(0, end) + (key === '⌫' ? '' : key), text.slice(selectedTo));
        if (!isFast) await follow();
      }
      await follow();
    },
  };
}

const pressure = { type: 'number', mask: Array(3).fill(/\d/), startsAnew: true } as const;
const code = (text: string) => Array(text.length).fill(/\d/);

it.each<[string, TextInputProps, string, Value]>([
  ['a pressure', { ...pressure, value: '120', initialValue: '120' }, '145', '145'],
  ['a short one, entered just before', { ...pressure, value: '72' }, '145', '145'],
  ['an hour', { type: 'hour', value: '2253' }, '0730', '0730'],
  ['a half hour', { type: 'hour', value: '01' }, '0130', '0130'],
  ['a short quantity', { ...pressure, value: '11' }, '111', '111'],
  ['a mobile number', { type: 'mobile-phone', value: '41999990000' }, '27988887777', '27988887777'],
  ['an amount', { type: 'real', value: 1234.5 }, '8000', 80],
  ['a weight', { type: 'decimal-number', value: '80,5' }, '79,25', '79,25'],
  ['an age', { type: 'number', maxLength: 3, value: '108' }, '45', '45'],
  ['a guide', { type: 'number', mask: code, maxLength: 4, value: '1234' }, '8765', '8765'],
  ['a branch on file', { type: 'number', value: '120', initialValue: '120' }, '3456', '3456'],
])(
  '%s is replaced by what is typed after a tap, wherever that was',
  async (_, props, typed, next) => {
    for (const isFast of [false, true]) {
      for (const fromEnd of [0, 1, 2, 99]) {
        const field = held(props);
        field.tap(fromEnd);
        await field.type([...typed], { isFast });
        expect([fromEnd, isFast, field.stored()]).toEqual([fromEnd, isFast, next]);
        screen.unmount();
      }
    }
  },
);

it.each<[string, TextInputProps, string, string]>([
  ['an hour by its minutes', { type: 'hour', value: '0243' }, '43', '0430'],
  ['a postal code by its beginning', { type: 'cep', value: '29055140' }, '29055', '29101111'],
  ['a CPF by its end', { type: 'cpf', value: '12345678909' }, '09', '11144477735'],
])('%s is replaced where a part of it was selected', async (_, props, part, next) => {
  for (const keys of [[...next], [next]]) {
    for (const isFast of [false, true]) {
      const field = held(props);
      field.tap();
      field.select(part);
      await field.type(keys, { isFast });
      expect([keys, isFast, field.stored()]).toEqual([keys, isFast, next]);
      screen.unmount();
    }
  }
});

it.each([
  ['1.200.000', '1200000'],
  ['1.500,5', '1500,5'],
  ['1.5', '1,5'],
  ['1,250', '1,250'],
  ['0.125', '0,125'],
  [',5', '0,5'],
])('reads %s, typed key by key, as people mean it', async (keys, stored) => {
  const dose = held({ type: 'decimal-number', integerPlaces: 7, decimalPlaces: 3, value: '' });
  dose.tap();
  await dose.type([...keys]);
  expect(dose.stored()).toBe(stored);
});

it.each<[string, TextInputProps, string, Value]>([
  ['a dose', { type: 'decimal-number', value: '12' }, ',5', '12,5'],
  ['an account', { type: 'number', mask: code, value: '56789' }, '-0', '567890'],
  ['a full number', { ...pressure, value: '120' }, '.145', '145'],
  ['a landline', { type: 'any-phone', value: '2733334444' }, '+5511987654321', '11987654321'],
  ['a hidden password', { type: 'password', value: 'Corvia12' }, '!', 'Corvia12!'],
])('%s takes a sign for what it is', async (_, props, typed, stored) => {
  const field = held(props);
  field.tap();
  await field.type([...typed]);
  expect(field.stored()).toBe(stored);
});

it('is gone on with where it is a code that was begun here, and mended after a deletion', async () => {
  const cpf = held({ type: 'cpf', value: '123456' });
  cpf.tap();
  await cpf.type(['7', '8', '⌫', '9']);
  expect(cpf.stored()).toBe('12345679');
});

it('keeps its last digit where one too many is put in, and gives way to a whole one', async () => {
  const cep = held({ type: 'cep', value: '' });
  cep.tap();
  await cep.type([...'29050000', '1']);
  expect(cep.stored()).toBe('29050000');
  // Both begin alike, and the caret stands before the old one.
  cep.tap(99);
  await cep.type(['29101-234']);
  expect(cep.stored()).toBe('29101234');
});

it('is the new one where its first key is taken back before the phone has caught up', async () => {
  const field = held({ ...pressure, value: '120' });
  field.tap();
  await field.type(['9', '⌫', '1'], { isFast: true });
  await field.type(['4', '5']);
  expect(field.stored()).toBe('145');
});
