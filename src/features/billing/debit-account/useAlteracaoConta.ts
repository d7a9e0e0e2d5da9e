import { useState } from 'react';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { findTermoPorTipo, getListTermos } from '@/features/identity';
import { type ContaDebito, postAlteracaoContaDebito } from './services';

/** From a filled form through the consent to the request, with what its two dialogs need. */
export function useAlteracaoConta(cartao: string) {
  const [asked, setAsked] = useState<{ conta: ContaDebito; termo: Maybe<string> }>();
  // Null once it has been read.
  const [sent, setSent] = useState<{ text: Maybe<string> } | null>();

  const [askConsent] = usePress((_conta: ContaDebito) => getListTermos(cartao), {
    done(termos, conta) {
      const found = findTermoPorTipo(termos, 'CONSENTIMENTO_ENVIO_DADOS_BANCARIOS');
      setAsked({ conta, termo: found?.termo });
    },
  });

  const [send, isSending] = usePress(
    (conta: ContaDebito) => postAlteracaoContaDebito(cartao, conta),
    {
      taken({ textoRetorno }) {
        setAsked(undefined);
        setSent({ text: textoRetorno });
      },
    },
  );

  return {
    askConsent,
    isSending,
    /** On its way, or there: who leaves now loses nothing. */
    isSafe: isSending || sent !== undefined,
    consent: {
      visible: asked !== undefined,
      termo: asked?.termo,
      onAccept: () => asked && send(asked.conta),
      onClose: () => setAsked(undefined),
    },
    confirmation: {
      isVisible: Boolean(sent),
      text: sent?.text,
      onClose: () => setSent(null),
    },
  };
}
