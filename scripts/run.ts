import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { copyFaceModels } from './face-models';

export const ROOT = path.join(__dirname, '..');

/** A fault that one sentence explains. */
export class Fault extends Error {}

/** Runs a script's main function: a fault ends it with its sentence and a non-zero exit. */
export function main(run: () => Promise<void>) {
  run().catch((error) => {
    console.error(error instanceof Fault ? error.message : error);
    process.exit(1);
  });
}

/** Each leads a group of its own, so that what it starts in turn can be ended with it. */
const running = new Set<ChildProcess>();

function endAll() {
  for (const { pid } of running) if (pid) process.kill(-pid);
}
process.on('exit', endAll);

let isInterrupted = false;

/** Ends after all others: until then they write to the terminal and change its settings. */
async function interrupt() {
  // npm passes on what the terminal has already sent.
  if (isInterrupted) return;
  isInterrupted = true;
  endAll();
  const ends = [...running].map((child) => once(child, 'exit'));
  await Promise.race([Promise.all(ends), sleep(5000)]);
  process.exit(1);
}
for (const signal of ['SIGHUP', 'SIGINT', 'SIGTERM']) process.on(signal, interrupt);

interface Options {
  env?: Record<string, string>;
  /** Where the output goes; it is shown as it comes when nothing is said. */
  output?: (text: string) => void;
  /** It may ask, and whoever sits at the terminal answers. */
  asks?: boolean;
}

/** Starts a command of the project's packages, or one of the machine. */
export function start(command: string, args: string[], { env, output, asks }: Options = {}) {
  const input = asks ? 'inherit' : 'ignore';
  const child = spawn(command, args, {
    cwd: ROOT,
    detached: true,
    env: { ...process.env, ...env },
    stdio: output ? [input, 'pipe', 'pipe'] : [input, 'inherit', 'inherit'],
  });
  running.add(child);
  child.on('exit', () => running.delete(child));
  child.stdout?.on('data', (data) => output?.(String(data)));
  child.stderr?.on('data', (data) => output?.(String(data)));
  return child;
}

/** Expo's tools, without their own look-ups in the network. */
export function startExpo(args: string[], options: Options = {}) {
  copyFaceModels(ROOT);
  return start(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    ...options,
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...options.env },
  });
}

/** The exit code of a started command; none comes once all are interrupted, so nothing goes on. */
export const ended = (child: ChildProcess) =>
  new Promise<number>((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) => isInterrupted || resolve(code ?? 1));
  });

/** Where the machine has that program on its path. */
export function findProgram(name: string): string | undefined {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders.map((folder) => path.join(folder, name)).find((file) => existsSync(file));
}
