import { StyleSheet } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

interface SendingDialogProps {
  isVisible: boolean;
  /** The answers have arrived. */
  isDone: boolean;
  /** Goes with the thanks. */
  text: string;
  onClose: () => void;
}

/** Lies over a questionnaire from its sending to the thanks. Only its button closes it. */
export function SendingDialog({ isVisible, isDone, text, onClose }: SendingDialogProps) {
  const label = isDone ? 'Corvia agradece a sua participação!' : 'Enviando';
  const live = useLiveRegion(isVisible ? label : undefined);
  return (
    <ModalBottom
      header={{ label, multiline: true, showCloseButton: false }}
      modal={{ dismissible: false, isVisible }}
    >
      <Text {...live} look="instruction">
        {isDone ? text : 'Aguarde enquanto enviamos as suas respostas'}
      </Text>
      <Button
        label="FECHAR"
        loading={!isDone}
        onPress={onClose}
        style={styles.button}
        type="green"
      />
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ button: { marginTop: space.l } });
