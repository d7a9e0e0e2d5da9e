import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { PendenciaAutorizacao } from '../records';
import { SITUACOES } from './situacoes';

interface PendenciaItemProps {
  pendencia: PendenciaAutorizacao;
  onPress: () => void;
}

export function PendenciaItem({ pendencia, onPress }: PendenciaItemProps) {
  const { situacao, situacaoDesc, docsPendentes, dataInclusao } = pendencia;
  const { label, cor } = SITUACOES[situacao ?? 0] ?? { label: situacaoDesc, cor: 'gray' };
  const changed = formatDate(dataInclusao, 'DD/MM/YYYY [às] HH:mm');

  return (
    <ListItem onPress={onPress}>
      <View style={styles.texts}>
        {changed ? <Text look="caption">Atualização: {changed}</Text> : null}
        {label ? <CapsuleTag label={label} type={cor} /> : null}
        {docsPendentes ? <Text>{docsPendentes}</Text> : null}
      </View>
      <Icon color={colors.darkGray} name="chevron-right" size={10} />
    </ListItem>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: space.xxs, marginRight: space.s } });
