import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { pictureAddress } from './pictures';
import { useMissing } from './useMissing';

interface CoverProps {
  imagem: Maybe<string>;
  style: StyleProp<ViewStyle>;
}

/** A publication's picture, filling a box; where there is none to be had, the box says so. */
export function Cover({ imagem, style }: CoverProps) {
  const [isMissing, setMissing] = useMissing(imagem);
  const isShown = imagem && !isMissing;

  return (
    <View aria-hidden style={[styles.box, !isShown && styles.empty, style]}>
      {isShown ? (
        <Picture
          cachePolicy="memory-disk"
          onError={setMissing}
          source={{ uri: pictureAddress(imagem) }}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <>
          <Icon color={colors.gray} name="camera" size={22} />
          <Text color={colors.grayLight} look="footnote" maxFontSizeMultiplier={1.2}>
            Sem imagem
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.darkWhite, borderRadius: 10, overflow: 'hidden' },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    borderWidth: 1,
    borderColor: colors.pureGray,
  },
});
