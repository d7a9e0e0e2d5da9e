import { useState } from 'react';
import { usePress } from '@/core/hooks';
import type { ScannedDeviceRecord } from '@/features/devices/device-layer';
import {
  disconnectDevice,
  useConexao,
  useGerenciadorBluetooth,
  useGerenciadorDispositivos,
} from '@/features/devices/devices';
import type { DeviceSdk } from '@/platform/deviceModules';

/** What a dialog tells of a device. */
export interface Aviso {
  sdk: DeviceSdk;
  disconnected: boolean;
}

/** The devices around the measurements, and what the member does with them. */
export function useDispositivos() {
  const { isBluetoothActive, askToEnableBluetooth } = useGerenciadorBluetooth();
  const { escanearDispositivos, dispositivosEscaneados, escaneando, connectedDevice } =
    useGerenciadorDispositivos();
  const [aviso, setAviso] = useState<Aviso>();
  const { connecting, connectToDevice } = useConexao((sdk) =>
    setAviso({ sdk, disconnected: false }),
  );
  const [disconnect, isLeaving] = usePress(disconnectDevice, {
    done: (_, sdk) => setAviso({ sdk, disconnected: true }),
  });

  return {
    isBluetoothActive,
    askToEnableBluetooth,
    escaneando,
    dispositivosEscaneados,
    search: () => void escanearDispositivos(true),
    connectedDevice,
    connecting,
    connect: (device: ScannedDeviceRecord) => void connectToDevice(device),
    isLeaving,
    disconnect: (sdk: DeviceSdk) => void disconnect(sdk),
    aviso,
    closeAviso: () => setAviso(undefined),
  };
}

export type Dispositivos = ReturnType<typeof useDispositivos>;
