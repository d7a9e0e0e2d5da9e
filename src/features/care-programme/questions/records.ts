import type { Maybe, Received } from '@/core/maybe';
import type { DateFormat } from '@/forms/inputs/InputDateTime';

type TipoResposta =
  'ESCOLHA' | 'SELECT' | 'MULTIPLA_ESCOLHA' | 'TEXTO' | 'TEXTAREA' | 'NUMERO' | 'DATA';

export type Pergunta = Received<{
  id: number;
  idQuestionario?: number;
  ordem?: number;
  enunciado?: string;
  textoAjuda?: string;
  label?: string;
  tipoResposta?: TipoResposta;
  listAlternativas?: { id: number; texto?: string }[];
  /** Shown when one of them is chosen; without any, always. */
  listAlternativasVinculadas?: {
    idPergunta: number;
    /** The question whose answer decides. */
    idPerguntaVinculada: number;
    idPerguntaAlternativa: number;
  }[];
  /** A free text may be given beside the alternatives, or in their place. */
  possuiOpcaoOutro?: boolean;
  /** 0: its field is always there. 1: it is a choice of its own, which shows the field. */
  opcaoOutroTipo?: number;
  opcaoOutroLegenda?: string;
  /** 0: a number. */
  opcaoOutroTipoValidacao?: number;
  qtdOpcoesObrigatorias?: number;
  /** Its answer ends the questionnaire. */
  encerraFluxoQuestionario?: boolean;
  /** Of a text; 0 is no limit, as with the two of a number. */
  tamanho?: number;
  quantidadeLinhas?: number;
  limiteMinimo?: number;
  limiteMaximo?: number;
  formatoData?: keyof typeof DateFormat;
}>;

/** One row of an answer as it is kept: an alternative or a free text. A question may have several. */
export type RespostaSalva = Received<{
  idPergunta: number;
  idPerguntaAlternativa?: number;
  resposta?: string;
}>;

/** An answered question as it is shown again. */
export type RespostaExibida = Received<{
  enunciadoPergunta?: string;
  resposta?: string;
  /** Of the chosen alternative. */
  textoAlternativa?: string;
}>;

export type Resposta = string | number | (string | number)[] | undefined;

export interface RespostaPergunta {
  idPergunta: number;
  resposta: Resposta;
  respostaOutros?: string;
}

export interface EnvioQuestionario {
  idQuestionario: Maybe<number>;
  respostas: RespostaPergunta[];
  idAplicacaoPessoa?: number | null;
  idAplicacaoConteudo?: number | null;
}

/** What a questionnaire says about the answers it got. */
export type ResultadoQuestionario = Received<{
  feedbackUsuario?: string;
  feedbacksAdicionais?: unknown[];
  idOrientacaoSaude?: number;
  /** In the library of pictures. */
  pathArquivoImagem?: string;
}>;

/** A consent without which a care programme doesn't begin, or end. */
export type TermoProgramaSaude = Received<{
  titulo?: string;
  /** In HTML. */
  texto?: string;
  /** In the library of pictures. */
  pathArquivoImagemAdicional?: string;
  numeroVersao?: number;
}>;

/** The answer to a term or an invitation, as the back end's paths spell it. */
export const TermInviteAction = { ACEITAR: 'aceitar', RECUSAR: 'recusar' } as const;

export type TermInviteAction = (typeof TermInviteAction)[keyof typeof TermInviteAction];

/** What comes back for the answers: each resource puts its yes, its no and its term elsewhere. */
export type RetornoEnvio = Received<{
  ok?: boolean | { termo?: TermoProgramaSaude };
  termo?: TermoProgramaSaude;
  data?: ResultadoQuestionario & { ok?: boolean; termo?: TermoProgramaSaude };
}>;
