/*
 * Shows a level of pain on a track and lets a finger or a screen reader change it. While a finger
 * drags, the level lives in local state alone; `settle` then passes it to the parent. What is
 * drawn comes from that local level or, without one, from `value`, and heading, colour, filled
 * track and marker all follow from it. The measured width ties touches to levels, both ways.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { MINUTE } from '@/core/util/durations';
import { svgIcons } from '@/ui/icons/svgIcons';
import { adjustable } from '@/ui/kit/adjustable';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

export interface DorSliderProps {
  /**
   * An empty text or undefined is no level yet, and makes the slider report 1.
   */
  value?: number | '';
  /** Hears the level when the finger leaves it, and the first one by itself. */
  onChange?(level: number): void;
  /**
   * Stands above the slider and names it to screen readers, which otherwise hear 'Intensidade da
   * dor'.
   */
  label?: string;
}

const WORST = 10;
/**
 * The marker's width. `levelAt` and the marker's `left` both rely on it, so that the marker lands
 * centred under the finger.
 */
const MARKER = 25;

const FACES = [
  ['smile', colors.aquaBlue],
  ['normal', colors.green3],
  ['less-sad', colors.darkYellow3],
  ['sad', colors.fireRed],
  ['more-sad', '#D11610'],
] as const;

const CAPTIONS = [
  ['LEVE', 'left'],
  ['MODERADA', 'center'],
  ['INTENSA', 'right'],
] as const;

/** How strong a pain is, from 0 to 10. */
export function DorSlider({ value, onChange, label }: DorSliderProps) {
  // Goes before `value` until the parent passes another one.
  const [dragged, setDragged] = useState<number>();
  // The `value` of the last render, kept to notice a change from outside.
  const [known, setKnown] = useState(value);
  const [width, setWidth] = useState(0);
  // Setting state while rendering makes React render again at once, before the old level is shown.
  // `setKnown` ends the repetition. A value of 0 keeps the dragged level: after the finger settled
  // on 0, `startingLevel` would turn the returned 0 into 1 and the marker would jump.
  if (value !== known) {
    setKnown(value);
    // The one level that means another when it was stored before.
    if (value !== 0) setDragged(undefined);
  }
  // Undefined only while there is neither a dragged level nor a number in `value`; 0 is then drawn
  // until the parent hands back the reported 1.
  const level = dragged ?? startingLevel(value);
  const shown = level ?? 0;
  const color = nivelDorGetColor(level);

  // An effect event calls the latest `onChange` without making it a dependency, so a new function
  // on each render does not report the level again.
  const takeFirst = useEffectEvent(() => onChange?.(1));
  // Runs again when the level is lost: a parent that empties `value` hears 1 once more.
  useEffect(() => {
    if (level === undefined) takeFirst();
  }, [level]);

  // The marker's centre travels from half a marker to `width` less half a marker. With a width of
  // 325 that is 300 of way: x = 162.5 gives 150 / 300 * 10 = 5, and level 5 puts the marker's left
  // edge at 150, its centre back at 162.5. Touches beyond the ends are held to 0 and 10.
  const levelAt = (x: number) =>
    Math.min(WORST, Math.max(0, Math.round(((x - MARKER / 2) / (width - MARKER)) * WORST)));

  // The one way to the parent for drags, taps and steps. The level is kept here too, so it stays
  // put when the parent returns 0.
  function settle(next: number) {
    setDragged(next);
    onChange?.(next);
  }

  // Begins after 5 points sideways and gives up after 15 up or down, which leaves vertical
  // movement to the page. `runOnJS` is needed because the callbacks set React state. The parent
  // hears nothing until the end.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-5, 5])
    .failOffsetY([-15, 15])
    .onUpdate(({ x }) => setDragged(levelAt(x)))
    .onEnd(({ x }) => settle(levelAt(x)));
  // Races with the drag: the first to become active cancels the other, so one touch does not
  // settle twice.
  const tap = Gesture.Tap()
    .runOnJS(true)
    // A slow press is one too; what scrolls the page is none.
    .maxDuration(MINUTE)
    .maxDeltaY(15)
    .onEnd(({ x }) => settle(levelAt(x)));

  return (
    <View>
      {label ? (
        <Text look="note" style={styles.label} weight="bold">
          {label}
        </Text>
      ) : null}
      <Text color={color} look="strong" style={styles.heading} weight="bold">
        {intensity(shown)}
      </Text>
      <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
        <View
          {...adjustable({
            label: label ?? 'Intensidade da dor',
            text: `${shown}, ${intensity(shown).toLowerCase()}`,
            // Counts from the level shown; a step up from 10 settles on 10 again.
            onStep: (step) => settle(Math.min(WORST, Math.max(0, shown + step))),
          })}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={styles.slider}
        >
          <View style={styles.track}>
            <View style={[styles.filled, { backgroundColor: color, width: `${shown * 10}%` }]} />
          </View>
          <View style={[styles.marker, { left: (shown / WORST) * Math.max(0, width - MARKER) }]}>
            <Text look="footnote" maxFontSizeMultiplier={1.1} weight="semibold">
              {shown}
            </Text>
          </View>
        </View>
      </GestureDetector>
      <Scale />
    </View>
  );
}

/** What the ends of the slider mean. Screen readers hear it from the slider. */
const Scale = () => (
  <View aria-hidden>
    <View style={styles.row}>
      {FACES.map(([faceType, backgroundColor]) => (
        <svgIcons.FacesSvgs
          backgroundColor={backgroundColor}
          faceColor="#FEFEFE"
          faceType={faceType}
          key={faceType}
        />
      ))}
    </View>
    <View style={styles.row}>
      {CAPTIONS.map(([caption, textAlign]) => (
        <Text key={caption} look="note" style={[styles.caption, { textAlign }]}>
          {caption}
        </Text>
      ))}
    </View>
  </View>
);

/** A stored 0 counts as 1, and what is no level as none. */
const startingLevel = (value: unknown) =>
  typeof value === 'number' && !Number.isNaN(value)
    ? Math.min(WORST, Math.max(1, value))
    : undefined;

/**
 * 0 to 2 is light, 3 to 7 moderate, 8 and more intense.
 */
function intensity(level: number) {
  if (level < 3) return 'DOR LEVE';
  return level < 8 ? 'DOR MODERADA' : 'DOR INTENSA';
}

/**
 * Finer than `intensity`: level 4 is green and 6 dark yellow, yet both are moderate. Only exactly
 * 5 is yellow and only 10 and above is `red`. Without a level the colour is that of 0.
 */
export function nivelDorGetColor(level = 0): string {
  if (level < 3) return colors.aquaBlue;
  if (level < 5) return colors.green3;
  if (level === 5) return colors.yellow;
  if (level < 8) return colors.darkYellow3;
  return level < WORST ? colors.fireRed : colors.red;
}

/**
 * The touch area is 44 high around a track of 14, so the finger need not hit the track itself.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 5 },
  heading: { textAlign: 'center' },
  slider: { height: 44, justifyContent: 'center' },
  track: {
    height: 14,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGray6,
    borderRadius: 7,
    backgroundColor: colors.darkWhite,
  },
  filled: { height: '100%' },
  marker: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.mediumGray,
    borderRadius: MARKER / 2,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 5 },
  caption: { flex: 1 },
});
