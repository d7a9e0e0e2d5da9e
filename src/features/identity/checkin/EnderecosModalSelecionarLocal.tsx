import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { EnderecoPositivacao } from '../services';
import { addressLine } from './addressLine';

interface EnderecosProps {
  enderecos: EnderecoPositivacao[];
  onPressItem: (endereco: EnderecoPositivacao) => void;
}

export const EnderecosModalSelecionarLocal = ({ enderecos, onPressItem }: EnderecosProps) =>
  enderecos.map((endereco, position) => (
    <Touchable
      key={endereco.login}
      onPress={() => onPressItem(endereco)}
      style={[styles.place, position > 0 && styles.following]}
    >
      <Text look="strong">{endereco.nome}</Text>
      {endereco.crm ? (
        <Text color={colors.grayLight} look="detail">
          CRM {endereco.crm}
        </Text>
      ) : null}
      <Text look="caption">{addressLine(endereco)}</Text>
    </Touchable>
  ));

const styles = StyleSheet.create({
  place: { paddingVertical: space.m },
  following: { borderTopColor: colors.menuBorderGray, borderTopWidth: 1 },
});
