/*
 * Draws a doctor found by a search as a pressable entry, with an optional day heading above the
 * name and the address and ways of booking below. The parent supplies the record and decides what
 * a press does; nothing is stored here. The heading component is rendered for each entry and told
 * through `showDate` whether to show the day.
 */
import { StyleSheet, View } from 'react-native';
import { EnderecoView } from '@/features/directory/address';
import { Icon } from '@/ui/icons/Icon';
import { DayHeading } from '@/ui/kit/DayHeading';
import { fingersOnly, Pressable } from '@/ui/kit/Pressable';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { TelemedicinaMark } from '../appointments/AgendaSituacao';
import { enderecoOf } from '../appointments/agendamento';
import type { PrestadorAgenda } from './agenda';

interface PrestadorItemProps {
  /**
   * Apart from `showDate`, its flags choose the texts: 'online' only when
   * `permitirAgendamentoOnline` is truthy, and the telemedicine mark only with `telemedicina`.
   */
  prestador: PrestadorAgenda;
  /**
   * Called with the same record that was passed in, so the list needs no function per row.
   */
  onPress: (prestador: PrestadorAgenda) => void;
}

export function PrestadorItem({ prestador, onPress }: PrestadorItemProps) {
  // Worked out first because an empty address must leave out the whole view.
  const enderecoSimples = enderecoOf(prestador);
  // The name row needs this handler too: it is the part that screen readers press.
  const open = () => onPress(prestador);

  // A button can't hold the address's buttons: screen readers open the agenda by the name.
  return (
    <Pressable {...fingersOnly} aria-hidden={false} onPress={open} style={styles.entry}>
      <DayHeading date={prestador.horarioAtendimento} first showDate={prestador.showDate} />
      <Touchable activeOpacity={0.5} onPress={open} style={styles.name}>
        <Text look="heading" style={flex}>
          {prestador.nomePrestador}
        </Text>
        <Icon color={colors.gray} name="thin-arrow-right" size={16} />
      </Touchable>
      {enderecoSimples ? <EnderecoView endereco={{ enderecoSimples }} hasPadding={false} /> : null}
      <View style={styles.ways}>
        <View style={styles.way}>
          <Icon color={colors.green} name="user" size={20} />
          <Text look="detail">
            Agendamento {prestador.permitirAgendamentoOnline ? 'online' : 'presencial'}
          </Text>
        </View>
        {prestador.telemedicina && <TelemedicinaMark label="Tele-atendimento" />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  entry: {
    borderTopColor: colors.lightGray,
    borderTopWidth: 10,
    padding: space.m,
    paddingTop: space.s,
  },
  name: { ...row, gap: space.s, minHeight: TOUCH_SIZE },
  ways: { gap: space.xs },
  way: { ...row, gap: space.s },
});
