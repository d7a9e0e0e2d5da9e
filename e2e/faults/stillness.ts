import { setTimeout as sleep } from 'node:timers/promises';
import type { Page, Request } from 'playwright-core';
import type { Line } from './line';

/** Milliseconds between two looks. Each also waits for a frame, so a busy machine gets longer. */
const BEAT = 100;

/** A screen that never comes to rest is given up after so many. */
const MOST_BEATS = 150;

/** Returns what waits until nothing has been drawn, touched or loaded for so many beats. */
export function watchStillness(page: Page, line: Line) {
  const underWay = new Set<Request>();
  let sent = 0;
  page.on('request', (request) => {
    sent++;
    underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  page.on('domcontentloaded', () => underWay.clear());

  function isLoading() {
    const { release, unanswered } = line;
    // While an answer is held back, a browser keeps the next request for the same to itself.
    const asked = release ? new Set([...underWay].map((request) => request.url())) : underWay;
    return asked.size > (release ? 1 : 0) + unanswered.size;
  }

  /** While the app is being opened there is no page to ask, and NaN differs from every count. */
  const changes = () =>
    page
      .evaluate(() => new Promise(requestAnimationFrame).then(() => eyes.changes))
      .catch(() => NaN);

  return async (beats: number, ended?: AbortSignal) => {
    let former = NaN;
    let still = 0;
    for (let beat = 0; still < beats && beat < MOST_BEATS; beat++) {
      await sleep(BEAT);
      if (ended?.aborted) return;
      const now = (await changes()) + sent;
      still = now === former && !isLoading() ? still + 1 : 0;
      former = now;
      // A photo may be on its way for minutes.
      if (line.isThin && isLoading()) beat = 0;
    }
  };
}
