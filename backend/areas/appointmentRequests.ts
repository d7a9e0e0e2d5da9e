import { refusal } from '../answers';
import { daysFrom, instant, minutesFrom } from '../dates';
import { numberOf } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import {
  type AppointmentRequest,
  type Asked,
  appointmentRequests,
  cities,
  listed,
  type Office,
  offices,
  proposedDate,
  specialties,
} from '../seeds/appointmentRequests';
import { plain } from '../texts';

const MOST_DOCTORS = 2;
const MINUTES_TO_ANSWER = 1;

const BADGES = {
  txAgendaConfirmadaClinica: 'Consulta confirmada',
  txAgendaConfirmadaBenefic: 'Aguardando a clínica confirmar',
  txAgendaIndisponivelClinica: 'Sem datas disponíveis',
  txAguardoRetornoClinica: 'Aguardando retorno',
  txAgendaComretornoClinica: 'Há datas para escolher',
};

const STATES = {
  txAgendamentoConfirmado: 'Consulta confirmada',
  txAguardoConfirmacaoClinica: 'Aguardando a clínica confirmar',
  txOfertaAgendaClinica: 'Data proposta',
  txAgendanaodisponivelClinica: 'A clínica não tem agenda disponível',
  txOfertaSemrespostaClinica: 'A oferta ficou sem resposta',
  txOfertaIndisponivelClinica: 'A oferta não está mais disponível',
  txAgendamentoDesconsiderado: 'Agendamento desconsiderado',
};

/** The member's requests, after the offices have had their time: they propose, and they confirm. */
function requestsOf({ own, world }: MemberCall) {
  const requests = own(appointmentRequests);
  for (const request of requests) {
    const { due } = request;
    if (!due || due > world.now()) continue;
    request.due = undefined;
    request.asked.forEach((each, index) => {
      if (each.state === 'AU') each.state = 'AC';
      if (!each.state) Object.assign(each, { state: 'AP', date: proposedDate(due, 5 + index) });
    });
  }
  return requests;
}

const cardOf = (call: MemberCall<'cartao'>) => numberOf(call, call.params.cartao, 'AGD-2');

/** A request is found only under the card and the patient that it was made for. */
function requestOf(call: MemberCall<'cartao'>, id: unknown, patient: unknown) {
  const found = requestsOf(call).find((each) => each.id === Number(id));
  if (found?.card !== call.params.cartao || patientOf(found.card) !== Number(patient)) {
    throw refusal('AGD-4', 'Solicitação não encontrada.');
  }
  return found;
}

const patientOf = (card: string) => Number(card.slice(-6));

const count = ({ asked }: AppointmentRequest, ...states: Asked['state'][]) =>
  asked.filter(({ state }) => states.includes(state)).length;

const refusals = (request: AppointmentRequest) => count(request, 'AR', 'RA', 'RP');

const stands = (request: AppointmentRequest) =>
  !request.cancelled && refusals(request) < request.asked.length;

const specialtyOf = (code: unknown) =>
  specialties.find(({ cdEspecialidade }) => cdEspecialidade === Number(code))?.txEspecialidade;

/** Who asks for a doctor by name names no specialty. */
const namesOf = ({ world }: MemberCall, { card, specialty }: AppointmentRequest) => ({
  txNomeBeneficiario: world.nameOf(card),
  txDescEspecialidade: specialty,
});

interface Chosen {
  cdPaciente: number;
  cdAtendimento: number;
  medicosMobileVOs: Office[];
}

const isChosen = (office: Office, { medicosMobileVOs }: Partial<Chosen>) =>
  medicosMobileVOs?.some(({ cdCooperado }) => cdCooperado === office.cdCooperado);

const M = '/agenda/app/v1/agenda-medica';
const SGA = '/sga/app/v1';

export const requestedAppointments: Resource[] = [
  asMember(`GET ${M}/agendamento/listCidades/{cartao}`, () => cities),
  asMember(`GET ${M}/agendamento/listEspecialidades/{cartao}`, () => specialties),

  asMember(`GET ${SGA}/atendimentos/verificaSolAtendMobile`, (call) => {
    const { cdEspecialidade, txMatricula } = call.query;
    const isSame = ({ card, specialty }: AppointmentRequest) =>
      card === txMatricula && specialty === specialtyOf(cdEspecialidade);
    if (requestsOf(call).filter(stands).some(isSame)) {
      throw refusal('AGD-35', 'Já existe uma solicitação para esta especialidade.', 400);
    }
  }),

  asMember(`GET ${M}/agendamento/listMedicos/{cartao}`, ({ query }) => {
    const city = cities.find(({ cdCidade }) => cdCidade === Number(query.cdCidade));
    const specialty = specialtyOf(query.cdEspecialidade);
    const medicos = listed.filter(
      (each) =>
        each.txCidade === city?.txCidade &&
        (!specialty || each.txEspecialidade === specialty) &&
        plain(each.txNomeCooperado).includes(plain(query.nomeMedico ?? '')),
    );
    return { qtNroEspecialistasSelecao: MOST_DOCTORS, medicos };
  }),

  asMember(`POST ${M}/beneficiario/gravaBeneficiario/{cartao}`, (call) => {
    cardOf(call);
  }),

  asMember(`POST ${M}/agendamento/cadastrarAtendimento/{cartao}`, (call) => {
    const card = cardOf(call);
    const { cdEspecialidade } = call.fields<{ cdEspecialidade: number }>();
    const requests = requestsOf(call);
    const id = 9001 + requests.length;
    requests.unshift({ id, card, specialty: specialtyOf(cdEspecialidade), asked: [] });
    return { cdRetorno: 0, txRetorno: '', cdPaciente: patientOf(card), cdAtendimento: id };
  }),

  asMember(`POST ${M}/agendamento/cadastrarAgendamento/{cartao}`, (call) => {
    const sent = call.fields<Chosen>();
    const request = requestOf(call, sent.cdAtendimento, sent.cdPaciente);
    request.asked = offices.filter((each) => isChosen(each, sent)).map((office) => ({ office }));
    request.due = minutesFrom(call.world.now(), MINUTES_TO_ANSWER);
    return { mensagemProtocolo: `Protocolo ${request.id}` };
  }),

  asMember(`POST ${M}/agendamento/confirmarAgendamento/{cartao}`, (call) => {
    const sent = call.fields<Chosen>();
    const request = requestOf(call, sent.cdAtendimento, sent.cdPaciente);
    const proposal = request.asked.find(({ office }) => isChosen(office, sent));
    if (proposal?.state !== 'AP' || request.cancelled || count(request, 'AU', 'AC') > 0) {
      return { cdRetorno: 1, txRetorno: 'Esta data não está mais disponível.' };
    }
    proposal.state = 'AU';
    request.due = minutesFrom(call.world.now(), MINUTES_TO_ANSWER);
    return { cdRetorno: 0 };
  }),

  asMember(`GET ${M}/consulta/listConsultaAgenda/{cartao}`, (call) => ({
    ...BADGES,
    listEmAndamento: requestsOf(call)
      .filter(({ asked }) => asked.length > 0)
      .map((request) => ({
        ...namesOf(call, request),
        cdInternoAtendimento: request.id,
        cdInternoPaciente: patientOf(request.card),
        txNumCarteira: request.card,
        qtTotal: request.asked.length,
        qtRespostaAgendamento: request.asked.length - count(request, undefined),
        qtRecusados: refusals(request),
        qtAgendamentoProposto: count(request, 'AP'),
        temAgendamentoAceite: count(request, 'AU'),
        temAgendamento: count(request, 'AC'),
        qtCanceladosApp: request.cancelled ? 1 : 0,
        permitidoCancelamento: stands(request),
      })),
  })),

  asMember(`GET ${M}/consulta/recuperarDadosAgenda/{cartao}`, (call) => {
    const request = requestOf(call, call.query.cdAtendimento, call.query.cdPaciente);
    const names = namesOf(call, request);
    return {
      ...STATES,
      ...names,
      cdEspecialidade: specialties.find(
        (each) => each.txEspecialidade === names.txDescEspecialidade,
      )?.cdEspecialidade,
      listAgendas: request.asked
        .filter(({ state }) => state)
        .map(({ office, state, date, note }) => ({
          ...office,
          txSiglaSituacaoAtendimento: state,
          dtAgendamentoProposto: date && instant(date),
          txCredenciadoAlteradoRemanejamentoAgenda: note,
        })),
    };
  }),

  asMember(`DELETE ${SGA}/solicitacoes-atendimento/cancelarAtendimentoMobile/{id}`, (call) => {
    const request = requestsOf(call).find(({ id }) => id === Number(call.params.id));
    if (!request) throw refusal('AGD-4', 'Solicitação não encontrada.');
    const confirmed = request.asked.find(({ state }) => state === 'AC')?.date;
    if (confirmed && confirmed < daysFrom(call.world.now(), 1)) return { status: 400 };
    request.cancelled = true;
    return { status: 200 };
  }),
];
