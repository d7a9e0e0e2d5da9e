/*
 * Shows the listening control in a centred modal and passes on what it understood. It keeps no
 * state: the owner decides by `isVisible` whether it shows, and hears of a wish to close through
 * `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { ComandoVoz } from '@/ui/kit/ComandoVoz';
import { afterDialog } from '@/ui/kit/dialogs';
import { Modal } from '@/ui/kit/Modal';
import { colors, space } from '@/ui/theme';

interface VoicePanelProps {
  isVisible: boolean;
  onClose: () => void;
  /** Hears what was said once the panel has gone. */
  onText: (text: string) => void;
}

export function VoicePanel({ isVisible, onClose, onText }: VoicePanelProps) {
  // Closing comes first, because `onText` may navigate, as it does from the home.
  const understood = (text: string) => {
    onClose();
    afterDialog(() => onText(text));
  };

  return (
    <Modal name="Buscar por voz" isVisible={isVisible} onBackdropPress={onClose} type="center">
      <View style={styles.panel}>
        <ComandoVoz onSpeechResults={understood} />
        <Button label="Fechar" onPress={onClose} type="green" />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white, borderRadius: 16, padding: space.l },
});
