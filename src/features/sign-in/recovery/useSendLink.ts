import { useState } from 'react';
import { useInView, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { type LinkEnviado, recuperarSenha } from './services';

/**
 * Sends a login the link for a new password. `sent` tells where it went: `own` where the back end
 * doesn't say. Who has left before the answer reads it in a toast.
 */
export function useSendLink(own?: Maybe<string>) {
  const isInView = useInView();
  const [sent, setSent] = useState<LinkEnviado & { email: string }>();

  const [send, isSending] = usePress(recuperarSenha, {
    taken(link) {
      const email = link.email || own || '';
      setSent({ ...link, email });
      const whereTo = email && ` para ${email}`;
      if (!isInView())
        say('success', `Um e-mail foi enviado${whereTo} para a criação de uma nova senha.`);
    },
  });

  return { send, isSending, sent, forget: () => setSent(undefined) };
}
