// `npm run faults [-- part of a road's name…]`: takes each road once as it is, then once more for
// every way in which each of its requests can fail, and for all that a phone goes through, and
// prints where the app fell short.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { launchBrowser } from '../../scripts/browser';
import { Fault, main, ROOT } from '../../scripts/run';
import { appUnderTest, pictureOf } from '../stage';
import { asItIs, type Case, type Result, titleOf, underFaults } from './cases';
import { KINDS, type Kind } from './kinds';
import { roads } from './roads';
import { travel } from './trip';
import { startWorker, type Worker } from './worker';

const PICTURES = 'faults';

/** In beats of stillness. Machines stumble: what falls short is tried again, with more patience. */
const PATIENCE = { first: 4, again: 10 };

function chosenRoads(parts: string[]) {
  const unknown = parts.find((part) => !roads.some(({ name }) => name.includes(part)));
  if (unknown) {
    throw new Fault(`No road is called "${unknown}":\n${roads.map(({ name }) => name).join('\n')}`);
  }
  return roads.filter(({ name }) => !parts.length || parts.some((part) => name.includes(part)));
}

function chosenKinds({ FAULTS = KINDS.join() } = process.env) {
  const kinds = (FAULTS === 'none' ? [] : FAULTS.split(',')) as Kind[];
  if (kinds.every((kind) => KINDS.includes(kind))) return kinds;
  throw new Fault(`FAULTS must be none, or some of ${KINDS.join()}, not "${FAULTS}".`);
}

function chosenWorkers({ WORKERS } = process.env) {
  const count = WORKERS ? Number(WORKERS) : availableParallelism();
  if (Number.isInteger(count) && count > 0) return count;
  throw new Fault(`WORKERS must be a number from 1 on, not "${WORKERS}".`);
}

async function attempt(worker: Worker, each: Case, patience: number): Promise<Result> {
  try {
    const trip = await travel(worker, each.road, { fault: each.fault, patience });
    return { ...each, trip, findings: each.judge(trip) };
  } catch (error) {
    return { ...each, findings: [`could not be travelled: ${String(error).split('\n')[0]}`] };
  }
}

async function runAll(workers: Worker[], cases: Case[]) {
  const results: Result[] = [];
  const queue = cases.values();
  async function work(worker: Worker) {
    for (const each of queue) {
      let result = await attempt(worker, each, PATIENCE.first);
      if (result.findings.length) result = await attempt(worker, each, PATIENCE.again);
      if (result.findings.length) report(result);
      if (results.push(result) % 50 === 0) console.log(`  ${results.length} of ${cases.length}…`);
    }
  }
  await Promise.all(workers.map(work));
  return results;
}

function report({ trip, findings, ...each }: Result) {
  const title = titleOf(each);
  console.log([`✗ ${title}`, ...findings].join('\n    '));
  if (!trip) return;
  const picture = pictureOf(PICTURES, title);
  mkdirSync(path.dirname(picture), { recursive: true });
  writeFileSync(picture, trip.picture);
}

main(async () => {
  const chosen = chosenRoads(process.argv.slice(2));
  const kinds = chosenKinds();
  const length = chosenWorkers();
  const app = await appUnderTest();
  const browser = await launchBrowser();
  const workers = await Promise.all(Array.from({ length }, () => startWorker(browser, app)));
  rmSync(path.join(ROOT, 'dist', PICTURES), { recursive: true, force: true });
  const began = Date.now();

  const usual = await runAll(workers, chosen.map(asItIs));
  const cases = underFaults(usual, kinds);
  const requests = usual.flatMap(({ trip }) => trip?.calls ?? []);
  console.log(`${chosen.length} roads, ${requests.length} requests, ${cases.length} faults`);
  const results = [...usual, ...(await runAll(workers, cases))];

  const short = results.filter(({ findings }) => findings.length).length;
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`\n${results.length - short} held, ${short} fell short (${seconds} s)`);
  if (short) console.log(`Their pictures are in dist/${PICTURES}.`);
  await browser.close();
  process.exit(short ? 1 : 0);
});
