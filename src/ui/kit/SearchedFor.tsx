import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { Link } from './Link';

interface SearchedForProps {
  title?: string;
  /** What was searched for, mostly as `Fact`s. */
  children: ReactNode;
  again?: string;
  onAgain: () => void;
  clear?: string;
  onClear: () => void;
}

/** Stands above what a search has found, with the ways to change it. */
export const SearchedFor = ({
  title,
  children,
  again = 'refazer',
  onAgain,
  clear = 'limpar',
  onClear,
}: SearchedForProps) => (
  <View style={styles.box}>
    {title && (
      <Text accessibilityRole="header" look="heading">
        {title}
      </Text>
    )}
    {children}
    <View style={styles.links}>
      <Link config={{ color: colors.green }} label={again} onPress={onAgain} />
      <Link config={{ color: colors.red }} label={clear} onPress={onClear} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    borderColor: colors.menuBorderGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.xs,
    padding: space.m,
  },
  links: { ...row, gap: space.xl, justifyContent: 'flex-end', marginTop: space.s },
});
