import { phone } from '@/platform/phone';
import { getPosition, positionAlong } from './location';

afterEach(() => phone.reset());

const questions = () => phone.calls('permissions.request').length;

it.each([
  ['android', 0],
  ['ios', 1],
] as const)('on %s what only sends the position along asks %i times', async (os, times) => {
  phone.os = os;
  phone.set({ permissions: { location: 'denied' } });
  await positionAlong();
  expect(questions()).toBe(times);
  await getPosition();
  expect(questions()).toBe(times + 1);
});
