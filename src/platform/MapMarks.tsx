import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { MapNote } from '@/platform/MapButtons';
import type { MapMarker } from '@/platform/mapProps';

/** What stands on a browser's map. `at` is the transform that takes it to its place. */
interface Placed {
  at: string;
}

interface MarkProps extends Placed {
  name: string;
  /** Touches the place with its foot, not with its middle. */
  stands?: boolean;
  onPress: () => void;
  children: ReactNode;
}

export const Mark = ({ at, name, stands, onPress, children }: MarkProps) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.mark, stands && styles.standing, { transform: at }]}
  >
    {children}
  </Pressable>
);

interface PinProps extends Placed {
  marker: MapMarker;
  onPress: (id: string) => void;
}

export const Pin = ({ at, marker: { id, title, picture }, onPress }: PinProps) => (
  <Mark at={at} name={title || 'Local'} onPress={() => onPress(id)} stands>
    {picture ? <Image source={picture} style={styles.picture} /> : <View style={styles.drop} />}
  </Mark>
);

export const Callout = ({ at, title }: Placed & { title: string }) => (
  <View style={[styles.callout, { transform: at }]}>
    <MapNote text={title} />
  </View>
);

export const PositionDot = ({ at }: Placed) => (
  <View style={[styles.position, { transform: at }]} testID="position" />
);

const centred = (size: number) =>
  ({ position: 'absolute', left: -size / 2, top: -size / 2, width: size, height: size }) as const;

const PIN_HEIGHT = 50;

const styles = StyleSheet.create({
  mark: { ...centred(44), alignItems: 'center', justifyContent: 'center' },
  standing: { top: -PIN_HEIGHT, height: PIN_HEIGHT, justifyContent: 'flex-end' },
  picture: { width: 40, height: PIN_HEIGHT },
  drop: {
    width: 22,
    height: 22,
    marginBottom: 4,
    borderRadius: 11,
    borderBottomRightRadius: 0,
    borderWidth: 7,
    borderColor: '#00985C',
    backgroundColor: 'white',
    boxShadow: '0 0 0 1px white',
    transform: [{ rotate: '45deg' }],
  },
  callout: {
    position: 'absolute',
    left: -110,
    bottom: PIN_HEIGHT,
    width: 220,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  position: {
    ...centred(18),
    borderRadius: 9,
    borderWidth: 3,
    borderColor: 'white',
    backgroundColor: '#1A73E8',
    boxShadow: '0 0 0 8px rgba(26, 115, 232, 0.18)',
    pointerEvents: 'none',
  },
});
