import { useEffect, useEffectEvent, useState } from 'react';
import { compactDay } from '@/core/format';
import { useIsCovered, useLoad, useToday } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import {
  getConsultaMesmoMedico,
  getConsultaRetorno,
  getHorariosDisponiveis,
} from '../appointments/services';
import { agendamentos } from '../topics';
import { type Agenda, daysMeant } from './agenda';

const HELD =
  'Você já tem uma consulta agendada com esse profissional. Tem certeza que deseja continuar com o agendamento?';

export async function wantsToGoOn(message: string, title?: string) {
  const buttons = [{ text: 'Cancelar', style: 'cancel' as const }, { text: 'Continuar' }];
  return (await alerts.show({ title, message, buttons })) === 1;
}

/** A doctor's free times, after a warning to who has an appointment with them already. */
export function useHorarios({ cartao, prestador, ...agenda }: Agenda, singular: Maybe<string>) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const { conselho, codigoConselho, ufConselho } = prestador;
  const { periodo, tipoAtendimento } = agenda;
  const dias = daysMeant(periodo, useToday());
  const medico = { singular, conselho, codigoConselho, ufConselho };
  const codigoMedico = prestador.codigoMedico || undefined;
  // Without a number, the answers would speak of all doctors.
  const isNumbered = codigoConselho || codigoMedico;

  const held = useLoad(
    getConsultaMesmoMedico,
    isNumbered && [cartao.numero, { ...medico, codigoMedico }],
    { of: agendamentos },
  );
  const [isAccepted, setAccepted] = useState(false);
  const isWarned = held.data === true && !isAccepted;
  // A check that fails keeps nobody from the times, and one made anew leaves them in view.
  const isHeldBack = (held.isLoading && held.data === undefined) || isWarned;

  const warn = useEffectEvent(async () => {
    if (await wantsToGoOn(HELD)) setAccepted(true);
    else navigation.goBack();
  });
  useEffect(() => {
    if (isWarned && !isCovered) void warn();
  }, [isWarned, isCovered]);

  const isOnline = Boolean(prestador.permitirAgendamentoOnline);
  const times = useLoad(
    getHorariosDisponiveis,
    !isHeldBack &&
      isOnline && [
        cartao.numero,
        {
          ...medico,
          ufConselho: ufConselho ?? '',
          codigoConsultorio: prestador.codigoConsultorio,
          tipoAgendamento: 'CONSULTA',
          especialidade: prestador.especialidade ?? '',
          ...dias,
          tipoAtendimento: tipoAtendimento || undefined,
          tipoIntegracaoAgenda: prestador.tipoIntegracaoAgenda,
        },
      ],
    { of: agendamentos },
  );

  const dataConsulta = compactDay(times.data?.[0]?.dataDisponibilidadeDate);
  const retorno = useLoad(
    getConsultaRetorno,
    dataConsulta &&
      isNumbered && [cartao.numero, { ...medico, dataConsulta, tipoAtendimento, codigoMedico }],
  );

  return {
    ...times,
    isLoading: isHeldBack || times.isLoading || retorno.isLoading,
    /** The member saw this doctor so lately that the visit may be a return, which the office books. */
    isRetorno: retorno.data?.consultaRetorno === true,
  };
}
