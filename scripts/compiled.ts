// Finds what the React Compiler passes over: such a component is drawn more often than it needs.
import { readdirSync, readFileSync } from 'node:fs';
import { transformSync } from '@babel/core';
import { Fault, main } from './run';

interface CompilerEvent {
  kind: string;
  fnLoc?: { start?: { line: number } };
  detail?: { reason?: string };
}

function passedOver(filename: string) {
  const found: string[] = [];
  const logEvent = (_: string, { kind, fnLoc, detail }: CompilerEvent) => {
    if (kind === 'CompileError' || kind === 'PipelineError')
      found.push(`${filename}:${fnLoc?.start?.line}: ${detail?.reason}`);
  };
  transformSync(readFileSync(filename, 'utf8'), {
    babelrc: false,
    code: false,
    configFile: false,
    filename,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { logger: { logEvent }, panicThreshold: 'none' }]],
  });
  return found;
}

main(async () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const drawn = files.filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^testing\//.test(file));
  const found = drawn.flatMap((file) => passedOver(`src/${file}`));
  if (found.length) throw new Fault(found.join('\n'));
});
