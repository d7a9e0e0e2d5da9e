/*
 * Shows a title and an explanation in a bottom sheet that the parent opens through active. The
 * confirm button and a press on the backdrop both end in handleClose, and the sheet's own close
 * button is switched off.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface WhatIsItModalProps {
  active: boolean;
  title: string;
  text: string;
  confirmButtonLabel: string;
  /**
   * Has to turn active off in the parent, since nothing here hides the sheet.
   */
  handleClose: () => void;
}

/** Explains a page, for the "O que é?" of its header. */
export function WhatIsItModal({
  active,
  title,
  text,
  confirmButtonLabel,
  handleClose,
}: WhatIsItModalProps) {
  return (
    <ModalBottom
      header={{ label: title, multiline: true, showCloseButton: false }}
      modal={{ isVisible: active, onBackdropPress: handleClose }}
    >
      <Text color={colors.mediumGray2}>{text}</Text>
      <Button label={confirmButtonLabel} onPress={handleClose} style={styles.button} type="green" />
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ button: { marginTop: space.l } });
