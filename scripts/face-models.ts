import { cpSync, existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import path from 'node:path';

const HUMAN = '@vladmandic/human/models';
const FILES = [
  `${HUMAN}/blazeface.json`,
  `${HUMAN}/blazeface.bin`,
  `${HUMAN}/facemesh.json`,
  `${HUMAN}/facemesh.bin`,
  `${HUMAN}/emotion.json`,
  `${HUMAN}/emotion.bin`,
  '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm',
];

/** Puts the browser's face detector beside the app, which loads it from there when needed. */
export function copyFaceModels(root: string) {
  for (const file of FILES) {
    const source = path.join(root, 'node_modules', file);
    const target = path.join(root, 'public/face-models', path.basename(file));
    if (existsSync(target) && readFileSync(target).equals(readFileSync(source))) continue;
    // Other processes may be reading or copying it too: it appears whole or not at all.
    const fresh = path.join(root, 'dist', `face-model-${process.pid}`);
    cpSync(source, fresh);
    mkdirSync(path.dirname(target), { recursive: true });
    renameSync(fresh, target);
  }
}
