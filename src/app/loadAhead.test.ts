import { awaited, stir } from '@/core/calm';
import { advance, phone } from '@/testing';
import { lazyComponent } from '@/ui/lazyComponent';
import { loadAhead } from './loadAhead';

let asked: string[];
let stop: () => void;

function begin(loads: Record<string, () => Promise<unknown>> = {}) {
  const screen = (name: string) =>
    lazyComponent(async () => {
      asked.push(name);
      await loads[name]?.();
      return { Screen: () => null };
    }, 'Screen');
  const card = screen('card');
  stop = loadAhead([card], [screen('profile'), card, screen('support')]);
}

async function pass(ms: number, meanwhile = () => {}) {
  for (let time = 0; time < ms; time += 100) {
    meanwhile();
    await advance(100);
  }
}

beforeEach(() => {
  asked = [];
  phone.set({ savesData: false });
});
afterEach(() => stop());

it('loads the urgent screen first, then one at a time, and goes on after a failure', async () => {
  let fail = () => {};
  begin({
    profile: () =>
      new Promise((_, reject) => {
        fail = reject;
      }),
  });
  await pass(3000);
  expect(asked).toEqual(['card', 'profile']);
  fail();
  await pass(1000);
  expect(asked).toEqual(['card', 'profile', 'support']);
});

it('keeps all others back while the member touches, waits for an answer or is away', async () => {
  begin();
  await pass(2000, stir);

  let answer = () => {};
  void awaited(
    new Promise<void>((resolve) => {
      answer = resolve;
    }),
  );
  await pass(2000);
  answer();

  phone.emit('appEvents.onState', 'background');
  await pass(2000);
  expect(asked).toEqual(['card']);

  phone.emit('appEvents.onState', 'active');
  await pass(2000);
  expect(asked).toEqual(['card', 'profile', 'support']);
});

it.each([
  ['data is to be saved', true],
  ['it was stopped', false],
])('loads no more when %s', async (_, savesData) => {
  phone.set({ savesData });
  begin();
  await pass(200);
  if (!savesData) stop();
  await pass(3000);
  expect(asked).toEqual(['card']);
});
