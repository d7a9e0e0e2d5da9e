import type { Maybe } from '@/core/maybe';
import { useSingular } from '@/core/slices';

/** The cooperative's own explanation of an authorization's situation, as markup. */
export const useTextoAjuda = (situacao: Maybe<string>) =>
  useSingular()?.situacaoAutorizacao?.find((entry) => String(entry.situacao) === situacao)
    ?.textoAjuda;
