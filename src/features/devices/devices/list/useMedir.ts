/*
 * Looks up what a device measures and navigates accordingly: a watch goes straight to the list,
 * anything else first loads the summary of measurements and then opens a new one.
 */
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { getResumoMedicoes } from '@/features/timeline';
import type { DeviceSdk } from '@/platform/deviceModules';
import { afterDialog } from '@/ui/kit/dialogs';
import { type AtributoDispositivo, namesOf } from '../catalogue';

/** Leads from a device to a new measurement, or to all of them for what a watch has counted. */
export function useMedir(closeDialog: () => void) {
  const navigation = useNavigation();

  const [open, isBusy] = usePress(
    (_: Exclude<AtributoDispositivo, 'passos_freq_sono'>) => getResumoMedicoes(),
    {
      // The dialog is closed before navigating, and afterDialog holds the navigation back until
      // then. For 'peso' the record passed along is resumo.peso.
      done(resumo, atribute) {
        closeDialog();
        const params = { atribute, record: resumo[atribute], isNew: true };
        afterDialog(() => navigation.navigate('Medicoes', { screen: 'Medicao', params }));
      },
    },
  );

  function handleGoToMedicao(sdk: DeviceSdk) {
    const { attribute } = namesOf(sdk);
    logEvent('zl_config_iot_iniciar_medicao');
    // This check also narrows the type: open doesn't accept the attribute of a watch.
    if (attribute === 'passos_freq_sono') navigation.navigate('Medicoes');
    else void open(attribute);
  }

  return { handleGoToMedicao, isBusy };
}

export type Medir = ReturnType<typeof useMedir>;
