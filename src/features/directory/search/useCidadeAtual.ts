import { useEffect, useEffectEvent, useState } from 'react';
import type { Cidade } from '@/forms/cities/cidades';
import { getFiltroRede } from '@/forms/cities/filtroRede';
import { buscaCidade } from '../buscaCidade';

/**
 * Tells once which city the phone is in, unless the table or the plan given doesn't hold it.
 * True until the phone has answered.
 */
export function useCidadeAtual(plano: string | undefined, onFound: (cidade: Cidade) => void) {
  const [isLocating, setLocating] = useState(true);
  const offer = useEffectEvent((cidade: Cidade) => {
    if (getFiltroRede(plano)?.(cidade) ?? true) onFound(cidade);
  });

  useEffect(() => {
    buscaCidade()
      .then(
        (here) => here?.ibge && offer(here as Cidade),
        // The table of cities did not arrive: the picker says so when it is opened.
        () => {},
      )
      .then(() => setLocating(false));
  }, []);

  return isLocating;
}
