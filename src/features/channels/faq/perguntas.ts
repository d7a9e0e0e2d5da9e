import { plainSigns, removerAcentos } from '@/core/format';
import type { Maybe, Received } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';

export type PerguntaFrequente = Received<{
  /** The question. */
  tema?: string;
  /** The answer, as HTML. */
  descricao?: string;
  /** A file for `getAnexo`. */
  anexo?: string;
  /** The page that the question is about, and what members call it. */
  funcionalidade?: string;
  funcionalidadeDescricao?: string;
}>;

export interface GrupoPerguntas {
  title: string;
  data: PerguntaFrequente[];
}

const titleOf = ({ funcionalidadeDescricao }: PerguntaFrequente) =>
  funcionalidadeDescricao || 'Outro';

/** One group for each feature, in the order in which they first come. */
export const formatPerguntasFrequentes = (perguntas: PerguntaFrequente[]): GrupoPerguntas[] =>
  groupsOf(perguntas, titleOf).map((data) => ({ title: titleOf(data[0]), data }));

const plain = (text: Maybe<string>) => removerAcentos(plainSigns(text)).toLowerCase();

/** The groups that have the text in their title or in a question. They keep all their questions. */
export function filtrarPerguntas(groups: GrupoPerguntas[], busca = '') {
  const wanted = plain(busca);
  return groups.filter(({ title, data }) =>
    [title, ...data.map(({ tema }) => tema)].some((text) => plain(text).includes(wanted)),
  );
}
