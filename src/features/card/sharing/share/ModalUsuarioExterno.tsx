/*
 * Tells the member that a card could not be shared because the recipient is not a Corvia client.
 * It holds no state: the parent decides on visible, and button and dismissal alike just call
 * onClose.
 */
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Notice } from '@/ui/kit/Notice';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';

export const ModalUsuarioExterno = ({
  visible,
  onClose,
}: {
  visible: boolean;
  onClose: () => void;
}) => (
  <Notice
    footer={<Button label="Fechar" onPress={onClose} type="green" />}
    isVisible={visible}
    onDismiss={onClose}
    picture={<svgIcons.EmailErro />}
    title="Compartilhamento não realizado!"
  >
    <Text style={TextCenter}>
      O compartilhamento de cartão está disponível apenas para clientes Corvia.
    </Text>
  </Notice>
);
