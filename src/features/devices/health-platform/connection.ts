import { failure, success } from '@/core/http';
import { phoneSettings } from '@/core/phoneSettings';
import { whileMemberStays } from '@/core/session';
import { device } from '@/platform/device';
import { phoneWornSince } from '../device-layer';
import { explained } from '../explained';
import { appleHealth } from './appleHealth';
import {
  appSaude,
  isAppSaudeConnected,
  isAppSaudeSynced,
  linkAppSaude,
  ownsPhone,
  pauseAppSaude,
  unlinkAppSaude,
} from './appSaude';
import { googleHealth } from './healthConnect';
import { syncOf } from './sync';

const PLATFORMS = { ios: appleHealth, android: googleHealth };

const platform = () => PLATFORMS[device.os];

const syncs = { ios: syncOf(appleHealth.source), android: syncOf(googleHealth.source) };

/** Brings in what is new in the phone's health record, if it is connected for the member. */
export const fetchSaude = () => syncs[device.os]();

async function connect() {
  const dropForFormer = whileMemberStays();
  if (!ownsPhone()) {
    return failure('Os dados de saúde deste celular são de quem entrou no aplicativo.');
  }
  const answer = await platform().connect();
  dropForFormer();
  if (answer.ok) {
    // It counts for them from now on, however late it is read.
    await phoneWornSince();
    await linkAppSaude();
  }
  return answer;
}

const FAULT = 'Ocorreu um erro no vínculo da conta';

/** From now on the phone's health record fills that of the member in use. */
export const connectAppSaude = () => connect().catch(explained(FAULT));

export const disconnectAppSaude = () => pauseAppSaude().then(success).catch(explained(FAULT));

/** The member connects it here, and may take back their leave in the phone's settings. */
export const linkChanges = [appSaude, phoneSettings];

/** A phone that can't tell has taken nothing back. */
const isAllowed = () =>
  platform()
    .isAllowed()
    .catch(() => true);

/** Whether it does so at present. */
export async function getAppSaude() {
  if (!(await isAppSaudeSynced())) return success(false);
  if (await isAllowed()) return success(true);
  await unlinkAppSaude();
  return success(false);
}

/** Whether the phone's owner has yet to connect it, or to allow it again. */
export const isAppSaudeOffered = async () =>
  success(ownsPhone() && !((await isAppSaudeConnected()) && (await isAllowed())));
