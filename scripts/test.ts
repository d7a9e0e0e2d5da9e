// `npm test`: everything that must hold before a change lands. `npm run check` runs the quick part.
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { findBrowser, installBrowser } from './browser';
import { buildWeb } from './build';
import { prebuildFolder } from './prebuild';
import { ended, main, start, startExpo } from './run';

interface Result {
  passed: number;
  failed: number;
}

const total: Result = { passed: 0, failed: 0 };

/** Runs a step and tells how it went; what it printed only matters when it failed. */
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
}

/** A step that passes or fails as a whole. */
const command = (name: string, program: string, ...args: string[]) =>
  step(name, async (output) => verdict(await ended(start(program, args, { output }))));

const expo = (name: string, ...args: string[]) =>
  step(name, async (output) => verdict(await ended(startExpo(args, { env: { CI: '1' }, output }))));

const verdict = (exitCode: number): Result =>
  exitCode === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };

const unitTests = () =>
  step('unit and component tests', async (output) => {
    const report = 'dist/unit-tests.json';
    rmSync(report, { force: true });
    const exitCode = await ended(
      start('jest', ['--silent', '--maxWorkers=100%', '--json', `--outputFile=${report}`], {
        output,
      }),
    );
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

const bundles = ['export', '--platform', 'android', '--platform', 'ios', '--no-bytecode'];

main(async () => {
  process.chdir(`${__dirname}/..`);
  mkdirSync('dist', { recursive: true });
  const isQuick = process.argv.includes('--quick');

  // The first time it takes one core for long, beside all the others.
  const compiled = command('React Compiler', 'tsx', 'scripts/compiled.ts');
  await Promise.all([
    command('types', 'tsc', '--noEmit'),
    command('lint', 'biome', 'check', '--error-on-warnings'),
    command('import rules', 'depcruise', 'src', 'backend', 'scripts', 'e2e'),
  ]);
  await unitTests();
  await compiled;
  if (!isQuick) {
    await Promise.all([
      step('browser', async () => {
        if (!findBrowser()) await installBrowser();
        return verdict(0);
      }),
      step('web build', async () => {
        await buildWeb();
        return verdict(0);
      }),
      expo('Android and iOS bundles', ...bundles, '--output-dir', 'dist/phones'),
      expo('Android and iOS projects', 'prebuild', prebuildFolder(), '--no-install'),
    ]);
    await journeys();
  }

  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
});
