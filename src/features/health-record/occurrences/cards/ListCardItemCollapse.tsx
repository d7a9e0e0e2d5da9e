import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapse } from '@/ui/kit/Collapse';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';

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
  panel: {
    ...borderWithRadius,
    backgroundColor: colors.white,
    borderColor: colors.lightGray9,
    borderRadius: 8,
  },
  label: { paddingHorizontal: space.m },
  content: { paddingBottom: space.m, paddingHorizontal: space.m },
});
