import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { priceText } from './price';
import type { SosCorviaParams } from './services';

/** The price in a balloon between a nurse and an ambulance, which come from three sides. */
export function Offer({ preco }: Pick<SosCorviaParams, 'preco'>) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: 2000 })), [progress]);

  return (
    <View style={styles.row}>
      <Arriving from={{ y: 150 }} progress={progress}>
        <Image accessible={false} source={images.sosCorviaEnfermeira} style={styles.nurse} />
      </Arriving>
      <Arriving from={{ y: -50 }} progress={progress}>
        <View style={styles.middle}>
          <View style={styles.balloon}>
            <Image
              accessible={false}
              resizeMode="stretch"
              source={images.sosCorviaBalaoTexto}
              style={styles.balloonPicture}
            />
            <Text color={colors.white} look="strong" style={styles.price}>
              {`Por apenas\nR$ ${priceText(preco)}`}
            </Text>
          </View>
        </View>
      </Arriving>
      <Arriving from={{ x: -350 }} progress={progress}>
        <Image accessible={false} source={images.sosCorviaAmbulancia} style={styles.ambulance} />
      </Arriving>
    </View>
  );
}

interface ArrivingProps {
  /** How far from its place it begins. */
  from: { x?: number; y?: number };
  progress: SharedValue<number>;
  children: ReactNode;
}

function Arriving({ from: { x = 0, y = 0 }, progress, children }: ArrivingProps) {
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateX: interpolate(progress.get(), [0, 1], [x, 0]) },
      { translateY: interpolate(progress.get(), [0, 1], [y, 0]) },
    ],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

/** With large texts the balloon reaches over the ambulance, which stands below it. */
const REACH = 40;

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  nurse: { height: 171, width: 90 },
  middle: { alignItems: 'flex-start', height: 171, width: 116 + REACH },
  balloon: { minHeight: 83, minWidth: 116 },
  balloonPicture: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
  // The balloon's tail takes the lower third.
  price: { paddingBottom: 29, paddingHorizontal: 12, paddingTop: 12, textAlign: 'center' },
  ambulance: { height: 79, marginLeft: -REACH, width: 116 },
});
