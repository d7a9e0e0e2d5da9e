/*
 * Boxes the reason for a denial and, on request, a link to the letter that explains it. The props
 * it doesn't use itself, the card and authorization numbers, pass straight through to the link.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import { LinkCartaNegativa } from './LinkCartaNegativa';
import type { CartaNegativaProps } from './useCartaNegativa';

interface MotivoNegativaProps extends CartaNegativaProps {
  motivoNegativa: Maybe<string>;
  /**
   * Left out, it means no letter. Even when set, the link checks the member's permission itself
   * and may render nothing, in which case the sentence above it still shows.
   */
  exibirCartaNegativa?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Why an authorization, or one of its procedures, was denied. */
export const MotivoNegativa = ({
  motivoNegativa,
  exibirCartaNegativa,
  style,
  ...carta
}: MotivoNegativaProps) => (
  <View style={[styles.box, style]}>
    <Text look="note" weight="semibold">
      Motivo de negativa
    </Text>
    <Text look="instruction">{motivoNegativa}</Text>
    {exibirCartaNegativa && (
      <View style={styles.letter}>
        <Text color={colors.grayLight} look="footnote">
          Você pode baixar a carta para ter mais detalhes
        </Text>
        <LinkCartaNegativa {...carta} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { ...borderWithRadius, borderColor: colors.menuBorderGray, gap: space.xs, padding: space.m },
  letter: {
    borderColor: colors.menuBorderGray,
    borderTopWidth: 1,
    gap: space.s,
    marginTop: space.s,
    paddingTop: space.m,
  },
});
