import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import type { AnswerRow } from '../questionAnswers';
import { MARINA_ID } from './people';

export interface Question {
  id: number;
  ordem: number;
  enunciado: string;
  tipoResposta: string;
  listAlternativas?: { id: number; texto: string }[];
  [more: string]: unknown;
}

export interface Questionnaire {
  id: number;
  idAplicacaoPessoa: number;
  idAplicacaoConteudo: number;
  mensagemAplicativo: string;
  descricao: string;
  respondido: boolean;
  aceitaAlteracaoResposta: boolean;
  dtVigenciaInicio: string;
  dtVigenciaFim: string;
  nomeSingular: string;
  tipoQuestionario?: string;
  pathArquivoImagem?: string;
  feedbackUsuario?: string;
  idOrientacaoSaude?: number;
}

const options = (first: number, ...texts: string[]) =>
  texts.map((texto, index) => ({ id: first + index, texto }));

/** One of each kind, with a question that only smokers see. */
const HABITS: Question[] = [
  {
    id: 1,
    ordem: 1,
    enunciado: 'Você fuma?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: options(5, 'Sim', 'Não'),
  },
  {
    id: 2,
    ordem: 2,
    enunciado: 'Quantos cigarros por dia?',
    textoAjuda: 'Se varia, diga a média da última semana.',
    tipoResposta: 'NUMERO',
    limiteMaximo: 100,
    listAlternativasVinculadas: [
      { idPergunta: 2, idPerguntaVinculada: 1, idPerguntaAlternativa: 5 },
    ],
  },
  {
    id: 3,
    ordem: 3,
    enunciado: 'O que você faz para se mexer?',
    tipoResposta: 'MULTIPLA_ESCOLHA',
    qtdOpcoesObrigatorias: 1,
    listAlternativas: options(10, 'Caminhada', 'Bicicleta', 'Natação', 'Musculação'),
    possuiOpcaoOutro: true,
    opcaoOutroTipo: 1,
    opcaoOutroLegenda: 'Outra atividade',
    opcaoOutroTipoValidacao: 1,
  },
  {
    id: 4,
    ordem: 4,
    enunciado: 'Como você dorme?',
    tipoResposta: 'SELECT',
    label: 'Sono',
    listAlternativas: options(20, 'Bem', 'Mais ou menos', 'Mal'),
  },
  {
    id: 5,
    ordem: 5,
    enunciado: 'Quando foi a sua última consulta?',
    tipoResposta: 'DATA',
    label: 'Mês e ano',
    formatoData: 'MES_ANO',
  },
  {
    id: 6,
    ordem: 6,
    enunciado: 'Quer contar mais alguma coisa à equipe de cuidado?',
    tipoResposta: 'TEXTAREA',
    quantidadeLinhas: 4,
    tamanho: 300,
  },
];

const SHORT: Question[] = [
  {
    id: 31,
    ordem: 1,
    enunciado: 'Como você avalia a sua saúde hoje?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: options(41, 'Muito boa', 'Boa', 'Regular', 'Ruim'),
  },
  {
    id: 32,
    ordem: 2,
    enunciado: 'O que mais preocupa você?',
    tipoResposta: 'TEXTO',
    label: 'Em poucas palavras',
    tamanho: 100,
  },
];

export const HABITS_ID = 301;

export const questionsOf = (id: number) =>
  (id === HABITS_ID ? HABITS : SHORT).map((question) => ({ ...question, idQuestionario: id }));

const known: AnswerRow[] = [
  { idPergunta: 31, idPerguntaAlternativa: 42 },
  { idPergunta: 32, resposta: 'Dormir melhor' },
];

/** Marina has questionnaires in each state; nobody else was sent any. */
export function questionnaires({ id: member, record }: Member, now: Date) {
  const day = (days: number) => isoDay(daysFrom(now, days));
  let count = 0;
  const sent = (mensagemAplicativo: string, rest: Partial<Questionnaire> = {}): Questionnaire => {
    const id = HABITS_ID + count++;
    return {
      id,
      idAplicacaoPessoa: 9000 + id,
      idAplicacaoConteudo: 8000 + id,
      mensagemAplicativo,
      descricao: 'Leva menos de cinco minutos. A equipe de cuidado lê cada resposta.',
      respondido: false,
      aceitaAlteracaoResposta: true,
      dtVigenciaInicio: day(-20 - count),
      dtVigenciaFim: day(40),
      nomeSingular: record.singular.nome ?? 'CORVIA',
      ...rest,
    };
  };
  const answered = { respondido: true, feedbackUsuario: 'ÓTIMO RESULTADO, CONTINUE ASSIM' };
  const over = { dtVigenciaInicio: day(-200), dtVigenciaFim: day(-90) };

  const list =
    member === MARINA_ID
      ? [
          sent('Hábitos de vida', { pathArquivoImagem: 'questionarios/caminhada.png' }),
          sent('Meu perfil de saúde', { tipoQuestionario: 'PERFIL_SAUDE' }),
          sent('Saúde do coração'),
          sent('Sono e descanso', { ...answered, idOrientacaoSaude: 402 }),
          sent('Alimentação', { ...answered, aceitaAlteracaoResposta: false }),
          sent('Saúde bucal', { ...answered, ...over }),
          sent('Vacinas em dia', over),
        ]
      : [];
  return {
    list,
    answers: new Map(
      list
        .filter(({ respondido }) => respondido)
        .map(({ idAplicacaoPessoa }) => [idAplicacaoPessoa, known]),
    ),
  };
}
