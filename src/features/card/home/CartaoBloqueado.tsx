import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

/** Heads a card that has to be unblocked first. */
export const CartaoBloqueado = () => (
  <View style={styles.row}>
    <Icon color={colors.white} name="unlock" size={20} />
    <Text color={colors.white} look="heading" maxFontSizeMultiplier={1}>
      Cartão bloqueado
    </Text>
  </View>
);

const styles = StyleSheet.create({ row: { ...row, gap: space.s } });
