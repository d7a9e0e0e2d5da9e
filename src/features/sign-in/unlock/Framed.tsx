import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderWithRadius, colors, space } from '@/ui/theme';

/** The box around each step of the unlock flow. */
export const Framed = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>{children}</View>
);

const styles = StyleSheet.create({
  box: { ...borderWithRadius, borderColor: colors.lightGray6, padding: space.m },
});
