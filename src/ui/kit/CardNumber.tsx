import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon, type IconName } from '../icons/Icon';
import { NumberStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, row, space } from '../theme';

export interface CardNumberProps {
  /** A card number, or another identifier, which shows as it is. */
  number?: Maybe<string>;
  color?: string;
}

export function CardNumber({ number, color = colors.mediumGray2 }: CardNumberProps) {
  return (
    <Line icon="credit-card" color={color}>
      {formataCartaoCorvia(number)}
    </Line>
  );
}

export function TipoUsuario({ tipo }: { tipo: string }) {
  return <Line icon="user">{tipo}</Line>;
}

interface LineProps {
  icon: IconName;
  color?: string;
  children: ReactNode;
}

/** Grows less than other texts: cut short, a number would lose the digits that tell it apart. */
function Line({ icon, color, children }: LineProps) {
  return (
    <View style={styles.row}>
      <Icon name={icon} size={15} color={colors.grayLight2} style={styles.icon} />
      <Text
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
        style={[styles.text, color ? { color } : null]}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...row },
  icon: { width: 18, textAlign: 'center', marginVertical: space.xs },
  text: { ...NumberStyleGuide, lineHeight: 17, marginLeft: space.s, flexShrink: 1 },
});
