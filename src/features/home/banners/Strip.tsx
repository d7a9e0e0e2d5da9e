import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop, WidgetHomeContainer } from '@/ui/styleGuide';
import { space } from '@/ui/theme';

interface StripProps {
  color: string;
  /** It grows with large texts. */
  height: number;
  picture: ImageSourcePropType;
  onPress: () => void;
  children: ReactNode;
}

/** A banner of the app's own: words on a colour, a picture at the right end. */
export function Strip({ color, height, picture, onPress, children }: StripProps) {
  return (
    <Touchable
      activeOpacity={0.6}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.strip, { backgroundColor: color, minHeight: height }]}
    >
      <View style={styles.ground}>
        <Image resizeMode="contain" source={picture} style={[styles.picture, { height }]} />
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: {
    ...WidgetHomeContainer,
    borderRadius: 8,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  /** Clips the picture alone: the touch area reaches beyond the corners. */
  ground: { ...StyleSheet.absoluteFill, borderRadius: 8, overflow: 'hidden' },
  picture: { bottom: 0, position: 'absolute', right: 0 },
});
