import { StyleSheet } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useSolicitacoesComPendencia } from './useSolicitacoesComPendencia';

const COLOR = colors.darkRed2;

/** Tells on the home that requests wait for the member: at once by the last count, then by a new one. */
export function BoxSolicitacoesComPendencia() {
  const navigation = useNavigation();
  const exists = useCanOpen('LiberacaoGuia');
  const { permissao, quantidade } = useSolicitacoesComPendencia(exists);

  if (!exists || !permissao || !quantidade) return null;
  return (
    <Touchable
      activeOpacity={0.6}
      onPress={() => navigation.navigate('LiberacaoGuia')}
      style={styles.notice}
    >
      <Icon color={COLOR} name="info" size={15} />
      <Text color={COLOR} look="detail" style={flex}>
        Você possui{' '}
        <Text color={COLOR} look="label">
          {quantidade} solicitações de liberação de guias{' '}
        </Text>
        com pendência
      </Text>
      <Icon color={COLOR} name="thin-arrow-right" size={13} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...row,
    backgroundColor: `${COLOR}20`,
    borderRadius: 4,
    gap: space.s,
    marginVertical: space.s,
    minHeight: 44,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
