import type { Sight } from './eyes';
import type { Holdings } from './holdings';
import type { Call, Fault } from './line';
import type { Road } from './road';
import { Stuck, Traveller } from './traveller';
import type { Worker } from './worker';

/** How one way along a road went. */
export interface Trip extends Sight {
  calls: Call[];
  errors: Error[];
  /** What the member read from the moment the fault struck; without a fault, everything. */
  read: string[];
  wasStruck: boolean;
  /** The road reached its end while the late answer was still held back. */
  endedEarly: boolean;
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
  { line, startAfresh }: Worker,
  road: Road,
  { fault, patience }: { fault?: Fault; patience: number },
): Promise<Trip> {
  const { page, errors } = await startAfresh();
  try {
    road.prepare?.(line.control);
    await reachBeginning(road, new Traveller(page, line, patience));

    // Another traveller, for a second try must not go back beyond the beginning.
    const member = new Traveller(page, line, patience);
    line.begin(fault);
    const stuck = await road.run(member).then(() => undefined, onlyStuck);
    const endedEarly = !stuck && !!line.release;
    const sight = await member.lastSight();
    const { calls, struckAt } = line;
    const readSince = async (moment = 0) => {
      const read = await page.evaluate(() => eyes.read);
      return read.filter(({ at }) => at >= moment).map(({ text }) => text);
    };
    const trip = {
      ...sight,
      calls: [...calls],
      errors,
      read: await readSince(struckAt),
      wasStruck: struckAt !== undefined,
      endedEarly,
      stuckAt: stuck?.message,
      picture: await page.screenshot(),
    };

    line.mend();
    const mendedAt = Date.now();
    const gotPast = fault && stuck && (await member.getsPast(stuck.step));
    if (gotPast) await member.rest();
    const { holdings, refusals } = line;
    return { ...trip, gotPast, readLater: await readSince(mendedAt), refusals, holdings };
  } finally {
    line.mend();
    await page.close();
  }
}

async function reachBeginning({ as, before }: Road, member: Traveller) {
  if (as) {
    await member.open();
    await member.signIn(as);
    await member.sees(/^Olá /);
    await member.rest();
  }
  await before?.(member);
}

function onlyStuck(error: unknown) {
  if (error instanceof Stuck) return error;
  throw error;
}
