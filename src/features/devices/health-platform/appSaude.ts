// Loaded at start, for the sign-out.
import { getState } from '@/core/store';
import { topic } from '@/core/topic';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

/** Whether, and for whom, the phone's health platform is synchronised. */
export const appSaude = topic();

/**
 * The platform belongs to the phone, which several people may use, or one person for several. So
 * both switches hold the `usuario.id` of the member who connected it.
 */
const KEYS = {
  ios: { connected: '@zelora:healthkit-medicoes', synced: '@zelora:healthkit' },
  android: { connected: '@zelora:googlefit-medicoes', synced: '@zelora:googlefit' },
};

const keys = () => KEYS[device.os];

const member = () => String(getState().beneficiario.usuario?.id);

/** Whether somebody has ever connected it on this phone: it is offered no more. */
export const isAppSaudeConnected = async () => (await storage.get(keys().connected)) !== undefined;

/** Whether its readings go to the record of the member in use. */
export const isAppSaudeSynced = async () => (await storage.get(keys().synced)) === member();

/** From now on its readings go to the member in use, and to nobody else. */
export async function linkAppSaude() {
  const { connected, synced } = keys();
  const id = member();
  await Promise.all([storage.set(connected, id), storage.set(synced, id)]);
  appSaude.changed();
}

/** Ends the synchronising; it isn't offered again except in the settings. */
export async function pauseAppSaude() {
  await storage.remove(keys().synced);
  appSaude.changed();
}

/** Forgets a link of the member in use that the platform no longer allows. */
export async function unlinkAppSaude() {
  const { connected, synced } = keys();
  if ((await storage.get(connected)) !== member()) return;
  await storage.remove(connected, synced);
  appSaude.changed();
}

const PROGRESS = '@zelora:leituras-enviadas-';

/** Where the readings of a source that were handed over are noted. */
export const progressKey = (source: string) => PROGRESS + source;

export async function limparAppSaude() {
  const { connected, synced } = keys();
  const notes = (await storage.keys()).filter((key) => key.startsWith(PROGRESS));
  await storage.remove(connected, synced, ...notes);
}
