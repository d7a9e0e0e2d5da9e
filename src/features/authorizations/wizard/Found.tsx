import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { boxStyle } from '@/ui/kit/Box';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

/** What a lookup found, for the member to compare with the guide. */
export function Found({ title, detail }: { title: string; detail: Maybe<string> }) {
  const live = useLiveRegion(`${title}. ${detail ?? ''}`);
  return (
    <View {...live} style={styles.box}>
      <Text look="heading">{title}</Text>
      {detail ? <Text look="detail">{detail}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { ...boxStyle, gap: space.xs, padding: space.m } });
