import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/ui/theme';

/** The card in which a bill stands. */
export const BoletoFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray3,
    borderRadius: 8,
    borderWidth: 1,
    marginBottom: space.m,
    paddingHorizontal: space.m,
  },
});
