// Members whose phone goes through more than one press after the other.
import type { Locator, Page } from 'playwright-core';
import type { Step, Until } from '../member';
import { type Fault, type Line, resourceOf } from './line';
import { Traveller } from './traveller';

/** A second press on these takes the first one back, as it should. */
const TURNED_BACK = '[role=checkbox], [role=switch], [aria-expanded]';

const isOpen = (page: Page) => page.url().startsWith('http');

/** Puts the phone away before each press, and goes on the next day. */
class Sleeper extends Traveller {
  protected override async take(step: Step) {
    if (isOpen(this.page) && /^(presses|ticks)/.test(step.verb)) await this.sleepOver();
    await super.take(step);
  }
}

/** Milliseconds in which a page may have come under the finger. */
const BETWEEN_TAPS = 150;

/** Presses everything twice. */
class DoublePresser extends Traveller {
  protected override async touch(control: Locator, until: Until) {
    await control.tap({ ...until, trial: true });
    // A list that had to be scrolled lays out its rows anew, and stands still only then.
    await control.tap({ ...until, trial: true });
    const box = await control.boundingBox();
    const isTurnedBack = await control.evaluate((it, those) => it.matches(those), TURNED_BACK);
    if (!box || isTurnedBack) return super.touch(control, until);
    const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
    const screen = await this.page.context().newCDPSession(this.page);
    const touch = () =>
      screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    const letGo = () =>
      screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await Promise.all([touch(), letGo()]);
    await this.page.waitForTimeout(BETWEEN_TAPS);
    await Promise.all([touch(), letGo()]);
    await screen.detach();
  }
}

/** Ends a road that its member need not take any further. */
export class SeenEnough extends Error {}

/** Goes back while the answer that a fault strikes is on its way, and presses nothing more. */
class Leaver extends Traveller {
  protected override async touch(control: Locator, until: Until) {
    await control.tap({ ...until, trial: true });
    if (this.line.struckAt) throw new SeenEnough();
    await super.touch(control, until);
  }
}

/** Takes only the first steps of a road. */
class Onlooker extends Traveller {
  stepsLeft = 0;

  protected override async take(step: Step) {
    if (this.stepsLeft-- <= 0) throw new SeenEnough();
    await super.take(step);
  }
}

/** Who takes a road that this happens on. */
export function travellerUnder(
  fault: Fault | undefined,
  ...phone: ConstructorParameters<typeof Traveller>
) {
  if (fault?.kind === 'night') return new Sleeper(...phone);
  if (fault?.kind === 'twice') return new DoublePresser(...phone);
  if (fault?.kind === 'left') return new Leaver(...phone);
  if (fault?.kind !== 'morning') return new Traveller(...phone);
  return Object.assign(new Onlooker(...phone), { stepsLeft: fault.steps });
}

/** From now on, what is stored can be read, but nothing is added to it. */
export async function fillStorage(page: Page) {
  const refuse = `for (const call of ['secureStorage.set', 'storage.set']) phone.fail(call, 'failed');`;
  if (isOpen(page)) await page.evaluate(refuse);
  // Also on pages that are opened later.
  await page.addInitScript(
    `{ const setUp = phoneScript; phoneScript = (phone) => { setUp(phone); ${refuse} }; }`,
  );
}

/**
 * Holds back in the phone what goes to a silent service: browsers send no more than six requests at a
 * time to one host, and the others would wait as well.
 */
export async function holdForSilence(page: Page, line: Line) {
  const phone = await page.context().newCDPSession(page);
  phone.on('Fetch.requestPaused', ({ requestId, request: { url, method } }) => {
    const send = () => void phone.send('Fetch.continueRequest', { requestId }).catch(() => {});
    if (line.isDown(resourceOf(new Request(url, { method })))) line.unanswered.add(send);
    else send();
  });
  await phone.send('Fetch.enable', { patterns: [{ urlPattern: '*://*/api/*' }] });
}

/** Bytes a second: 400 kbit/s. */
const THIN = 50_000;

/** From now on, all that goes to the back end or comes from there takes its time; the app's code doesn't. */
export async function thinLine(page: Page) {
  // A photo may take minutes. Travellers give up by themselves.
  page.setDefaultTimeout(0);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Network.emulateNetworkConditionsByRule', {
    matchedNetworkConditions: ['api', 'sockets'].map((area) => ({
      urlPattern: `*://*:*/${area}/*`,
      latency: 600,
      downloadThroughput: THIN,
      uploadThroughput: THIN,
    })),
  });
}
