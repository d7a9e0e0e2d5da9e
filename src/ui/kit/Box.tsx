import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '../colorsV2';
import { Text } from '../Text';
import { space } from '../theme';

export interface BoxProps {
  titulo?: string;
  children?: ReactNode;
  marginVertical?: boolean;
}

export function Box({ titulo, children, marginVertical = true }: BoxProps) {
  return (
    <View style={marginVertical && styles.margin}>
      {titulo ? <BoxTitle titulo={titulo} /> : null}
      <View style={styles.box}>{children}</View>
    </View>
  );
}

export function BoxTitle({ titulo }: { titulo: string }) {
  return (
    <Text accessibilityRole="header" look="heading" style={styles.title}>
      {titulo}
    </Text>
  );
}

/** The ground of a box, for tiles that stand beside one. */
export const boxStyle = {
  borderWidth: 1,
  borderColor: colorsV2.gray,
  backgroundColor: colorsV2.gray_40,
  borderRadius: 8,
} as const;

const styles = StyleSheet.create({
  margin: { marginVertical: space.m },
  title: { marginBottom: space.s },
  box: { ...boxStyle, paddingHorizontal: space.s },
});
