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
      {titulo ? <BoxTitle>{titulo}</BoxTitle> : null}
      <View style={styles.box}>{children}</View>
    </View>
  );
}

export function BoxTitle({ children }: { children?: ReactNode }) {
  return (
    <Text accessibilityRole="header" look="heading" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  margin: { marginVertical: space.m },
  title: { marginBottom: space.s },
  box: {
    borderWidth: 1,
    borderColor: colorsV2.gray,
    backgroundColor: colorsV2.gray_40,
    borderRadius: 8,
    paddingHorizontal: space.s,
  },
});
