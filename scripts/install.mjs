// Runs before every command: installs the packages of the lock file when they are not all there, or
// not with the patches of now. After each installation it notes which ones they got.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { isDeepStrictEqual } from 'node:util';

const ROOT = path.join(import.meta.dirname, '..');
const APPLIED = 'node_modules/.patches.json';

function readJson(file) {
  try {
    return JSON.parse(readFileSync(path.join(ROOT, file), 'utf8'));
  } catch {
    // Nothing was installed yet, or an installation was cut short.
    return {};
  }
}

const folder = path.join(ROOT, 'patches');
const patches = readdirSync(folder)
  .filter((name) => name.endsWith('.patch'))
  .map((name) => readFileSync(path.join(folder, name), 'utf8'));

function isInstalled() {
  const wanted = Object.entries(readJson('package-lock.json').packages);
  const { packages = {} } = readJson('node_modules/.package-lock.json');
  return (
    isDeepStrictEqual(readJson(APPLIED), patches) &&
    wanted.every(
      ([name, { version, optional }]) =>
        name === '' || optional || packages[name]?.version === version,
    )
  );
}

if (process.argv[2] === '--patched') {
  writeFileSync(path.join(ROOT, APPLIED), JSON.stringify(patches));
} else if (!isInstalled()) {
  console.log('Installing packages…');
  // One that is cut short counts as none, whatever it leaves behind.
  rmSync(path.join(ROOT, APPLIED), { force: true });
  // The patches are put in by a script, which some machines' settings leave out.
  const args = ['ci', '--ignore-scripts=false', '--no-audit', '--no-fund', '--loglevel=error'];
  const npm = spawn('npm', args, { cwd: ROOT, stdio: 'inherit', detached: true });
  // Ended gently, npm goes on for a minute and takes the packages away from the next run.
  for (const signal of ['SIGHUP', 'SIGINT', 'SIGTERM']) {
    process.on(signal, () => {
      process.kill(-npm.pid, 'SIGKILL');
      process.exit(1);
    });
  }
  const [status] = await once(npm, 'close');
  if (status !== 0) {
    console.error('The packages could not be installed: npm ci failed.');
    process.exit(1);
  }
}
