import { CommonActions, type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString, digitsOf, formataTelefone, formatDate } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, usePress } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { removeToast } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { useEndOfDraft } from '@/forms/draft';
import { RadioButton } from '@/forms/inputs/RadioButton';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Fact } from '@/ui/kit/Fact';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Message } from '@/ui/kit/Message';
import { Shield } from '@/ui/kit/Shield';
import { DOUBLE_TAP } from '@/ui/kit/touchSize';
import { space } from '@/ui/theme';
import { enderecoOf } from '../appointments/agendamento';
import { historicoOf, singularOf, usePermitted } from '../appointments/outraCidade';
import { explainRefusal } from '../appointments/refusals';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import { inicioOf } from './agenda';
import { book } from './book';
import { ConsultaPlace } from './ConsultaPlace';
import { useReserva } from './draft';
import { HorarioDestaque } from './HorarioDestaque';
import { Lembretes, lembretesOf } from './Lembretes';
import { type Contato, ModalContato } from './ModalContato';

const ATENDIMENTOS = [
  { label: 'Presencial', value: 'presencial' },
  { label: 'Teleconsulta (por vídeo)', value: 'telemedicina' },
];

export function AgendaConfirmacao() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const route = useRoute<RouteProp<AgendaMedicaRoutes, 'AgendaConfirmacao'>>();
  const { agendamento, atendimentoOutraCidade } = route.params;
  const { cartao, prestador, horario, tipoAtendimento, reagendar } = agendamento;
  const usuario = useAppSelector(({ beneficiario }) => beneficiario.usuario);
  const hasLembretes = usePermitted(F.FUNC_AGENDA_MEDICA_LEMBRETE, atendimentoOutraCidade);
  const isInView = useInView();

  const draft = useReserva(agendamento);
  const { data, put } = draft;
  const endDraft = useEndOfDraft(draft);
  const { lembretes } = data;
  const asksKind = !tipoAtendimento && prestador.telemedicina;
  // An answer that was given before another search fixed the kind counts no longer.
  const atendimento = asksKind ? data.atendimento : '';
  const contato = {
    celular: usuario?.celular ?? '',
    email: usuario?.email ?? '',
    ...data.contato,
  };
  const isByVideo = tipoAtendimento === 'TELEATENDIMENTO' || atendimento === 'telemedicina';
  const [editing, setEditing] = useState<keyof Contato>();
  const [success, setSuccess] = useState<'shown' | 'dismissed'>();
  /** Nobody could say what became of the last try. */
  const [doubt, setDoubt] = useState<'shown' | 'read'>();

  const operation = reagendar ? 'Reagendamento' : 'Agendamento';
  const inicio = inicioOf(horario);
  const what = `${operation} para ${formatDate(inicio, 'DD/MM/YYYY [às] HH:mm[h]')}`;
  const unknown = `Não sabemos se o ${what.toLowerCase()} deu certo. Confira na sua agenda.`;

  /** The list, turned to this appointment. */
  const list = () => {
    const agendado = { id: generateUniqueKey(), cartao, inicio: inicio.getTime() };
    return { name: 'AgendaMedica', params: { atendimentoOutraCidade, agendado } } as const;
  };

  /** The same for the one beneath, which may be at another card and month. */
  function turnList() {
    const { name, params } = list();
    const beneath = navigation.getState().routes.find((each) => each.name === name);
    if (beneath) navigation.dispatch({ ...CommonActions.setParams(params), source: beneath.key });
  }

  const [send, isSending] = usePress(book, {
    taken() {
      endDraft();
      setDoubt(undefined);
      for (const { id, message } of getState().toast)
        if (message === unknown) dispatch(removeToast(id));
      setSuccess('shown');
      if (isInView()) return;
      // Another time may be in view by then, or the list.
      say('success', `${what} realizado com sucesso!`);
      turnList();
    },
    // The way back leads past the steps that are done.
    done: () => navigation.reset({ index: 1, routes: [list(), route] }),
    failed(error) {
      setDoubt(error.isUnknown && 'shown');
      if (!error.isUnknown)
        explainRefusal(`Não foi possível ${reagendar ? 'reagendar' : 'agendar'}`, error);
      return error.isUnknown;
    },
  });

  // Also by itself, once the appointment that may have been moved is no longer at its old time.
  const closing = useEffectEvent(() => {
    if (doubt && !isSending) say('warning', unknown);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => closing()), [navigation]);

  function confirm() {
    // What is booked is never sent again.
    if (success) return setSuccess('shown');
    if (!digitsOf(contato.celular)) return setEditing('celular');
    if (!contato.email) return setEditing('email');
    const choices = {
      ...contato,
      singular: singularOf(cartao, atendimentoOutraCidade),
      historico: historicoOf(cartao, atendimentoOutraCidade),
      lembretes: lembretesOf(lembretes),
      teleAtendimento: atendimento === 'telemedicina',
    };
    // "Confira na sua agenda" must lead to where it would stand.
    send(agendamento, choices, turnList);
  }

  return (
    <>
      <Content fixedBar title="AGENDAMENTO">
        <InfoDestaque label="Para:" value={nameOf(cartao)} />
        <HorarioDestaque byVideo={isByVideo} data={inicio} />
        <ConsultaPlace endereco={enderecoOf(prestador)} telefone={prestador.telefoneConsultorio} />
        {asksKind ? (
          <View style={styles.apart}>
            <RadioButton
              label="Como deseja realizar a sua consulta?"
              onChange={(next) => put({ atendimento: next })}
              options={ATENDIMENTOS}
              value={atendimento}
            />
          </View>
        ) : (
          <Fact
            label="Tipo de atendimento:"
            look="ruled"
            value={capitalizeString(tipoAtendimento || 'Presencial')}
          />
        )}
        <Fact label="Médico(a):" look="ruled" value={capitalizeString(prestador.nomePrestador)} />
        <Fact
          label="Especialidade:"
          look="ruled"
          value={capitalizeString(prestador.descricaoEspecialidade)}
        />
        <Fact
          label="Tipo de agendamento:"
          look="ruled"
          value={capitalizeString(horario.tipoAgendamento)}
        />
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
        {hasLembretes && (
          <Lembretes onChange={(next) => put({ lembretes: next })} value={lembretes} />
        )}
        <Button
          label={`CONFIRMAR ${operation.toUpperCase()}`}
          loading={isSending}
          onPress={confirm}
          style={styles.apart}
          type="green"
        />
        {/* On small phones the button comes to stand where "AGENDAR" was: who taps on would book unread. */}
        <Shield rest={2 * DOUBLE_TAP} />
      </Content>
      <ModalContato
        campo={editing}
        contato={contato}
        onChange={(next) => put({ contato: { ...data.contato, ...next } })}
        onClose={() => setEditing(undefined)}
      />
      <Confirm
        confirmOnHide
        isVisible={success === 'shown'}
        message={`${operation} realizado com sucesso!`}
        onCancel={() => setSuccess('dismissed')}
        onConfirm={() => navigation.navigate('AgendaMedica', { atendimentoOutraCidade })}
        showCancelButton={false}
        title={`${operation} Realizado!`}
      />
      <Message
        isVisible={doubt === 'shown'}
        message={`A conexão falhou no caminho. Confirme mais uma vez: se o ${operation.toLowerCase()} já foi feito, ele não se repete.`}
        onClose={() => setDoubt('read')}
        title="Não sabemos se deu certo"
      />
    </>
  );
}

const styles = StyleSheet.create({ apart: { marginTop: space.m } });
