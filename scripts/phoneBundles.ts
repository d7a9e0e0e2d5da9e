import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { ended, Fault, ROOT, start, startExpo } from './run';

const FOLDER = path.join(ROOT, 'dist/phones');

const PROGRAMS: Record<string, string | undefined> = {
  'darwin-arm64': 'osx-bin/hermesc',
  'darwin-x64': 'osx-bin/hermesc',
  'linux-x64': 'linux64-bin/hermesc',
};

/** The compiler that came with React Native; it has none for Linux on ARM, for instance. */
function findHermes(machine: string) {
  const program = PROGRAMS[machine];
  if (!program) return undefined;
  const { resolve } = createRequire(require.resolve('react-native/package.json'));
  return path.join(path.dirname(resolve('hermes-compiler/package.json')), 'hermesc', program);
}

/**
 * Bundles the app for both systems and compiles it for their engine, which refuses some of what
 * browsers take. Left unoptimised, that takes a quarter of the time.
 */
export async function checkPhoneBundles(output: (text: string) => void) {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const args = ['export', ...platforms, '--no-bytecode', '--output-dir', FOLDER];
  if (await ended(startExpo(args, { env: { CI: '1' }, output }))) {
    throw new Fault('The app could not be bundled.');
  }
  const machine = `${process.platform}-${process.arch}`;
  const hermes = findHermes(machine);
  if (!hermes) {
    console.log(`The phones' bundles are left uncompiled: Hermes has no compiler for ${machine}.`);
    return;
  }
  const files = readdirSync(path.join(FOLDER, '_expo'), { recursive: true, encoding: 'utf8' });
  const bundles = files.filter((file) => file.endsWith('.js'));
  const codes = await Promise.all(
    bundles.map((file) => {
      const bundle = path.join(FOLDER, '_expo', file);
      const compile = ['-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`, bundle];
      return ended(start(hermes, compile, { output }));
    }),
  );
  if (!bundles.length || codes.some(Boolean)) throw new Fault('Hermes refuses the app.');
}
