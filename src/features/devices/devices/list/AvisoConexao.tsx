/*
 * Shows a dialog for one device and picks its words by comparing that device with the one
 * connected at the moment. The comparison is made on each render, so a notice opened on connecting
 * turns into the disconnected one if the device leaves meanwhile. Both answers log their event
 * first; one closes the notice, the other hands over to useMedir, which is given the same close.
 */
import { logEvent } from '@/core/reports';
import type { DeviceSdk } from '@/platform/deviceModules';
import { Button } from '@/ui/kit/Button';
import { namesOf } from '../catalogue';
import { DispositivoModal } from '../DispositivoModal';
import { useConnectedDevice } from '../finding/useGerenciadorDispositivos';
import { useMedir } from './useMedir';

interface AvisoConexaoProps {
  /** Which has come or gone. Some leave again while the member still reads. */
  sdk: DeviceSdk | undefined;
  close: () => void;
}

const CONNECTED = {
  subtitle: 'Agora você pode adicionar suas medições de maneira mais prática.',
  measure: 'iniciar medição',
  measureEvent: 'zl_config_modal_iot_iniciar_medicao',
  cancel: 'Não agora',
  cancelEvent: 'zl_config_modal_iot_iniciar_agora_nao',
};
const DISCONNECTED = {
  subtitle: 'Agora suas medições só poderão ser cadastradas de forma manual.',
  measure: 'IR PARA MEDIÇÃO MANUAL',
  measureEvent: 'zl_config_modal_iot_medicao_manual',
  cancel: 'fechar',
  cancelEvent: 'zl_config_modal_iot_iniciar_fechar',
};

/** Tells that a device has come or gone, and leads to a measurement with or without it. */
export function AvisoConexao({ sdk, close }: AvisoConexaoProps) {
  // Without a device in use the left side is undefined, so a given sdk counts as disconnected.
  // Without sdk the notice isn't opened, and its title falls back to an empty text.
  const disconnected = useConnectedDevice()?.sdk !== sdk;
  const names = sdk && namesOf(sdk);
  const words = disconnected ? DISCONNECTED : CONNECTED;

  return (
    <DispositivoModal
      deviceType={sdk}
      disconnected={disconnected}
      footer={sdk && <Answers close={close} sdk={sdk} words={words} />}
      opened={sdk !== undefined}
      setOpened={close}
      subtitle={words.subtitle}
      title={names?.[disconnected ? 'disconnected' : 'connected'] ?? ''}
    />
  );
}

interface AnswersProps {
  sdk: DeviceSdk;
  /**
   * DISCONNECTED has to keep the same keys as CONNECTED to be passed here.
   */
  words: typeof CONNECTED;
  close: () => void;
}

function Answers({ sdk, words, close }: AnswersProps) {
  const { handleGoToMedicao, isBusy } = useMedir(close);
  return (
    <>
      <Button
        label={words.measure}
        loading={isBusy}
        onPress={() => {
          logEvent(words.measureEvent);
          // The notice isn't closed here: useMedir calls close once the summary has come, and the
          // button shows loading until then.
          handleGoToMedicao(sdk);
        }}
        type="green"
      />
      <Button
        label={words.cancel}
        onPress={() => {
          logEvent(words.cancelEvent);
          close();
        }}
        type="lightGreen"
      />
    </>
  );
}
