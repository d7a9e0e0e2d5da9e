import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Confirm } from '@/ui/kit/Confirm';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface TudoCertoProps {
  isVisible: boolean;
  picture: ReactNode;
  text: string;
  children?: ReactNode;
  confirmLabel: string;
  /** The owner hides the dialog. */
  onHide: () => void;
  /** The member has read it, and the dialog has gone. */
  onConfirm: () => unknown;
}

const TITLE = 'Tudo certo!';

/** A step of the identity check has succeeded. */
export const TudoCerto = ({ picture, text, children, onHide, ...dialog }: TudoCertoProps) => (
  <Confirm
    {...dialog}
    cancelOnBackdropPress={false}
    confirmOnHide
    modal={{ name: TITLE }}
    onCancel={onHide}
    showCancelButton={false}
  >
    <View style={styles.content}>
      {picture}
      <Text accessibilityRole="header" look="title">
        {TITLE}
      </Text>
      <Text color={colors.grayLight} look="lead" style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  </Confirm>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.m },
  text: { textAlign: 'center' },
});
