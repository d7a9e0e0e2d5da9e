import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formataTelefone } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { useAppSelector } from '@/core/store';
import { RadioButton } from '@/forms/inputs/RadioButton';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Header } from '@/ui/kit/Header';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { enderecoDe } from '../appointments/agendamento';
import { explicarRecusa, useAvisarLista, useFecharAgendamento } from '../appointments/changes';
import { Dado } from '../appointments/Dado';
import { singularDe, usePermitido } from '../appointments/outraCidade';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import { inicioDe, nomeDe } from './agenda';
import { HorarioDestaque } from './HorarioDestaque';
import { Lembretes, lembretesDe, SEM_LEMBRETES } from './Lembretes';
import { LocalDaConsulta } from './LocalDaConsulta';
import { type Contato, ModalContato } from './ModalContato';
import { reservar } from './reservar';

const ATENDIMENTOS = [
  { label: 'Presencial', value: 'presencial' },
  { label: 'Teleconsulta (por vídeo)', value: 'telemedicina' },
];

export function AgendaConfirmacao() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { agendamento, atendimentoOutraCidade } =
    useParams<AgendaMedicaRoutes['AgendaConfirmacao']>();
  const { cartao, prestador, horario, tipoAtendimento, reagendar } = agendamento;
  const usuario = useAppSelector(({ beneficiario }) => beneficiario.usuario);
  const wasKindAsked = usePermission(F.FUNC_AGENDA_MEDICA_FILTRO_TIPO_ATENDIMENTO);
  const hasLembretes = usePermitido(F.FUNC_AGENDA_MEDICA_LEMBRETE, atendimentoOutraCidade);
  const contentStyle = useContentStyle(true);
  const avisarLista = useAvisarLista();
  const fecharAgendamento = useFecharAgendamento();
  const isInView = useInView();

  const [contato, setContato] = useState({
    celular: usuario?.celular ?? '',
    email: usuario?.email ?? '',
  });
  const [editing, setEditing] = useState<keyof Contato>();
  const [atendimento, setAtendimento] = useState('');
  const [lembretes, setLembretes] = useState(SEM_LEMBRETES);
  const [success, setSuccess] = useState<'shown' | 'dismissed'>();

  const operacao = reagendar ? 'Reagendamento' : 'Agendamento';
  const successMessage = `${operacao} realizado com sucesso!`;

  const [enviar, isEnviando] = usePress(reservar, {
    taken() {
      avisarLista({ cartao, inicio: inicioDe(horario).getTime() });
      setSuccess('shown');
      if (isInView()) return;
      say('success', successMessage);
      if (reagendar) fecharAgendamento(agendamento.atendimentoId);
    },
    undo: () => avisarLista(),
    // The way back skips the times and the moved appointment, which are true no longer.
    done: () =>
      navigation.dispatch((state) => {
        const routes = [...state.routes.slice(0, 1), ...state.routes.slice(-1)];
        return CommonActions.reset({ ...state, routes, index: 1 });
      }),
    failed: (error) =>
      explicarRecusa(`Não foi possível ${reagendar ? 'reagendar' : 'agendar'}`, error),
  });

  function confirmar() {
    // What is booked is never sent again.
    if (success) return setSuccess('shown');
    if (!contato.celular) return setEditing('celular');
    if (!contato.email) return setEditing('email');
    enviar(agendamento, {
      ...contato,
      singular: singularDe(cartao, atendimentoOutraCidade),
      lembretes: lembretesDe(lembretes),
      teleAtendimento: atendimento === 'telemedicina',
    });
  }

  return (
    <View style={Page}>
      <Header label="AGENDAMENTO" type="arrow" />
      <ScrollView contentContainerStyle={contentStyle}>
        <InfoDestaque label="Para:" value={nomeDe(cartao)} />
        <HorarioDestaque data={inicioDe(horario)} />
        <LocalDaConsulta
          endereco={enderecoDe(prestador)}
          telefone={prestador.telefoneConsultorio}
        />
        {!tipoAtendimento && !wasKindAsked && prestador.telemedicina ? (
          <View style={styles.apart}>
            <RadioButton
              label="Como deseja realizar a sua consulta?"
              onChange={setAtendimento}
              options={ATENDIMENTOS}
              value={atendimento}
            />
          </View>
        ) : (
          <Dado
            label="Tipo de atendimento:"
            value={tipoAtendimento || (prestador.telemedicina ? 'Tele-medicina' : 'Presencial')}
          />
        )}
        <Dado label="Médico(a):" value={prestador.nomePrestador} />
        <Dado label="Especialidade:" value={prestador.descricaoEspecialidade} />
        <Dado label="Tipo de agendamento:" value={horario.tipoAgendamento} />
        <InfoItem
          editable
          label="Celular"
          onPress={() => setEditing('celular')}
          value={formataTelefone(contato.celular)}
        />
        <InfoItem
          editable
          label="E-mail"
          onPress={() => setEditing('email')}
          value={contato.email}
        />
        {hasLembretes && <Lembretes onChange={setLembretes} value={lembretes} />}
        <Button
          label={`CONFIRMAR ${operacao.toUpperCase()}`}
          loading={isEnviando}
          onPress={confirmar}
          style={styles.apart}
          type="green"
        />
      </ScrollView>
      <ModalContato
        campo={editing}
        contato={contato}
        onChange={setContato}
        onClose={() => setEditing(undefined)}
      />
      <Confirm
        confirmOnHide
        isVisible={success === 'shown'}
        message={successMessage}
        onCancel={() => setSuccess('dismissed')}
        onConfirm={() => navigation.navigate('AgendaMedica', { atendimentoOutraCidade })}
        showCancelButton={false}
        title={`${operacao} Realizado!`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ apart: { marginTop: space.m } });
