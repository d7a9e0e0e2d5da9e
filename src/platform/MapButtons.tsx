/*
 * Draws round buttons over a map for zooming and for finding the user's position. Each group
 * appears only if its callback is given, and results go out through those callbacks, so the map
 * itself isn't touched here. The one piece of state is whether the last search failed, which shows
 * a note for a while.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { clock } from '@/platform/clock';
import { type Coordinates, position } from '@/platform/position';

interface MapButtonsProps {
  /**
   * Receives 1 to come closer and -1 to move away. Giving it also moves the column from the bottom
   * to the middle of the right edge.
   */
  onZoom?: (steps: number) => void;
  onLocated?: (here: Coordinates) => void;
}

/**
 * In milliseconds.
 */
const NOTE_SHOWN = 4000;

/** Our own on every system: the iPhone's map has none. */
export function MapButtons({ onZoom, onLocated }: MapButtonsProps) {
  const [isLost, setLost] = useState(false);
  // Starts the countdown when the note appears and hands React what clock.after returns as the
  // cleanup. A second failure while the note is up changes no state, so the countdown isn't
  // restarted: failing again after 3000 leaves 1000.
  useEffect(() => (isLost ? clock.after(NOTE_SHOWN, () => setLost(false)) : undefined), [isLost]);
  // The failure handler is the second argument of then, so it covers a rejected position but not
  // an error thrown inside onLocated.
  const locate = () => position.current().then(onLocated, () => setLost(true));

  return (
    <View pointerEvents="box-none" style={[styles.column, onZoom && styles.halfWayUp]}>
      {onZoom && (
        <>
          <Round name="Aproximar" onPress={() => onZoom(1)}>
            <View style={styles.bar} />
            <View style={[styles.bar, styles.upright]} />
          </Round>
          <Round name="Afastar" onPress={() => onZoom(-1)}>
            <View style={styles.bar} />
          </Round>
        </>
      )}
      {onLocated && (
        <View pointerEvents="box-none" style={styles.line}>
          {isLost && <MapNote text="Localização indisponível" />}
          <Round name="Minha localização" onPress={locate}>
            <View style={[styles.bar, styles.long]} />
            <View style={[styles.bar, styles.long, styles.upright]} />
            <View style={styles.ring} />
            <View style={styles.dot} />
          </Round>
        </View>
      )}
    </View>
  );
}

export const MapNote = ({ text }: { text: string }) => (
  <Text accessibilityRole="alert" style={styles.note}>
    {text}
  </Text>
);

/**
 * The symbols passed as children are plain views stacked on each other, so the label is what a
 * screen reader has to go by.
 */
const Round = (props: { name: string; onPress: () => void; children: ReactNode }) => (
  <TouchableOpacity
    accessibilityLabel={props.name}
    accessibilityRole="button"
    onPress={props.onPress}
    style={[styles.raised, styles.round]}
  >
    {props.children}
  </TouchableOpacity>
);

const INK = '#4C5753';
const raised = { backgroundColor: 'white', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)' };
/**
 * Half the size as radius makes a circle: 44 gives 22. The const assertion keeps 'absolute' a
 * literal, as the style type requires.
 */
const disc = (size: number) =>
  ({ position: 'absolute', width: size, height: size, borderRadius: size / 2 }) as const;

/**
 * Order matters in the spreads: round sets position back to relative after disc, so buttons take
 * their place in the column and anchor their symbols. In the same way long overrides the bar's 16
 * with 22, and upright turns a second bar by 90 degrees to form the plus.
 */
const styles = StyleSheet.create({
  column: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 8,
    padding: 12,
  },
  halfWayUp: { justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  raised,
  round: { ...disc(44), position: 'relative', alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', width: 16, height: 2, borderRadius: 1, backgroundColor: INK },
  long: { width: 22 },
  upright: { transform: [{ rotate: '90deg' }] },
  ring: { ...disc(16), borderWidth: 2, borderColor: INK, backgroundColor: 'white' },
  dot: { ...disc(6), backgroundColor: INK },
  note: { ...raised, borderRadius: 8, padding: 8, color: INK, fontSize: 13, textAlign: 'center' },
});
