import { useEffect, useState } from 'react';
import { say } from '@/core/say';
import { bluetooth } from '@/platform/bluetooth';
import { hasDeviceModules } from '../../device-layer';

function getButtonLabel(isActive: boolean | null, isScanning: boolean) {
  if (!isActive) return 'Ativar Bluetooth';
  return isScanning ? 'Buscando...' : 'Buscar Dispositivos';
}

const askToEnableBluetooth = () =>
  bluetooth
    .openSettings()
    .catch(() => say('warning', 'Ative o bluetooth nas configurações do seu celular.'));

/** Whether the phone's Bluetooth is on: null until that is known. */
export function useGerenciadorBluetooth() {
  const [isBluetoothActive, setActive] = useState<boolean | null>(null);
  useEffect(() => {
    // An iPhone asks the member for leave as soon as it is listened to.
    if (!hasDeviceModules()) return undefined;
    return bluetooth.onState((state) => {
      if (state !== 'unknown') setActive(state === 'on');
    });
  }, []);
  return { isBluetoothActive, askToEnableBluetooth, getButtonLabel };
}
