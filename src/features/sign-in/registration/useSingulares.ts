import { useState } from 'react';
import { digitsOf, formataTextoParaComparacao } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { genericSearch, orderAsc, sort } from '@/core/util/lists';
import { getSingulares, type SingularEncontrada } from './services';

/** The first digits of a card name its cooperative; most people know it by its name. */
function matching(singulares: SingularEncontrada[], text: string) {
  if (!text) return singulares;
  const name = formataTextoParaComparacao(text);
  const found = singulares.filter(
    (singular) =>
      singular.codigo.includes(text) || formataTextoParaComparacao(singular.nome).includes(name),
  );
  if (found.length > 0) return found;

  // Of a whole card, written as it is printed: "0 100 000000012345 8".
  const code = digitsOf(text).slice(0, 4);
  return code
    ? singulares.filter(({ codigo }) => codigo.includes(code))
    : genericSearch(singulares, text, 'nome', false);
}

/** All cooperatives, and the field to choose one of them. */
export function useSingulares() {
  const { data, error, isLoading, reload } = useLoad(getSingulares, []);
  const [text, setText] = useState('');
  const singulares = sort(data?.singulares ?? [], (a, b) => orderAsc(a, b, 'codigo'));

  const campo = {
    type: 'search',
    field: { name: 'singular', required: true },
    props: {
      label: 'Selecione sua Corvia',
      subtitle:
        'Você pode pesquisar pelo nome ou informar os 4 primeiros números da sua carteirinha',
      placeholder: 'Pesquise por nome ou número da carteirinha',
      list: matching(singulares, text),
      loading: isLoading,
      onRetry: error && reload,
      search: setText,
      valueFormat: ({ codigo, nome }: SingularEncontrada) =>
        nome ? `${codigo} - ${nome}` : codigo,
      // A list that didn't come is asked for again by whoever wants to choose from it.
      onPress: () => error && void reload(),
    },
  } as const;

  return { singulares, campo };
}
