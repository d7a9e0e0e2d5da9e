import { useEffect, useEffectEvent, useState } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { deviceSdk, type PairedDeviceRecord } from '@/features/devices/device-layer';
import { NamesFromAttribute, useConnectedDevice } from '@/features/devices/devices';
import { bluetooth } from '@/platform/bluetooth';
import type { AtributoMedicaoForm } from '../routes';
import { type Leitura, ouvirLeituras } from './leituras';

const hasAparelho = (atribute: string): atribute is keyof typeof ouvirLeituras =>
  atribute in ouvirLeituras;

const dispositivoOf = ({ sdk, name, address, mac }: PairedDeviceRecord) => ({
  sdk,
  nome: name,
  address,
  mac,
});

/** Scales turn themselves off, and don't come back by themselves. Nor do devices that Bluetooth lost. */
function useComeback(lost: PairedDeviceRecord | undefined) {
  useEffect(() => {
    if (!lost) return undefined;
    let stopWaiting = () => {};
    const stopFollowing = bluetooth.onState((state) => {
      stopWaiting();
      stopWaiting = state === 'on' ? deviceSdk.connection.awaitReturn(lost) : () => {};
    });
    return () => {
      stopFollowing();
      stopWaiting();
    };
  }, [lost]);
}

/**
 * The connected device, where it measures this kind, and whether the member measures with it. What
 * it has measured stays its own when it turns itself off soon after; one that leaves before that is
 * still awaited.
 */
export function useAparelho(
  atribute: AtributoMedicaoForm,
  isNew: boolean,
  onLeitura: (leitura: Leitura) => void,
) {
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_DISPOSITIVOS_IOT);
  const kind = isNew && isAllowed && hasAparelho(atribute) ? atribute : undefined;
  const connected = useConnectedDevice();
  const isNear = kind && connected && NamesFromAttribute[kind].sdk.includes(connected.sdk);
  const near = isNear ? connected : undefined;
  const [atFirst] = useState(near);
  const [isOn, setOn] = useState(atFirst !== undefined);
  const [lido, setLido] = useState<Leitura & { por: PairedDeviceRecord }>();

  const conectado = lido?.por ?? near ?? atFirst;
  const isUsed = isOn && conectado !== undefined;
  const isAway = isUsed && !lido && !near;
  useComeback(isAway ? conectado : undefined);

  const hear = useEffectEvent((leitura: Leitura) => {
    if (!conectado) return;
    setLido({ ...leitura, por: conectado });
    onLeitura(leitura);
  });
  const heard = isUsed ? kind : undefined;
  useEffect(() => (heard ? ouvirLeituras[heard]((leitura) => hear(leitura)) : undefined), [heard]);

  return {
    conectado,
    /** The values are those of the device: nobody types them. */
    isUsed,
    /** The last one since it was switched on. Before it there is nothing that it has measured. */
    lido: isUsed ? lido : undefined,
    /** It, as a record names it. */
    dispositivo: isUsed && lido ? dispositivoOf(lido.por) : undefined,
    /** It has left without having measured. */
    isAway,
    canSwitch: atFirst !== undefined,
    toggle() {
      setLido(undefined);
      setOn(!isOn);
    },
  };
}
