import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

const MOST = 8;

interface ResCompartilhamentoMedicoCardHorasAutorizarProps {
  hours: number;
  setHours: (hours: number) => void;
  children?: ReactNode;
}

/** For how many hours a doctor may read the record. */
export function ResCompartilhamentoMedicoCardHorasAutorizar({
  hours,
  setHours,
  children,
}: ResCompartilhamentoMedicoCardHorasAutorizarProps) {
  const live = useLiveRegion(hours > 1 ? `${hours} horas` : '1 hora');

  return (
    <View style={styles.card}>
      {children}
      <Text look="label">Por quantas horas quer autorizar?</Text>
      <View style={styles.row}>
        <View {...live} style={styles.hours}>
          <Text look="heading">{`0${hours}:00 `}</Text>
          <Text look="caption">h</Text>
        </View>
        <Touchable
          accessibilityLabel="Aumentar as horas"
          hitSlop={SLOP}
          onPress={() => setHours(Math.min(hours + 1, MOST))}
          style={styles.step}
        >
          <svgIcons.AddCircle fill={colors.green} />
        </Touchable>
        <Touchable
          accessibilityLabel="Diminuir as horas"
          hitSlop={SLOP}
          onPress={() => setHours(Math.max(hours - 1, 1))}
          style={styles.step}
        >
          <svgIcons.Remove fill={colors.green} />
        </Touchable>
      </View>
      <View style={styles.band}>
        <svgIcons.Exclamation fill={colors.darkYellow} />
        <Text color={colors.darkYellow} look="note" style={flex}>
          {`Tempo máximo de compartilhamento é de ${MOST} horas`}
        </Text>
      </View>
    </View>
  );
}

const STEP = 40;
const SLOP = slopAround(STEP);

const styles = StyleSheet.create({
  card: { ...careCard, gap: space.m, padding: space.m },
  row: { ...row, gap: space.s },
  hours: {
    ...flex,
    ...row,
    backgroundColor: colors.white,
    borderColor: colors.borderLightGray,
    borderRadius: 8,
    borderWidth: 1,
    minHeight: STEP,
    paddingHorizontal: space.m,
  },
  step: {
    alignItems: 'center',
    backgroundColor: colors.lightGreen,
    borderRadius: 8,
    height: STEP,
    justifyContent: 'center',
    width: STEP,
  },
  band: {
    ...row,
    backgroundColor: colors.lightYellow,
    borderRadius: 8,
    gap: space.s,
    padding: space.s,
  },
});
