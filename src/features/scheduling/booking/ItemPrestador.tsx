/*
 * Draws one doctor in a list of search results: name, address, and whether booking is online, with
 * a mark for telemedicine. A press on the entry or on the name row does the same thing, handing
 * the doctor to the parent. It keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { EnderecoView } from '@/features/directory/address';
import { Icon } from '@/ui/icons/Icon';
import { fingersOnly, Pressable } from '@/ui/kit/Pressable';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { MarcaTelemedicina } from '../appointments/AgendaSituacao';
import { enderecoDe } from '../appointments/agendamento';
import { DiaDaLista } from '../appointments/DiaDaLista';
import type { PrestadorAgenda } from './agenda';

interface ItemPrestadorProps {
  /**
   * Its `showDate` decides whether the day stands above the name, so whoever prepares the list
   * chooses which entries carry it. A missing `permitirAgendamentoOnline` reads as 'presencial'.
   */
  prestador: PrestadorAgenda;
  /**
   * Gets the doctor back, so one function can serve the whole list.
   */
  onPress: (prestador: PrestadorAgenda) => void;
}

export function ItemPrestador({ prestador, onPress }: ItemPrestadorProps) {
  // When empty, the address view is left out instead of drawn blank.
  const enderecoSimples = enderecoDe(prestador);
  // Shared by the outer surface and the name row, so that fingers and screen readers reach the
  // same agenda.
  const open = () => onPress(prestador);

  // A button can't hold the address's buttons: screen readers open the agenda by the name.
  return (
    <Pressable {...fingersOnly} aria-hidden={false} onPress={open} style={styles.entry}>
      {prestador.showDate && <DiaDaLista dia={prestador.horarioAtendimento} />}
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
        {prestador.telemedicina && <MarcaTelemedicina label="Tele-atendimento" />}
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
