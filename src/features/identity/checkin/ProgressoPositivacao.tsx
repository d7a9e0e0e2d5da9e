/*
 * Counts down to the end of the check-in in the store and shows the place it was made at, if there
 * is one. At zero it writes positivado: false, which makes the home drop it. An expiry that can't
 * be read shows nothing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, interpolateColor } from 'react-native-reanimated';
import { useSecondsLeft } from '@/core/hooks';
import { setCheckin } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { Checkin } from '../services';
import { addressLine } from './addressLine';
import { endOf } from './expiry';
import { formatExpiracao } from './formatExpiracao';

/** How long the check-in still counts, and where it was made. At the end it is taken back. */
export function ProgressoPositivacao({ positivacao }: { positivacao: Checkin }) {
  const end = endOf(positivacao);
  if (Number.isNaN(end)) return null;
  // The key mounts TimeLeft anew for another end, so atFirst is measured again after an extension.
  return <TimeLeft end={end} key={end} positivacao={positivacao} />;
}

function TimeLeft({ end, positivacao }: { end: number; positivacao: Checkin }) {
  const dispatch = useAppDispatch();
  const seconds = useSecondsLeft(end);
  // Keeps the seconds from the first render. The colour thus depends on the time left when the
  // countdown appeared, not on the full length of the check-in.
  const [atFirst] = useState(seconds);

  useEffect(() => {
    if (seconds === 0) dispatch(setCheckin({ positivado: false }));
  }, [seconds, dispatch]);

  // Also keeps colorFor from dividing 0 by 0 when the time was already up at the first render.
  if (seconds === 0) return null;
  return (
    <View>
      <View style={styles.line}>
        <svgIcons.IconPositivado height={20} style={styles.icon} width={20} />
        <Text accessibilityRole="timer" look="detail" style={styles.text}>
          Positivação facial expira em:{' '}
          <Text color={colorFor(seconds / atFirst)} look="label">
            {formatExpiracao(seconds)}
          </Text>
        </Text>
      </View>
      {positivacao.idEndereco != null && (
        <View style={styles.place}>
          <Text look="label">{positivacao.nome}</Text>
          <Text look="caption">{addressLine(positivacao)}</Text>
        </View>
      )}
    </View>
  );
}

/** Green for the first half of the time, then by way of orange to red. */
function colorFor(left: number) {
  // From half the time on, progress is 2 * left * left. With left 0.5 it is 0.5, still green; with
  // about 0.35 it is 0.25, orange; with 0.25 it is 0.125, midway between orange and red.
  const progress = 1 - Easing.inOut(Easing.quad)(1 - left);
  const steps = [colors.red, colors.orange, colors.greenLight];
  return interpolateColor(progress, [0, 0.25, 0.5], steps) as string;
}

const styles = StyleSheet.create({
  line: { ...row, gap: space.s },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1, fontVariant: ['tabular-nums'] },
  place: {
    borderTopColor: colors.menuBorderGray,
    borderTopWidth: 1,
    marginTop: space.s,
    paddingTop: space.s,
  },
});
