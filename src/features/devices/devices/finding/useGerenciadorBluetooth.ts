import { useEffect, useState } from 'react';
import { say } from '@/core/say';
import { bluetooth } from '@/platform/bluetooth';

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
  useEffect(
    () =>
      bluetooth.onState((state) => {
        if (state !== 'unknown') setActive(state === 'on');
      }),
    [],
  );
  return { isBluetoothActive, askToEnableBluetooth, getButtonLabel };
}
