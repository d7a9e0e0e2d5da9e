import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { BotaoIrParaConsulta } from '../teleconsultation/BotaoIrParaConsulta';
import { MINUTOS_ANTECEDENCIA } from '../teleconsultation/useBotaoIrParaConsulta';
import { useTeleatendimento } from '../teleconsultation/useTeleatendimento';
import { type Agendamento, isCancelled, timeAtOffice } from './agendamento';

/** When the consultation is and, where it is by video, its door. */
export function ConsultaDate({ agendamento }: { agendamento: Agendamento }) {
  const { abrirSalaTeleatendimento, isOpening } = useTeleatendimento();
  const { horarioAtendimento, linkTeleAtendimentoOnline } = agendamento;
  const isOff = isCancelled(agendamento);
  const there = timeAtOffice(agendamento);

  return (
    // It may fade as its screen closes, and Android ends the app if that brings a View of its own.
    <View collapsable={false} style={[styles.box, isOff && styles.faded]}>
      <Text look="instruction" style={TextCenter}>
        Consulta marcada para:
      </Text>
      <View style={styles.when}>
        <Icon color={colors.green} name="calendar" size={22} />
        <Text look="headline" weight="bold">
          {formatDate(horarioAtendimento, 'DD/MM/YYYY')}
        </Text>
        <Text look="lead" weight="bold">
          às {formatDate(horarioAtendimento, 'HH:mm')}h
        </Text>
      </View>
      {there ? (
        <Text look="caption" style={TextCenter}>
          {there}
        </Text>
      ) : null}
      {!isOff && linkTeleAtendimentoOnline ? (
        <BotaoIrParaConsulta agendamento={agendamento}>
          <Button
            label="Ir para a consulta"
            loading={isOpening}
            onPress={() => abrirSalaTeleatendimento(agendamento)}
            type="green"
          />
          <View style={styles.closed}>
            <Button disabled label="Ir para a consulta" type="cancel" />
            <Text look="caption" style={TextCenter}>
              A sala para atendimento ficará disponível {MINUTOS_ANTECEDENCIA} minutos antes do
              horário agendado
            </Text>
          </View>
        </BotaoIrParaConsulta>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.darkWhite,
    borderRadius: 12,
    gap: space.s,
    marginVertical: space.m,
    padding: space.m,
  },
  closed: { gap: space.s },
  faded: { opacity: 0.35 },
  when: { ...row, columnGap: space.s, flexWrap: 'wrap', justifyContent: 'center' },
});
