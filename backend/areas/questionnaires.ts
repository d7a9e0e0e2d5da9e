import { refusal } from '../answers';
import { isoDay } from '../dates';
import { paged } from '../paged';
import { earn } from '../points';
import { answerRows, type SentAnswer } from '../questionAnswers';
import { asMember, type MemberCall, type Resource } from '../router';
import { careState } from '../seeds/careLines';
import { orientations } from '../seeds/orientations';
import {
  HABITS_ID,
  type Questionnaire,
  questionsOf,
  questionnaires as seed,
} from '../seeds/questionnaires';

const Z = '/zelora/app/v3';

const isProfile = ({ tipoQuestionario }: Questionnaire) => tipoQuestionario === 'PERFIL_SAUDE';

const situation = (call: MemberCall, { dtVigenciaFim, respondido }: Questionnaire) => {
  if (dtVigenciaFim < isoDay(call.world.now())) return 'FINALIZADOS';
  return respondido ? 'RESPONDIDOS' : 'ABERTOS';
};

const pending = (call: MemberCall) =>
  call.own(seed).list.filter((each) => situation(call, each) === 'ABERTOS');

function applicationOf({ own }: MemberCall, application: unknown) {
  const found = own(seed).list.find((each) => each.idAplicacaoPessoa === Number(application));
  if (!found) throw refusal('ZEL-404', 'Questionário não encontrado.', 404);
  return found;
}

function answer(call: MemberCall) {
  const { idAplicacaoConteudoPessoa, respostas = [] } = call.fields<{
    idAplicacaoConteudoPessoa: number;
    respostas: SentAnswer[];
  }>();
  const questionnaire = applicationOf(call, idAplicacaoConteudoPessoa);
  const { id, idAplicacaoPessoa, respondido, aceitaAlteracaoResposta } = questionnaire;
  if (respostas.length === 0) throw refusal('ZEL-7', 'Responda ao menos uma pergunta.');
  if (situation(call, questionnaire) === 'FINALIZADOS' || (respondido && !aceitaAlteracaoResposta))
    throw refusal('ZEL-8', 'Este questionário não aceita mais respostas.');

  call.own(seed).answers.set(idAplicacaoPessoa, answerRows(questionsOf(id), respostas));
  questionnaire.respondido = true;
  questionnaire.feedbackUsuario = 'ÓTIMO RESULTADO';
  if (id === HABITS_ID) questionnaire.idOrientacaoSaude = 401;
  return {
    feedbackUsuario: questionnaire.feedbackUsuario,
    idOrientacaoSaude: questionnaire.idOrientacaoSaude,
    ...(!respondido && { gamificacao: earn(call, 20) }),
  };
}

/** The answers as they are read, question by question. */
function readAnswers(call: MemberCall<'id'>) {
  const { id, idAplicacaoPessoa } = applicationOf(call, call.query.idAplicacaoConteudoPessoa);
  const rows = call.own(seed).answers.get(idAplicacaoPessoa) ?? [];
  return questionsOf(id).flatMap((question) => {
    const own = rows.filter(({ idPergunta }) => idPergunta === question.id);
    if (own.length === 0) return [];
    const texts = own.map(
      ({ idPerguntaAlternativa, resposta }) =>
        resposta ??
        question.listAlternativas?.find((each) => each.id === idPerguntaAlternativa)?.texto,
    );
    return {
      enunciadoPergunta: question.enunciado,
      resposta: null,
      textoAlternativa: texts.join(', '),
    };
  });
}

function homeAlerts(call: MemberCall) {
  const open = pending(call);
  return {
    convites: call.own(careState).invitations,
    questionarios: {
      questionarioPerfilSaude: open.find(isProfile),
      outrosQuestionariosPendentes: open.filter((each) => !isProfile(each)),
    },
  };
}

const badges = (call: MemberCall) => ({
  questionarios: pending(call).length,
  orientacoes: call.own(orientations).filter(({ lido }) => !lido).length,
  linhaCuidado: call
    .own(careState)
    .invitations.filter(
      ({ situacaoConvite, situacaoTermo }) =>
        situacaoConvite !== 'ACEITO' || situacaoTermo === 'ENVIADO',
    ).length,
  medicoes: 0,
  perfilSaude: 0,
  ocorrencias: 0,
  chat: 0,
});

export const questionnaires: Resource[] = [
  asMember(`GET ${Z}/notificacoes/badges`, badges),
  asMember(`GET ${Z}/home/alertas`, homeAlerts),

  asMember(`POST ${Z}/questionarios/gerar-aplicacoes`, () => undefined),

  asMember(`GET ${Z}/questionarios`, (call) =>
    paged(
      call
        .own(seed)
        .list.filter((each) => !isProfile(each) && situation(call, each) === call.query.situacao),
      call.query,
    ),
  ),

  asMember(`GET ${Z}/questionarios/perfil-saude`, ({ own }) => {
    const questionarioPerfilSaude = own(seed).list.find(isProfile);
    return questionarioPerfilSaude && { questionarioPerfilSaude };
  }),

  asMember(`GET ${Z}/questionarios/{id}/perguntas-respostas`, (call) => {
    const { id, idAplicacaoPessoa } = applicationOf(call, call.query.idAplicacaoConteudoPessoa);
    const respostas = call.own(seed).answers.get(idAplicacaoPessoa) ?? [];
    return { perguntas: questionsOf(id), respostas };
  }),

  asMember(`GET ${Z}/questionarios/{id}/respostas`, readAnswers),

  asMember(`POST ${Z}/questionarios/responder`, answer),
];
