import { createHash } from 'node:crypto';
import {
  type Dirent,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { requireBuildConfig } from '../config/build-config';
import { ended, Fault, ROOT, startExpo } from './run';

/** All that the browser's app is made of. */
const SOURCES = [
  'src',
  'public',
  'config',
  'patches',
  '.env',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

export const WEB_FOLDER = path.join(ROOT, 'dist/web');

/** Builds the browser's app, unless nothing has changed since it was last built. */
export async function buildWeb() {
  requireBuildConfig();
  const stamp = path.join(WEB_FOLDER, 'sources.sha1');
  const sources = hashOf(SOURCES);
  const isBuilt = () => existsSync(stamp) && readFileSync(stamp, 'utf8') === sources;
  if (isBuilt()) return;

  console.log('Building the app…');
  let log = '';
  const fresh = `${WEB_FOLDER}-${process.pid}`;
  const build = startExpo(['export', '--platform', 'web', '--output-dir', fresh], {
    env: { CI: '1' },
    output: (text) => {
      log += text;
    },
  });
  try {
    if (await ended(build)) throw new Fault(`${log}\nThe app could not be built.`);
    // Another process may have been faster, and be using its build.
    if (isBuilt()) return;
    writeFileSync(path.join(fresh, 'sources.sha1'), sources);
    // Whoever is using the former build keeps a whole one until now.
    rmSync(WEB_FOLDER, { recursive: true, force: true });
    renameSync(fresh, WEB_FOLDER);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}

/** Of these files and folders, and of the keys that become part of the app. */
export function hashOf(sources: string[]) {
  const hash = createHash('sha1');
  for (const [key, value] of Object.entries(process.env).sort()) {
    if (key.startsWith('EXPO_PUBLIC_')) hash.update(`${key}=${value}\n`);
  }
  for (const file of sources.flatMap((source) => filesIn(path.join(ROOT, source)))) {
    hash.update(path.relative(ROOT, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** They come with the packages, and another test process may be copying them right now. */
const isFaceModel = ({ parentPath }: Dirent) => path.basename(parentPath) === 'face-models';

/** A Mac notes there how a folder was looked at. */
const isNote = ({ name }: Dirent) => name === '.DS_Store';

function filesIn(source: string): string[] {
  // `.env` goes where all keys come from the environment.
  if (!existsSync(source)) return [];
  if (statSync(source).isFile()) return [source];
  const files = readdirSync(source, { withFileTypes: true, recursive: true });
  return files
    .filter((entry) => entry.isFile() && !entry.name.includes('.test.'))
    .filter((entry) => !isFaceModel(entry) && !isNote(entry))
    .map((entry) => path.join(entry.parentPath, entry.name))
    .sort();
}
