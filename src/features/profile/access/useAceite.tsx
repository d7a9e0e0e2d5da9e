import type { Maybe } from '@/core/maybe';
import { ModalTermoAceite } from './ModalTermoAceite';
import type { TermoPermissao } from './services';
import { type LoadTermo, useTermo } from './useTermo';

interface Aceite {
  /** The term, where it has come already. */
  termo: Maybe<TermoPermissao>;
  load: LoadTermo;
  /** Whom it lets in. */
  nome?: string;
  onAccept: (termo: TermoPermissao) => void;
  onCancel?: () => void;
}

/** Asks for the member's consent in the profile's own dialog. */
export function useAceite({ termo, load, nome, onAccept, onCancel }: Aceite) {
  const { termo: asked, open, close, isLoading, isOpen } = useTermo(termo, load);

  const modal = asked && (
    <ModalTermoAceite
      conteudoModal={asked}
      nome={nome}
      onPressAceitar={() => {
        close();
        onAccept(asked);
      }}
      onPressCancelar={() => {
        close();
        onCancel?.();
      }}
      showTermoModal={isOpen}
    />
  );

  return { ask: open, isLoading, isAsking: isLoading || isOpen, modal };
}
