import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlop } from '../styleGuide';
import { Text } from '../Text';
import { colors, row } from '../theme';
import { CollapseArrow } from './CollapseArrow';
import { Collapsible } from './Collapsible';
import { Touchable } from './Touchable';

export interface CollapsibleCardProps {
  title?: string;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
  children?: ReactNode;
}

export function CollapsibleCard({
  title,
  collapsed,
  setCollapsed,
  children,
}: CollapsibleCardProps) {
  return (
    <View style={styles.card}>
      <Touchable
        activeOpacity={0.5}
        aria-expanded={!collapsed}
        hitSlop={hitSlop}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.title}
      >
        <Text style={styles.text}>{title}</Text>
        <CollapseArrow inverted={!collapsed} />
      </Touchable>
      <Collapsible collapsed={collapsed}>{children}</Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    marginTop: 10,
    padding: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  title: {
    ...row,
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 30,
  },
  text: { flex: 1 },
});
