import { act, renderHook } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { useLiveRegion } from './useLiveRegion';

afterEach(() => phone.reset());

it.each([
  ['ios', ['Campo obrigatório', 'CPF inválido', 'Campo obrigatório']],
  ['android', []],
] as const)('tells the screen reader of %s what it would miss, once', async (os, said) => {
  phone.os = os;
  const twoFields = (text?: string) => [useLiveRegion(text), useLiveRegion(text)];
  const { rerender } = renderHook(twoFields);
  for (const text of ['Campo obrigatório', 'CPF inválido', undefined, 'Campo obrigatório'])
    await act(async () => rerender(text));
  expect(phone.calls('screenReader.announce').map(({ args }) => args[0])).toEqual(said);
});
