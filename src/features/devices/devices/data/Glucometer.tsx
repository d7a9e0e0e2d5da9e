/*
 * Shows the latest glucose value in a ring coloured by its level, with the time at which it
 * arrived. useGlucose listens from mount to unmount, turns what it hears into mg/dL and, while the
 * screen is in view, saves it for HealthKit. The sizes inside the ring are parts of its width.
 * Until the first reading it shows 0 and the time of mounting.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { capitalizeFirstLetterOfWords, formatDate } from '@/core/format';
import { useInView } from '@/core/hooks';
import { clock } from '@/platform/clock';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { deviceSdk, type GlucoseReading } from '../../device-layer';
import { initHKGlucosePermissions, saveGlucoseHK } from '../../health-platform/healthKit';
import { NamesFromAttribute } from '../catalogue';
import { glicoseEmMgDl } from '../parsers';
import { Desconectado } from './Desconectado';

/**
 * The order of the checks matters: 0 stands for no reading and must be caught before the low
 * values. So 0 is grey, 69 red, 70 to 139 green, 140 to 198 orange, and 199 or more red again.
 */
function levelColor(glucose: number) {
  if (glucose <= 0) return '#e3dcdc';
  if (glucose < 70 || glucose >= 199) return '#ff3d47';
  return glucose < 140 ? '#75B42C' : '#ff8b3d';
}

/** In mg/dL, with the moment of the last one. */
function useGlucose() {
  const isInView = useInView();
  const [reading, setReading] = useState(() => ({ glucose: 0, at: clock.date() }));
  // An effect event, so the listener that is subscribed once still calls the latest version of it.
  const hear = useEffectEvent((told: GlucoseReading) => {
    const glucose = glicoseEmMgDl(told.glucose);
    // Rounded for the screen alone: 99.6 is shown as 100 but saved as 99.6.
    setReading({ glucose: Math.round(glucose), at: clock.date() });
    // A form above it keeps what it hears itself.
    if (isInView()) saveGlucoseHK(glucose, clock.date()).catch(() => {});
  });
  useEffect(() => {
    initHKGlucosePermissions().catch(() => {});
    return deviceSdk.bloodGlucose.onRealtimeBloodGlucose((told) => hear(told));
  }, []);
  return reading;
}

/** What stands in the ring, in parts of its width. */
const DROP = 0.2;
/**
 * In a ring of 370 the value gets a size of 122.1 and the unit 25.9. Both are kept from growing
 * with the system's font size, which could push them out of the ring.
 */
const VALUE = 0.33;
const UNIT = 0.07;

/**
 * Also the border radius: it is more than half of any ring's width, so the ring stays round.
 */
const WIDEST = 440;

export function Glucometer() {
  const { glucose, at } = useGlucose();
  const { width } = useWindowDimensions();
  // Leaves 20 of the width free: a window of 390 gives 370, while one of 800 stops at 440.
  const ring = Math.min(width - 20, WIDEST);
  const level = levelColor(glucose);
  // The grey of the ring is too pale to be read.
  const ink = glucose > 0 ? level : colors.grayLight;

  return (
    <Content title={NamesFromAttribute.glicemia.medicao.title}>
      <Desconectado from="glicemia" />
      <View style={[styles.ring, { borderColor: level, height: ring, width: ring }]}>
        <deviceIcons.DROP fill={level} height={ring * DROP} width={ring * DROP} />
        <Text look="detail">
          {capitalizeFirstLetterOfWords(formatDate(at, 'HH:mm | YYYY, MMMM D'))}
        </Text>
        <Text
          color={ink}
          maxFontSizeMultiplier={1}
          size={ring * VALUE}
          style={{ lineHeight: ring * VALUE }}
        >
          {glucose}
        </Text>
        <Text color={ink} maxFontSizeMultiplier={1} size={ring * UNIT}>
          mg/dL
        </Text>
      </View>
    </Content>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: WIDEST,
    borderWidth: 20,
    justifyContent: 'center',
  },
});
