import { apiClient, outcomeOf, service } from '@/core/http';
import { type BeneficiarioPermissoes, setBeneficiariosPermissoes } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';

/** Which cards of the family may be seen by whom, and the term that goes with it. */
export const beneficiariosPermissoes = service('/beneficiario/app/v1/cartoes/permissoes', (url) =>
  apiClient.get<BeneficiarioPermissoes>(url),
);

/** A failure that the member has read about already is none for the caller. */
async function load() {
  const answer = await outcomeOf(beneficiariosPermissoes);
  if (answer.ok && answer.data) dispatch(setBeneficiariosPermissoes(answer.data));
  else if (answer.ok || !answer.shown) throw new Error('The access permissions did not come');
}

export const useBeneficiarioPermissoes = () => ({
  beneficiarioPermissoes: useAppSelector((state) => state.beneficiarioPermissoes),
  load,
});
