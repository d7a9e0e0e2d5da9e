import type { Page } from 'playwright-core';
import { PHONE } from '../../scripts/browser';
import { type Name, named } from '../../src/testing/named';
import { Journey, type Step, type Until } from '../member';
import type { Line } from './line';
import { changesSomething } from './requests';
import { watchStillness } from './stillness';

/** Milliseconds of the phone's clock: longer than a toast stays, and than any pause of the app. */
const A_WHILE = 6000;

/** Of a late answer: just short of the time after which a call gives up. */
const LATENESS = 20_000;

/** Longer than a day: "today" is another one, and every token has expired. */
const NIGHT = 26 * 60 * 60_000;

const AGAIN = /^tentar novamente$/i;

/** What a member presses to get on after a failure. */
const WAYS_ON = [AGAIN, /^(ok\b.*|entendi|fechar)$/i, /toque para atualizar/i];

/** So far back does a member go for a second try. */
const MOST_STEPS_BACK = 5;

const isDeed = ({ verb }: Step) => !verb.startsWith('sees');

/** Ends a road: the app has come to rest, and the next step can't be taken. */
export class Stuck extends Error {
  constructor(readonly step: Step) {
    super(`${step.verb} ${typeof step.name === 'string' ? `"${step.name}"` : step.name}`);
  }
}

/**
 * A member on a road that may fail. They wait for no fixed time, but for as long as something goes
 * on, and remember their steps to take them again.
 */
export class Traveller extends Journey {
  /** How many steps were taken before the last one that may have changed something. */
  harmless = 0;
  private readonly taken: Step[] = [];
  private readonly stillness: ReturnType<typeof watchStillness>;

  constructor(
    page: Page,
    protected readonly line: Line,
    /** Beats of stillness after which the app is taken to be at rest. */
    private readonly patience: number,
  ) {
    super(page, line.control);
    this.stillness = watchStillness(page, line);
  }

  /** No step: having to start the app anew is not a second try. */
  open = () => this.page.goto('/');

  openLink = (path: string) => this.step('opens', path, () => this.page.goto(path));

  /** Lets the screen finish what it is loading. */
  rest = () => this.stillness(this.patience);

  /**
   * All at once, in place of what stands there. Taken once more, a step would add to what it has written
   * before, and on the way to it the form calls wrong what is only half written.
   */
  protected override async write(field: Name, text: string, until: Until) {
    await this.field(field).fill(text, until);
  }

  /** The app lies in the background, and nobody looks at it before the next day. */
  async sleepOver() {
    await this.rest();
    await this.pause();
    this.line.ahead += NIGHT;
    await this.phone((phone, ahead) => {
      localStorage.setItem('ahead', String(ahead));
      phone.clock.set(Date.now() + ahead);
      phone.emit('appEvents.onState', 'active');
    }, this.line.ahead);
    await this.rest();
  }

  /** The first of several, such as the buttons on the cards of the home, or the free times. */
  pressFirst = (name: Name) =>
    this.step('presses', name, (until) => {
      const called = { name: named(name) };
      const all = this.page.getByRole('button', called).or(this.page.getByRole('radio', called));
      return this.touch(all.first(), until);
    });

  /** However often it is done again, the box stays ticked. */
  tick = (name: Name) =>
    this.step('ticks', name, (until) =>
      this.page
        .getByRole('checkbox', { name: named(name) })
        .filter({ visible: true })
        .last()
        .check(until),
    );

  /** What stands further down can't be read before. */
  scrollTo = (name: Name) =>
    this.step('scrolls to', name, async (until) => {
      await this.find(name).waitFor(until);
      await this.find(name).evaluate((found) => found.scrollIntoView({ block: 'center' }));
    });

  /** For a screen that the app may leave out, to go straight to the `next`. */
  pressUnless = (name: Name, next: Name) =>
    this.step('presses', name, async (until) => {
      await this.find(name).or(this.find(next)).first().waitFor(until);
      if (await this.find(name).isVisible()) await this.tap(name, until);
    });

  /** Writes the code that was sent last, in place of whatever stands there. */
  typeCode = (field: Name) =>
    this.step('types the code into', field, async (until) => {
      await this.field(field).fill('', until);
      await this.field(field).fill(this.backend.world.outbox.at(-1)?.code ?? '', until);
    });

  tapNotification = (notification: { page: string; id?: string; idNotificacao?: string }) =>
    this.step('taps a notification of', notification.page, () =>
      this.phone((phone, opened) => void phone.emit('push.onOpened', opened), notification),
    );

  /** Another site's page has come into the app. */
  seesFrame = () =>
    this.step('sees', 'a page of another site', (until) =>
      this.page.locator('iframe').last().waitFor(until),
    );

  /** The phone's viewer has been handed a file. */
  opensFile = () =>
    this.step('sees', 'a file open', async ({ signal }) => {
      while (!(await this.phone((phone) => phone.calls('files.open').length))) {
        signal?.throwIfAborted();
        await this.page.waitForTimeout(50);
      }
    });

  showQrCode = (code: string) =>
    this.step('shows the camera', code, async (until) => {
      await this.camera().waitFor(until);
      await this.rest();
      await this.phone((phone, text) => void phone.emit('camera.onCode', text), code);
    });

  /** The simulated face makes every move in turn; the clock is hurried until its picture is sent. */
  showFace = () =>
    this.step('shows the camera', 'a face', async (until) => {
      await this.camera().waitFor(until);
      await this.rest();
      const sent = this.line.calls.length;
      for (let frame = 0; frame < 300; frame++) {
        if (this.line.calls.length > sent || !(await this.camera().isVisible())) return;
        await this.passTime(100);
      }
    });

  /** All that the screen says, also further down than a phone shows it. */
  async seeAll() {
    await this.page.setViewportSize({ ...PHONE.viewport, height: 12_000 });
    const sight = await this.lastSight();
    await this.page.setViewportSize(PHONE.viewport);
    return sight;
  }

  readAll = async () => (await this.seeAll()).texts;

  /** What the screen says once toasts are gone and all services know of all changes. */
  async seeLater() {
    for (let waited = 0; waited < 2 || this.line.isBehind; waited++) {
      await this.passTime(A_WHILE);
      await this.rest();
    }
    return this.seeAll();
  }

  /** Waits for all that is still to come, and tells what the screen is left with. */
  async lastSight() {
    const look = () => this.page.evaluate(() => eyes.look());
    await this.rest();
    if (this.line.release) {
      await this.getLateAnswer();
      await this.rest();
    }
    const sight = await look();
    if (!sight.waits.length && !sight.isBlank) return sight;
    await this.passTime(A_WHILE);
    await this.rest();
    return look();
  }

  /** Whether there is a way past the step at which the road ended: a button, or the steps before. */
  async getsPast(missed: Step) {
    for (const way of WAYS_ON) await this.pressIfThere(way);
    if (await this.find('Oops').isVisible()) {
      await this.pressIfThere('Voltar');
      // The page that failed to load lay beneath the support page, and its button with it.
      await this.rest();
      await this.pressIfThere(AGAIN);
    }
    // A second try may stand at the end of a long list, whose first rows are not drawn from there.
    await this.page.evaluate(() => {
      for (const view of document.querySelectorAll('div')) view.scrollTop = 0;
    });
    const deeds = this.taken.filter(isDeed);
    for (let back = 0; back <= Math.min(deeds.length, MOST_STEPS_BACK); back++) {
      let hasMoved = back === 0;
      for (const step of deeds.slice(deeds.length - back)) {
        if (!(await this.manages(step))) break;
        hasMoved = true;
      }
      if (hasMoved && (await this.manages(missed))) return true;
    }
    return false;
  }

  protected override async take(step: Step) {
    if (isDeed(step)) this.line.presses++;
    let hasWaited = false;
    while (!(await this.manages(step))) {
      if (this.line.release) await this.getLateAnswer();
      else if (this.line.isBehind) await this.passTime(A_WHILE);
      else if (hasWaited) throw new Stuck(step);
      else {
        await this.passTime(A_WHILE);
        hasWaited = true;
      }
    }
    // What this step itself has led to may still be on its way.
    if (isDeed(step) && !this.line.calls.some(changesSomething)) this.harmless = this.taken.length;
    this.taken.push(step);
  }

  /** Whether the step is done before the app has come to rest. */
  private async manages({ run }: Pick<Step, 'run'>) {
    const over = new AbortController();
    void this.stillness(this.patience, over.signal).then(() => over.abort());
    try {
      await run({ signal: over.signal });
      return true;
    } catch (error) {
      if (over.signal.aborted) return false;
      throw error;
    } finally {
      over.abort();
    }
  }

  private async pressIfThere(name: Name) {
    if (await this.find(name).isVisible()) {
      await this.manages({ run: (until) => this.tap(name, until) });
    }
  }

  private async getLateAnswer() {
    await this.passTime(LATENESS);
    this.line.release?.();
  }

  private passTime(ms: number) {
    this.line.skipped += ms;
    return this.phone((phone, time) => phone.clock.advance(time), ms);
  }

  private camera = () => this.page.locator('video').filter({ visible: true }).last();
}
