import { StyleSheet } from 'react-native';
import { colors, row, space } from '@/ui/theme';

export const DeclaracaoQuitacaoStyle = StyleSheet.create({
  block: { gap: space.xxs, marginBottom: space.m },
  month: { marginBottom: space.s },
  bill: { flex: 1, gap: space.xs },
  /** With large texts a value goes below its label, and is never broken. */
  pair: { ...row, columnGap: space.m, flexWrap: 'wrap' },
  value: { marginLeft: 'auto' },
  line: { backgroundColor: colors.menuBorderGray, height: 1, marginVertical: space.xs },
  besideIcon: { ...row, gap: space.s },
  notice: {
    backgroundColor: colors.darkWhite,
    borderRadius: 4,
    gap: space.m,
    marginBottom: space.m,
    padding: space.m,
  },
});
