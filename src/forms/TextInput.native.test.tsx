import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { phone } from '@/platform/phone';
import { ScrollArea } from '@/ui/ScrollArea';
import { TextInput, type TextInputProps } from './TextInput';

const wait = (ms: number) => act(() => phone.clock.advance(ms));

beforeEach(() => phone.clock.pause());
afterEach(() => {
  phone.clock.run();
  phone.reset();
});

const drawn = (props: TextInputProps) => {
  render(<TextInput accessibilityLabel="Campo" {...props} />);
  return screen.getByLabelText('Campo');
};

describe('the caret, once a mask has rewritten the text', () => {
  /** `|` is the caret, as the phone reports it with the text that it has before the mask. */
  const typed = async (type: TextInputProps['type'], text: string, isFocused = true) => {
    const [before = '', after = ''] = text.split('|');
    const field = { isFocused: () => isFocused, setSelection: jest.fn() };
    const selection = { start: before.length, end: before.length };
    const nativeEvent = { text: before + after, selection };
    fireEvent(drawn({ type }), 'change', { nativeEvent, target: field });
    expect(field.setSelection).not.toHaveBeenCalled();
    await wait(0);
    return field.setSelection.mock.calls;
  };

  it.each([
    ['a digit taken out of the first group', 'cpf', '12|.456.789-00', 2],
    ['a digit put before a point', 'cpf', '1239|.456.789-0', 5],
    ['a digit that brings the first point', 'cpf', '19|23', 2],
    ['a digit taken out of a card', 'card', '0 100 1|3456789012 3', 7],
  ] as const)('follows %s', async (_, type, text, place) => {
    expect(await typed(type, text)).toEqual([[place, place]]);
  });

  it.each([
    ['the end', 'cpf', '1234|', true],
    ['a text that the mask leaves as it is', 'cpf', '12|3.4', true],
    ['an amount of money', 'real', 'R$ 15|,000', true],
    ['a text that is read in other signs', 'text', 'Sant’|a', true],
    ['a field that was left meanwhile', 'cpf', '19|23', false],
  ] as const)('is left alone at %s', async (_, type, text, isFocused) => {
    expect(await typed(type, text, isFocused)).toEqual([]);
  });
});

it('is not corrected or named in English by an iPhone, and Androids keep their ways', () => {
  const settings = (props: TextInputProps) => {
    const { autoCorrect, keyboardType, inputAccessoryViewButtonLabel } = drawn(props).props;
    screen.unmount();
    return [autoCorrect, keyboardType, inputAccessoryViewButtonLabel];
  };
  expect(settings({ type: 'text' })).toEqual([undefined, undefined, undefined]);
  phone.os = 'ios';
  expect(settings({ type: 'text' })).toEqual([false, undefined, undefined]);
  expect(settings({ type: 'textarea' })).toEqual([undefined, undefined, undefined]);
  expect(settings({ type: 'cpf', returnKeyType: 'next' })).toEqual([
    false,
    'number-pad',
    'Próximo',
  ]);
  expect(settings({ type: 'password' })).toEqual([false, 'ascii-capable', undefined]);
  expect(settings({ type: 'email' })).toEqual([false, 'email-address', undefined]);
});

it('comes above the keyboard of an iPhone where it has several lines', async () => {
  const measured = jest.fn();
  const view = { current: { getNativeScrollRef: measured } };
  const area = { view, start: 0 } as unknown as ComponentProps<typeof ScrollArea>['value'];
  const visit = async (type: TextInputProps['type'], staysFor = 300) => {
    measured.mockClear();
    render(<TextInput accessibilityLabel="Campo" type={type} value="texto" />, {
      wrapper: ({ children }) => <ScrollArea value={area}>{children}</ScrollArea>,
    });
    fireEvent(screen.getByLabelText('Campo'), 'focus');
    await wait(staysFor);
    fireEvent(screen.getByLabelText('Campo'), 'blur');
    await wait(300);
    screen.unmount();
    return measured.mock.calls.length;
  };
  expect(await visit('textarea')).toBe(0);
  phone.os = 'ios';
  expect(await visit('textarea')).toBe(1);
  expect(await visit('textarea', 200)).toBe(0);
  expect(await visit('text')).toBe(0);
});
