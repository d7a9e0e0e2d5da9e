import { useRef } from 'react';
import { useInView, useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import {
  getConsultaMesmoMedico,
  getConsultaRetorno,
  getHorariosDisponiveis,
} from '../appointments/services';
import type { Agenda, DiaAgenda } from './agenda';

interface Horarios {
  dias: DiaAgenda[];
  /** The member saw this doctor so lately that the visit may be a return, which the office books. */
  isRetorno: boolean;
}

const NONE: Horarios = { dias: [], isRetorno: false };

const JA_AGENDADA =
  'Você já tem uma consulta agendada com esse profissional. Tem certeza que deseja continuar com o agendamento?';

export async function querContinuar(message: string, title?: string) {
  const buttons = [{ text: 'Cancelar', style: 'cancel' as const }, { text: 'Continuar' }];
  return (await alerts.show({ title, message, buttons })) === 1;
}

/** A doctor's free times, after a warning to who has an appointment with them already. */
export function useHorarios(agenda: Agenda, singular: Maybe<string>) {
  const navigation = useNavigation();
  const isInView = useInView();
  const wasChecked = useRef(false);

  const { cartao, prestador, dataInicial, dataFinal, tipoAtendimento } = agenda;
  const { conselho, codigoConselho, ufConselho } = prestador;
  const medico = { singular, conselho, codigoConselho, ufConselho };
  const codigoMedico = prestador.codigoMedico || undefined;

  /** Once only: a second try at the times doesn't ask again. */
  async function goesOn() {
    if (wasChecked.current) return true;
    wasChecked.current = true;
    const hasOne = await getConsultaMesmoMedico(cartao.numero, { ...medico, codigoMedico });
    if (!hasOne) return true;
    if (!isInView()) return false;
    if (await querContinuar(JA_AGENDADA)) return true;
    navigation.goBack();
    return false;
  }

  return useLoadByKey(cartao.numero, async (numero) => {
    if (!(await goesOn()) || !prestador.permitirAgendamentoOnline) return success(NONE);

    const dias = await getHorariosDisponiveis(numero, {
      ...medico,
      ufConselho: ufConselho ?? '',
      codigoConsultorio: prestador.codigoConsultorio,
      tipoAgendamento: 'CONSULTA',
      especialidade: prestador.especialidade ?? '',
      dataInicial,
      dataFinal,
      tipoAtendimento: tipoAtendimento || undefined,
      tipoIntegracaoAgenda: prestador.tipoIntegracaoAgenda,
    });
    if (!dias.ok) return dias;
    const dataConsulta = dias.data[0]?.dataDisponibilidade;
    if (!dataConsulta) return success(NONE);

    const params = { ...medico, dataConsulta, tipoAtendimento, codigoMedico };
    const retorno = await getConsultaRetorno(numero, params);
    const isRetorno = retorno.ok && Boolean(retorno.data.consultaRetorno);
    return success<Horarios>({ dias: dias.data, isRetorno });
  });
}
