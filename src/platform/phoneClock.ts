import { type ClockSource, hearTime } from '@/platform/clock';

interface Timer {
  due: number;
  run: () => void;
}

/** Time as the simulated phone tells it: it runs with the real one until it is moved or stopped. */
export function createPhoneClock() {
  let timers: Timer[] = [];
  let stopped: number | undefined;
  /** From the real time to the time that timers count in. */
  let ahead = 0;
  /** From there to the date on the phone's display. */
  let dateOffset = 0;
  let alarm: ReturnType<typeof setTimeout> | undefined;

  const elapsed = () => stopped ?? Date.now() + ahead;

  function nextTimer(): Timer | undefined {
    return timers.reduce<Timer | undefined>(
      (first, timer) => (first && first.due <= timer.due ? first : timer),
      undefined,
    );
  }

  function runTimer(timer: Timer) {
    timers = timers.filter((other) => other !== timer);
    timer.run();
  }

  function setAlarm() {
    clearTimeout(alarm);
    const next = nextTimer();
    if (!next || stopped !== undefined) return;
    alarm = setTimeout(
      () => {
        try {
          if (next.due <= elapsed()) runTimer(next);
        } finally {
          setAlarm();
        }
      },
      Math.max(0, next.due - elapsed()),
    );
  }

  const source: ClockSource = {
    now: () => elapsed() + dateOffset,
    wait(ms, run) {
      const timer = { due: elapsed() + Math.max(0, ms), run };
      timers = [...timers, timer];
      setAlarm();
      return () => {
        timers = timers.filter((other) => other !== timer);
        setAlarm();
      };
    },
  };

  const controls = {
    /** Changes the date and time on display; running timers keep their length. */
    set(date: Date | number | string) {
      dateOffset = new Date(date).getTime() - elapsed();
    },
    /** Lets time pass at once and runs what falls due on the way, in order. */
    advance(ms: number) {
      const wasStopped = stopped !== undefined;
      const end = elapsed() + ms;
      controls.pause();
      try {
        for (let next = nextTimer(); next && next.due <= end; next = nextTimer()) {
          stopped = Math.max(elapsed(), next.due);
          runTimer(next);
        }
        stopped = end;
      } finally {
        if (!wasStopped) controls.run();
      }
    },
    /** Time stands still until `run`; `advance` still moves it. */
    pause() {
      stopped = elapsed();
      clearTimeout(alarm);
    },
    run() {
      ahead = elapsed() - Date.now();
      stopped = undefined;
      setAlarm();
    },
  };

  function reset() {
    timers = [];
    clearTimeout(alarm);
    stopped = undefined;
    ahead = 0;
    dateOffset = 0;
    hearTime(0);
  }

  return { source, controls, reset };
}
