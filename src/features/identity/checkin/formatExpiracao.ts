const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Keeps the parts on one line. */
const BLANK = '\u00a0';

/** "1h 5s ": the time left without its empty parts; days are enough when there are some. */
export function formatExpiracao(seconds: number) {
  if (seconds > DAY) {
    const days = Math.round(seconds / DAY);
    return days === 1 ? `um${BLANK}dia` : `${days}${BLANK}dias`;
  }
  const parts = {
    h: Math.floor(seconds / HOUR),
    m: Math.floor(seconds / MINUTE) % 60,
    s: seconds % MINUTE,
  };
  return Object.entries(parts)
    .map(([unit, count]) => (count > 0 ? count + unit + BLANK : ''))
    .join('');
}
