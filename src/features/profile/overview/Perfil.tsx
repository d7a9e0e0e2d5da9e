import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useInformacoesPerfil } from '../contracts/useInformacoesPerfil';
import { BoxAjuda } from './BoxAjuda';
import { BoxConfiguracoes } from './BoxConfiguracoes';
import { BoxMulticontratos } from './BoxMulticontratos';
import { BoxPermissoes } from './BoxPermissoes';
import { RodapePerfil } from './RodapePerfil';

/** The member, the contract they act for, what they allow and set, and the way out. */
export const Perfil = () => (
  <Content title="Perfil">
    <CabecalhoPerfil />
    <BoxMulticontratos />
    <BoxPermissoes />
    <BoxConfiguracoes />
    <BoxAjuda />
    <RodapePerfil />
  </Content>
);

function CabecalhoPerfil() {
  const { nome } = useInformacoesPerfil();
  return (
    <View style={styles.person}>
      <Icon color={colors.green} name="user" size={20} />
      <Text look="heading" style={flex}>
        {nome}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { ...row, gap: space.m },
});
