/*
 * Shows one doctor's free days and, where online booking is allowed, lets the member pick a time
 * and carry it to 'AgendaConfirmacao'. Online days come from `useHorarios`; otherwise the dates
 * held by the doctor's own record are listed, with no button to go on. The picked kind and time
 * are kept in the draft from `useReserva`, the time as a `keyOf` string and not as the slot
 * itself. On going on, that key is looked up again among the days on screen, so the draft can
 * outlive a reload of the list.
 */
import { StyleSheet, View } from 'react-native';
import { joined } from '@/core/format';
import { useNavigation, useParams } from '@/core/navigation';
import { useComplaint } from '@/forms/useComplaint';
import { Button } from '@/ui/kit/Button';
import { ButtonGroup } from '@/ui/kit/ButtonGroup';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { singularOf } from '../appointments/outraCidade';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import {
  dayOf,
  filtrarHorariosTipoAtendimento,
  hasKinds,
  keyOf,
  NOME_DO_TIPO,
  type PrestadorAgenda,
} from './agenda';
import { ConsultaPlace } from './ConsultaPlace';
import { useReserva } from './draft';
import { HorariosOfDay } from './HorariosOfDay';
import { OfficeTime } from './OfficeTime';
import { useHorarios, wantsToGoOn } from './useHorarios';

const TIPOS = [
  { name: 'presencial', value: 'PRESENCIAL' },
  { name: 'teleatendimento', value: 'TELEATENDIMENTO' },
] as const;

/**
 * A missing name leaves an empty gap in the sentence instead of the word "undefined".
 */
const returnWarning = ({ nomePrestador }: PrestadorAgenda) =>
  `Você realizou uma consulta recente com ${nomePrestador?.trim() ?? ''}.\n\n\n        ` +
  'Caso deseje agendar uma consulta de retorno entre em contato com o consultório.\n' +
  'Consulta de retorno: Agendamento de consulta pela mesma doença já atendida pelo profissional em um prazo inferior a 30 dias.';

/** Here the district stands before the complement. */
const officeAddress = (office: PrestadorAgenda) =>
  joined(
    '  ',
    joined(', ', office.enderecoConsultorio, office.bairroConsultorio),
    office.complementoConsultorio,
  );

/**
 * Brings the dates into the same shape as online days, so one row component serves both. A date
 * without times gets an empty list and shows its heading alone.
 */
const daysByPhone = ({ datasDisponibilidade }: PrestadorAgenda) =>
  (datasDisponibilidade ?? []).map((each) => dayOf(each.dataDisponibilidade, each.horarios));

export function AgendaHorarios() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { agenda, atendimentoOutraCidade } = useParams<AgendaMedicaRoutes, 'AgendaHorarios'>();
  const { prestador, tipoAtendimento: searched } = agenda;
  const isOnline = Boolean(prestador.permitirAgendamentoOnline);
  const horarios = useHorarios(agenda, singularOf(agenda.cartao, atendimentoOutraCidade));
  const { data, put } = useReserva(agenda);
  const { tipo, horario: chosen } = data;
  const complain = useComplaint();

  const all = isOnline ? horarios.data : daysByPhone(prestador);
  // The member is asked for a kind only if the search left it open and some slot carries one; a
  // null kind counts, an undefined one doesn't. It looks at `all`, not at the filtered days, so
  // the buttons stay even when the picked kind has no slots.
  const choosesTipo = isOnline && !searched && hasKinds(all ?? []);
  // An empty `searched` means no preference and falls through to the member's choice, or to
  // undefined when there is nothing to choose.
  const tipoAtendimento = searched || (choosesTipo ? tipo : undefined);
  // Filters by the member's own choice alone; with a kind already searched, the days are shown as
  // received.
  const dias = all && choosesTipo ? filtrarHorariosTipoAtendimento(tipo, all) : all;

  // Checks the choice first, then asks about a return visit, and navigates last, so nobody answers
  // the question without a time selected.
  async function goOn() {
    // Among those shown: the chosen time may have been taken meanwhile.
    const shown = dias?.flatMap((dia) => dia.horarios);
    // With the draft at 'a,20270310,0930', only a shown slot with that number, day and time
    // matches. If a reload or the filter removed it, nothing is found and the member is told to
    // select one.
    const horario = shown?.find((each) => keyOf(each) === chosen);
    if (!horario) return complain('Selecione um horário', 'info');
    // Refusing leaves the member on this screen with the choice intact.
    if (horarios.isRetorno && !(await wantsToGoOn(returnWarning(prestador), 'Retorno'))) return;

    // The spread comes first so that the kind in force replaces the searched one, which may be ''.
    const agendamento = { ...agenda, tipoAtendimento, horario };
    navigation.navigate('AgendaConfirmacao', { agendamento, atendimentoOutraCidade });
  }

  return (
    <ListContent
      above={
        <>
          <View style={styles.doctor}>
            <Text accessibilityRole="header" look="heading">
              {prestador.nomePrestador}
            </Text>
            <ConsultaPlace
              endereco={officeAddress(prestador)}
              telefone={prestador.telefoneConsultorio}
            />
          </View>
          {searched ? (
            <Text color={colors.purple} look="strong" style={styles.kind}>
              {NOME_DO_TIPO[searched]}
            </Text>
          ) : null}
          {choosesTipo && (
            <ButtonGroup
              onChange={(next) => next !== tipo && put({ tipo: next, horario: undefined })}
              options={TIPOS}
              value={tipo}
            />
          )}
          {tipoAtendimento === 'TELEATENDIMENTO' && <OfficeTime style={styles.kind} />}
        </>
      }
      empty="Nenhum resultado encontrado."
      fixedBar
      footer={
        isOnline && (
          <Button
            borderRadius={false}
            label={agenda.reagendar ? 'REAGENDAR' : 'AGENDAR'}
            loading={horarios.isLoading}
            onPress={goOn}
            safeArea
            type="green"
          />
        )
      }
      list={{ ...horarios, data: dias }}
      padding={false}
      renderRow={(dia) => (
        <HorariosOfDay
          banded={isOnline}
          chosen={chosen}
          dia={dia}
          onChoose={(horario) => put({ horario: keyOf(horario) })}
        />
      )}
      rowKey={({ dataDisponibilidade }) => dataDisponibilidade}
      title={isOnline ? 'HORÁRIOS DISPONÍVEIS' : 'DATAS DISPONÍVEIS POR TELEFONE'}
    />
  );
}

const styles = StyleSheet.create({
  doctor: { paddingHorizontal: space.m, paddingTop: space.m },
  kind: { padding: space.m },
});
