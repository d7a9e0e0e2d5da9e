/** Where time comes from. The simulated phone puts its own in place. */
export interface ClockSource {
  now(): number;
  wait(ms: number, run: () => void): () => void;
}

/** Timers count in 32 bits; what is longer than this fires at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

let source: ClockSource = {
  now: () => Date.now(),
  wait(ms, run) {
    const timer = setTimeout(run, ms);
    return () => clearTimeout(timer);
  },
};

export function setClockSource(next: ClockSource) {
  source = next;
}

const deadlines = new Set<() => void>();

/** Timers stand still while a phone sleeps, so deadlines are looked at again when it wakes. */
export function retestDeadlines() {
  for (const test of [...deadlines]) test();
}

function after(ms: number, run: () => void): () => void {
  const part = Math.min(ms, LONGEST_WAIT);
  let cancel = source.wait(part, () => {
    if (ms > part) cancel = after(ms - part, run);
    else run();
  });
  return () => cancel();
}

/** How far the phone's clock is behind the back end's. */
let behind = 0;

/**
 * What time an answer of the back end says it is. It may have been on its way for long, and tells
 * whole seconds: so it can't say that a clock is ahead.
 */
export function hearTime(told: number) {
  behind = Math.max(0, told - source.now()) || 0;
}

/** Runs once, at a moment in time by that clock. */
const atBy = (now: () => number) => (time: number | Date, run: () => void) => {
  const moment = Number(time);
  let stopWaiting = after(moment - now(), test);
  function test() {
    stopWaiting();
    if (moment > now()) {
      stopWaiting = after(moment - now(), test);
    } else {
      deadlines.delete(test);
      run();
    }
  }
  deadlines.add(test);
  return () => {
    stopWaiting();
    deadlines.delete(test);
  };
};

const phoneTime = () => source.now();
const commonTime = () => source.now() + behind;

export const clock = {
  now: phoneTime,
  date: () => new Date(source.now()),
  sleep: (ms: number) => new Promise<void>((resolve) => void after(ms, resolve)),

  /** Runs once, `ms` from now. Returns what cancels it, as `every` and `at` do. */
  after,

  /** Runs again and again; runs missed while the app slept are not made up for. */
  every(ms: number, run: () => void): () => void {
    let cancel = after(ms, next);
    function next() {
      cancel = after(ms, next);
      run();
    }
    return () => cancel();
  },

  at: atBy(phoneTime),
};

/** For what others wait for too: a phone whose clock is slow goes by the back end's here. */
export const commonClock = { now: commonTime, at: atBy(commonTime) };
