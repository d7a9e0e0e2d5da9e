import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import type { BoletosRoutes } from '../routes';

/** Its button leads to the list of bills, from which there is no way back to the form. */
export function SolicitacaoSent({
  isVisible,
  onClose,
  text,
}: PopupProps & { text: Maybe<string> }) {
  const navigation = useNavigation<BoletosRoutes>();

  function leave() {
    onClose();
    afterDialog(() => navigation.navigate('Boletos'));
  }

  return (
    <Notice
      footer={<Button label="Fechar" onPress={leave} type="green" />}
      isVisible={isVisible}
      onDismiss={onClose}
      picture={<svgIcons.IconSuccessModal />}
      title="Solicitação enviada!"
    >
      {text ? <Text style={TextCenter}>{text}</Text> : null}
    </Notice>
  );
}
