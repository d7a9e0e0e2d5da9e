import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Answer, file, refusal } from './answers';

const FOLDER = join(__dirname, 'pictures');
const names = new Set(readdirSync(FOLDER).filter((name) => name.endsWith('.png')));

/** Only names of the folder are served, so no path leads out of it. */
export function pictureBytes(name: string) {
  if (!names.has(name)) throw refusal('GEN-404', 'Imagem não encontrada.', 404);
  return new Uint8Array(readFileSync(join(FOLDER, name)));
}

export const picture = (name: string): Answer => file(pictureBytes(name), 'image/png');
