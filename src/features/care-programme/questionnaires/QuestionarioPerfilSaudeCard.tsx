/*
 * Draws the entry to the member's health profile as a pressable card. The single flag `respondido`
 * decides its look: the drawing, the red border and the line 'Não respondido' change together.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface QuestionarioPerfilSaudeCardProps {
  onPress: () => void;
  /**
   * The caller turns a null or missing value into false before passing it.
   */
  respondido: boolean;
  /**
   * Applied last, so it can override the card's own styles.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Leads to the questionnaire of the member's health profile. */
export function QuestionarioPerfilSaudeCard({
  onPress,
  respondido,
  containerStyle,
}: QuestionarioPerfilSaudeCardProps) {
  // Holds a component, not an element; JSX needs the capital letter to treat it as one.
  const Drawing = respondido
    ? svgIcons.QuestionarioPerfilSaudeRespondido
    : svgIcons.QuestionarioPerfilSaudeNaoRespondido;
  return (
    <Touchable
      onPress={onPress}
      style={[styles.card, !respondido && styles.unanswered, containerStyle]}
    >
      <Drawing />
      <View style={flex}>
        <Text look="heading">Meu perfil de saúde</Text>
        {!respondido && (
          <Text color={colors.red} look="footnote" weight="semibold">
            Não respondido
          </Text>
        )}
      </View>
      <Icon color={colors.blackOpacity60} name="thin-arrow-right" size={14} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...row,
    backgroundColor: colors.darkWhite,
    borderColor: colors.borderGrayDark,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.m,
    padding: space.m,
  },
  unanswered: { borderColor: colors.red },
});
