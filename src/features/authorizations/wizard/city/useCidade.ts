import { useState } from 'react';
import { useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { buscaCidade } from '@/features/directory';
import { getFiltroRede } from '@/forms/cities/filtroRede';
import type { CidadeRealizacao, DadosNovaLiberacao } from '../record';

/** The city that the phone is in, if the plan covers it. */
async function locate(rede: Maybe<string>): Promise<CidadeRealizacao | undefined> {
  const here = await buscaCidade();
  const covers = getFiltroRede(rede);
  if (!here || !covers) return here;
  return covers({ uf: here.uf, ibge: here.ibge ?? 0 }) ? here : undefined;
}

/** The city of the request: the one handed over or located, until the member chooses another. */
export function useCidade({ cidade: handed, cartao }: DadosNovaLiberacao) {
  const [choice, setChoice] = useState<Pick<DadosNovaLiberacao, 'cidade'> | undefined>(
    handed && { cidade: handed },
  );
  const located = useLoadByKey(choice ? undefined : 'here', async () =>
    success(await locate(cartao?.rede)),
  );

  return {
    cidade: choice ? choice.cidade : located.data,
    choose: (cidade: CidadeRealizacao | undefined) => setChoice({ cidade }),
    isLocating: located.isLoading,
  };
}
