import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { confirmarAgendamento, confirmarReagendamento } from '../appointments/services';
import { type AgendaEscolhida, inicioOf } from './agenda';

interface Choices {
  singular: Maybe<string>;
  historico: string;
  email: string;
  celular: string;
  lembretes: string[];
  /** The member's answer where the question was put; a kind fixed earlier doesn't set it. */
  teleAtendimento: boolean;
}

/** Books the chosen time, or moves the appointment to it. */
export async function book(
  agendamento: AgendaEscolhida,
  choices: Choices,
  /** Runs where nobody can say what became of it, wherever the member is by then. */
  inDoubt: () => void,
) {
  const outcome = await send(agendamento, choices);
  if (!outcome.ok && outcome.error.isUnknown) inDoubt();
  return outcome;
}

function send(agendamento: AgendaEscolhida, choices: Choices) {
  const { cartao, prestador, horario } = agendamento;
  const { singular, historico, email, celular, lembretes, teleAtendimento } = choices;
  const tipoAtendimento = agendamento.tipoAtendimento || undefined;

  const agenda = {
    singular,
    atendimentoId: horario.atendimentoId,
    email,
    celular,
    lembretes,
    // The back end reads the time on the office's wall, in spite of the "Z".
    horarioAtendimento: formatDate(inicioOf(horario), 'YYYY-MM-DD[T]HH:mm:00[Z]'),
    teleAtendimento,
    nomeMedico: prestador.nomePrestador,
    tipoIntegracaoAgenda: prestador.tipoIntegracaoAgenda,
    tipoAtendimento,
    codigoMedico: prestador.codigoMedico || horario.codigoMedico || undefined,
  };
  if (!agendamento.reagendar) return confirmarAgendamento(cartao.numero, historico, agenda);

  return confirmarReagendamento(cartao.numero, historico, {
    singular,
    agendaCancelamento: {
      atendimentoId: agendamento.atendimentoId,
      horarioAtendimento: agendamento.horarioAtendimento,
      teleAtendimento: agendamento.teleAtendimento,
    },
    agenda: { ...agenda, codigoConselho: agendamento.codigoConselho },
    tipoAtendimento,
  });
}
