import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { Agendamento } from './agendamento';

const CONFIRMED = [colors.limeGreen, colors.darkGreen];
const CLOSED = [colors.grayLight2, colors.gray];
const UNKNOWN = [colors.grayLight2, colors.darkGray];

/** Ground and text. */
const COLORS = new Map([
  ['CONFIRMADO', CONFIRMED],
  ['AGENDADO', CONFIRMED],
  ['PENDENTE', [colors.orange, colors.white]],
  ['FINALIZADO', [colors.purple, colors.white]],
  ['CANCELADO', CLOSED],
  ['', CLOSED],
] as [string, string[]][]);

export function AgendaSituacao({
  status,
  statusDescricao,
}: Pick<Agendamento, 'status' | 'statusDescricao'>) {
  const known = COLORS.get(status ?? '');
  // Other codes may be no words.
  const label = statusDescricao || (known && capitalizeString(status));
  if (!label) return null;
  const [backgroundColor, color] = known ?? UNKNOWN;

  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text color={color} look="footnote" weight="bold">
        {label}
      </Text>
    </View>
  );
}

export const TelemedicinaMark = ({ label = 'Telemedicina' }) => (
  <View style={styles.mark}>
    <svgIcons.IconTeleatendimento height={20} width={20} />
    <Text look="detail">{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { borderRadius: 4, paddingHorizontal: space.s, paddingVertical: space.xxs },
  mark: { ...row, gap: space.s },
});
