import { StyleSheet } from 'react-native';
import { padding, row } from '@/ui/theme';

export const RADIUS = 9;

/** What both kinds of cards on the home have in common. */
export const frameStyles = StyleSheet.create({
  frame: { borderRadius: RADIUS, flex: 1, overflow: 'hidden' },
  header: { ...row, gap: 8, height: '22%', paddingHorizontal: padding.padding },
});
