import { useLayoutEffect, useRef } from 'react';
import { useInView } from '@/core/hooks';
import { openDocument } from '@/core/util/open';
import type { Laudo } from './services';

/**
 * Opens a result under the name of its exam, but only while the record of the card that it was
 * asked for is still in view: somebody else may be looking by then.
 */
export function useOpenLaudo(cartao: string | false) {
  const isInView = useInView();
  const shown = useRef(cartao);
  useLayoutEffect(() => {
    shown.current = cartao;
  });

  // An exam's name may hold a slash, which is no folder.
  return ({ bytes, ending }: Laudo, nome: string) =>
    isInView() && shown.current === cartao
      ? openDocument(`${nome.replace(/[/\\]/g, '-')}.${ending}`, bytes)
      : undefined;
}
