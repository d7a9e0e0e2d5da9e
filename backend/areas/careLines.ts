import { refusal } from '../answers';
import { paged } from '../paged';
import { earn } from '../points';
import { asMember, type MemberCall, type Resource } from '../router';
import {
  type CareLine,
  careState,
  type Invitation,
  invite,
  lineOf,
  lines,
} from '../seeds/careLines';

const POINTS = 10;

/** Of the first question on joining: who has no such complaint is thanked for the interest. */
const NOT_CONCERNED = 2;

const joining = ({ id, titulo }: CareLine) => {
  const idQuestionario = 1000 + id;
  return [
    {
      id: 3,
      idQuestionario,
      ordem: 3,
      enunciado: 'Como prefere falar com a equipe?',
      tipoResposta: 'MULTIPLA_ESCOLHA',
      qtdOpcoesObrigatorias: 1,
      listAlternativas: [
        { id: 31, texto: 'Por telefone' },
        { id: 32, texto: 'Pelo aplicativo' },
        { id: 33, texto: 'Em grupo, na cooperativa' },
      ],
    },
    {
      id: 1,
      idQuestionario,
      ordem: 1,
      enunciado: `A linha de cuidado "${titulo}" tem a ver com a sua saúde hoje?`,
      tipoResposta: 'ESCOLHA',
      listAlternativas: [
        { id: 1, texto: 'Sim' },
        { id: NOT_CONCERNED, texto: 'Não' },
      ],
    },
    {
      id: 2,
      idQuestionario,
      ordem: 2,
      enunciado: 'Há quanto tempo, e quem acompanha você?',
      textoAjuda: 'Por exemplo: há dois anos, com a doutora Ana.',
      label: 'Sua resposta',
      tipoResposta: 'TEXTAREA',
      quantidadeLinhas: 4,
      tamanho: 300,
      listAlternativasVinculadas: [
        { idPergunta: 2, idPerguntaVinculada: 1, idPerguntaAlternativa: 1 },
      ],
    },
  ];
};

const leaving = ({ id }: CareLine) => {
  const idQuestionario = 2000 + id;
  return [
    {
      id: 11,
      idQuestionario,
      ordem: 1,
      enunciado: 'Por que você quer deixar a linha de cuidado?',
      tipoResposta: 'ESCOLHA',
      listAlternativas: [
        { id: 7, texto: 'Alcancei o que queria' },
        { id: 8, texto: 'Falta de tempo' },
        { id: 9, texto: 'Prefiro cuidar de mim de outra forma' },
      ],
    },
    {
      id: 12,
      idQuestionario,
      ordem: 2,
      enunciado: 'O que a equipe poderia ter feito melhor?',
      label: 'Sua resposta',
      tipoResposta: 'TEXTO',
      tamanho: 200,
    },
  ];
};

type Call = MemberCall<'id'>;

function lineIn({ params }: Call) {
  const line = lineOf(params.id);
  if (!line) throw refusal('ZEL-1', 'Esta linha de cuidado não existe mais.', 404);
  return line;
}

const cooperative = ({ member }: MemberCall) => member.record.singular.nome;

function acaoPossivel({ own }: MemberCall, { id, joins, leaves }: CareLine) {
  const state = own(careState);
  if (state.parts.get(id) === 'PARTICIPO') return leaves;
  return state.refused.has(id) ? 'AGRADECIMENTO_INTERESSE' : joins;
}

const recordOf = (call: MemberCall, line: CareLine) => ({
  id: line.id,
  titulo: line.titulo,
  descricao: line.descricao,
  pathArquivoImagem: line.pathArquivoImagem,
  acaoPossivel: acaoPossivel(call, line),
  formaAltaDesligamento: line.formaAltaDesligamento,
  situacaoBeneficiario: call.own(careState).parts.get(line.id),
  nomeSingular: cooperative(call),
});

/** Only what the list offers can be asked for, so nothing is done twice. */
function expectAction(call: Call, ...offered: string[]) {
  const line = lineIn(call);
  if (!offered.includes(acaoPossivel(call, line) ?? ''))
    throw refusal('ZEL-2', 'Isto não é mais possível nesta linha de cuidado.');
  return line;
}

/** The alternative or text that answers a question of the line's own questionnaire. */
function answersIn({ fields }: Call, idQuestionario: number) {
  const sent = fields<{
    idQuestionario: number;
    respostas: { idPergunta: number; resposta: unknown }[];
  }>();
  if (sent.idQuestionario !== idQuestionario || !sent.respostas?.length)
    throw refusal('ZEL-3', 'Responda ao questionário da linha de cuidado.');
  const answers = new Map(sent.respostas.map((each) => [each.idPergunta, each.resposta]));
  return (question: number) => answers.get(question);
}

function join(call: Call) {
  const line = expectAction(call, 'ADESAO', 'VIBO');
  const answerTo = answersIn(call, 1000 + line.id);
  const state = call.own(careState);
  if (answerTo(1) === NOT_CONCERNED) {
    state.refused.add(line.id);
    return { data: { ok: false } };
  }
  if (line.termo) {
    state.parts.set(line.id, 'CONVIDADO');
    return { convite: invite(state, line, cooperative(call)) };
  }
  state.parts.set(line.id, 'PARTICIPO');
  return { ok: true };
}

function end({ own }: MemberCall, id: number) {
  const state = own(careState);
  state.parts.set(id, 'PARTICIPEI');
  state.invitations = state.invitations.filter((each) => each.idProgramaSaude !== id);
}

function leave(call: Call) {
  const line = expectAction(call, 'DESLIGAMENTO', 'DESLIGAMENTO_SEM_QUESTIONARIO');
  if (line.leaves === 'DESLIGAMENTO') {
    const reason = answersIn(call, 2000 + line.id)(11);
    if (line.discharge) return { ok: { idMotivoDesligamento: reason, termo: line.discharge } };
  }
  end(call, line.id);
  return line.leaves === 'DESLIGAMENTO' ? { ok: true } : undefined;
}

function answerDischarge(call: MemberCall<'id' | 'acao'>) {
  const line = expectAction(call, 'DESLIGAMENTO');
  const { idMotivoDesligamento, versaoTermo } = call.query;
  if (!idMotivoDesligamento || Number(versaoTermo) !== line.discharge?.numeroVersao)
    throw refusal('ZEL-4', 'O termo mudou. Leia a nova versão.');
  if (call.params.acao === 'aceitar') end(call, line.id);
}

function accept(call: Call) {
  const state = call.own(careState);
  const invitation = state.invitations.find(({ id }) => id === Number(call.params.id));
  if (invitation?.situacaoConvite !== 'ENVIADO')
    throw refusal('ZEL-5', 'Este convite já foi respondido.');
  invitation.situacaoConvite = 'ACEITO';
  if (invitation.termo) invitation.situacaoTermo = 'ENVIADO';
  else state.parts.set(invitation.idProgramaSaude, 'PARTICIPO');
  return invitation.termo ? {} : { gamificacao: earn(call, POINTS) };
}

/** Said twice, a no is still the same no. */
function decline({ own }: MemberCall, isMeant: (invitation: Invitation) => boolean) {
  const state = own(careState);
  for (const declined of state.invitations.filter(isMeant))
    state.parts.set(declined.idProgramaSaude, 'PERFIL_DO_USUARIO');
  state.invitations = state.invitations.filter((each) => !isMeant(each));
}

function answerTerm(call: MemberCall<'id' | 'action'>) {
  const state = call.own(careState);
  const line = Number(call.params.id);
  const isSignable = ({ idProgramaSaude, situacaoTermo }: Invitation) =>
    idProgramaSaude === line && situacaoTermo !== null;
  if (call.params.action !== 'aceitar') return decline(call, isSignable);
  const invitation = state.invitations.find(isSignable);
  if (invitation?.situacaoTermo !== 'ENVIADO')
    throw refusal('ZEL-6', 'Este termo já foi respondido.');
  invitation.situacaoTermo = 'ACEITO';
  state.parts.set(line, 'PARTICIPO');
  return { gamificacao: earn(call, POINTS) };
}

const L = '/zelora/app/v3/programas-saude';

export const careLines: Resource[] = [
  asMember(`GET ${L}`, (call) => {
    const page = paged(lines, call.query);
    return { ...page, list: page.list.map((line) => recordOf(call, line)) };
  }),
  asMember(`GET ${L}/convites`, ({ own }) => own(careState).invitations),
  asMember(`GET ${L}/{id}/questionario-adesao`, (call) => joining(lineIn(call))),
  asMember(`GET ${L}/{id}/questionario-desligamento`, (call) => leaving(lineIn(call))),
  asMember(`POST ${L}/{id}/solicitar-adesao`, join),
  asMember(`POST ${L}/{id}/solicitar-desligamento`, leave),
  asMember(`POST ${L}/{id}/gerar-convite`, (call) => {
    const line = expectAction(call, 'ADESAO_SEM_QUESTIONARIO');
    const state = call.own(careState);
    const waiting = state.invitations.find(({ idProgramaSaude }) => idProgramaSaude === line.id);
    return waiting ?? invite(state, line, cooperative(call));
  }),
  asMember(`POST ${L}/convites/{id}/aceitar`, accept),
  asMember(`POST ${L}/convites/{id}/recusar`, (call) =>
    decline(call, ({ id }) => id === Number(call.params.id)),
  ),
  asMember(`POST ${L}/{id}/aceitar-termo/{action}`, answerTerm),
  asMember(`POST ${L}/{id}/desligamento/termo/{acao}`, answerDischarge),
];
