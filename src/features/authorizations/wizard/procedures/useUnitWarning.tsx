/*
 * Puts a question between a press and the step that follows it. `warn` runs the continuation at
 * once when there is no text; otherwise it stores title, text and continuation and shows the
 * dialog. The caller has to render `dialog`, or the question is never seen and the flow stops
 * there.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Confirm } from '@/ui/kit/Confirm';
import { Touchable } from '@/ui/kit/Touchable';
import { ModalVoltarTextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';

interface Warning {
  title: string;
  message: string;
  goOn: () => void;
}

/** Some units have a word to say before the member goes on. Without a text nothing is asked. */
export function useUnitWarning() {
  const [warning, setWarning] = useState<Warning>();
  // Apart from the warning itself, so that closing leaves title, text and `goOn` in place for a
  // dialog on its way out.
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);

  function warn(title: string, message: Maybe<string> | false, goOn: () => void) {
    // False, null, undefined and an empty text are all treated alike.
    if (!message) return goOn();
    setWarning({ title, message, goOn });
    setVisible(true);
  }

  const dialog = (
    <Confirm
      cancelOnBackdropPress={false}
      confirmLabel="Sim, continuar"
      confirmOnHide
      footer={<ModalFooter onPress={close} text="Voltar" />}
      isVisible={isVisible}
      message={warning?.message}
      onCancel={close}
      onConfirm={warning?.goOn}
      showCancelButton={false}
      title={warning?.title}
    />
  );
  return { warn, dialog };
}

const ModalFooter = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.back}>
    <Text style={ModalVoltarTextStyleGuide}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  back: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
