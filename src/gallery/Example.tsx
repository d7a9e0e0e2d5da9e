import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';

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
    <Text color={colors.grayLight} size={12} style={styles.name}>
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
  gap: padding.padding / 2,
};

const styles = StyleSheet.create({
  page: { padding: padding.padding, paddingBottom: padding.padding * 3, gap: padding.padding * 2 },
  name: { marginBottom: padding.padding / 2 },
});
