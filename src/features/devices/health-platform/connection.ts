import { failure, success } from '@/core/http';
import { whileMemberStays } from '@/core/session';
import { device } from '@/platform/device';
import { explained } from '../explained';
import { appleHealth } from './appleHealth';
import {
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
  await (answer.ok ? linkAppSaude() : unlinkAppSaude());
  return answer;
}

const FAULT = 'Ocorreu um erro no vínculo da conta';

/** From now on the phone's health record fills that of the member in use. */
export const connectAppSaude = () => connect().catch(explained(FAULT));

export const disconnectAppSaude = () => pauseAppSaude().then(success).catch(explained(FAULT));

/** Whether it does so at present. The member may have taken back their leave in the meantime. */
export async function getAppSaude() {
  if (!(await isAppSaudeSynced())) return success(false);
  const isAllowed = await platform().isAllowed();
  if (!isAllowed) await unlinkAppSaude();
  return success(isAllowed);
}
