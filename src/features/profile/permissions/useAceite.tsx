import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { ModalTermoAceite } from './ModalTermoAceite';
import type { TermoPermissao } from './services';

const NO_TERM = 'Não foi possível carregar o termo de aceite. Tente novamente.';

interface Aceite {
  /** The term, where it has come already. */
  termo: Maybe<TermoPermissao>;
  /** Asks for it once more, without telling of a failure. */
  load: () => Promise<Outcome<Maybe<TermoPermissao>>>;
  onAccept: (termo: TermoPermissao) => void;
  onCancel?: () => void;
}

/** Asks for the member's consent. Without a term there is nothing to accept, and nobody is asked. */
export function useAceite({ termo, load, onAccept, onCancel }: Aceite) {
  const [asked, setAsked] = useState<TermoPermissao>();
  const [isOpen, setOpen] = useState(false);

  async function obtain(): Promise<Outcome<TermoPermissao>> {
    const answer = termo ? success(termo) : await load();
    if (!answer.ok && answer.dropped) return answer;
    return answer.ok && answer.data ? success(answer.data) : failure(NO_TERM);
  }

  const [ask, isLoading] = usePress(obtain, {
    done(obtained) {
      setAsked(obtained);
      setOpen(true);
    },
  });

  const modal = asked && (
    <ModalTermoAceite
      conteudoModal={asked}
      onPressAceitar={() => {
        setOpen(false);
        onAccept(asked);
      }}
      onPressCancelar={() => {
        setOpen(false);
        onCancel?.();
      }}
      showTermoModal={isOpen}
    />
  );

  return { ask, isLoading, isAsking: isLoading || isOpen, modal };
}
