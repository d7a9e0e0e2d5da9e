/*
 * Fetches the denial letter as a PDF and opens it on the phone, for whichever control shows it.
 * The permission, the busy state and the press handler come from one hook, so the button and the
 * link behave alike.
 */
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { usePermission } from '@/core/permissions';
import { openDocument } from '@/core/util/open';
import { pdfCartaProcedimentosNegados } from '../services';

export interface CartaNegativaProps {
  /** The numbers of the patient's card and of the authorization. */
  cartao: Maybe<string>;
  autorizacao: Maybe<string>;
}

/**
 * A dropped request passes through unchanged; other failures, such as a status 500, are replaced
 * by one message about the letter.
 */
async function getLetter(autorizacao: string, cartao: string) {
  const letter = await pdfCartaProcedimentosNegados(autorizacao, cartao);
  return letter.ok || letter.dropped
    ? letter
    : failure('Carta de procedimento negado indisponível');
}

export function useCartaNegativa({ cartao, autorizacao }: CartaNegativaProps) {
  const isAllowed = usePermission(FUNCIONALIDADES.FUNC_AUTORIZACOES_CARTA_PROCEDIMENTOS_NEGADOS);
  const [fetchLetter, isBusy] = usePress(getLetter, {
    done: (pdf, numero) => openDocument(`carta-negativa-${numero}.pdf`, pdf),
  });

  function download() {
    // Both numbers are needed for the request; with either missing, a press does nothing.
    if (autorizacao && cartao) void fetchLetter(autorizacao, cartao);
  }

  return { isAllowed, isBusy, download };
}
