import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Cartao } from '@/core/member';
import { isLowerScreen } from '@/ui/styleGuide';
import { flex } from '@/ui/theme';
import { TooltipInfo } from './TooltipInfo';

export interface FaceProps {
  cartao: Cartao;
}

interface CardFaceProps extends FaceProps {
  type: 'front' | 'back';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card of its true shape in the middle of the space there is, and under it what it leaves out. */
export const CardFace = ({ cartao, type, style, children }: CardFaceProps) => (
  <View style={styles.space}>
    <View style={[styles.card, style]}>{children}</View>
    <View style={styles.more}>
      <TooltipInfo cartao={cartao} type={type} />
    </View>
  </View>
);

interface CardBodyProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of a card that takes the room left. Long names and many waiting periods scroll in it. */
export const CardBody = ({ style, children }: CardBodyProps) => (
  <ScrollView
    bounces={false}
    nestedScrollEnabled
    contentContainerStyle={[styles.body, style]}
    style={flex}
  >
    {children}
  </ScrollView>
);

const width = isLowerScreen ? 250 : 320;

export const CORNER = 20;

const styles = StyleSheet.create({
  space: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  card: {
    borderRadius: CORNER,
    boxShadow: '0 4px 16px #0000001F',
    flexShrink: 1,
    height: '95%',
    maxHeight: 460,
    minHeight: 300,
    overflow: 'hidden',
    width,
  },
  body: { flexGrow: 1 },
  more: { alignItems: 'flex-end', marginTop: 8, width },
});
