import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/kit/Button';
import { FixedBottom } from '@/ui/kit/FixedBottom';
import { colors, shadow, space } from '@/ui/theme';
import { ResultadoLista, type ResultadoListaProps } from './ResultadoLista';

interface ResultadoListaToggleProps extends ResultadoListaProps {
  isOpen: boolean;
  onToggle: () => void;
}

const SLIDE = { duration: 250, easing: Easing.linear };
const HEADER = 65;

/** The list that slides over the map, and the button that changes between the two. */
export function ResultadoListaToggle({ isOpen, onToggle, ...list }: ResultadoListaToggleProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const open = useSharedValue(0);
  const [wasOpened, setOpened] = useState(false);
  if (isOpen && !wasOpened) setOpened(true);

  useEffect(() => {
    open.set(withTiming(isOpen ? 1 : 0, SLIDE));
  }, [isOpen, open]);

  const slide = useAnimatedStyle(() => ({
    opacity: Math.max(0, open.get() * 2 - 1),
    transform: [{ translateY: height * (1 - open.get()) }],
  }));

  return (
    <>
      <Animated.View
        aria-hidden={!isOpen}
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.panel, { paddingTop: top + HEADER }, slide]}
      >
        {wasOpened && <ResultadoLista {...list} />}
      </Animated.View>
      <FixedBottom pointerEvents="box-none" style={[styles.foot, { paddingBottom: bottom + 20 }]}>
        <Button
          icons={{ leftIcon: { name: isOpen ? 'map' : 'list', size: 18, color: colors.white } }}
          label={isOpen ? 'Mostrar mapa' : 'Mostrar listagem'}
          onPress={onToggle}
          style={styles.button}
          type="green"
          uppercase={false}
        />
      </FixedBottom>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  // The rim sets it off from the pins, which are as green.
  button: {
    ...shadow,
    paddingHorizontal: space.l,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
