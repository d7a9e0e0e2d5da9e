/*
 * Draws the switch for the consent above a line on its benefits. It holds no state: the switch
 * shows switchValue, and a press just calls onSwitchPress, so it is up to the parent whether the
 * value changes.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { SwitchRow } from '@/ui/kit/SwitchRow';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';

interface ResAutorizacaoCardAcessoProps {
  switchValue: boolean;
  /**
   * Both users of the card ignore the value, as each has one direction to go: the consent page
   * opens the term, the modal over the record withdraws the consent.
   */
  onSwitchPress: (value: boolean) => void;
  loading?: boolean;
}

/** The consent to the record, with what it is good for. */
export const ResAutorizacaoCardAcesso = ({
  switchValue,
  onSwitchPress,
  loading,
}: ResAutorizacaoCardAcessoProps) => (
  <View style={styles.card}>
    <SwitchRow
      isBusy={loading}
      onChange={onSwitchPress}
      title="Habilitar acesso"
      value={switchValue}
    >
      <Text look="strong" style={flex}>
        Habilitar acesso
      </Text>
    </SwitchRow>
    <View style={styles.benefit}>
      <svgIcons.Folder height={28} width={28} />
      <Text look="caption" style={flex}>
        Habilitando o acesso, você poderá ver seus dados de saúde e compartilhar com seu médico
        exames, consultas e mais.
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...careCard, paddingHorizontal: space.m },
  benefit: {
    ...row,
    borderTopColor: colors.lightGray9,
    borderTopWidth: 1,
    gap: space.m,
    paddingVertical: space.m,
  },
});
