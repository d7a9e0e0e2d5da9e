import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { AlertHost, alerts } from '@/platform/alerts';
import { phone } from '@/platform/phone';

beforeEach(() => phone.reset());

/** Asks within React's turn, and hands out the answer apart from the wait for the drawing. */
async function ask<T>(question: () => Promise<T>): Promise<{ answer: Promise<T> }> {
  let answer: Promise<T> | undefined;
  await act(async () => {
    answer = question();
  });
  return { answer: answer as Promise<T> };
}

const backdrop = () => screen.getByTestId('backdrop', { includeHiddenElements: true });

test('a second alert waits for the first, and each gets its own answer', async () => {
  render(<AlertHost />);
  const buttons = [{ text: 'Voltar', style: 'destructive' as const }, { text: 'Ficar' }];
  const first = await ask(() => alerts.show({ title: 'Deseja voltar?', buttons }));
  const second = await ask(() => alerts.show({ title: 'Atenção', message: 'Linha 1\nLinha 2' }));
  expect(screen.queryByText('Atenção')).toBeNull();

  fireEvent.press(backdrop());
  const stay = screen.getByRole('button', { name: 'Ficar' });
  await act(async () => {
    fireEvent.press(stay);
    fireEvent.press(stay);
  });
  expect(await first.answer).toBe(1);
  expect(screen.getByText('Linha 1\nLinha 2')).toBeTruthy();
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'OK' })));
  expect(await second.answer).toBe(0);
  expect(screen.queryByText('Atenção')).toBeNull();
});

test('giving up a choice, in whatever way, gives nothing', async () => {
  render(<AlertHost />);
  const choice = { options: ['Tirar foto', 'Cancelar'], cancel: 1, destructive: 1 };
  for (const giveUp of [
    () => fireEvent.press(screen.getByRole('button', { name: 'Cancelar' })),
    () => fireEvent.press(backdrop()),
    () => expect(phone.emit('appEvents.onBack')).toBe(true),
  ]) {
    const { answer } = await ask(() => alerts.choose(choice));
    await act(async () => void giveUp());
    expect(await answer).toBeUndefined();
  }
  const { answer } = await ask(() => alerts.choose(choice));
  await act(async () => void fireEvent.press(screen.getByText('Tirar foto')));
  expect(await answer).toBe(0);
});
