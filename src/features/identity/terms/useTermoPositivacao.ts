import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { attempt, failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { hasPermission } from '@/core/permissions';
import { useUsuario } from '@/core/slices';
import { findTermoPorTipo, getListTermos, type TermoConsentimento, TermoStatus } from './termos';

/** The term that the member still has to accept before a face check; nothing when none is due. */
async function termoDevido(
  cartao: Maybe<string>,
): Promise<Outcome<TermoConsentimento | undefined>> {
  if (!cartao || !hasPermission(F.PAGE_TERMOS_POSITIVACAO_FACIAL)) return success(undefined);

  const termos = await getListTermos(cartao, true);
  if (!termos.ok) return termos;
  const termo = findTermoPorTipo(termos.data, 'CONSENTIMENTO_POSITIVACAO_BENEFICIARIO');
  if (termo?.status === TermoStatus.CONSENTIDO) return success(undefined);
  // Nobody could accept what they can't read.
  return termo?.termo ? success(termo) : failure('Termo de positivação facial não encontrado');
}

/**
 * Goes on to a face check, and asks the member for consent first where it is due. A term
 * that cannot be had keeps nobody from identifying themselves.
 */
export function useTermoPositivacao(goOn: () => unknown) {
  const cartao = useUsuario()?.cartao;
  const [termo, setTermo] = useState<TermoConsentimento>();
  const [visible, setVisible] = useState(false);

  const ask = () =>
    attempt(() => termoDevido(cartao), 'Erro ao recuperar termo de positivação facial');
  const [load, loading] = usePress(ask, {
    done(due) {
      if (!due) return goOn();
      setTermo(due);
      setVisible(true);
    },
    failed: () => void goOn(),
  });

  return { load, loading, modal: { termo, visible }, closeModal: () => setVisible(false) };
}
