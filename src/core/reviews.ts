import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';

// What the phone remembers about asking members for a review. Any feature may be asked about.

const REVIEW = 'REVIEW_';
const PUT_OFF = `${REVIEW}PROMPT_DISMISS`;
const usedKey = (funcionalidade: string) => `${REVIEW}PERMISSION_${funcionalidade}`;

/** The member has used a feature: from now on they may be asked how they like it. */
export const markUsed = (funcionalidade: string) =>
  storage.set(usedKey(funcionalidade), 'true').catch(() => {});

export const wasUsed = async (funcionalidade: string) =>
  (await storage.get(usedKey(funcionalidade))) === 'true';

export const putOff = () => storage.set(PUT_OFF, clock.date().toISOString());

/** When the question was last put off; NaN if never. */
export const lastPutOff = async () => Date.parse((await storage.get(PUT_OFF)) ?? '');

/** The next member has used nothing yet. */
export async function limparAvaliacoes() {
  const keys = await storage.keys();
  await storage.remove(...keys.filter((key) => key.startsWith(REVIEW)));
  return true;
}
