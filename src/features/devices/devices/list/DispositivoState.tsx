import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { CONNECTED } from '../DispositivoModal';

const TEXTS = {
  CONNECT: 'Conectar',
  CONNECTING: 'Conectando',
  CONNECTED: 'Desconectar',
  DISCONNECTING: 'Desconectando',
};

export type ItemState = keyof typeof TEXTS;

interface DispositivoStateProps {
  /** Tells it from the other devices of the list, for screen readers. */
  name: string;
  state: ItemState;
  onPress: () => void;
}

/** The row of a device that connects it, or ends that. While it connects a press tries it anew. */
export function DispositivoState({ name, state, onPress }: DispositivoStateProps) {
  const isBusy = state === 'CONNECTING' || state === 'DISCONNECTING';
  return (
    <Touchable
      accessibilityLabel={`${TEXTS[state]} ${name}`}
      aria-busy={isBusy}
      onPress={onPress}
      style={styles.row}
    >
      {!isBusy && <svgIcons.Bluetooth {...(state === 'CONNECTED' && CONNECTED)} />}
      <Text style={flex}>{TEXTS[state]}</Text>
      {isBusy ? (
        <GroupedArrowRightAnimated />
      ) : (
        <Icon color={colors.grayLight} name="arrow-right" size={12} />
      )}
    </Touchable>
  );
}

interface GroupedArrowRightAnimatedProps {
  /** How long the first one waits, in milliseconds. */
  animationSpeed?: number;
  animationDuration?: number;
}

/** A wave that runs to the right: something is on its way. */
export const GroupedArrowRightAnimated = ({
  animationSpeed = 600,
  animationDuration = 800,
}: GroupedArrowRightAnimatedProps) => (
  <View style={styles.arrows}>
    {[0, 100, 200].map((delay) => (
      <Animated.View
        key={delay}
        style={[
          styles.arrow,
          {
            ...darkening,
            animationDelay: `${animationSpeed + delay}ms`,
            animationDuration: `${animationDuration}ms`,
          },
        ]}
      />
    ))}
  </View>
);

const PALE = 'rgba(192, 192, 192, 0.5)';

const darkening = {
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationName: {
    from: { borderColor: PALE },
    to: { borderColor: colors.blackOpacity60 },
  },
} as const;

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, minHeight: 44 },
  arrows: { flexDirection: 'row', paddingRight: space.xs },
  arrow: {
    borderColor: PALE,
    borderRightWidth: 2,
    borderTopWidth: 2,
    height: 8,
    marginLeft: -2,
    transform: [{ rotate: '45deg' }],
    width: 8,
  },
});
