import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInView } from '@/core/hooks';
import { attempt, type Outcome, success } from '@/core/http';
import { useComplaint } from '@/forms/useComplaint';
import { alerts } from '@/platform/alerts';
import type { DeviceSdk } from '@/platform/deviceModules';
import { fromPhone } from '@/platform/phoneError';
import { DeviceEnum, deviceSdk, type ScannedDeviceRecord } from '../../device-layer';
import { explained } from '../../explained';
import { saveDeviceToKnownDevices } from './knownDevices';

const { connection } = deviceSdk;

const FAULT =
  'Não foi possível conectar. Confira se o dispositivo está ligado e por perto, e tente novamente.';

/** It can be used by two people. Resolves to 1 or 2; to nothing when the member gives up. */
async function chooseUser() {
  const chosen = await alerts.show({
    title: 'Definição de Usuário',
    message: 'Defina qual usuario será coletado o dado do medidor de pressão!',
    buttons: [{ text: 'Usuário 1' }, { text: 'Usuário 2' }],
    dismissable: true,
  });
  return chosen === undefined ? undefined : chosen + 1;
}

/** Some devices never say that they won't. */
const LONGEST = 30_000;

/** It is connected as soon as it says so, though its module may still fail to learn its version. */
async function connect(device: ScannedDeviceRecord) {
  const called = connection.connectDevice(device);
  let stopListening = () => {};
  const isThere = new Promise<void>((resolve) => {
    stopListening = connection.connectedDeviceListener.on((connected) => {
      if (connected?.address === device.address) resolve();
    });
  });
  const either = () => Promise.race([isThere, called.then(() => isThere)]);
  await fromPhone(either, LONGEST).finally(() => stopListening());
}

async function connectFor(user: number | undefined, device: ScannedDeviceRecord): Promise<Outcome> {
  // Some makers' modules answer nothing: only a call that fails is a no.
  if (user) await fromPhone(() => deviceSdk.bloodPressure.setUserId(user), LONGEST);
  await saveDeviceToKnownDevices(device).catch(() => {});
  return success(await connect(device));
}

/** Takes what kind of device it is for what follows. */
export const disconnectDevice = (_: DeviceSdk) =>
  connection
    .disconnectDevice()
    .then(success, explained('Não foi possível desconectar o dispositivo, tente novamente.'));

/**
 * Connects the device that the member chooses, and tells when it can't. `onConnected` also hears of
 * a pressure monitor each time that it comes back: it is only there while it measures.
 */
export function useConexao(onConnected: (sdk: DeviceSdk) => void) {
  const isInView = useInView();
  const [connecting, setConnecting] = useState<ScannedDeviceRecord>();
  const latest = useRef<object>(undefined);
  const awaited = useRef<DeviceSdk>(undefined);
  const complain = useComplaint();

  const follow = useEffectEvent(() => {
    const sdk = connection.connectedDevice?.sdk;
    if (!sdk || sdk !== awaited.current || !isInView()) return;
    if (sdk !== DeviceEnum.HC205) awaited.current = undefined;
    complain();
    onConnected(sdk);
  });
  useEffect(() => connection.deviceConnectStateListener.on(() => follow()), []);

  async function connectToDevice(device: ScannedDeviceRecord) {
    complain();
    const hasUsers = device.sdk === DeviceEnum.HC205;
    const user = hasUsers ? await chooseUser() : undefined;
    if (hasUsers && !user) return;

    const choice = {};
    latest.current = choice;
    awaited.current = device.sdk;
    setConnecting(device);
    const outcome = await attempt(() => connectFor(user, device).catch(explained(FAULT)));
    // Another one was chosen meanwhile.
    if (latest.current !== choice) return;
    setConnecting(undefined);
    if (!outcome.ok && isInView()) complain(outcome.error.message);
  }

  return { connecting, connectToDevice };
}
