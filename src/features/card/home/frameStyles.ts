import { StyleSheet } from 'react-native';
import { row, space } from '@/ui/theme';

export const RADIUS = 9;

/** What both kinds of cards on the home have in common. */
export const frameStyles = StyleSheet.create({
  frame: { borderRadius: RADIUS, flex: 1, overflow: 'hidden' },
  header: { ...row, gap: space.s, height: '22%', paddingHorizontal: space.m },
});
