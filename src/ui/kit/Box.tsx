import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '../colorsV2';
import { Text } from '../Text';
import { padding } from '../theme';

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
    <Text size={16} weight="semibold" accessibilityRole="header" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  margin: { marginVertical: padding.padding },
  title: { marginBottom: padding.padding / 2 },
  box: {
    borderWidth: 1,
    borderColor: colorsV2.gray,
    backgroundColor: colorsV2.gray_40,
    borderRadius: 8,
    paddingHorizontal: padding.padding / 2,
  },
});
