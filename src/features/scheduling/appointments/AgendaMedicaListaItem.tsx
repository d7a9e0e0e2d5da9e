import { StyleSheet, View } from 'react-native';
import { formatDate, joined } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { DayHeading } from '@/ui/kit/DayHeading';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { BotaoIrParaConsulta } from '../teleconsultation/BotaoIrParaConsulta';
import { AgendaSituacao, TelemedicinaMark } from './AgendaSituacao';
import { type Agendamento, isByVideo, timeAtOffice } from './agendamento';

interface AgendaMedicaListaItemProps {
  agendamento: Agendamento;
  onPress: (agendamento: Agendamento) => void;
  onPressIrParaConsulta?: (agendamento: Agendamento) => void;
  /** The way into a consultation is being opened. */
  isOpening?: boolean;
}

export function AgendaMedicaListaItem({
  agendamento,
  onPress,
  onPressIrParaConsulta,
  isOpening,
}: AgendaMedicaListaItemProps) {
  const { especialidade, descricaoEspecialidade, nomePrestador, horarioAtendimento } = agendamento;
  const there = timeAtOffice(agendamento);

  return (
    <>
      <DayHeading date={horarioAtendimento} first showDate={agendamento.showDate} />
      <View style={styles.card}>
        <Touchable activeOpacity={0.5} onPress={() => onPress(agendamento)} style={styles.summary}>
          <View style={styles.lines}>
            <View style={styles.head}>
              <Text look="strong" style={styles.specialty}>
                {joined(' - ', especialidade, descricaoEspecialidade)}
              </Text>
              <AgendaSituacao {...agendamento} />
            </View>
            {nomePrestador ? <Text look="detail">Médico(a) {nomePrestador}</Text> : null}
            <Text look="detail">
              Marcado para às <Text look="label">{formatDate(horarioAtendimento, 'HH:mm')}h</Text>
            </Text>
            {there ? <Text look="caption">{there}</Text> : null}
            {isByVideo(agendamento) && <TelemedicinaMark />}
          </View>
          <Icon color={colors.gray} name="thin-arrow-right" size={16} />
        </Touchable>
        {onPressIrParaConsulta && agendamento.linkTeleAtendimentoOnline ? (
          <BotaoIrParaConsulta agendamento={agendamento}>
            <Button
              label="Ir para consulta"
              loading={isOpening}
              onPress={() => onPressIrParaConsulta(agendamento)}
              style={styles.enter}
              type="greenSmall"
            />
          </BotaoIrParaConsulta>
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray3,
    borderRadius: 12,
    borderWidth: 1,
    marginVertical: space.s,
  },
  summary: { ...row, gap: space.s, padding: space.m },
  lines: { flex: 1, gap: space.xs },
  head: { ...row, columnGap: space.s, flexWrap: 'wrap', justifyContent: 'space-between' },
  specialty: { flexShrink: 1 },
  enter: { margin: space.m, marginTop: 0, minHeight: 36 },
});
