// `npm test`: everything that must hold before a change lands. `npm run check` runs the quick part,
// and with names only for the folders and files whose names begin so: `npm run check -- requests`.
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { launchBrowser } from './browser';
import { buildWeb } from './build';
import { checkPhoneBundles } from './phoneBundles';
import { checkPhoneProjects } from './prebuild';
import { ended, Fault, main, start } from './run';

interface Result {
  passed: number;
  failed: number;
}

const total: Result = { passed: 0, failed: 0 };

/** Runs a step and tells how it went, also its caller; what it printed only matters when it failed. */
async function step(name: string, run: (log: (text: string) => void) => Promise<Result>) {
  const began = Date.now();
  let log = '';
  const { passed, failed } = await run((text) => {
    log += text;
  }).catch((error) => {
    log += error instanceof Error ? error.message : error;
    return { passed: 0, failed: 1 };
  });
  total.passed += passed;
  total.failed += failed;
  const seconds = ((Date.now() - began) / 1000).toFixed(1);
  console.log(`${failed ? `\n${log}\n✗` : '✓'} ${name} (${seconds} s)`);
  return !failed;
}

/** A step that passes or fails as a whole. */
const command = (name: string, program: string, ...args: string[]) =>
  step(name, async (output) => verdict(await ended(start(program, args, { output }))));

/** A step that throws where it finds a fault. */
const check = (name: string, run: (output: (text: string) => void) => Promise<void>) =>
  step(name, async (output) => {
    await run(output);
    return verdict(0);
  });

const verdict = (exitCode: number): Result =>
  exitCode === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };

const unitTests = (...only: string[]) =>
  step('unit and component tests', async (output) => {
    const report = 'dist/unit-tests.json';
    rmSync(report, { force: true });
    const args = ['--silent', '--maxWorkers=100%', '--json', `--outputFile=${report}`];
    const exitCode = await ended(start('jest', [...args, ...only], { output }));
    const tests = JSON.parse(readFileSync(report, 'utf8'));
    const failed = tests.numFailedTests + tests.numRuntimeErrorTestSuites;
    return { passed: tests.numPassedTests, failed: failed || verdict(exitCode).failed };
  });

const journeys = () =>
  step('journeys in the browser', async (output) => {
    const files = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));
    const args = ['--import', 'tsx', '--test', '--test-reporter=tap', '--test-concurrency=3'];
    let report = '';
    const run = start(process.execPath, [...args, ...files.map((file) => `e2e/${file}`)], {
      output: (text) => {
        report += text;
        output(text);
      },
    });
    const exitCode = await ended(run);
    const count = (kind: string) => Number(report.match(new RegExp(`^# ${kind} (\\d+)`, 'm'))?.[1]);
    return { passed: count('pass') || 0, failed: count('fail') || verdict(exitCode).failed };
  });

const compiled = () => command('React Compiler', 'tsx', 'scripts/compiled.ts');

const FOLDERS = ['src', 'backend', 'scripts', 'e2e'];

/** The sources whose folder or file bears a name that begins so. */
function sourcesNamed(name: string) {
  const paths = FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
  );
  const found = paths.filter((file) => /\.tsx?$/.test(file) && `/${file}`.includes(`/${name}`));
  if (!found.length) throw new Fault(`Neither a folder nor a file is called "${name}".`);
  return found;
}

async function checkOnly(files: string[]) {
  const tests = files.filter((file) => /\.test\.tsx?$/.test(file) && !file.startsWith('e2e/'));
  await Promise.all([
    command('types', 'tsc', '--noEmit'),
    command('lint', 'biome', 'check', '--error-on-warnings', ...files),
    // What the files themselves import: circles through others are found by the whole check.
    command('import rules', 'depcruise', '--no-cache', '--max-depth', '1', ...files),
    compiled(),
    tests.length && unitTests('--runTestsByPath', ...tests),
  ]);
}

async function checkAll() {
  // The first time it takes one core for long, beside all the others.
  const compiling = compiled();
  await Promise.all([
    command('types', 'tsc', '--noEmit'),
    command('lint', 'biome', 'check', '--error-on-warnings'),
    command('import rules', 'depcruise', ...FOLDERS),
  ]);
  await unitTests();
  await compiling;
}

async function buildAndTravel() {
  const [hasBrowser] = await Promise.all([
    check('browser', async () => (await launchBrowser()).close()),
    check('web build', buildWeb),
    check('Android and iOS bundles', checkPhoneBundles),
    check('Android and iOS projects', checkPhoneProjects),
  ]);
  if (hasBrowser) await journeys();
}

main(async () => {
  process.chdir(`${__dirname}/..`);
  mkdirSync('dist', { recursive: true });
  const args = process.argv.slice(2);
  const names = args.filter((arg) => arg !== '--quick');

  if (names.length) {
    await checkOnly([...new Set(names.flatMap(sourcesNamed))]);
  } else {
    await checkAll();
    if (!args.includes('--quick')) await buildAndTravel();
  }

  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
});
