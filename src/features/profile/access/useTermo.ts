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

/**
 * Opens a term for the member's consent, loading it anew unless it has come `ahead`.
 * Without a term there is nothing to accept, and nobody is asked. Only where the back end says that
 * there is none, and it `mayLack`, does it open without one: its caller then says what is agreed to.
 */
export function useTermo(
  ahead: Maybe<TermoPermissao>,
  load: LoadTermo,
  { mayLack = false }: { mayLack?: boolean } = {},
) {
  // Kept after the answer, so that the dialog doesn't go blank while it hides.
  const [termo, setTermo] = useState<TermoPermissao>();
  const [isOpen, setOpen] = useState(false);

  async function obtain(): Promise<Outcome<TermoPermissao | undefined>> {
    // Nobody can accept a term without its text.
    const answer = ahead?.termo ? success(ahead) : await load();
    if (!answer.ok) return answer.dropped ? answer : failure(NO_TERM);
    const { data } = answer;
    if (data?.termo) return success(data);
    return mayLack && data?.id == null ? success(undefined) : failure(NO_TERM);
  }

  const [open, isLoading] = usePress(obtain, {
    done(obtained) {
      setTermo(obtained);
      setOpen(true);
    },
  });

  return { termo, open, close: () => setOpen(false), isLoading, isOpen };
}
