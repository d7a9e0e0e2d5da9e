import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import {
  type CampanhaInstitucional,
  CarrosselClube,
  onPressCampanha,
  tiposLeitura,
} from '@/features/publications';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { putNotificacaoLida } from './services';

/** The campaign that the cooperative wants seen when the app opens. */
export function CampanhaBanner({
  campanha,
  isVisible,
  onClose,
}: PopupProps & { campanha: CampanhaInstitucional }) {
  const navigation = useNavigation();
  const leadsOn = campanha.tipo === 0 || (campanha.tipo === 1 && Boolean(campanha.tela));

  function open() {
    onClose();
    afterDialog(() => onPressCampanha(campanha, navigation, tiposLeitura.aberturaApp, true));
  }

  function close() {
    onClose();
    if (campanha.funcionalidade === FUNCIONALIDADES.PAGE_SOS_CORVIA) void putNotificacaoLida();
  }

  return (
    <Notice
      footer={
        <>
          {leadsOn && <Button label="SAIBA MAIS" onPress={open} type="purple" />}
          <Button label="FECHAR" onPress={close} type="transparentPurple" />
        </>
      }
      isVisible={isVisible}
      name={campanha.nome}
      onDismiss={close}
      // The carousel leaves out what has no picture, name and all.
      title={campanha.imagem == null ? campanha.nome : undefined}
    >
      <CarrosselClube data={[campanha]} hideIndicator onPress={leadsOn ? open : undefined} />
    </Notice>
  );
}
