import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Dia, dateBrToUs } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad, useToday } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { FilterButtons } from '@/ui/kit/FilterButtons';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { ListContent } from '@/ui/kit/ListContent';
import { MenuItemSwitch } from '@/ui/kit/MenuItemSwitch';
import { space } from '@/ui/theme';
import { singularOf } from '../appointments/outraCidade';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import { getDisponibilidade } from '../appointments/services';
import {
  type Agenda,
  daysMeant,
  type FiltroAgenda,
  NOME_DO_TIPO,
  type PrestadorAgenda,
} from './agenda';
import { PrestadorItem } from './PrestadorItem';

function chipsOf(filtro: FiltroAgenda) {
  const { periodo, tipoAtendimento } = filtro;
  const dias =
    'dias' in periodo
      ? `Próximos ${periodo.dias} dias`
      : `${dateBrToUs(periodo.dataInicial, true)} a ${dateBrToUs(periodo.dataFinal, true)}`;
  return [
    filtro.cidade.nome,
    filtro.especialidade?.descricao,
    tipoAtendimento && NOME_DO_TIPO[tipoAtendimento],
    dias,
    filtro.prestador,
  ].map((label, value) => ({ label, value, fixed: true }));
}

const paramsOf = ({ especialidade, ...filtro }: FiltroAgenda, today: Dia) => ({
  codigoIbge: filtro.cidade.codigoIbge,
  ...daysMeant(filtro.periodo, today),
  tipoAtendimento: filtro.tipoAtendimento,
  nomePrestador: filtro.prestador || undefined,
  especialidade: especialidade?.id || especialidade?.codigo || undefined,
});

export function AgendaDisponibilidade() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { filtroAgenda, atendimentoOutraCidade } = useParams<
    AgendaMedicaRoutes,
    'AgendaDisponibilidade'
  >();
  const { cartao, periodo, tipoAtendimento } = filtroAgenda;
  const wasKindAsked = usePermission(F.FUNC_AGENDA_MEDICA_FILTRO_TIPO_ATENDIMENTO);
  const [presencial, setPresencial] = useState(false);
  const [tele, setTele] = useState(false);

  const params = {
    singular: singularOf(cartao, atendimentoOutraCidade),
    ...paramsOf(filtroAgenda, useToday()),
  };
  const agendas = useLoad(getDisponibilidade, [cartao.numero, params]);
  // A doctor's record says who consults by video, but not who can be visited too.
  const visits = useLoad(
    getDisponibilidade,
    presencial && [cartao.numero, { ...params, tipoAtendimento: 'PRESENCIAL' }],
  );
  const list = presencial ? visits : agendas;
  const all = list.data?.prestadores ?? [];
  const shown = all.filter((each) => presencial || !tele || each.telemedicina);
  const narrowed = tele ? 'TELEATENDIMENTO' : undefined;
  const tipoInicial = presencial ? 'PRESENCIAL' : narrowed;

  function open(prestador: PrestadorAgenda) {
    const agenda: Agenda = { prestador, cartao, periodo, tipoAtendimento, tipoInicial };
    navigation.navigate('AgendaHorarios', { agenda, atendimentoOutraCidade });
  }

  return (
    <ListContent
      above={
        <>
          <InfoDestaque
            label="Agendando consulta para:"
            styles={styles.patient}
            value={nameOf(cartao)}
          />
          <FilterButtons options={chipsOf(filtroAgenda)} />
          {!wasKindAsked && !tipoAtendimento && (
            <>
              {Boolean(agendas.data?.prestadores?.length) && (
                <MenuItemSwitch
                  label="Presencial"
                  line
                  onChange={setPresencial}
                  value={presencial}
                />
              )}
              {!presencial && (
                <MenuItemSwitch label="Tele-atendimento" onChange={setTele} value={tele} />
              )}
            </>
          )}
        </>
      }
      empty="Nenhum resultado encontrado."
      fixedBar
      list={{ ...list, data: list.data && shown }}
      padding={false}
      renderRow={(prestador) => <PrestadorItem onPress={open} prestador={prestador} />}
      rowKey={(prestador) => all.indexOf(prestador)}
      title="AGENDAS DISPONÍVEIS"
    />
  );
}

const styles = StyleSheet.create({ patient: { margin: space.m, marginBottom: space.xs } });
