import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/ui/kit/Touchable';
import type { TextWeight } from '@/ui/looks';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface CameraFooterProps {
  /** Whether a photo is being looked at. */
  preview: boolean;
  onPicture: () => void;
  onCancel: () => void;
  onConfirm: () => void;
}

export function CameraFooter({ preview, onPicture, onCancel, onConfirm }: CameraFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: space.m + bottom }]}>
      {preview ? (
        <View style={styles.answers}>
          <Answer label="CANCELAR" onPress={onCancel} />
          <Answer label="CONFIRMAR" onPress={onConfirm} weight="semibold" />
        </View>
      ) : (
        <Touchable accessibilityLabel="Tirar foto" onPress={onPicture} style={styles.shutter} />
      )}
    </View>
  );
}

interface AnswerProps {
  label: string;
  onPress: () => void;
  weight?: TextWeight;
}

function Answer({ label, onPress, weight }: AnswerProps) {
  return (
    <Touchable hitSlop={hitSlop} onPress={onPress} style={styles.answer}>
      <Text color={colors.white} weight={weight}>
        {label}
      </Text>
    </Touchable>
  );
}

const SHUTTER = 60;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingTop: space.m,
    backgroundColor: colors.black,
  },
  shutter: {
    width: SHUTTER,
    height: SHUTTER,
    borderRadius: SHUTTER / 2,
    backgroundColor: colors.white,
  },
  // As high as the shutter, so that the bar keeps its place.
  answers: { ...row, alignSelf: 'stretch', justifyContent: 'space-between', minHeight: SHUTTER },
  answer: { padding: space.m },
});
