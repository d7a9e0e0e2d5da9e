// The results of the exams that the usage statements list.
import { compactDay, dateOf, daysFrom } from '../dates';
import { nth } from './nth';
import { competencia, type Use, usesBetween } from './uses';

export interface ExameOnline {
  categoria: 'I' | 'L';
  solicitacao: string;
  nomeLocal: string;
  protocolo: string;
  numeroGuia: string;
  nomeSolicitante: string;
  mensagemAtendimento: string;
  /** Each with the day on which its result will be there; none once it is. */
  itens: { codigo: string; descricao: string; dataPrevista: string }[];
  /** What the search asks for; it goes by the day of the exam, not of its request. */
  realizacao: string;
  tipo: string;
  local: string;
}

export const tiposDeExame = [
  { codigo: 'S', descricao: 'Sangue' },
  { codigo: 'I', descricao: 'Imagem' },
];

export const locaisDeExecucao = [
  { codigo: '1', nome: 'Laboratório Lua' },
  { codigo: '2', nome: 'Clínica Sol' },
  { codigo: '3', nome: 'Hospital Aurora' },
];

const DOCTORS = ['PAULO LIMA', 'ANA CAROLINA REIS'];
const NOTE = '<p><b>Retire as imagens na recepção</b>, com um documento com foto.</p>';

const YEARS_KEPT = 4;
/** So long that the latest are still to come. */
const DAYS_TO_RESULT = 9;

const isOfLaboratory = ({ evento }: Use) => evento.startsWith('403');

/** What was done at one place on one day is one request. The latest first. */
function requestsOf(cartao: string, now: Date) {
  const first = competencia(new Date(now.getFullYear() - YEARS_KEPT, now.getMonth()));
  const requests = new Map<string, [Use, ...Use[]]>();
  for (const use of usesBetween(cartao, first, competencia(now), now)) {
    if (use.servico !== 'Exames') continue;
    const key = use.data + use.nomePrestador;
    const others = requests.get(key) ?? [];
    if (others.every(({ evento }) => evento !== use.evento)) requests.set(key, [use, ...others]);
  }
  return [...requests.values()];
}

/** The results of what was used up to a day, as they are by now. */
export const examesDe = (cartao: string, from: Date, now = from): ExameOnline[] =>
  requestsOf(cartao, from).map((uses) => {
    const [exam] = uses;
    const doc = Number(exam.doc);
    const day = dateOf(exam.data);
    const local = locaisDeExecucao.find(({ nome }) => nome.toUpperCase() === exam.nomePrestador);
    const isImage = !isOfLaboratory(exam);
    const ready = daysFrom(day, DAYS_TO_RESULT);
    return {
      categoria: isImage ? 'I' : 'L',
      tipo: isImage ? 'I' : 'S',
      local: local?.codigo ?? '',
      solicitacao: compactDay(daysFrom(day, -1)),
      realizacao: compactDay(day),
      nomeLocal: local?.nome ?? '',
      protocolo: doc % 3 === 2 ? '' : `31020${doc}`,
      numeroGuia: cartao.slice(-5, -1) + compactDay(day).slice(2) + local?.codigo,
      nomeSolicitante: nth(DOCTORS, doc),
      mensagemAtendimento: isImage ? NOTE : '',
      itens: uses.map(({ evento, descricao }) => ({
        codigo: evento,
        descricao,
        dataPrevista: ready > now ? compactDay(ready) : '',
      })),
    };
  });
