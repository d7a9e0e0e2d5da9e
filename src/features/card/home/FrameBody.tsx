import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import { type Cartao, nameOf } from '@/core/member';
import { space } from '@/ui/theme';
import { CopiarNumeroCartao } from '../faces/CopiarNumeroCartao';
import { Text } from '../faces/Text';

interface FrameBodyProps {
  cartao: Cartao;
  color: string;
  backgroundColor?: string;
  /** Lies over number and name of a blocked card. */
  veil?: string;
  /** The buttons. */
  children: ReactNode;
}

/** Number, name and buttons of a card on the home. */
export function FrameBody({ cartao, color, backgroundColor, veil, children }: FrameBodyProps) {
  const { numero } = cartao;
  return (
    <View style={[styles.body, { backgroundColor }]}>
      <CopiarNumeroCartao
        cartao={numero}
        disabled={Boolean(veil)}
        eventName="cartao_home_copiarNumero"
        iconSize={20}
        size={40}
        style={styles.identity}
      >
        <Text color={color} numberOfLines={1} size={18} weight="semibold">
          {formataCartaoCorvia(numero)}
        </Text>
        <Text color={color} numberOfLines={2} size={17}>
          {nameOf(cartao)}
        </Text>
      </CopiarNumeroCartao>
      {veil && <View style={[StyleSheet.absoluteFill, { backgroundColor: veil }]} />}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-evenly' },
  identity: { justifyContent: 'space-between', paddingHorizontal: space.m },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
