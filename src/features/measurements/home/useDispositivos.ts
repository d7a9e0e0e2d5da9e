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

/** The devices around the measurements, and what the member does with them. */
export function useDispositivos() {
  const { isBluetoothActive, askToEnableBluetooth } = useGerenciadorBluetooth();
  const { escanearDispositivos, dispositivosEscaneados, escaneando, connectedDevice } =
    useGerenciadorDispositivos();
  const [aviso, setAviso] = useState<DeviceSdk>();
  const { connecting, connectToDevice } = useConexao(setAviso);
  const [disconnect, isLeaving] = usePress(disconnectDevice, {
    done: (_, sdk) => setAviso(sdk),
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
    /** Has come or gone, which a dialog tells. */
    aviso,
    closeAviso: () => setAviso(undefined),
  };
}

export type Dispositivos = ReturnType<typeof useDispositivos>;
