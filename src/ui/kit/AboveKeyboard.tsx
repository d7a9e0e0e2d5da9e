import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { flex } from '../theme';

/**
 * A layer over the whole window that ends where the keyboard begins, and takes no taps itself. It has
 * to stand there before its content: one that comes later never hears of a keyboard that is open.
 */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    <View pointerEvents="box-none" style={flex}>
      {children}
    </View>
  </KeyboardAvoidingView>
);
