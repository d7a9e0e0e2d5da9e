// Exams asked for each card, made by rule: the same card and day give the same ones.
import { compactDay, daysFrom } from '../dates';
import { nth } from './nth';

export interface ExameOnline {
  categoria: 'I' | 'L';
  solicitacao: string;
  nomeLocal: string;
  protocolo: string;
  numeroGuia: string;
  nomeSolicitante: string;
  mensagemAtendimento: string;
  /** Each with the day on which its result is there. */
  itens: { codigo: string; descricao: string; dataPrevista: string }[];
  /** What the search asks for; it goes by the day of the exam, not of its request. */
  realizacao: string;
  tipo: string;
  local: string;
}

export const tiposDeExame = [
  { codigo: 'S', descricao: 'Sangue' },
  { codigo: 'U', descricao: 'Urina' },
  { codigo: 'I', descricao: 'Imagem' },
];

export const locaisDeExecucao = [
  { codigo: '1', nome: 'Laboratório Lua' },
  { codigo: '2', nome: 'Clínica Sol' },
  { codigo: '3', nome: 'Hospital Aurora' },
];

const procedure = (codigo: string, descricao: string) => ({ codigo, descricao });

const REQUESTS = [
  {
    categoria: 'L',
    tipo: 'S',
    local: '1',
    itens: [
      procedure('40304361', 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS'),
      procedure('40302040', 'GLICOSE'),
      procedure('40301605', 'COLESTEROL TOTAL'),
      procedure('40316521', 'TSH'),
    ],
  },
  {
    categoria: 'I',
    tipo: 'I',
    local: '2',
    itens: [
      procedure('40805026', 'RAIO X DO TÓRAX'),
      procedure('40901122', 'ULTRASSONOGRAFIA DO ABDOME TOTAL'),
    ],
  },
  {
    categoria: 'L',
    tipo: 'U',
    local: '1',
    itens: [procedure('40311210', 'ROTINA DE URINA')],
  },
  {
    categoria: 'I',
    tipo: 'I',
    local: '3',
    itens: [procedure('41101014', 'RESSONÂNCIA MAGNÉTICA DO CRÂNIO')],
  },
] as const;

const DOCTORS = ['RUI PRADO LIMA', 'ANA CAROLINA REIS'];
const NOTE = '<p><b>Retire as imagens na recepção</b>, com um documento com foto.</p>';

/** Two requests fall on one day, and the next ones three weeks before. */
const DAYS_BETWEEN = 21;
const RESULTS_TAKE = 4;

/** The latest first. The results of the last days are still to come, one after the other. */
export function examesDe(cartao: string, count: number, now: Date): ExameOnline[] {
  return Array.from({ length: count }, (_, place) => {
    const daysAgo = 1 + Math.floor(place / 2) * DAYS_BETWEEN;
    const { itens, ...request } = nth(REQUESTS, place);
    return {
      ...request,
      solicitacao: compactDay(daysFrom(now, -daysAgo)),
      realizacao: compactDay(daysFrom(now, 1 - daysAgo)),
      nomeLocal: locaisDeExecucao.find(({ codigo }) => codigo === request.local)?.nome ?? '',
      protocolo: place % 3 === 2 ? '' : `31020${cartao.slice(-4)}${place}`,
      numeroGuia: `${cartao.slice(-5, -1)}${1000 + place}`,
      nomeSolicitante: nth(DOCTORS, place),
      mensagemAtendimento: request.categoria === 'I' ? NOTE : '',
      itens: itens.map((item, position) => ({
        ...item,
        dataPrevista: compactDay(daysFrom(now, position * RESULTS_TAKE - daysAgo)),
      })),
    };
  });
}
