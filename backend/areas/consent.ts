import { refusal } from '../answers';
import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';

interface ConsentTerm {
  idTermoConsentimento: number;
  tipo: string;
  status: 'PENDENTE' | 'CONSENTIDO' | 'NAO CONSENTIDO';
  titulo: string;
  termo: string;
  tsCriacao?: string;
  desconsentir: boolean;
}

const terms = (_: Member, now: Date): ConsentTerm[] => [
  {
    idTermoConsentimento: 1,
    tipo: 'CONSENTIMENTO_POSITIVACAO_BENEFICIARIO',
    status: 'PENDENTE',
    titulo: 'Reconhecimento facial',
    termo:
      '<p>Autorizo a cooperativa a usar a imagem do meu rosto <strong>somente</strong> para confirmar a minha identidade nos atendimentos.</p><p>A imagem fica guardada enquanto eu for beneficiário, e posso mudar esta decisão quando quiser.</p>',
    desconsentir: true,
  },
  {
    idTermoConsentimento: 2,
    tipo: 'CONSENTIMENTO_ENVIO_DADOS_BANCARIOS',
    status: 'PENDENTE',
    titulo: 'Dados bancários',
    termo:
      '<p>Autorizo o envio dos meus dados bancários à instituição que fará o débito ou o reembolso.</p>',
    desconsentir: true,
  },
  {
    idTermoConsentimento: 3,
    tipo: 'TELE_ATENDIMENTO',
    status: 'PENDENTE',
    titulo: 'Consulta por vídeo',
    termo:
      '<p>Sei que uma consulta por vídeo não substitui o exame presencial, e que o médico pode pedir que eu vá ao consultório.</p>',
    desconsentir: false,
  },
  {
    idTermoConsentimento: 4,
    tipo: 'OUTROS',
    status: 'CONSENTIDO',
    titulo: 'Uso dos meus dados pelo plano',
    termo:
      '<p>Autorizo a cooperativa a usar os meus dados para autorizar, pagar e acompanhar os meus atendimentos.</p>',
    tsCriacao: isoDay(daysFrom(now, -400)),
    desconsentir: false,
  },
  {
    idTermoConsentimento: 5,
    tipo: 'CONSENTIMENTO_ENVIO_DADOS_PESSOAIS_FARMACIAS',
    status: 'NAO CONSENTIDO',
    titulo: 'Descontos em farmácias',
    termo:
      '<p>Autorizo o envio do meu nome e do meu CPF às farmácias parceiras, que me dão descontos em remédios.</p>',
    tsCriacao: isoDay(daysFrom(now, -90)),
    desconsentir: true,
  },
];

export const consent: Resource[] = [
  asMember(
    'GET /beneficiario/app/v1/beneficiarios/{numeroCartao}/termo-consentimento-lgpd',
    ({ member, own }) =>
      own(terms).map((term) => ({
        ...term,
        ...(term.tsCriacao && { beneficiarioResponsavel: member.record.usuario.nome }),
      })),
  ),

  asMember('POST /beneficiario/app/v1/beneficiarios/termo-consentimento-lgpd', (call) => {
    const { idTermo, aceite } = call.fields<{ idTermo: number; aceite: boolean }>();
    const term = call.own(terms).find((each) => each.idTermoConsentimento === idTermo);
    if (!term) throw refusal('BEN-1', 'Termo não encontrado.', 404);
    const answer = {
      status: aceite ? ('CONSENTIDO' as const) : ('NAO CONSENTIDO' as const),
      tsCriacao: isoDay(call.world.now()),
    };
    Object.assign(term, answer);
    // Who answered is told with the list alone.
    return { idTermoConsentimento: idTermo, ...answer };
  }),
];
