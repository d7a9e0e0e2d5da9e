import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Button } from '@/ui/kit/Button';
import { Loading } from '@/ui/kit/Loading';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { useZoom } from './useZoom';

interface ZoomableImageProps {
  uri: string;
  onZoom: (isZoomed: boolean) => void;
  onPull: () => void;
}

/** A picture to look at closely. Fills its parent. */
export function ZoomableImage({ uri, onZoom, onPull }: ZoomableImageProps) {
  const { gesture, style, measureFrame, measurePicture } = useZoom({ onZoom, onPull });
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');

  return (
    <GestureDetector gesture={gesture}>
      <View onLayout={({ nativeEvent }) => measureFrame(nativeEvent.layout)} style={styles.frame}>
        {phase === 'loading' && <Loading color={colors.white} style={styles.notice} />}
        {phase === 'failed' ? (
          <View style={styles.notice}>
            <Text color={colors.white}>Não foi possível carregar a imagem.</Text>
            <Button
              label="Tentar novamente"
              onPress={() => setPhase('loading')}
              type="transparentTextGreen"
            />
          </View>
        ) : (
          <Animated.View style={[flex, style]}>
            <Picture
              accessibilityLabel="Foto ampliada"
              accessible
              contentFit="contain"
              onError={() => setPhase('failed')}
              onLoad={({ source }) => {
                measurePicture(source);
                setPhase('shown');
              }}
              source={{ uri }}
              style={flex}
            />
          </Animated.View>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
  },
});
