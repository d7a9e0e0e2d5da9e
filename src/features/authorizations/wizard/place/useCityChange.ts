import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import type { Cidade } from '@/forms/cities/cidades';
import { notServedText } from '../notServed';
import type { SingularCidade } from '../record';
import { validarCidade } from '../services';

/** The search may move within its unit. Another unit has other rules, and the request starts over. */
export function useCityChange(unit: SingularCidade | undefined, move: (cidade: Cidade) => void) {
  const [elsewhere, setElsewhere] = useState<Cidade>();

  const [check, isChecking] = usePress(({ ibge }: Cidade) => validarCidade(ibge), {
    done([serving], cidade) {
      if (!serving) say('warning', notServedText(cidade));
      else if (serving.ok && serving.codigoSingular === unit?.codigoSingular) move(cidade);
      else setElsewhere(cidade);
    },
  });

  return { check, isChecking, elsewhere, dismiss: () => setElsewhere(undefined) };
}
