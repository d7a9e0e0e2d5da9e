import { useState } from 'react';
import { beneficiariosPermissoes } from '@/core/access';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { carregarTermoPermissaoTitular, type TermoPermissao } from './services';

const NO_TERM = 'Não foi possível carregar o termo de aceite. Tente novamente.';

/** Asks for a term without telling of a failure. */
export type LoadTermo = () => Promise<Outcome<Maybe<TermoPermissao>>>;

export const loadTermoTitular: LoadTermo = () => carregarTermoPermissaoTitular({ quiet: true });

/** The one under which somebody of the family may see the member's card and information. */
export const loadTermoIndividual: LoadTermo = async () => {
  const answer = await beneficiariosPermissoes(true);
  return answer.ok ? success(answer.data.termoIndividual) : answer;
};

/** Nobody can accept a term without its text. */
const isTermo = (termo: Maybe<TermoPermissao>): termo is TermoPermissao => Boolean(termo?.termo);

/**
 * Opens a term for the member's consent, loading it anew unless it has come `ahead`.
 * Without a term there is nothing to accept, and nobody is asked.
 */
export function useTermo(ahead: Maybe<TermoPermissao>, load: LoadTermo) {
  // Kept after the answer, so that the dialog doesn't go blank while it hides.
  const [termo, setTermo] = useState<TermoPermissao>();
  const [isOpen, setOpen] = useState(false);

  async function obtain(): Promise<Outcome<TermoPermissao>> {
    const answer = isTermo(ahead) ? success(ahead) : await load();
    if (!answer.ok && answer.dropped) return answer;
    return answer.ok && isTermo(answer.data) ? success(answer.data) : failure(NO_TERM);
  }

  const [open, isLoading] = usePress(obtain, {
    done(obtained) {
      setTermo(obtained);
      setOpen(true);
    },
  });

  return { termo, open, close: () => setOpen(false), isLoading, isOpen };
}
