import { alerts } from '@/platform/alerts';
import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { hasDeviceModules } from '../device-layer/modules';

const ALERT = {
  title: 'Localização',
  message: 'Para acessar a tela de dispositivos deixe a localização do seu aparelho ligada!',
};

/** Android finds no device nearby while the location is off: asks for it then, and tells so. */
export async function isLocationOn() {
  if (device.os !== 'android' || !hasDeviceModules()) return true;
  const isOn = await position.servicesOn().catch(() => true);
  if (!isOn) void alerts.show(ALERT);
  return isOn;
}
