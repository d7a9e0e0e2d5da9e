import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { say } from '@/core/say';
import { type BluetoothState, bluetooth } from '@/platform/bluetooth';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { deviceSdk, hasDeviceModules, type ScannedDeviceRecord } from '../../device-layer';
import { tellScales } from '../balanca';
import { getKnownDevices } from './knownDevices';
import { whatHindersScan } from './whatHindersScan';

const { connection } = deviceSdk;
const { get: getConnected, on: onConnected } = connection.connectedDeviceListener;

export const useConnectedDevice = () => useSyncExternalStore(onConnected, getConnected);

const SCAN = 30_000;

/** An iPhone's modules have only just been woken then. */
const firstScanAfter = () => (device.os === 'ios' ? 1000 : 0);

const FAULT =
  'Ocorreu um erro no escaneamento dos dispositivos externos, verifique se possui a permissão Dispositivos por perto habilitada.';

/** Those not seen before are added; a device keeps its place and its first name. */
function withNew(seen: ScannedDeviceRecord[], found: ScannedDeviceRecord[]) {
  const added = found.filter(({ address }) => !seen.some((each) => each.address === address));
  return added.length > 0 ? [...seen, ...added] : seen;
}

/** The devices around a screen. It looks for them when it opens, and no longer than it is open. */
export function useGerenciadorDispositivos() {
  const [escaneando, setScanning] = useState(true);
  const [dispositivosEscaneados, setSeen] = useState<ScannedDeviceRecord[]>([]);
  const [knownDevices, setKnown] = useState<ScannedDeviceRecord[]>([]);
  const connectedDevice = useConnectedDevice();
  const isOpen = useRef(false);
  const cancelEnd = useRef(() => {});

  function end() {
    cancelEnd.current();
    connection.stopScan();
    setScanning(false);
  }

  /** With `warns` the member is told what hinders it. */
  async function escanearDispositivos(warns = false) {
    setScanning(true);
    const hindrance = await whatHindersScan().catch(() => FAULT);
    if (!isOpen.current) return;
    if (hindrance) {
      end();
      if (warns) say('warning', hindrance);
      return;
    }
    cancelEnd.current();
    connection.startScan();
    cancelEnd.current = clock.after(SCAN, end);
  }

  const begin = useEffectEvent(() => void escanearDispositivos());
  const finish = useEffectEvent(end);

  useEffect(() => {
    if (!hasDeviceModules()) return undefined;
    isOpen.current = true;
    void getKnownDevices().then(setKnown, () => {});
    const stopListening = connection.scannedDevices.on((found) =>
      setSeen((seen) => withNew(seen, found)),
    );
    const stopTelling = tellScales();
    connection.initializeSdk();
    let hasBegun = false;
    const cancelFirst = clock.after(firstScanAfter(), () => {
      hasBegun = true;
      begin();
    });

    // A scan finds nothing that began before it was on: an iPhone may still have been asking for leave.
    let before: BluetoothState = 'on';
    const stopFollowing = bluetooth.onState((state) => {
      if (state === 'on' && before !== 'on' && hasBegun) begin();
      before = state;
    });

    return () => {
      isOpen.current = false;
      cancelFirst();
      stopListening();
      stopTelling();
      stopFollowing();
      finish();
    };
  }, []);

  return {
    escanearDispositivos,
    dispositivosEscaneados,
    escaneando,
    knownDevices,
    connectedDevice,
  };
}
