/*
 * Draws a row that looks like a text field but takes no typing. Both of its parts lead to the same
 * route with different params: a tap on the field sends `buscar: true`, while spoken words arrive
 * as `value`, already a search text.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { textInputStyle } from '@/forms/InputFrame';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { VoiceSearch } from './VoiceSearch';

/** Looks like a search field; the search itself happens in the services grid. */
export function BuscaFuncionalidades() {
  const navigation = useNavigation();
  const isAllowed = usePermission(FUNCIONALIDADES.FUNC_BUSCA_FUNCIONALIDADES_HOME);
  // This permission governs the whole row, microphone included. `VoiceSearch` checks one more of
  // its own, so the field can stand without a microphone but not the other way round.
  if (!isAllowed) return null;

  return (
    <View style={[WidgetHomeContainer, textInputStyle]}>
      <Touchable
        onPress={() => navigation.navigate('HomeSubmenu', { buscar: true })}
        style={styles.field}
      >
        <Icon color={colors.green} name="search" size={18} />
        <Text color={colors.grayLight} look="detail" numberOfLines={1} style={styles.placeholder}>
          O que você procura?
        </Text>
      </Touchable>
      <VoiceSearch onText={(value) => navigation.navigate('HomeSubmenu', { value })} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 10, height: '100%' },
  placeholder: { flex: 1 },
});
