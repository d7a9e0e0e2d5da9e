import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';

const ASKED = [
  'ACCESS_FINE_LOCATION',
  'ACCESS_COARSE_LOCATION',
  'BLUETOOTH_SCAN',
  'BLUETOOTH_CONNECT',
  'WRITE_EXTERNAL_STORAGE',
];

/** From this version on the system tells devices nearby from places. */
const WITH_NEARBY_DEVICES = 12;

const LOCATION = {
  needed: ['ACCESS_FINE_LOCATION'],
  refusal: 'Habilite a permissão de localização e tente novamente.',
};
const NEARBY_DEVICES = {
  needed: ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'],
  refusal: 'Habilite a permissão de bluetooth e de dispositivos por perto e tente novamente.',
};

/** Asks the member on Android. Resolves to what hinders a scan, if anything does. */
export async function whatHindersScan() {
  if (device.os !== 'android') return undefined;
  const answers = await permissions.requestAndroid(ASKED);
  const version = Number.parseInt(device.osVersion, 10);
  const { needed, refusal } = version < WITH_NEARBY_DEVICES ? LOCATION : NEARBY_DEVICES;
  return needed.every((name) => answers[name] === 'granted') ? undefined : refusal;
}
