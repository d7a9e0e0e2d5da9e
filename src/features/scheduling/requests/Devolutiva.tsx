/*
 * Shows a doctor's reply in one of two forms. While no proposal is accepted and the reply is no
 * refusal, it is a button to accept; otherwise it is plain text with the state in its colour. The
 * caller works out the box and keeps the progress.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { Box } from './retornos';

interface Props {
  box: Box;
  /** Some proposal is accepted already. */
  isLocked: boolean;
  isAccepting: boolean;
  onAccept: () => void;
}

/** A doctor's answer: a date to accept, or the state that it is in. */
export function Devolutiva({ box, isLocked, isAccepting, onAccept }: Props) {
  const { cor, icon, titulo, data, hora, isRefusal, remanejamento } = box;
  // Made ahead of the branch because both forms show it.
  const note = remanejamento ? (
    <Text color={colors.red} look="detail">
      {remanejamento}
    </Text>
  ) : null;

  // Once any proposal is accepted, the others lose their button too. With a date the label reads
  // like "titulo 10/05 às 14:00"; with an empty one it is the title alone.
  if (!isLocked && !isRefusal) {
    return (
      <>
        {note}
        <Button
          icons={{ leftIcon: icon && { name: icon, color: colors.green, size: 16 } }}
          label={data ? `${titulo} ${data} às ${hora}` : titulo}
          loading={isAccepting}
          loadingColor={colors.green}
          onPress={onAccept}
          type="transparentGreen"
          uppercase={false}
        />
      </>
    );
  }
  return (
    <>
      {data !== '' && (
        <View style={styles.date}>
          <Icon color={colors.darkPurple} name="calendar-day" size={12} solid={false} />
          <Text style={flex}>
            Horário solicitado: <Text look="strong">{data}</Text> às{' '}
            <Text look="strong">{hora}</Text>
          </Text>
        </View>
      )}
      {note}
      <Text color={cor} look="strong">
        {titulo}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({ date: { ...row, gap: space.s } });
