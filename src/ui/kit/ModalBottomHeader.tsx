import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TitleStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, paddingModal, space } from '../theme';
import { HeaderButtonIcon } from './HeaderButtonIcon';
import { useIsHeld } from './hold';

export interface ModalBottomHeaderProps {
  label?: string;
  labelSize?: 'normal' | 'large';
  /** Goes on in the next line where it would be cut, as large titles do anyway. */
  multiline?: boolean;
  showCloseButton?: boolean;
  close?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Title row of a sheet. */
export function ModalBottomHeader({
  label = '',
  labelSize = 'normal',
  multiline,
  showCloseButton = true,
  close,
  style,
}: ModalBottomHeaderProps) {
  const isHeld = useIsHeld();
  return (
    <View style={[styles.container, style]}>
      <Text
        accessibilityRole="header"
        numberOfLines={(multiline ?? labelSize === 'large') ? undefined : 1}
        style={[TitleStyleGuide, styles.title, styles[labelSize]]}
      >
        {label}
      </Text>
      {close && showCloseButton && (
        <HeaderButtonIcon disabled={isHeld} name="close" onPress={close} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    ...paddingModal,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    flexDirection: 'row',
    gap: space.m,
    // Covers the hairline that rounding may leave above the body.
    marginBottom: -1,
    paddingVertical: space.m,
  },
  title: { flex: 1 },
  normal: { fontSize: 16, lineHeight: 20 },
  large: { fontSize: 22, lineHeight: 26 },
});
