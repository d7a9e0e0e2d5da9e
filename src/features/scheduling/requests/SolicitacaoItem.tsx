import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { defineBadge, some } from './defineBadge';
import type { ListaAgenda, SolicitacaoAgenda } from './records';

interface Props {
  consulta: SolicitacaoAgenda;
  texts: ListaAgenda;
  onPress: () => void;
}

export function SolicitacaoItem({ consulta, texts, onPress }: Props) {
  const { qtCanceladosApp, qtRespostaAgendamento, qtTotal, temAgendamento } = consulta;
  const isCancelled = some(qtCanceladosApp);
  const { cor, titulo } = defineBadge(consulta, texts);
  const count = some(temAgendamento) ? '1' : `${qtRespostaAgendamento ?? '-'}/${qtTotal ?? '-'}`;

  return (
    <ListItem disabled={isCancelled} onPress={onPress}>
      <View style={flex}>
        <Text look="heading">{capitalizeString(consulta.txDescEspecialidade)}</Text>
        {isCancelled ? (
          <Text color={colors.darkRed} look="note">
            Agendamento cancelado pelo cliente.
          </Text>
        ) : (
          <View style={styles.badge}>
            <CapsuleTag label={count} smallBorder type={cor} />
            <Text look="detail" style={flex}>
              {titulo}
            </Text>
          </View>
        )}
      </View>
      {!isCancelled && <Icon color={colors.darkGray} name="chevron-right" size={10} />}
    </ListItem>
  );
}

const styles = StyleSheet.create({ badge: { ...row, gap: space.s } });
