/*
 * Lays out a summary card with an icon, a title and one large number, and fills it for heart rate
 * and for weight. Both of these take the same record and loading flag, write a dash where there is
 * no number, and put the origin of the value underneath.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { Maybe } from '@/core/maybe';
import { numberOf, type RegistroTimeline, tipoImcPorValor } from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { DispositivoBanner } from '../DispositivoBanner';

interface ChartCardProps {
  icon: ComponentType<SvgProps>;
  title: string;
  /**
   * Kept to one line: a long value shrinks to fit, and the font scale of the system doesn't
   * enlarge it.
   */
  value: string | number;
  /**
   * Replaces just the number by a spinner; the title and the children stay.
   */
  loading: boolean;
  children?: ReactNode;
}

/** The number that a period comes down to, and what there is to say of it. */
export const ChartCard = ({ icon: Icon, title, value, loading, children }: ChartCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Icon height={30} width={30} />
      <View style={flex}>
        <Text look="footnote">{title}</Text>
        {loading ? (
          <Loading style={styles.waiting} />
        ) : (
          <Text
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1}
            numberOfLines={1}
            size={40}
            weight="bold"
          >
            {value}
          </Text>
        )}
      </View>
    </View>
    {children}
  </View>
);

export const Divider = () => <View style={styles.divider} />;

interface RegistroCardProps {
  /** The latest one of the period. */
  data: Maybe<RegistroTimeline>;
  loading: boolean;
}

/**
 * A value of 0 is written as a dash too, like a missing one.
 */
export const ChartCardFreqCardiaca = ({ data, loading }: RegistroCardProps) => (
  <ChartCard
    icon={svgIcons.HeartSvg}
    loading={loading}
    title="BATIMENTOS CARDÍACOS"
    value={`${numberOf(data?.valor) || '-'} bpm`}
  >
    <DispositivoBanner record={data} />
  </ChartCard>
);

/**
 * The weight is cut to one decimal and turned back into a number, which drops a trailing zero:
 * 80.26 becomes 80.3, and 80 stays 80 rather than 80.0. A missing weight becomes NaN and so a
 * dash.
 */
export function ChartCardPeso({ data, loading }: RegistroCardProps) {
  // Comes with the record and isn't worked out here; without it the line with the dot is left out.
  const imc = data?.camposAtributo?.imc_valor;
  return (
    <ChartCard
      icon={svgIcons.WeightmeterSvg}
      loading={loading}
      title="PESO"
      value={`${Number(numberOf(data?.valor)?.toFixed(1)) || '-'}kg`}
    >
      {!!imc && (
        <View style={styles.imc}>
          <View style={styles.dot} />
          <Text look="note">{`${tipoImcPorValor(imc)} - ${imc}`}</Text>
        </View>
      )}
      <DispositivoBanner record={data} />
    </ChartCard>
  );
}

const DOT = 8;
/**
 * Height of the spinner, 56. The 40 is the text size of the value that takes its place, so the two
 * should change together.
 */
const LINE = 40 * 1.4;

/**
 * The radius of the dot is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    ...careCard,
    gap: space.s,
    padding: space.m,
  },
  head: { ...row, gap: space.m },
  waiting: { alignSelf: 'flex-start', height: LINE },
  divider: { backgroundColor: colors.menuBorderGray, height: StyleSheet.hairlineWidth },
  imc: { ...row, gap: space.xs },
  dot: { backgroundColor: colors.zelora.orange, borderRadius: DOT / 2, height: DOT, width: DOT },
});
