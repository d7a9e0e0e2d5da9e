// What the screens of grace periods and of simulations are built from.
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { type Cartao, nameOf } from '@/core/member';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { Shadow } from '@/ui/kit/Shadow';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface Holder {
  children?: ReactNode;
}

export const Section = ({ title, children }: Holder & { title: string }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" look="heading">
      {title}
    </Text>
    {children}
  </View>
);

/** Whose figures these are. */
export const ForWhom = ({ user, label = 'Simulação para:' }: { user: Cartao; label?: string }) => (
  <InfoDestaque label={label} value={nameOf(user)} />
);

/** Its children as rows, with a thin line between two. */
export const Rows = ({ children }: Holder) => (
  <View>
    {Children.map(children, (child, index) => (
      <View style={[styles.row, index > 0 && lineAbove]}>{child}</View>
    ))}
  </View>
);

/** The same in a box. */
export const BoxedRows = ({ children }: Holder) => (
  <Shadow style={styles.box}>
    <Rows>{children}</Rows>
  </Shadow>
);

/** A text at the left and its value at the right, read out as one. */
export const Pair = ({ children, value }: Holder & { value?: Maybe<string> }) => (
  <View accessible style={styles.pair}>
    <View style={flex}>{children}</View>
    {value ? <Text look="strong">{value}</Text> : null}
  </View>
);

/** Stands where there is nothing to list. */
export const Nothing = ({ text }: { text: string }) => (
  <Text look="heading" style={[TextCenter, styles.nothing]}>
    {text}
  </Text>
);

export const { lineAbove } = StyleSheet.create({
  lineAbove: { borderTopColor: colors.menuBorderGray, borderTopWidth: StyleSheet.hairlineWidth },
});

const styles = StyleSheet.create({
  section: { gap: space.s },
  row: { justifyContent: 'center', minHeight: 50, paddingVertical: space.m - space.xxs },
  box: {
    backgroundColor: colors.white,
    borderColor: colors.lightGray2,
    borderRadius: 4,
    borderWidth: 1,
    paddingHorizontal: space.m,
  },
  pair: { ...row, gap: space.m },
  nothing: { padding: space.l },
});
