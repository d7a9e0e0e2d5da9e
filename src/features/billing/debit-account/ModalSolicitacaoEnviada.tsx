import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { useAfterHide } from '@/ui/kit/useAfterHide';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';

/** Its button leads to a fresh list of bills, from which there is no way back to the form. */
export function ModalSolicitacaoEnviada({
  isVisible,
  onClose,
  text,
}: PopupProps & { text: Maybe<string> }) {
  const navigation = useNavigation();
  const [closeAnd, onModalHide] = useAfterHide(onClose);
  const leave = () => navigation.reset({ index: 0, routes: [{ name: 'Boletos' }] });

  return (
    <Notice
      footer={<Button label="Fechar" onPress={() => closeAnd(leave)} type="green" />}
      isVisible={isVisible}
      onDismiss={onClose}
      onModalHide={onModalHide}
      picture={<svgIcons.IconSuccessModal />}
      title="Solicitação enviada!"
    >
      {text ? <Text style={TextCenter}>{text}</Text> : null}
    </Notice>
  );
}
