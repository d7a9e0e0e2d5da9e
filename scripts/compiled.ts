// Finds what the React Compiler passes over: such a component is drawn more often than it needs.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { transformSync } from '@babel/core';
import { version } from 'babel-plugin-react-compiler/package.json';
import { Fault, main } from './run';

interface CompilerEvent {
  kind: string;
  fnLoc?: { start?: { line: number } };
  detail?: { reason?: string };
}

function passedOver(filename: string, source: string) {
  const found: string[] = [];
  const logEvent = (_: string, { kind, fnLoc, detail }: CompilerEvent) => {
    if (kind === 'CompileError' || kind === 'PipelineError')
      found.push(`${filename}:${fnLoc?.start?.line}: ${detail?.reason}`);
  };
  transformSync(source, {
    babelrc: false,
    code: false,
    configFile: false,
    filename,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { logger: { logEvent }, panicThreshold: 'none' }]],
  });
  return found;
}

/** The fingerprints of the files that passed last time, one a line. */
const PASSED = 'node_modules/.cache/react-compiler/passed.txt';

/** Another compiler, or other settings in this script, may judge the same file otherwise. */
const judge = createHash('sha1').update(version).update(readFileSync(__filename));

const fingerprintOf = (source: string) => judge.copy().update(source).digest('hex');

main(async () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const drawn = files.filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^testing\//.test(file));
  const known = new Set(existsSync(PASSED) ? readFileSync(PASSED, 'utf8').split('\n') : []);
  const passed: string[] = [];

  const found = drawn.flatMap((file) => {
    const source = readFileSync(`src/${file}`, 'utf8');
    const fingerprint = fingerprintOf(source);
    const faults = known.has(fingerprint) ? [] : passedOver(`src/${file}`, source);
    if (!faults.length) passed.push(fingerprint);
    return faults;
  });

  mkdirSync(path.dirname(PASSED), { recursive: true });
  writeFileSync(PASSED, passed.join('\n'));
  if (found.length) throw new Fault(found.join('\n'));
});
