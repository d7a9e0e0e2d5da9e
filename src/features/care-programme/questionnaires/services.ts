import { apiClient, type IfLost, seenIn, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import type { GamificacaoPontos } from '@/features/points';
import type {
  EnvioQuestionario,
  Pergunta,
  RespostaExibida,
  RespostaSalva,
  ResultadoQuestionario,
} from '../questions/records';
import { questionarios } from './topics';

const URL = '/zelora/app/v3/questionarios';
export const PAGE_SIZE = 8;

export type SituacaoQuestionario = 'ABERTOS' | 'RESPONDIDOS' | 'FINALIZADOS';

/** A questionnaire as it was sent to the member. */
export type Questionario = Received<{
  id: number;
  /** Names what the member has answered, or will. */
  idAplicacaoPessoa?: number;
  /** Names it in notifications. */
  idAplicacaoConteudo?: number;
  nome?: string;
  /** Its title for members. */
  mensagemAplicativo?: string;
  descricao?: string;
  /** In the care programme's library. */
  pathArquivoImagem?: string;
  situacao?: SituacaoQuestionario;
  respondido?: boolean;
  aceitaAlteracaoResposta?: boolean;
  dtVigenciaInicio?: string;
  dtVigenciaFim?: string;
  /** The cooperative that sent it. */
  nomeSingular?: string;
  tipoQuestionario?: string;
  /** What its answers have led to. */
  feedbackUsuario?: string;
  idOrientacaoSaude?: number;
}>;

export const PERFIL_SAUDE = 'PERFIL_SAUDE';

async function load(url: string, situacao: SituacaoQuestionario, page: number, pageSize: number) {
  const answer = await apiClient.page<Questionario>(url, { params: { page, pageSize, situacao } });
  if (!answer.ok) return answer;
  const list = answer.data.list?.map((each) => ({ ...each, situacao: each.situacao ?? situacao }));
  return success({ ...answer.data, list });
}

export const getQuestionarios = service(URL, (url, situacao: SituacaoQuestionario, page: number) =>
  load(url, situacao, page, PAGE_SIZE),
);

/** More than a member has ever answered. */
const ALL = 200;

const getRespondidos = service(URL, (url) => load(url, 'RESPONDIDOS', 0, ALL));

export const getQuestionarioQuestionsAndAnswers = service(
  `${URL}/{id}/perguntas-respostas`,
  (url, id: number, idAplicacaoConteudoPessoa: number) =>
    apiClient.get<{ perguntas?: Pergunta[]; respostas?: RespostaSalva[] }>(
      { url, vars: { id } },
      { params: { idAplicacaoConteudoPessoa } },
    ),
);

export const getQuestionarioAnswers = service(
  `${URL}/{id}/respostas`,
  (url, id: number, idAplicacaoConteudoPessoa: number) =>
    apiClient.list<RespostaExibida>(
      { url, vars: { id } },
      { params: { idAplicacaoConteudoPessoa } },
    ),
);

/** Without a body there is no such questionnaire. */
export const getQuestionarioPerfilDeSaude = service(`${URL}/perfil-saude`, (url) =>
  apiClient.get<{ questionarioPerfilSaude?: Questionario }>(url, {
    hideSupport: true,
    ifEmpty: {},
  }),
);

/** Has the back end send what is due to the member. */
export const postGerarAplicacoesQuestionario = service(`${URL}/gerar-aplicacoes`, (url) =>
  apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);

type Resultado = Received<ResultadoQuestionario & { gamificacao?: GamificacaoPontos }>;

const resultOf = (questionario: Questionario | null | undefined): Resultado | undefined =>
  questionario?.respondido
    ? {
        feedbackUsuario: questionario.feedbackUsuario,
        idOrientacaoSaude: questionario.idOrientacaoSaude,
      }
    : undefined;

/** First answers show in the questionnaire itself; other answers given twice are the same. */
function ifLost(questionario: Questionario): IfLost<Resultado> {
  const { idAplicacaoPessoa, respondido, tipoQuestionario } = questionario;
  if (respondido) return 'again';
  return tipoQuestionario === PERFIL_SAUDE
    ? seenIn(getQuestionarioPerfilDeSaude, (now) => resultOf(now.questionarioPerfilSaude))
    : seenIn(getRespondidos, ({ list }) =>
        resultOf(list?.find((each) => each.idAplicacaoPessoa === idAplicacaoPessoa)),
      );
}

export const replyQuestionario = service(
  `${URL}/responder`,
  (url, questionario: Questionario, envio: EnvioQuestionario) =>
    apiClient.post<Resultado>(url, {
      data: { ...envio, idAplicacaoConteudoPessoa: questionario.idAplicacaoPessoa },
      ifEmpty: {},
      ifLost: ifLost(questionario),
    }),
  { changes: questionarios },
);
