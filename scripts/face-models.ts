import { cpSync } from 'node:fs';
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
    cpSync(
      path.join(root, 'node_modules', file),
      path.join(root, 'public/face-models', path.basename(file)),
    );
  }
}
