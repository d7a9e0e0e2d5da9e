/*
 * Lays out one card as a box whose first row has the name, the formatted number and the share
 * button, with the caller's rows following below. It keeps no state: a press goes straight to the
 * callback. The subtitle is a separate heading that callers can place among those rows.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Row, Rows } from './Row';

interface Props {
  /**
   * Taken unformatted, since the box formats it for display.
   */
  cartao: string;
  /**
   * Also part of the button's spoken label, which tells several boxes on one screen apart.
   */
  nome: string;
  onPressCompartilhar: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card that the member may share, over those who see it. */
export function BoxCompartilharCartao({
  cartao,
  nome,
  onPressCompartilhar,
  children,
  style,
}: Props) {
  return (
    <Rows style={style}>
      <Row
        button={
          <Button
            accessibilityLabel={`Compartilhar o cartão de ${nome}`}
            label="Compartilhar"
            onPress={onPressCompartilhar}
            type="greenSmall"
          />
        }
        title={nome}
      >
        <View style={styles.number}>
          <Icon color={colors.grayLight} name="corvia-card" />
          <Text look="caption">{formataCartaoCorvia(cartao)}</Text>
        </View>
      </Row>
      {children}
    </Rows>
  );
}

/** Stands over the people in a box. */
export const BoxSubtitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" color={colors.grayLight} look="label" style={styles.subtitle}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  number: { ...row, gap: space.xs },
  subtitle: { padding: space.s },
});
