/**
 * One simulated phone behind every browser version of this folder. For each thing the app asks,
 * it notes the call, then takes the scripted answer if there is one, else what the module itself
 * can do in a browser. People play with it as `window.phone`, tests import it.
 */
import { clock, setClockSource } from '@/platform/clock';
import { createEvent, type Event } from '@/platform/event';
import { createPhoneClock } from '@/platform/phoneClock';
import { fromMember, fromPhone, PhoneError, type PhoneErrorCode } from '@/platform/phoneError';
import { createPlayedDevices } from '@/platform/playedDevices';

export type PermissionKind = 'location' | 'camera' | 'photos' | 'microphone' | 'notifications';
export type Answer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface PhoneSettings {
  /** The app's version and build. */
  version: string;
  build: string;
  osVersion?: string;
  apiLevel?: number;
  maker?: string;
  model?: string;
  modelId?: string;
  emulator: boolean;
  locale: string;
  permissions: Partial<Record<PermissionKind, Answer>>;
  /** Unless set, the browser's own state. */
  online?: boolean;
  /** Unless set, the browser's own setting. */
  savesData?: boolean;
  /** Unless set, where the browser is, or else a built-in place. */
  position?: { latitude: number; longitude: number; accuracy?: number };
  locationServices: boolean;
  bluetooth: 'on' | 'off' | 'unknown';
  biometrics: boolean;
  screenReader: boolean;
  /** After an installation the push service knows the phone only seconds later. */
  hasPushId: boolean;
}

export interface PhoneCall {
  call: string;
  args: unknown[];
  at: number;
}

export interface PhoneFile {
  folder: string;
  name: string;
  type: string;
  bytes: Uint8Array;
}

const FACTORY_SETTINGS: PhoneSettings = {
  version: '1.0.0',
  build: '1',
  emulator: false,
  locale: 'pt-BR',
  permissions: {},
  locationServices: true,
  bluetooth: 'on',
  biometrics: false,
  screenReader: false,
  hasPushId: true,
};

/** Positions of the arguments that hold secrets. */
const SECRET_ARGUMENTS: Record<string, number[]> = {
  'secureStorage.set': [1],
  'secureStorage.setCredential': [0, 1],
  'files.download': [3],
  'geocoder.setKey': [0],
};

type Ability = () => unknown;
type Script = (args: unknown[], ability: Ability) => unknown;
type Value = unknown | ((...args: unknown[]) => unknown);

const newState = () => ({
  settings: FACTORY_SETTINGS,
  calls: [] as PhoneCall[],
  /** Answers for the next calls, then the standing one. */
  queued: new Map<string, Script[]>(),
  standing: new Map<string, Script>(),
  hanging: new Map<string, ((value: Value) => void)[]>(),
});

let state = newState();
const events = new Map<string, Event<unknown[], unknown>>();
const phoneClock = createPhoneClock();

export const playedDevices = createPlayedDevices(
  (event, payload) => phone.emit(`deviceModules.${event}`, payload),
  () => state.settings.bluetooth !== 'off',
);

function eventNamed(name: string) {
  const event = events.get(name) ?? createEvent<unknown[], unknown>();
  events.set(name, event);
  return event;
}

function script(call: string, run: Script, times?: number) {
  if (times === undefined) state.standing.set(call, run);
  else state.queued.set(call, [...(state.queued.get(call) ?? []), ...Array(times).fill(run)]);
}

const valueFor = (value: Value, args: unknown[]) =>
  typeof value === 'function' ? value(...args) : value;

export const phone = {
  os: 'android' as 'android' | 'ios',

  set(settings: Partial<PhoneSettings>) {
    const permissions = { ...state.settings.permissions, ...settings.permissions };
    state.settings = { ...state.settings, ...settings, permissions };
    if (settings.bluetooth === 'off') phone.devices.drop();
    phone.emit('phone.onSet');
  },

  /** Answers the next `times` calls, or all from now on. A function gets the call's arguments. */
  answer(call: string, value: Value, times?: number) {
    script(call, (args) => valueFor(value, args), times);
  },

  fail(call: string, code: PhoneErrorCode, message?: string, times?: number) {
    script(
      call,
      () => {
        throw new PhoneError(code, message);
      },
      times,
    );
  },

  /** Calls get no answer until `release`. */
  hang(call: string) {
    script(call, (args, ability) => {
      return new Promise((resolve) => {
        const release = (value: Value) =>
          resolve(value === undefined ? ability() : valueFor(value, args));
        state.hanging.set(call, [...(state.hanging.get(call) ?? []), release]);
      });
    });
  },

  /** Answers the hanging calls with the value; without one they go on as usual. */
  release(call: string, value?: Value) {
    const releases = state.hanging.get(call) ?? [];
    state.hanging.delete(call);
    state.standing.delete(call);
    for (const release of releases) release(value);
  },

  /** Raises an event of the phone, such as 'push.onOpened'; returns the listener's answer. */
  emit: (event: string, ...payload: unknown[]): unknown => eventNamed(event).emit(...payload),

  /** What the app asked for, in order. */
  calls: (call?: string): PhoneCall[] =>
    state.calls.filter((entry) => call === undefined || entry.call === call),

  clock: phoneClock.controls,

  /** The watches, scales and meters nearby. */
  devices: playedDevices.controls,

  /** The stored files; the `files` module puts its own in place. */
  files: (): PhoneFile[] => [],

  /** Opens a screen by its route, or returns false; the app puts its own in place. */
  open: (_route: string, _params?: object): boolean => false,

  /** A phone fresh from the box: no scripts, no calls, no stored data, the real time. */
  reset() {
    for (const call of state.hanging.keys()) phone.release(call);
    state = newState();
    phone.os = 'android';
    phoneClock.reset();
    playedDevices.reset();
    phone.emit('phone.onReset');
  },
};

export type Phone = typeof phone;

// ---- For the browser modules ----

export const settings = () => state.settings;

/** Listens to what `phone.emit` raises; also 'phone.onSet' and 'phone.onReset'. */
export function listen<Args extends unknown[]>(
  event: string,
  listener: (...args: Args) => unknown,
): () => void {
  return eventNamed(event).on(listener as (...args: unknown[]) => unknown);
}

/** One call, answered at once. Runs the ability within the caller's own turn. */
export function ask<T>(call: string, args: unknown[], ability: () => T): T {
  const secrets = SECRET_ARGUMENTS[call] ?? [];
  const noted = args.map((arg, index) => (secrets.includes(index) ? '***' : arg));
  state.calls.push({ call, args: noted, at: clock.now() });
  const run = state.queued.get(call)?.shift() ?? state.standing.get(call);
  return (run ? run(args, ability) : ability()) as T;
}

type Functions<T> = { [K in keyof T]: (...args: never[]) => unknown };
type Asynchronous<T> = { [K in keyof T]: (...args: never[]) => Promise<unknown> };
type Way = (ask: () => unknown) => unknown;

function asking<T extends object>(module: string, abilities: T, way: Way): T {
  const asked = Object.entries(abilities).map(([name, ability]) => [
    name,
    (...args: unknown[]) => way(() => ask(`${module}.${name}`, args, () => ability(...args))),
  ]);
  return Object.fromEntries(asked);
}

/** Functions of a module that answer at once. */
export const instantAnswers = <T extends Functions<T>>(module: string, abilities: T): T =>
  asking(module, abilities, (run) => run());

/** Functions that wait for the phone alone, ten seconds at most. */
export const phoneAnswers = <T extends Asynchronous<T>>(module: string, abilities: T): T =>
  asking(module, abilities, (run) => fromPhone(run));

/** Functions that wait for the member, a transfer or a device nearby. */
export const memberAnswers = <T extends Asynchronous<T>>(module: string, abilities: T): T =>
  asking(module, abilities, (run) => fromMember(run));

// ---- At load, before any other module ----

declare global {
  var phoneScript: ((phone: Phone) => void) | undefined;
}

setClockSource(phoneClock.source);
Object.assign(globalThis, { phone });
globalThis.phoneScript?.(phone);
