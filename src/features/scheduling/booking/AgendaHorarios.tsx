import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { ButtonGroup } from '@/ui/kit/ButtonGroup';
import { Header } from '@/ui/kit/Header';
import { List } from '@/ui/kit/List';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { TipoAtendimento } from '../appointments/agendamento';
import { singularDe } from '../appointments/outraCidade';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import {
  diaAgenda,
  filtrarHorariosTipoAtendimento,
  NOME_DO_TIPO,
  type PrestadorAgenda,
  temTipos,
} from './agenda';
import { DiaHorarios } from './DiaHorarios';
import { LocalDaConsulta } from './LocalDaConsulta';
import { querContinuar, useHorarios } from './useHorarios';

const TIPOS = [
  { name: 'presencial', value: 'PRESENCIAL' },
  { name: 'teleatendimento', value: 'TELEATENDIMENTO' },
] as const;

const avisoDeRetorno = ({ nomePrestador }: PrestadorAgenda) =>
  `Você realizou uma consulta recente com ${nomePrestador ?? ''}.\n\n\n        ` +
  'Caso deseje agendar uma consulta de retorno entre em contato com o consultório.\n' +
  'Consulta de retorno: Agendamento de consulta pela mesma doença já atendida pelo profissional em um prazo inferior a 30 dias.';

/** Here the district stands before the complement. */
function enderecoComBairro(office: PrestadorAgenda) {
  const place = [office.enderecoConsultorio, office.bairroConsultorio].filter(Boolean).join(', ');
  return `${place}  ${office.complementoConsultorio ?? ''}`.trim();
}

const diasPorTelefone = ({ datasDisponibilidade }: PrestadorAgenda) =>
  (datasDisponibilidade ?? []).map((each) => diaAgenda(each.dataDisponibilidade, each.horarios));

export function AgendaHorarios() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { agenda, atendimentoOutraCidade } = useParams<AgendaMedicaRoutes['AgendaHorarios']>();
  const { prestador, tipoAtendimento: tipoPedido } = agenda;
  const isOnline = Boolean(prestador.permitirAgendamentoOnline);
  const horarios = useHorarios(agenda, singularDe(agenda.cartao, atendimentoOutraCidade));
  const [tipo, setTipo] = useState<TipoAtendimento>('PRESENCIAL');
  const [escolhido, setEscolhido] = useState<string>();

  const todos = isOnline ? horarios.data?.dias : diasPorTelefone(prestador);
  const choosesTipo = isOnline && !tipoPedido && temTipos(todos ?? []);
  const dias = todos && choosesTipo ? filtrarHorariosTipoAtendimento(tipo, todos) : todos;

  function trocarTipo(next: TipoAtendimento) {
    if (next !== tipo) setEscolhido(undefined);
    setTipo(next);
  }

  async function agendar() {
    // Among those shown: a reload may have taken the chosen time away.
    const shown = dias?.flatMap((dia) => dia.horarios);
    const horario = shown?.find(({ atendimentoId }) => atendimentoId === escolhido);
    if (!horario) return void say('info', 'Selecione um horário');
    if (horarios.data?.isRetorno && !(await querContinuar(avisoDeRetorno(prestador), 'Retorno')))
      return;

    const tipoAtendimento = tipoPedido || (choosesTipo ? tipo : undefined);
    const agendamento = { ...agenda, tipoAtendimento, horario };
    navigation.navigate('AgendaConfirmacao', { agendamento, atendimentoOutraCidade });
  }

  return (
    <View style={Page}>
      <Header
        label={isOnline ? 'HORÁRIOS DISPONÍVEIS' : 'DATAS DISPONÍVEIS POR TELEFONE'}
        type="arrow"
      />
      <List
        above={
          <>
            <View style={styles.doctor}>
              <Text accessibilityRole="header" look="heading">
                {prestador.nomePrestador}
              </Text>
              <LocalDaConsulta
                endereco={enderecoComBairro(prestador)}
                telefone={prestador.telefoneConsultorio}
              />
            </View>
            {tipoPedido ? (
              <Text color={colors.purple} look="strong" style={styles.kind}>
                {NOME_DO_TIPO[tipoPedido]}
              </Text>
            ) : null}
            {choosesTipo && <ButtonGroup onChange={trocarTipo} options={TIPOS} value={tipo} />}
          </>
        }
        empty="Nenhum resultado encontrado."
        list={{ ...horarios, data: dias }}
        padding={false}
        renderRow={(dia) => (
          <DiaHorarios
            banded={isOnline}
            dia={dia}
            escolhido={escolhido}
            onChoose={({ atendimentoId }) => setEscolhido(atendimentoId)}
          />
        )}
        rowKey={({ dataDisponibilidade }) => dataDisponibilidade}
      />
      {isOnline && (
        <Button
          borderRadius={false}
          label={agenda.reagendar ? 'REAGENDAR' : 'AGENDAR'}
          loading={horarios.isLoading}
          onPress={agendar}
          safeArea
          type="green"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  doctor: { paddingHorizontal: space.m, paddingTop: space.m },
  kind: { padding: space.m },
});
