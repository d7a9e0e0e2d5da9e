import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { abrirEnderecoNoMapa, callPhone } from '@/core/util/contact';
import { formatTelefone } from '@/features/directory/address';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { proximosDias } from '../booking/agenda';
import { AgendaSituacao, MarcaTelemedicina } from './AgendaSituacao';
import { enderecoDe } from './agendamento';
import { BotaoCancelarAgendamento } from './BotaoCancelarAgendamento';
import { Dado } from './Dado';
import { DataDaConsulta } from './DataDaConsulta';
import { singularDe, usePermitido } from './outraCidade';
import type { AgendaMedicaRoutes } from './routes';

const DIAS_PARA_REAGENDAR = 30;

export function DetalheAgenda() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { agendamento, cartao, atendimentoOutraCidade } =
    useParams<AgendaMedicaRoutes['AgendaDetails']>();
  const podeReagendar = usePermitido(F.FUNC_AGENDA_MEDICA_REAGENDAR, atendimentoOutraCidade);
  const podeCancelar = usePermitido(F.FUNC_AGENDA_MEDICA_CANCELAR, atendimentoOutraCidade);
  const endereco = enderecoDe(agendamento);
  const telefone = formatTelefone(agendamento.telefoneConsultorio);

  function reagendar() {
    const agenda = {
      prestador: { permitirAgendamentoOnline: true, ...agendamento },
      cartao,
      ...proximosDias(DIAS_PARA_REAGENDAR),
      reagendar: true,
      ...agendamento,
    };
    navigation.navigate('AgendaHorarios', { agenda, atendimentoOutraCidade });
  }

  return (
    <Content title="Agendamento">
      <View style={styles.marks}>
        <AgendaSituacao {...agendamento} />
        {agendamento.teleAtendimento && <MarcaTelemedicina />}
      </View>
      <Text accessibilityRole="header" look="heading">
        Identificação
      </Text>
      <Dado label="Paciente:" value={cartao.nomeSocial || cartao.nome} />
      <Dado label="Médico(a):" value={agendamento.nomePrestador} />
      <Dado label="Especialidade:" value={agendamento.descricaoEspecialidade} />
      <Dado label="Tipo de atendimento:" value={agendamento.tipoAtendimento} />
      <Dado label="Tipo de agendamento:" value={agendamento.tipoAgendamento} />
      <Contato
        icon="map-marker-alt"
        label="Endereço"
        onPress={() => abrirEnderecoNoMapa({ enderecoSimples: endereco })}
        value={endereco}
      />
      <Contato icon="phone" label="Telefone" onPress={() => callPhone(telefone)} value={telefone} />
      <DataDaConsulta agendamento={agendamento} />
      {agendamento.status !== 'CANCELADO' && (
        <View style={styles.actions}>
          {podeReagendar && <Button label="Reagendar" onPress={reagendar} type="lightGreen" />}
          {podeCancelar && (
            <BotaoCancelarAgendamento
              agendamento={agendamento}
              cartao={cartao.numero}
              singular={singularDe(cartao, atendimentoOutraCidade)}
            />
          )}
        </View>
      )}
    </Content>
  );
}

interface ContatoProps {
  label: string;
  value: Maybe<string>;
  icon: IconName;
  onPress: () => void;
}

function Contato({ label, value, icon, onPress }: ContatoProps) {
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
