import { permissionDevices } from '@/core/util/device';
import { storage } from '@/platform/storage';
import { hasDeviceModules } from '../device-layer';

const ASKED = '@zelora:iot-permissions';

/** Asks for all that health devices need, once on this phone, whoever uses it. */
export async function askDevicePermissions() {
  if (!hasDeviceModules() || (await storage.get(ASKED)) !== undefined) return;
  await storage.set(ASKED, 'true');
  await permissionDevices();
}
