/*
 * Draws one request as a row of the list. What it shows hangs on one question, whether the request
 * was cancelled: if so, the row cannot be pressed and has a note in place of the badge and the
 * arrow; if not, defineBadge gives the colour and the words that stand beside a count.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { defineBadge } from './defineBadge';
import type { ListaAgenda, SolicitacaoAgenda } from './records';
import { isCancelled, some } from './solicitacao';

interface Props {
  consulta: SolicitacaoAgenda;
  texts: ListaAgenda;
  onPress: () => void;
}

export function SolicitacaoItem({ consulta, texts, onPress }: Props) {
  const { qtRespostaAgendamento, qtTotal, temAgendamento } = consulta;
  const isOff = isCancelled(consulta);
  const { cor, titulo } = defineBadge(consulta, texts);
  // Once an appointment is confirmed the answers no longer matter, and the count is 1. Until then
  // it is answers over doctors asked: no answer from two doctors reads 0/2, and a missing number
  // shows as a dash.
  const count = some(temAgendamento) ? '1' : `${qtRespostaAgendamento ?? '-'}/${qtTotal ?? '-'}`;

  return (
    <ListItem disabled={isOff} onPress={onPress}>
      <View style={flex}>
        {/* Who asked for a doctor by name needn't have named a specialty. */}
        <Text look="heading">{capitalizeString(consulta.txDescEspecialidade) || 'Consulta'}</Text>
        {isOff ? (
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
      {!isOff && <Icon color={colors.darkGray} name="chevron-right" size={10} />}
    </ListItem>
  );
}

const styles = StyleSheet.create({ badge: { ...row, gap: space.s } });
