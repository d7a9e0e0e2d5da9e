import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';
import { ask, listen, memberAnswers, phone, phoneAnswers } from '@/platform/phone';

const lamp = {
  ...phoneAnswers('lamp', { colour: async (room: string) => `red in ${room}` }),
  ...memberAnswers('lamp', { choose: async () => 'chosen' }),
};

beforeEach(() => phone.reset());

test('scripted answers come before what the module can do, those for the next calls first', async () => {
  phone.answer('lamp.colour', (room: string) => `blue in ${room}`);
  phone.answer('lamp.colour', 'green', 1);
  phone.fail('lamp.colour', 'denied', 'no light', 1);

  expect(await lamp.colour('hall')).toBe('green');
  await expect(lamp.colour('hall')).rejects.toMatchObject({ code: 'denied', message: 'no light' });
  expect(await lamp.colour('hall')).toBe('blue in hall');
  phone.reset();
  expect(await lamp.colour('hall')).toBe('red in hall');
  expect(phone.calls('lamp.colour')).toEqual([
    { call: 'lamp.colour', args: ['hall'], at: expect.any(Number) },
  ]);
});

test('a call that hangs ends after ten seconds, unless it waits for the member', async () => {
  phone.clock.pause();
  phone.hang('lamp.colour');
  phone.hang('lamp.choose');
  const colour = lamp.colour('hall');
  const choice = lamp.choose();
  phone.clock.advance(9_999);
  phone.release('lamp.colour');
  expect(await colour).toBe('red in hall');

  phone.hang('lamp.colour');
  const late = lamp.colour('hall');
  phone.clock.advance(10_000);
  await expect(late).rejects.toMatchObject({ code: 'timeout' });
  phone.release('lamp.choose', 'the blue one');
  expect(await choice).toBe('the blue one');
});

test('secrets are not kept in the record of calls', () => {
  ask('secureStorage.set', ['token', 'abc'], () => undefined);
  ask('secureStorage.setCredential', ['ana', 'abc'], () => undefined);
  expect(JSON.stringify(phone.calls())).not.toMatch(/abc|ana/);
});

test('an event reaches all listeners, gives the answer of the newest and ends when asked', () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const heard: string[] = [];
  const end = listen('lamp.onFlash', (colour: string) => heard.push(colour));
  listen('lamp.onFlash', () => {
    throw new Error('broken');
  });
  listen('lamp.onFlash', () => 'seen');
  expect(phone.emit('lamp.onFlash', 'red')).toBe('seen');
  end();
  end();
  phone.emit('lamp.onFlash', 'blue');
  expect(heard).toEqual(['red']);
  expect(error).toHaveBeenCalledTimes(2);

  const event = createEvent<[]>();
  const same = jest.fn();
  event.on(same)();
  event.on(same);
  event.emit();
  expect(same).toHaveBeenCalledTimes(1);
});

describe('clock', () => {
  const DAY = 24 * 60 * 60 * 1000;

  test('time passes at once, and what falls due runs in order', () => {
    phone.clock.pause();
    const start = clock.now();
    const ran: [string, number][] = [];
    const note = (name: string) => () => ran.push([name, clock.now() - start]);
    clock.after(300, note('late'));
    clock.after(100, () => clock.after(50, note('nested')));
    clock.after(200, note('cancelled'))();
    const stop = clock.every(120, note('every'));
    phone.clock.advance(310);
    stop();
    phone.clock.advance(1000);
    expect(ran).toEqual([
      ['every', 120],
      ['nested', 150],
      ['every', 240],
      ['late', 300],
    ]);
  });

  test('waits longer than a timer can count', () => {
    phone.clock.pause();
    const run = jest.fn();
    clock.after(60 * DAY, run);
    clock.at(clock.now() + 60 * DAY, run);
    phone.clock.advance(60 * DAY - 1);
    expect(run).not.toHaveBeenCalled();
    phone.clock.advance(1);
    expect(run).toHaveBeenCalledTimes(2);
  });

  test('runs with the real time, also from another date on', async () => {
    phone.clock.set('2030-05-01T12:00:00-03:00');
    await clock.sleep(5);
    expect(clock.date().toISOString()).toMatch(/^2030-05-01T15:00:00/);
  });
});
