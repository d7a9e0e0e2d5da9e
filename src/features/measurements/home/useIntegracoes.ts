import { useEffect } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { NamesFromAttribute, useConnectedDevice } from '@/features/devices/devices';
import {
  appSaude,
  askDevicePermissions,
  fetchMultilaser,
  fetchSaude,
} from '@/features/devices/health-platform';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';

const SAUDE = { ios: F.FUNC_APPLE_HEALTH, android: F.FUNC_HEALTH_CONNECT };

/** The member has had a look at the measurements by then. */
const ASK_AFTER = 5000;

/** Each watch is asked as soon as it is connected. */
const lerRelogio = (_endereco: string) => fetchMultilaser();

/** Brings in what the phone's health record and a connected watch have counted meanwhile. */
export function useIntegracoes() {
  const hasSaude = usePermission(SAUDE[device.os]);
  const hasDispositivos = usePermission(F.ZL_PAGE_DISPOSITIVOS_IOT);
  const isAsked = hasSaude || hasDispositivos;
  const connected = useConnectedDevice();
  const isRelogio = connected && NamesFromAttribute.passos_freq_sono.sdk.includes(connected.sdk);
  const relogio = isRelogio ? connected.address : undefined;

  useEffect(() => {
    // Also of those who have gone on by then: it is for all that they open next.
    if (isAsked) clock.after(ASK_AFTER, () => void askDevicePermissions().catch(() => {}));
  }, [isAsked]);

  const saude = useLoad(fetchSaude, hasSaude && [], { of: appSaude });
  const leitura = useLoad(lerRelogio, hasDispositivos && relogio && [relogio]);

  return {
    error: saude.error ?? leitura.error,
    /** A watch answers slowly: it is asked again only after a failure, and not waited for. */
    async reload() {
      if (leitura.error) void leitura.reload();
      await saude.reload();
    },
  };
}
