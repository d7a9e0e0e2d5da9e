import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

beforeEach(() => phone.reset());

test.each([
  ['storage', storage],
  ['secureStorage', secureStorage],
])('%s keeps texts under their keys', async (_name, store) => {
  await Promise.all([store.set('a', '1'), store.set('a', '2'), store.set('constructor', '')]);
  expect(await store.get('a')).toBe('2');
  expect(await store.get('constructor')).toBe('');
  expect(await store.get('toString')).toBeUndefined();
  expect((await store.keys()).sort()).toEqual(['a', 'constructor']);
  await store.remove('a', 'missing');
  expect(await store.keys()).toEqual(['constructor']);
  phone.reset();
  expect(await store.keys()).toEqual([]);
});

test('the credential stands apart from the keys', async () => {
  await secureStorage.setCredential('ana', 'old');
  await secureStorage.setCredential('bia', 'new');
  expect(await secureStorage.keys()).toEqual([]);
  expect(await secureStorage.credential()).toEqual({ user: 'bia', password: 'new' });
  await secureStorage.removeCredential();
  expect(await secureStorage.credential()).toBeUndefined();
});

test.each([
  ['https://site.example/a', undefined, 'opened'],
  ['HTTP://site.example', 'web', 'opened'],
  ['tel:+552733334444', undefined, 'refused'],
  ['tel:+552733334444', 'text', 'opened'],
  ['geo:0,0?q=x', 'text', 'refused'],
  ['geo:0,0?q=x', 'app', 'opened'],
  ['appvibo://open', 'app', 'unavailable'],
  [' javascript:alert(1)', 'app', 'refused'],
  ['java\nscript:alert(1)', 'app', 'refused'],
  ['intent://x#Intent;end', 'app', 'refused'],
  ['site.example', 'app', 'refused'],
] as const)('the link %s, allowed %s, is %s', async (address, allowed, outcome) => {
  const opening = links.open(address, allowed).then(
    () => 'opened',
    (error) => error.code,
  );
  expect(await opening).toBe(outcome);
  expect(await links.canOpen(address, allowed)).toBe(outcome === 'opened');
});

test('a link may come later, or never', async () => {
  await links.open(Promise.resolve('https://site.example'));
  await links.open(Promise.resolve(undefined));
  await expect(links.open(Promise.reject(new Error('offline')))).rejects.toThrow('offline');
  expect(phone.calls('links.open').map((call) => call.args)).toEqual([
    ['https://site.example', 'web'],
  ]);
});

test('the back key goes to the newest listener first, until one takes it', () => {
  const asked: string[] = [];
  const listener = (name: string, takes: boolean) =>
    appEvents.onBack(() => {
      asked.push(name);
      return takes;
    });
  const ends = [listener('root', false), listener('screen', true), listener('dialog', false)];
  expect(phone.emit('appEvents.onBack')).toBe(true);
  expect(asked).toEqual(['dialog', 'screen']);
  ends[1]?.();
  expect(phone.emit('appEvents.onBack')).toBe(false);
  for (const end of ends) end();
});

test('a deadline that passed while the phone slept is met when the app comes back', () => {
  const run = jest.fn();
  clock.at(clock.now() + 60_000, run);
  phone.emit('appEvents.onState', 'background');
  phone.clock.set(clock.now() + 3_600_000);
  expect(run).not.toHaveBeenCalled();
  phone.emit('appEvents.onState', 'active');
  expect(run).toHaveBeenCalledTimes(1);
  expect(appEvents.state()).toBe('active');
});
