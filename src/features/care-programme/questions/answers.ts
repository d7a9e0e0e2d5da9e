import { dateBrToDate, formatDate, toDia, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Pergunta, RespostaPergunta, RespostaSalva } from './records';

/** What the form of one question holds. The alternatives of a multiple choice go by their ids. */
export interface ValoresPergunta {
  resposta?: string | number;
  outro?: string;
  outroCheck?: boolean;
  [alternativa: string]: string | number | boolean | undefined;
}

/** Stands for the free text among the alternatives. */
export const OUTRO = 'outro';

/** The free text is a choice of its own. */
export const isOutroChoice = ({ possuiOpcaoOutro, opcaoOutroTipo }: Pergunta) =>
  possuiOpcaoOutro === true && opcaoOutroTipo === 1;

/** The field of the free text is there, and counts. */
export const takesOutro = (pergunta: Pergunta, { resposta, outroCheck }: ValoresPergunta) =>
  isOutroChoice(pergunta)
    ? resposta === OUTRO || outroCheck === true
    : pergunta.possuiOpcaoOutro === true;

const withPoint = (text: string) => text.replace(',', '.');

const isNumber = (text: string) => text.trim() !== '' && !Number.isNaN(Number(text));

/** What is sent for a question. As one list, ids are numbers and the free text is the last entry. */
export function respostaDe(
  pergunta: Pergunta,
  valores: ValoresPergunta,
  asOneList = false,
): RespostaPergunta {
  const idPergunta = pergunta.id;
  const resposta = valores.resposta;
  const outro = (takesOutro(pergunta, valores) && valores.outro) || undefined;

  switch (pergunta.tipoResposta) {
    case 'ESCOLHA':
    case 'SELECT': {
      if (outro && isOutroChoice(pergunta)) return { idPergunta, resposta: outro };
      return { idPergunta, resposta: outro ? [resposta ?? '', outro] : resposta };
    }
    case 'MULTIPLA_ESCOLHA': {
      const ids = ticked(pergunta, valores);
      if (asOneList) return { idPergunta, resposta: outro ? [...ids, outro] : ids };
      const isValue = outro && isOutroChoice(pergunta) && isNumber(withPoint(outro));
      return {
        idPergunta,
        resposta: ids.map(String),
        ...(outro && { respostaOutros: isValue ? withPoint(outro) : outro }),
      };
    }
    case 'NUMERO':
      return { idPergunta, resposta: withPoint(String(resposta).replace(/,$/, '')) };
    case 'DATA':
      return { idPergunta, resposta: formatDate(String(resposta), 'DD/MM/YYYY') };
    default:
      return { idPergunta, resposta };
  }
}

const ticked = ({ listAlternativas }: Pergunta, valores: ValoresPergunta) =>
  (listAlternativas ?? [])
    .map(({ id }) => id)
    .filter((id) => valores[id] === true)
    .sort((a, b) => a - b);

export function hasEnoughOptions(pergunta: Pergunta, valores: ValoresPergunta) {
  if (pergunta.tipoResposta !== 'MULTIPLA_ESCOLHA') return true;
  const hasOwn = isOutroChoice(pergunta) && valores.outroCheck && valores.outro?.trim();
  return (
    Boolean(hasOwn) || ticked(pergunta, valores).length >= (pergunta.qtdOpcoesObrigatorias ?? 0)
  );
}

/** The form of a question as it was answered before. */
export function valoresDe(pergunta: Pergunta, rows: RespostaSalva[]): ValoresPergunta {
  const chosen = rows.map((row) => row.idPerguntaAlternativa).filter((id) => id != null);
  const text = rows.find((row) => row.idPerguntaAlternativa == null)?.resposta ?? undefined;
  const outro = pergunta.possuiOpcaoOutro ? text : undefined;

  switch (pergunta.tipoResposta) {
    case 'ESCOLHA':
    case 'SELECT':
      return {
        resposta: chosen[0] ?? (outro && isOutroChoice(pergunta) ? OUTRO : undefined),
        outro,
      };
    case 'MULTIPLA_ESCOLHA':
      return {
        ...Object.fromEntries(chosen.map((id) => [id, true])),
        outro,
        outroCheck: Boolean(outro),
      };
    case 'DATA':
      return { resposta: diaDe(text) };
    default:
      return { resposta: text };
  }
}

/** Dates are kept as they are sent, whole, but older ones may have only the parts that were asked. */
function diaDe(text: Maybe<string>) {
  const leapYear = 2000;
  const whole = [text, `01/${text}`, `${text}/${leapYear}`];
  return toDia(whole.map((each) => validDate(dateBrToDate(each))).find(Boolean));
}

export const inOrder = (perguntas: Maybe<Pergunta[]>) =>
  [...(perguntas ?? [])].sort((a, b) => (a.ordem ?? 0) - (b.ordem ?? 0));

/** The questions that the answers lead to. */
export function shownPerguntas(perguntas: Pergunta[], respostas: RespostaPergunta[]) {
  const isShown = ({ id, listAlternativasVinculadas }: Pergunta, way: number[] = []): boolean =>
    !listAlternativasVinculadas?.length ||
    listAlternativasVinculadas.some(({ idPerguntaVinculada, idPerguntaAlternativa }) => {
      // What was answered before another answer hid its question decides nothing any more.
      const decisive = perguntas.find((each) => each.id === idPerguntaVinculada);
      if (!decisive || way.includes(decisive.id) || !isShown(decisive, [...way, id])) return false;
      const given = respostas.find(({ idPergunta }) => idPergunta === decisive.id)?.resposta;
      return Array.isArray(given)
        ? given.includes(idPerguntaAlternativa)
        : given === idPerguntaAlternativa;
    });

  return perguntas.filter((pergunta) => isShown(pergunta));
}
