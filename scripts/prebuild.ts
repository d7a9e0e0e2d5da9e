import { copyFileSync, mkdirSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';
import { ROOT } from './run';

/** A stand-in for the project, in which its Android and iOS projects are made afresh. */
export function prebuildFolder(): string {
  const folder = path.join(ROOT, 'dist/prebuild');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const name of readdirSync(ROOT)) {
    if (['android', 'dist', 'ios', 'package.json'].includes(name) || name === '.git') continue;
    symlinkSync(path.join(ROOT, name), path.join(folder, name));
  }
  // The tool writes into this one.
  copyFileSync(path.join(ROOT, 'package.json'), path.join(folder, 'package.json'));
  return folder;
}
