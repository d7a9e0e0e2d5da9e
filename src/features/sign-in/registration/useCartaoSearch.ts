import { usePress } from '@/core/hooks';
import type { ApiError } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import type { SingularEscolhida } from './FormSelecionarSingular';
import type { CartaoSearchRoutes, Pessoa } from './routes';
import { getCartoesCPF, getCartoesSingular } from './services';

/** Looks for a person's cards in all cooperatives, and opens the step that their number calls for. */
export function useCPFSearch(failed?: (error: ApiError, pessoa: Pessoa) => void) {
  const navigation = useNavigation<CartaoSearchRoutes>();

  return usePress((pessoa: Pessoa) => getCartoesCPF(pessoa.cpf), {
    done({ cartoes }, pessoa) {
      const carteirinhas = cartoes ?? [];
      const [first, another] = carteirinhas;
      if (!first) navigation.navigate('SelecionarSingular', pessoa);
      else if (another) navigation.navigate('Carteirinhas', { ...pessoa, carteirinhas });
      else navigation.navigate('ConfirmarDados', { ...pessoa, cartao: first.numero });
    },
    failed,
  });
}

/** The same in the one cooperative that the person has chosen. */
export function useSingularSearch(
  pessoa: Pessoa,
  failed?: (error: ApiError, escolha: SingularEscolhida) => void,
) {
  const navigation = useNavigation<CartaoSearchRoutes>();
  const { cpf } = pessoa;

  return usePress(
    ({ singular, localizacao }: SingularEscolhida) =>
      getCartoesSingular(cpf, singular.codigo, localizacao),
    {
      done({ cartoes }, { singular }) {
        const carteirinhas = cartoes ?? [];
        const [first, another] = carteirinhas;
        if (another) return navigation.navigate('Carteirinhas', { ...pessoa, carteirinhas });
        // Without a card on file the person completes its number from the first digits on.
        const cartao = first?.numero ?? singular.codigo;
        navigation.navigate('ConfirmarDados', { cpf, cartao, singular });
      },
      failed,
    },
  );
}
