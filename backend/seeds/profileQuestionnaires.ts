import type { AnswerRow } from '../questionAnswers';

const choices = (first: number, ...texts: string[]) =>
  texts.map((texto, index) => ({ id: first + index, texto }));

const yesOrNo = (first: number) => choices(first, 'Sim', 'Não');

const pregnancy = [
  {
    id: 7001,
    ordem: 1,
    enunciado: 'Você está grávida?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: yesOrNo(71),
  },
  {
    id: 7002,
    ordem: 2,
    enunciado: 'Para quando é o bebê?',
    textoAjuda: 'A data provável do parto está no seu cartão da gestante.',
    tipoResposta: 'DATA',
    formatoData: 'DIA_MES_ANO',
    label: 'Data provável',
    listAlternativasVinculadas: [
      { idPergunta: 7002, idPerguntaVinculada: 7001, idPerguntaAlternativa: 71 },
    ],
  },
  {
    id: 7003,
    ordem: 3,
    enunciado: 'Sobre o que você gostaria de conversar com a nossa equipe?',
    tipoResposta: 'MULTIPLA_ESCOLHA',
    qtdOpcoesObrigatorias: 2,
    listAlternativas: choices(73, 'Amamentação', 'Parto', 'Alimentação', 'Exames'),
    possuiOpcaoOutro: true,
    opcaoOutroTipo: 1,
    opcaoOutroLegenda: 'Outro assunto',
    opcaoOutroTipoValidacao: 1,
  },
];

const routine = [
  {
    id: 7101,
    ordem: 1,
    enunciado: 'Como é a sua rotina de trabalho?',
    tipoResposta: 'SELECT',
    label: 'Rotina',
    listAlternativas: choices(81, 'Durante o dia', 'À noite', 'Em turnos', 'Não trabalho'),
  },
  {
    id: 7102,
    ordem: 2,
    enunciado: 'Quantas horas você dorme por noite?',
    tipoResposta: 'NUMERO',
    label: 'Horas',
    limiteMinimo: 1,
    limiteMaximo: 24,
  },
  {
    id: 7103,
    ordem: 3,
    enunciado: 'Você pratica alguma atividade física?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: choices(91, 'Caminhada', 'Academia', 'Nenhuma'),
    possuiOpcaoOutro: true,
    opcaoOutroTipo: 0,
    opcaoOutroLegenda: 'Quantas vezes por semana?',
    opcaoOutroTipoValidacao: 0,
  },
  {
    id: 7104,
    ordem: 4,
    enunciado: 'Conte como é um dia comum seu.',
    tipoResposta: 'TEXTAREA',
    quantidadeLinhas: 5,
    tamanho: 500,
  },
];

interface ProfileQuestionnaire {
  id: number;
  nome: string;
  mensagemAplicativo: string;
  respondido: boolean;
  perguntas: { id: number; listAlternativas?: { id: number }[] }[];
  respostas: AnswerRow[];
}

/** Everyone is asked the same; the routine was answered once. */
export const profileQuestionnaires = (): ProfileQuestionnaire[] => [
  {
    id: 700,
    nome: 'Gestação',
    mensagemAplicativo: '',
    respondido: false,
    perguntas: pregnancy,
    respostas: [],
  },
  {
    id: 701,
    nome: 'Rotina',
    mensagemAplicativo: 'Sono, trabalho e movimento',
    respondido: true,
    perguntas: routine,
    respostas: [
      { idPergunta: 7101, idPerguntaAlternativa: 83 },
      { idPergunta: 7102, resposta: '6.5' },
      { idPergunta: 7103, idPerguntaAlternativa: 91 },
      { idPergunta: 7103, resposta: '3' },
      { idPergunta: 7104, resposta: 'Acordo cedo e cuido dos meus pais.' },
    ],
  },
];
