import { View } from 'react-native';
import { formatReais } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, flex } from '@/ui/theme';
import type { Solicitacao } from './records';
import { SituacaoTag } from './SituacaoTag';

interface SolicitacaoItemProps {
  solicitacao: Solicitacao;
  onPress: () => void;
}

export function SolicitacaoItem({ solicitacao, onPress }: SolicitacaoItemProps) {
  const { valor, motivo, motivoDescricao } = solicitacao;
  return (
    <ListItem onPress={onPress}>
      <View style={flex}>
        <Text look="strong">{`Valor: ${valor ? formatReais(valor) : ''}`}</Text>
        <Text look="detail">{motivoDescricao || motivo}</Text>
        <SituacaoTag {...solicitacao} />
      </View>
      <Icon color={colors.darkGray} name="chevron-right" size={10} />
    </ListItem>
  );
}
