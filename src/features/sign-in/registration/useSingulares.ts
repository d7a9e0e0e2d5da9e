import { useState } from 'react';
import { formataTextoParaComparacao } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { orderAsc, sort } from '@/core/util/lists';
import { getSingulares, type SingularEncontrada } from './services';

/** The first digits of a card name its cooperative; most people know it by its name. */
function matching(singulares: SingularEncontrada[], text: string) {
  if (!text) return singulares;
  const name = formataTextoParaComparacao(text);
  return singulares.filter(
    (singular) =>
      singular.codigo.includes(text) || formataTextoParaComparacao(singular.nome).includes(name),
  );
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
