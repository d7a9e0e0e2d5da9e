import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TitleStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';

export interface SectionTitleProps {
  label?: string;
  noPadding?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

/** A band from one edge of the screen to the other, inside a page with the usual side space. */
export function SectionTitle({ label = '', noPadding, customStyle }: SectionTitleProps) {
  return (
    <View style={[styles.band, !noPadding && styles.padding, customStyle]}>
      <Text accessibilityRole="header" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: colors.darkWhite,
    marginHorizontal: -space.m,
    paddingTop: space.l,
    paddingBottom: space.s,
  },
  padding: { paddingHorizontal: space.m },
  label: { ...TitleStyleGuide, paddingHorizontal: space.m },
});
