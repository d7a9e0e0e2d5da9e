/*
 * Shows a labelled number with an optional unit, and builds on that the average of a period, which
 * words its own label from the tab.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, flex } from '@/ui/theme';
import type { Tab } from '../periodo';

/**
 * Feminine forms, as they follow "média" in the label.
 */
const PERIODS: Record<Tab, string> = { day: 'diária', week: 'semanal', month: 'mensal' };

interface ValorProps {
  label: string;
  value: string | number;
  /**
   * Follows the value after a space; without it nothing is added.
   */
  unit?: string;
}

/** A number above a chart, and what it is. */
export const Valor = ({ label, value, unit }: ValorProps) => (
  <View>
    <Text color={colors.grayLight} look="footnote" style={styles.label}>
      {label}
    </Text>
    <Text size={20} weight="bold">
      {value}
      {unit && <Text look="footnote">{` ${unit}`}</Text>}
    </Text>
  </View>
);

/** The average of a period. */
export const Media = ({ tab, ...valor }: Omit<ValorProps, 'label'> & { tab: Tab }) => (
  <View style={flex}>
    <Valor label={`média ${PERIODS[tab]}`} {...valor} />
    {tab === 'week' && (
      <Text color={colors.grayLight} look="footnote">
        A média semanal é calculada considerando somente os dias em que existem medições.
      </Text>
    )}
  </View>
);

/**
 * Capitals come from the style, so the labels are written in lower case: "média semanal" is
 * displayed as "MÉDIA SEMANAL".
 */
const styles = StyleSheet.create({ label: { textTransform: 'uppercase' } });
