import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { buscaCidade } from '@/features/directory';
import { getFiltroRede } from '@/forms/cities/filtroRede';
import type { CidadeRealizacao, DadosNovaLiberacao } from '../record';

/**
 * The city that the phone is in, if the plan of the patient's card covers it. One that the table
 * doesn't know has no unit to ask for.
 */
async function locate(rede: Maybe<string>, cartao: Maybe<string>) {
  const here: CidadeRealizacao | undefined = await buscaCidade();
  if (!here?.ibge) return success(undefined);
  const covers = getFiltroRede(rede, cartao);
  return success(!covers || covers({ uf: here.uf, ibge: here.ibge }) ? here : undefined);
}

/** The city on the first step: the member's choice, until they start there; else the request's. */
export function useCidade({ cidade, cartao }: DadosNovaLiberacao) {
  const [choice, setChoice] = useState<Pick<DadosNovaLiberacao, 'cidade'>>();
  const known = choice ?? (cidade && { cidade });
  const located = useLoad(locate, !known && [cartao?.rede, cartao?.numero], { onlyAges: true });

  return {
    cidade: known ? known.cidade : located.data,
    choose: (chosen: CidadeRealizacao | undefined) => setChoice({ cidade: chosen }),
    /** The request has it now, and a later step may change it. */
    settle: () => setChoice(undefined),
    isLocating: located.isLoading,
  };
}
