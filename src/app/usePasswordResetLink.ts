import { useEffect } from 'react';
import { ADM_URL } from '@/core/config';
import { openFromAnywhere } from '@/core/navigation';
import { endSignIn } from '@/core/session';
import { links } from '@/platform/links';

const PAGE = /^https?:\/\/([^/?#]+)(?:\/adm)?\/recuperar-senha-cliente\.jsf\?([^#]*)/i;

function openReset(address: string | undefined) {
  const [, host, query] = PAGE.exec(address ?? '') ?? [];
  if (!query || host?.toLowerCase() !== ADM_URL.toLowerCase()) return;
  // A new password must not be lost to a sign-in that is late.
  endSignIn();
  // Of all that a link could carry, only the token is taken.
  openFromAnywhere('RecuperarSenha', {
    token: new URLSearchParams(query).get('token') ?? undefined,
  });
}

/** The one page of the web site whose links open the app, in whichever state it is. */
export function usePasswordResetLink() {
  useEffect(() => {
    links.initial().then(openReset, () => {});
    return links.onLink(openReset);
  }, []);
}
