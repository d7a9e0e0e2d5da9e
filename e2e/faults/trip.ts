import type { Page } from 'playwright-core';
import type { Sight } from './eyes';
import { type Holdings, mostHeld } from './holdings';
import { isMoment } from './kinds';
import type { Call, Fault } from './line';
import { changesSomething } from './requests';
import type { Road } from './road';
import { Stuck, Traveller } from './traveller';
import { fillStorage, holdForSilence, SeenEnough, thinLine, travellerUnder } from './travellers';
import type { Worker } from './worker';

/** How one way along a road went. */
export interface Trip extends Sight {
  /** What the app asked for when it was opened, before the way to the road. */
  opening: Call[];
  /** What was asked for on that way. */
  approach: Call[];
  calls: Call[];
  errors: Error[];
  /** What the member read from the moment the fault struck; without a fault, everything. */
  read: string[];
  wasStruck: boolean;
  /** The late answer was a no, to a question that another one had followed. */
  isOvertaken: boolean;
  /** The road reached its end while the late answer was still held back. */
  endedEarly: boolean;
  /** What was new to them when they came back to an app that had been ended. */
  signs: string[];
  /** How many steps were taken before anything was changed. */
  harmless: number;
  /** What the screen said after a night, and what it says when the app is opened anew. */
  morning?: { said: string[]; shouldSay: string[] };
  /** The screen some seconds later, only where nothing failed or services were behind. */
  later?: Sight;
  /** The step that could not be taken. */
  stuckAt?: string;
  /** With the line mended, that step could be taken after all. */
  gotPast?: boolean;
  /** What they read while they tried. */
  readLater: string[];
  /** Every no of the back end. */
  refusals: string[];
  /** What came of it in the back end. */
  holdings: Holdings;
  picture: Buffer;
}

/** Takes the road once, on a fresh phone and a fresh back end. */
export async function travel(
  { line, openPage, startAfresh }: Worker,
  road: Road,
  { fault, patience }: { fault?: Fault; patience: number },
): Promise<Trip> {
  const first = await startAfresh(road.timezoneId);
  const opened = [first];
  let { page } = first;
  const someone = () => new Traveller(page, line, patience);

  /** The app is opened anew, and its member takes the same way. */
  async function comeBack() {
    const anew = await openPage();
    opened.push(anew);
    page = anew.page;
    const stuck = await endOf(reachBeginning(road, someone(), { isSignedIn: true }), page);
    member = travellerUnder(fault, page, line, patience);
    return stuck ?? endOf(road.run(member), page);
  }

  let member = someone();
  try {
    road.prepare?.(line.control);
    line.begin(fault?.call ? undefined : fault);
    if (fault?.kind === 'silent') await holdForSilence(page, line);
    let opening: Call[] = [];
    await reachBeginning(road, member, {
      atHome() {
        opening = line.calls;
        line.calls = [];
      },
    });
    const approach = line.calls;

    // Another traveller, for a second try must not go back beyond the beginning.
    member = travellerUnder(fault, page, line, patience);
    if (fault?.kind === 'full') {
      await fillStorage(page);
      // New tokens are the first thing that can't be stored.
      for (const { id } of line.control.world.members) line.control.revoke(id);
    }
    if (fault?.kind === 'thin') await thinLine(page);
    let known: string[] = [];
    line.begin(fault, {
      async killed() {
        known = await readSince(page);
        await page.close();
      },
      left: () => member.phone((phone) => void phone.emit('appEvents.onBack')),
    });
    let stuck = await endOf(road.run(member), page);
    // The app may also end with what follows the last step.
    if (fault?.kind === 'killed') await endOf(member.rest(), page);
    if (page.isClosed()) stuck = await comeBack();

    let morning: Trip['morning'];
    if (fault?.kind === 'morning') {
      await member.sleepOver();
      const said = await member.readAll();
      await page.close();
      stuck = await comeBack();
      morning = { said, shouldSay: await member.readAll() };
    }

    const endedEarly = !stuck && !!line.release;
    // In the end they do answer.
    if (fault?.kind === 'silent') line.mend();
    const sight = await member.lastSight();
    const { calls, isOvertaken, struckAt } = line;
    const trip = {
      ...sight,
      opening,
      approach,
      calls: [...calls],
      read: await readSince(page, struckAt),
      wasStruck: !fault?.call || struckAt !== undefined,
      isOvertaken,
      endedEarly,
      signs: (await readSince(page, struckAt, line.repeatedAt)).filter(
        (text) => !known.includes(text),
      ),
      morning,
      harmless: calls.some(changesSomething) ? member.harmless : Infinity,
      stuckAt: stuck?.message,
      picture: await page.screenshot(),
      later: !fault || fault.kind === 'behind' ? await member.seeLater() : undefined,
    };

    line.mend();
    const mendedAt = Date.now();
    const mayGoOn = fault?.call && !isMoment(fault.kind);
    const gotPast = mayGoOn && stuck && (await member.getsPast(stuck.step));
    if (gotPast) await member.rest();
    const { refusals } = line;
    const holdings = mostHeld(line.holdings, line.control.world);
    const errors = opened.flatMap((each) => each.errors);
    const readLater = await readSince(page, mendedAt);
    return { ...trip, errors, gotPast, readLater, refusals, holdings };
  } finally {
    line.mend();
    await page.close();
  }
}

async function readSince(page: Page, moment = 0, end = Infinity) {
  const read = await page.evaluate(() => eyes.read);
  return read.filter(({ at }) => at >= moment && at < end).map(({ text }) => text);
}

async function reachBeginning(
  { as, before }: Road,
  member: Traveller,
  { isSignedIn = false, atHome = () => {} } = {},
) {
  if (as) {
    await member.open();
    if (!isSignedIn) await member.signIn(as);
    await member.sees(/^Olá /);
    await member.rest();
    atHome();
  }
  await before?.(member);
}

/** The step that could not be taken on a way, unless it ended for another reason. */
async function endOf(way: Promise<void>, page: Page) {
  try {
    await way;
  } catch (error) {
    if (error instanceof Stuck) return error;
    if (!(error instanceof SeenEnough) && !page.isClosed()) throw error;
  }
  return undefined;
}
