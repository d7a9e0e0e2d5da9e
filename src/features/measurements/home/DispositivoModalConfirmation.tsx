import { logEvent } from '@/core/reports';
import { DispositivoModal, namesOf } from '@/features/devices/devices';
import type { ResumoMedicoes } from '@/features/timeline';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { shortened } from '../eventNames';
import { useMedicaoForm } from '../useMedicaoForm';
import type { Dispositivos } from './useDispositivos';

const GONE = 'Agora suas medições só poderão ser cadastradas de forma manual.';

interface DispositivoModalConfirmationProps {
  dispositivos: Dispositivos;
  resumo: ResumoMedicoes;
}

/** Says that a device has come, which leads to a measurement with it, or that it has gone. */
export function DispositivoModalConfirmation({
  dispositivos: { aviso, closeAviso, connectedDevice },
  resumo,
}: DispositivoModalConfirmationProps) {
  const form = useMedicaoForm();
  const names = aviso && namesOf(aviso);
  // Some leave again while the member still reads.
  const disconnected = connectedDevice?.sdk !== aviso;

  function confirm() {
    closeAviso();
    if (!names) return;
    const { attribute } = names;
    logEvent(`zl_mdc_card_${shortened(attribute, 10)}_iot_modal_desc_ok`);
    if (disconnected) return;
    logEvent(`zl_mdc_card_${attribute}_iot_conectar`);
    // A watch measures by itself.
    if (attribute === 'passos_freq_sono') return;
    afterDialog(() => form.add(attribute, resumo[attribute]));
  }

  return (
    <DispositivoModal
      deviceType={aviso}
      disconnected={disconnected}
      footer={
        <Button
          label={disconnected ? 'Ok' : names?.connectConfirm}
          onPress={confirm}
          type="green"
        />
      }
      opened={aviso !== undefined}
      subtitle={disconnected ? GONE : names?.connectSubtitle}
      title={names?.[disconnected ? 'disconnected' : 'connected'] ?? ''}
    />
  );
}
