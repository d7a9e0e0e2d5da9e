/*
 * Asks whether to recover the password by e-mail or by face, leaving the showing and closing to
 * `OptionsSheet` and the outcome of each choice to the caller.
 */
import { OptionsSheet } from './OptionsSheet';

interface OpcoesRecuperacaoModalProps {
  visible: boolean;
  onSelectEmail: () => void;
  onFaceRecognition: () => void;
  onClose: () => void;
}

export const OpcoesRecuperacaoModal = ({
  visible,
  onSelectEmail,
  onFaceRecognition,
  onClose,
}: OpcoesRecuperacaoModalProps) => (
  <OptionsSheet
    onClose={onClose}
    options={[
      { key: 'email', label: 'E-mail', onPress: onSelectEmail },
      { key: 'face', label: 'Reconhecimento facial', onPress: onFaceRecognition },
    ]}
    title="Recuperar senha por:"
    visible={visible}
  />
);
