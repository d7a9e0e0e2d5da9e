import { useState } from 'react';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { Confirm } from '@/ui/kit/Confirm';
import type { Desbloqueio } from './services';

export const tellUnblocked = () => say('success', 'O seu cartão foi desbloqueado!');

interface ResultadoDesbloqueioProps {
  /** Each new one is shown once. */
  result: Maybe<Desbloqueio>;
  onClosed: () => void;
}

/** Says in the cooperative's words that a card is unblocked. */
export function ResultadoDesbloqueio({ result, onClosed }: ResultadoDesbloqueioProps) {
  const [read, setRead] = useState<Maybe<Desbloqueio>>();
  const close = () => setRead(result);

  function closed() {
    tellUnblocked();
    onClosed();
  }

  return (
    <Confirm
      isVisible={Boolean(result) && result !== read}
      message={result?.mensagemProtocolo}
      modal={{ modalProps: { onModalHide: closed } }}
      onCancel={close}
      onConfirm={close}
      showCancelButton={false}
      title={result?.situacaoDesc || 'Cartão desbloqueado'}
    />
  );
}
