// Loaded at start, for the sign-out.
import { getCacheUser, getCPFUsuarioPrincipal } from '@/core/session';
import { getState } from '@/core/store';
import { topic } from '@/core/topic';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

/** Whether, and for whom, the phone's health platform is synchronised. */
export const appSaude = topic();

/**
 * The platform measures one body, and may serve one contract of theirs at a time. So both switches
 * hold the `usuario.id` of the contract that it was connected for.
 */
const KEYS = {
  ios: { connected: '@zelora:healthkit-medicoes', synced: '@zelora:healthkit' },
  android: { connected: '@zelora:googlefit-medicoes', synced: '@zelora:googlefit' },
};

const keys = () => KEYS[device.os];

const usuario = () => getState().beneficiario.usuario;
const member = () => String(usuario()?.id);

/**
 * Whether the member in use is who signed in, under whichever of their contracts: the phone's own
 * health record is theirs, and nobody else's may be filled from it or fill it.
 */
export function ownsPhone() {
  const holder = getCPFUsuarioPrincipal();
  // Noted before the first visit to another contract.
  return !holder || holder === usuario()?.cpf;
}

/** Whether the person in use has connected it, under any contract: it is offered no more. */
export async function isAppSaudeConnected() {
  const linked = await storage.get(keys().connected);
  if (linked === undefined || linked === member()) return linked !== undefined;
  const { beneficiario } = await getCacheUser(Number(linked));
  return beneficiario?.usuario?.cpf === usuario()?.cpf;
}

/** Whether its readings go to the record of the member in use. */
export const isAppSaudeSynced = async () =>
  ownsPhone() && (await storage.get(keys().synced)) === member();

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

export async function limparAppSaude() {
  const { connected, synced } = keys();
  await storage.remove(connected, synced);
}
