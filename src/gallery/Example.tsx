import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

/** A page of examples. */
export const Examples = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

interface ExampleProps {
  /** What is shown, as it is called in the code. */
  of: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Example = ({ of, children, style }: ExampleProps) => (
  <View>
    <Text color={colors.grayLight} look="footnote" style={styles.name}>
      {of}
    </Text>
    <View style={style}>{children}</View>
  </View>
);

/** Pieces side by side, as many as fit. */
export const inARow: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: space.s,
};

const styles = StyleSheet.create({
  page: { padding: space.m, paddingBottom: space.m * 3, gap: space.xl },
  name: { marginBottom: space.s },
});
