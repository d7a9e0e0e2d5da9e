import { parseJson } from '@/core/util/json';
import { storage } from '@/platform/storage';
import { noteFirstWearer, type ScannedDeviceRecord } from '../../device-layer';

const KNOWN = 'knownDevices';

/** All that were ever connected on this phone, whoever did it. */
export async function getKnownDevices() {
  const known = parseJson<ScannedDeviceRecord[]>(await storage.get(KNOWN));
  // What can't be read must not keep devices from being connected.
  return Array.isArray(known) ? known : [];
}

export async function saveDeviceToKnownDevices(device: ScannedDeviceRecord) {
  const known = await getKnownDevices();
  const isNew = !known.some(({ address }) => address === device.address);
  await noteFirstWearer(device.address, isNew);
  if (isNew) await storage.set(KNOWN, JSON.stringify([...known, device]));
}
