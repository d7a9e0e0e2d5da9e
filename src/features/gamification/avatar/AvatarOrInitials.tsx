import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { LibraryImage } from '../LibraryImage';

interface AvatarOrInitialsProps {
  size?: number;
  /** Its path in the picture library. */
  imageUrl: Maybe<string>;
  /** Its first two letters stand for a missing picture. */
  name: Maybe<string>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A player as others see them. */
export function AvatarOrInitials({
  size = 60,
  imageUrl,
  name,
  containerStyle,
}: AvatarOrInitialsProps) {
  const circle = { borderRadius: size / 2, height: size, width: size };
  return (
    <View style={[styles.circle, circle, containerStyle]}>
      {imageUrl ? (
        <LibraryImage path={imageUrl} style={circle} />
      ) : (
        <Text accessible={false} maxFontSizeMultiplier={1} size={25}>
          {[...(name ?? '')].slice(0, 2).join('')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', backgroundColor: colors.lightGray, justifyContent: 'center' },
});
