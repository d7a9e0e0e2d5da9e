import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { usePermission } from '@/core/permissions';
import type { Autorizacao } from '../records';
import { EXIBIR_CARTA_NEGATIVA, EXIBIR_MOTIVO_NEGATIVA } from '../situations/autorizacao';

/** What this member is told of a denial, whole or in part: its motives, its letter. */
export function useNegativa(autorizacao: Maybe<Autorizacao>) {
  const seesMotives = usePermission(F.FUNC_AUTORIZACOES_EXIBIR_MOTIVO_NEGATIVA);
  const getsLetters = usePermission(F.FUNC_AUTORIZACOES_CARTA_PROCEDIMENTOS_NEGADOS);
  return {
    showsMotive: seesMotives && EXIBIR_MOTIVO_NEGATIVA(autorizacao?.situacao),
    // It is asked for by the number.
    hasLetter: getsLetters && EXIBIR_CARTA_NEGATIVA(autorizacao) && !!autorizacao?.autorizacao,
  };
}
