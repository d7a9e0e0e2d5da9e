import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { MapNote } from '@/platform/MapButtons';
import { within } from '@/platform/mapGeometry';
import type { MapMarker } from '@/platform/mapProps';

/** What stands on a browser's map. `at` takes it to its place. */
interface Placed {
  at: ViewStyle;
}

interface MarkProps extends Placed {
  name: string;
  /** Touches the place with its foot, not with its middle. */
  stands?: boolean;
  isListed?: boolean;
  onPress: () => void;
  children: ReactNode;
}

export const Mark = ({ at, name, stands, isListed, onPress, children }: MarkProps) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    aria-hidden={isListed}
    onPress={onPress}
    style={[styles.mark, stands && styles.standing, at]}
    tabIndex={isListed ? -1 : 0}
  >
    {children}
  </Pressable>
);

interface PinProps extends Placed, Pick<MarkProps, 'isListed'> {
  marker: MapMarker;
  onPress: (id: string) => void;
}

export const Pin = ({ marker: { id, title, picture }, onPress, ...place }: PinProps) => (
  <Mark {...place} name={title || 'Local'} onPress={() => onPress(id)} stands>
    {picture ? (
      <Image source={picture} style={styles.picture} />
    ) : (
      <View style={[styles.drop, DROP]} />
    )}
  </Mark>
);

interface CalloutProps extends Placed {
  title: string;
  /** How far right of the map's centre, and how far below it, the pin stands. */
  from: { x: number; y: number };
  /** Of the map. */
  width: number;
}

/** Above or below the pin, wherever there is more room, and never beyond the map's sides. */
export function Callout({ at, title, from: { x, y }, width }: CalloutProps) {
  const farthest = Math.max(0, (width - CALLOUT_WIDTH) / 2);
  const inward = within(-farthest, x, farthest) - x;
  return (
    <View
      style={[
        styles.callout,
        y < PIN_HEIGHT / 2 && styles.below,
        at,
        { marginLeft: inward - CALLOUT_WIDTH / 2 },
      ]}
    >
      <MapNote text={title} />
    </View>
  );
}

export const PositionDot = ({ at }: Placed) => (
  <View style={[styles.position, at]} testID="position" />
);

const centred = (size: number) =>
  ({ position: 'absolute', margin: -size / 2, width: size, height: size }) as const;

const PIN_HEIGHT = 50;
const CALLOUT_WIDTH = 220;

const DRAWING = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 30">
  <path d="M12 29 3.5 19.7a11.4 11.4 0 1 1 17 0z" fill="#00985C" stroke="white"/>
  <circle cx="12" cy="12" r="4" fill="white"/>
</svg>`;

const DROP = {
  backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(DRAWING)}")`,
} as ViewStyle;

const styles = StyleSheet.create({
  mark: { ...centred(44), alignItems: 'center', justifyContent: 'center' },
  standing: { marginTop: -PIN_HEIGHT, height: PIN_HEIGHT, justifyContent: 'flex-end' },
  picture: { width: 40, height: PIN_HEIGHT },
  drop: { width: 24, height: 30 },
  callout: {
    position: 'absolute',
    marginTop: -PIN_HEIGHT,
    width: CALLOUT_WIDTH,
    height: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  below: { marginTop: 4, justifyContent: 'flex-start' },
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
