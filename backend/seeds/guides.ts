import { brDay, compactDay, daysFrom, instant, minutesFrom } from '../dates';
import { cooperativeOf } from './cooperatives';
import {
  type Authorization,
  CODES,
  type Code,
  type Guide,
  type GuideRequest,
  NAMES,
  type Name,
  newGuide,
  type Procedure,
  type Step,
} from './guideRecords';

interface Patient {
  numero: string;
  nome: string;
}

type Exam = [codigo: string, descricao: string, situacao?: Code, motivoNegativa?: string];

interface Seed extends Partial<Pick<Guide, 'pendencias' | 'isNews'>> {
  daysAgo: number;
  by?: typeof ANA;
  authorization?: [numero: string, situacao: Code, more?: Partial<Authorization>];
  request?: [id: number, situacao: Name, more?: Partial<GuideRequest>];
  exams?: Exam[];
  /** By turns, the cooperative's first. */
  messages?: string[];
}

const ANA = { nome: 'ANA LIMA', sexo: 'F', conselho: 'CRM', inscricao: '1234' };
const PAULO = { ...ANA, nome: 'PAULO LIMA', sexo: 'M', inscricao: '12345' };
const MARIA = { ...ANA, nome: 'MARIA APARECIDA DE VASCONCELOS', inscricao: '34567' };

const BLOOD: Exam = ['40304361', 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS'];
const KNEE: Exam = ['41101316', 'RESSONÂNCIA MAGNÉTICA DO JOELHO'];
const ABDOMEN: Exam = ['40901122', 'ULTRASSONOGRAFIA DO ABDOME TOTAL'];
const THERAPY: Exam = ['50000160', 'SESSÃO DE FISIOTERAPIA'];
const VITAMIN: Exam = [
  '40302830',
  'DOSAGEM DE VITAMINA D',
  '3',
  'Exame repetido em menos de 90 dias.',
];

const PHOTO = '/app/v1/arquivo?file=guia.png';
const LETTER = { cartaNegativaHabilitada: null, cartaProcedimentoNegadoPdf: null };

/** Every situation of both kinds, the newest first. */
function everySituation(now: Date): Seed[] {
  const day = (days: number) => daysFrom(now, days);
  const servicoProprio = 'Faça este exame no Centro de Exames Corvia, sem coparticipação.';
  return [
    {
      daysAgo: 0,
      authorization: [
        '900001',
        '1',
        { validade: brDay(day(10)), servicoProprio, numeroCartao: undefined },
      ],
      request: [70, 'CONCLUIDA', { anexos: ['app/v1/arquivo?file=guia%20autorizada.pdf'] }],
      exams: [KNEE, BLOOD],
      isNews: true,
    },
    {
      daysAgo: 0,
      by: PAULO,
      authorization: ['900002', '4', { docsPendentes: 'Laudo médico' }],
      request: [79, 'EM_ANDAMENTO'],
      exams: [ABDOMEN],
      pendencias: [
        {
          id: 7,
          situacao: 5,
          situacaoDesc: 'Pendente envio foto',
          docsPendentes: 'Laudo médico com a indicação do exame, assinado e carimbado.',
          dataInclusao: minutesFrom(now, -5).getTime(),
          fotos: [],
        },
        {
          situacao: 2,
          situacaoDesc: 'Concluída',
          docsPendentes: 'Pedido médico legível.',
          dataInclusao: minutesFrom(now, -20).getTime(),
          fotos: [PHOTO],
          retornoBeneficiario: 'Recebemos o pedido. Agora só falta o laudo.',
        },
      ],
    },
    {
      daysAgo: 1,
      request: [71, 'PENDENTE_ENVIO_INFORMACAO'],
      messages: [
        '<p>Recebemos a sua guia. Em qual clínica você fará o exame?</p>',
        'Na Clínica São Lucas, no Centro.',
        '<p>Obrigada! Para concluir, envie o <b>laudo do exame anterior</b>, com a data e a assinatura do médico.</p>',
      ],
    },
    { daysAgo: 1, by: PAULO, request: [74, 'PENDENTE_ENVIO_FOTO'], isNews: true },
    {
      daysAgo: 1,
      by: MARIA,
      authorization: ['900010', '2', { dataPrevisaoConclusao: instant(day(4)) }],
      request: [73, 'CONCLUIDA'],
      exams: [THERAPY],
    },
    {
      daysAgo: 1,
      authorization: [
        '900003',
        '3',
        { ...LETTER, motivoNegativa: 'O pedido não diz por que o exame é necessário.' },
      ],
      exams: [KNEE],
    },
    { daysAgo: 2, request: [72, 'EM_ANDAMENTO'] },
    { daysAgo: 2, request: [75, 'PENDENTE', { singularPermiteEnvioMensagem: false }] },
    {
      daysAgo: 3,
      by: PAULO,
      authorization: ['900007', '7', { ...LETTER, validade: brDay(day(27)) }],
      exams: [[BLOOD[0], BLOOD[1], '1'], VITAMIN],
    },
    {
      daysAgo: 5,
      authorization: ['900008', '5', { docsPendentes: 'Resultado dos exames anteriores' }],
      request: [80, 'EM_ANDAMENTO'],
      exams: [KNEE],
    },
    {
      daysAgo: 9,
      request: [
        78,
        'SOLICITACAO_RECEBIDA',
        { justificativa: '<p>A guia foi encaminhada à Corvia da cidade do atendimento.</p>' },
      ],
    },
    { daysAgo: 12, authorization: ['900011', '1', { validade: brDay(day(2)) }], exams: [THERAPY] },
    {
      daysAgo: 15,
      by: PAULO,
      authorization: [
        '900009',
        '6',
        {
          dataCancelamento: compactDay(day(-14)),
          motivoCancelamento: '<p>O médico trocou o exame por outro.</p>',
        },
      ],
      exams: [ABDOMEN],
    },
    {
      daysAgo: 18,
      request: [76, 'CANCELADA', { justificativa: '<p>Esta guia já havia sido enviada.</p>' }],
    },
    { daysAgo: 25, authorization: ['900012', '1', { validade: brDay(day(-1)) }], exams: [BLOOD] },
    { daysAgo: 28, by: MARIA, authorization: ['900004', '3'], exams: [ABDOMEN] },
    {
      daysAgo: 40,
      request: [77, 'CONCLUIDA', { justificativa: '<p>Consultas dispensam autorização.</p>' }],
    },
  ];
}

const ofDependant = (now: Date): Seed[] => [
  {
    daysAgo: 2,
    by: PAULO,
    authorization: ['900005', '1', { validade: brDay(daysFrom(now, 28)) }],
    exams: [BLOOD],
  },
  { daysAgo: 6, authorization: ['900006', '4', { docsPendentes: 'Laudo médico' }], exams: [KNEE] },
];

/** By card: Marina's, Rui's, Ana's, and those of who has all pop-ups and who pays by costs. */
const SEEDS: Record<string, ((now: Date) => Seed[]) | undefined> = {
  '01000000000123458': everySituation,
  '01000000000678905': ofDependant,
  '01000000005180000': everySituation,
  '01000000005820009': ofDependant,
  '09010000000001014': everySituation,
};

/** Only who has one of each was told of an approval. */
export const hasEverySituation = (numero: string) => SEEDS[numero] === everySituation;

export const seedGuides = (patient: Patient, now: Date) =>
  (SEEDS[patient.numero]?.(now) ?? []).map((seed) => guideFrom(seed, patient, now));

function guideFrom(seed: Seed, patient: Patient, now: Date): Guide {
  const { daysAgo, pendencias = [], messages = [], exams = [], isNews } = seed;
  const since = daysFrom(now, -daysAgo);
  const autorizacao = authorizationFrom(seed, patient, since);
  const solicitacao = requestFrom(seed, patient, since, autorizacao);
  const id = solicitacao?.id ?? 0;
  return newGuide(since, {
    autorizacao,
    solicitacao,
    pendencias,
    isNews,
    eventos: autorizacao ? exams.map((exam) => procedureFrom(exam, autorizacao)) : [],
    historico: historyOf(since, autorizacao, solicitacao),
    mensagens: messages.map((mensagem, turn) => ({
      id: id * 10 + turn,
      tipo: turn % 2 ? '2' : '1',
      mensagem,
      anexos: turn % 2 ? [PHOTO] : [],
      idSolicitacaoAutorizacao: id,
    })),
  });
}

function authorizationFrom({ authorization, by = ANA }: Seed, patient: Patient, since: Date) {
  if (!authorization) return undefined;
  const [autorizacao, situacao, more] = authorization;
  return {
    autorizacao,
    situacao,
    situacaoDesc: CODES[situacao],
    dataSolicitacao: brDay(since),
    protocolo: `5${autorizacao.slice(-3)}`,
    numeroCartao: patient.numero,
    solicitante: { ...by, uf: cooperativeOf(patient.numero).singular.uf },
    dataPrazoTotal: compactDay(daysFrom(since, 7)),
    indicacaoClinica: 'Dor persistente, em investigação',
    ultimaAtualizacao: instant(since),
    ...more,
  };
}

function requestFrom(
  // Only an authorization tells that a doctor is a woman.
  { request, authorization: told, by = told ? ANA : PAULO }: Seed,
  patient: Patient,
  since: Date,
  authorization?: Authorization,
) {
  if (!request) return undefined;
  const [id, situacao, more] = request;
  const { cidades, uf } = cooperativeOf(patient.numero).singular;
  return {
    id,
    situacao,
    situacaoDesc: NAMES[situacao],
    tsSituacao: instant(since),
    protocolo: authorization?.protocolo ?? `50${id}`,
    autorizacao: authorization?.autorizacao,
    nomeBeneficiario: patient.nome.toUpperCase(),
    nomeSolicitante: by.nome,
    conselhoSolicitante: by.conselho,
    codigoSolicitante: by.inscricao,
    ufSolicitante: uf,
    singularPermiteEnvioMensagem: true,
    automatizado: false,
    fotos: [PHOTO],
    celularUsuario: '11987654321',
    tipoSolicitacao: { nome: 'Exames' },
    cidade: cidades[0]?.nome,
    ...more,
  };
}

function procedureFrom(exam: Exam, authorization: Authorization): Procedure {
  const [codigo, descricao, situacao = authorization.situacao, motivoNegativa] = exam;
  return {
    codigo,
    tabela: '22',
    descricao,
    situacao,
    situacaoDesc: CODES[situacao],
    qtdeSolicitada: 1,
    qtdeAutorizada: situacao === '1' ? 1 : 0,
    qtdeExecutada: 0,
    dataSolicitacao: authorization.dataSolicitacao,
    dataAutorizacao: authorization.dataSolicitacao,
    motivoNegativa,
  };
}

function historyOf(since: Date, authorization?: Authorization, request?: GuideRequest): Step[] {
  return [
    {
      dataSolicitacao: since.getTime(),
      situacaoDesc: (authorization ?? request)?.situacaoDesc ?? '',
      situacaoAutorizacao: authorization?.situacao,
      situacaoSolicitacao: request?.situacao,
    },
    { dataSolicitacao: minutesFrom(since, -30).getTime(), situacaoDesc: 'Guia recebida' },
  ];
}
