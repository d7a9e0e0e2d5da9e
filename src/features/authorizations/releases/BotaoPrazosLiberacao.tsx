import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { LiberacaoGuiaRoutes } from '../routes';

export function BotaoPrazosLiberacao() {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  if (!usePermission(F.FUNC_SOLICITACOES_BOTAO_PRAZOS)) return null;

  return (
    <Touchable
      activeOpacity={0.6}
      onPress={() => navigation.navigate('PrazosLiberacao')}
      style={styles.band}
    >
      <svgIcons.IconCalendar height={28} width={28} />
      <Text color={colors.darkBlue} look="label" style={flex}>
        Consulte nossos prazos de liberação de guias
      </Text>
      <Icon color={colors.green} name="thin-arrow-right" size={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    ...row,
    backgroundColor: colors.darkWhite,
    gap: space.m,
    marginHorizontal: -space.m,
    padding: space.m,
  },
});
