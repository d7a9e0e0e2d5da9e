import { spawn } from 'node:child_process';
import path from 'node:path';

/** Needs a moment to end, as whatever puts the terminal back to what it was. */
const SLOW = `
  process.on('SIGTERM', () => setTimeout(() => { console.log('has ended'); process.exit(); }, 200));
  setInterval(() => {}, 1000);
  console.log('runs');
`;

const SCRIPT = `
  const { ended, start } = require(${JSON.stringify(path.join(__dirname, 'run'))});
  process.on('exit', () => console.log('over'));
  ended(start(process.execPath, ['-e', ${JSON.stringify(SLOW)}])).then(() => console.log('goes on'));
`;

it('ends by Ctrl+C after what it has started, and starts nothing else', async () => {
  const script = spawn(process.execPath, ['--import', 'tsx', '-e', SCRIPT]);
  let said = '';
  for await (const text of script.stdout) {
    if (!said) script.kill('SIGINT');
    said += text;
  }
  expect(said).toBe('runs\nhas ended\nover\n');
});
