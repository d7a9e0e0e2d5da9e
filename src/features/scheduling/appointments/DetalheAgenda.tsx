import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { type Cartao, nameOf } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { abrirEnderecoNoMapa, callPhone } from '@/core/util/contact';
import { formatTelefone } from '@/features/directory/address';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Fact } from '@/ui/kit/Fact';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { Agenda, PrestadorAgenda } from '../booking/agenda';
import { agendamentos } from '../topics';
import { useCloseOnce } from '../useCloseOnce';
import { AgendaSituacao, TelemedicinaMark } from './AgendaSituacao';
import { type Agendamento, enderecoOf, isByVideo, isCancelled } from './agendamento';
import { BotaoCancelarAgendamento } from './BotaoCancelarAgendamento';
import { ConsultaDate } from './ConsultaDate';
import { historicoOf, singularOf, usePermitted } from './outraCidade';
import type { AgendaMedicaRoutes } from './routes';
import { getAgendamento } from './services';

const DAYS_TO_MOVE = 30;

export function DetalheAgenda() {
  const {
    agendamento: opened,
    cartao,
    atendimentoOutraCidade,
  } = useParams<AgendaMedicaRoutes, 'AgendaDetails'>();
  const historico = historicoOf(cartao, atendimentoOutraCidade);
  const load = useLoad(getAgendamento, [cartao.numero, { singular: historico }, opened], {
    of: agendamentos,
    given: opened,
  });
  useCloseOnce(!isCancelled(opened) && isCancelled(load.data ?? opened));

  return (
    <LoadContent load={load} title="Agendamento">
      {(agendamento) => (
        <>
          <Facts agendamento={agendamento} cartao={cartao} />
          <ConsultaDate agendamento={agendamento} />
          {!isCancelled(agendamento) && <Actions agendamento={agendamento} />}
        </>
      )}
    </LoadContent>
  );
}

function Facts({ agendamento, cartao }: { agendamento: Agendamento; cartao: Cartao }) {
  const endereco = enderecoOf(agendamento);
  const telefone = formatTelefone(agendamento.telefoneConsultorio);

  return (
    <>
      <View style={styles.marks}>
        <AgendaSituacao {...agendamento} />
        {isByVideo(agendamento) && <TelemedicinaMark />}
      </View>
      <Text accessibilityRole="header" look="heading">
        Identificação
      </Text>
      <Fact label="Paciente:" look="ruled" value={nameOf(cartao)} />
      <Fact label="Médico(a):" look="ruled" value={capitalizeString(agendamento.nomePrestador)} />
      <Fact
        label="Especialidade:"
        look="ruled"
        value={capitalizeString(agendamento.descricaoEspecialidade)}
      />
      <Fact
        label="Tipo de atendimento:"
        look="ruled"
        value={capitalizeString(agendamento.tipoAtendimento)}
      />
      <Fact
        label="Tipo de agendamento:"
        look="ruled"
        value={capitalizeString(agendamento.tipoAgendamento)}
      />
      <Contact
        icon="map-marker-alt"
        label="Endereço"
        onPress={() => abrirEnderecoNoMapa({ enderecoSimples: endereco })}
        value={endereco}
      />
      <Contact icon="phone" label="Telefone" onPress={() => callPhone(telefone)} value={telefone} />
    </>
  );
}

function Actions({ agendamento }: { agendamento: Agendamento }) {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { cartao, atendimentoOutraCidade } = useParams<AgendaMedicaRoutes, 'AgendaDetails'>();
  const mayMove = usePermitted(F.FUNC_AGENDA_MEDICA_REAGENDAR, atendimentoOutraCidade);
  const mayCancel = usePermitted(F.FUNC_AGENDA_MEDICA_CANCELAR, atendimentoOutraCidade);

  function move() {
    const office: PrestadorAgenda = agendamento;
    const teleAtendimento = isByVideo(agendamento);
    const agenda: Agenda = {
      prestador: {
        ...office,
        permitirAgendamentoOnline: office.permitirAgendamentoOnline ?? true,
      },
      cartao,
      periodo: { dias: DAYS_TO_MOVE },
      reagendar: true,
      ...agendamento,
      teleAtendimento,
      tipoAtendimento: teleAtendimento ? 'TELEATENDIMENTO' : agendamento.tipoAtendimento,
    };
    navigation.navigate('AgendaHorarios', { agenda, atendimentoOutraCidade });
  }

  return (
    <View style={styles.actions}>
      {mayMove && <Button label="Reagendar" onPress={move} type="lightGreen" />}
      {mayCancel && (
        <BotaoCancelarAgendamento
          agendamento={agendamento}
          cartao={cartao.numero}
          historico={historicoOf(cartao, atendimentoOutraCidade)}
          singular={singularOf(cartao, atendimentoOutraCidade)}
        />
      )}
    </View>
  );
}

interface ContactProps {
  label: string;
  value: Maybe<string>;
  icon: IconName;
  onPress: () => void;
}

function Contact({ label, value, icon, onPress }: ContactProps) {
  if (!value) return null;
  return (
    <Touchable activeOpacity={0.5} onPress={onPress} style={styles.contact}>
      <View style={flex}>
        <Text look="caption">{label}</Text>
        <Text>{value}</Text>
      </View>
      <Icon color={colors.green} name={icon} size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  marks: { ...row, flexWrap: 'wrap', gap: space.m, marginBottom: space.m },
  contact: {
    ...row,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    gap: space.m,
    paddingVertical: space.s,
  },
  actions: { gap: space.m },
});
