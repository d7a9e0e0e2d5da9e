import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { Message } from '@/ui/kit/Message';
import type { Desbloqueio } from './services';

export const tellUnblocked = () => say('success', 'O seu cartão foi desbloqueado!');

interface CartaoDesbloqueadoProps {
  /** It shows while there is one. */
  desbloqueio: Maybe<Desbloqueio>;
  onClose: () => void;
  next?: () => void;
}

/** Says in the cooperative's words that a card is unblocked. */
export const CartaoDesbloqueado = ({ desbloqueio, onClose, next }: CartaoDesbloqueadoProps) => (
  <Message
    isVisible={desbloqueio != null}
    message={desbloqueio?.mensagemProtocolo}
    next={() => {
      tellUnblocked();
      next?.();
    }}
    onClose={onClose}
    title={desbloqueio?.situacaoDesc || 'Cartão desbloqueado'}
  />
);
