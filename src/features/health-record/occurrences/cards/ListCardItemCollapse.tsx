import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapse } from '@/ui/kit/Collapse';
import { Text } from '@/ui/Text';
import { careCard, colors, space } from '@/ui/theme';

interface ListCardItemCollapseProps {
  label: string;
  children: ReactNode;
}

/** A panel on a card: its label, and what it holds once it is opened. */
export const ListCardItemCollapse = ({ label, children }: ListCardItemCollapseProps) => (
  <Collapse
    header={
      <Text look="detail" style={styles.label}>
        {label}
      </Text>
    }
    minHeight={44}
    style={styles.panel}
  >
    <View style={styles.content}>{children}</View>
  </Collapse>
);

const styles = StyleSheet.create({
  panel: { ...careCard, backgroundColor: colors.white },
  label: { paddingHorizontal: space.m },
  content: { paddingBottom: space.m, paddingHorizontal: space.m },
});
