/*
 * Turns the origin of a timeline record into a small coloured label, and renders nothing where the
 * record or its origin is missing.
 */
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { defineTextoViaOrigem, type RegistroTimeline } from '@/features/timeline';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

const DEVICE = {
  backgroundColor: colors.zelora.orangeWith20Opacity,
  color: colors.zelora.orange,
};
const PLATFORM = { backgroundColor: colors.zelora.salmon, color: colors.zelora.lightBrown };

/** Says which device or health platform a value came from. One that was typed in has no banner. */
export function DispositivoBanner({ record }: { record: Maybe<RegistroTimeline> }) {
  // A missing record passes straight through as the source, so one check below covers both cases
  // and lets the next line read the record.
  const source = record && defineTextoViaOrigem(record);
  if (!source) return null;
  // The colours depend on the metadata alone: a named external platform gets the salmon look, any
  // other origin the orange one.
  const look = record.metadata?.plataformaExterna?.plataforma ? PLATFORM : DEVICE;
  return (
    <Text size={11} style={[styles.banner, look]} weight="semibold">
      {`VIA ${source}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'flex-start',
    borderRadius: 4,
    overflow: 'hidden',
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
  },
});
