import { apiClient, presentAsker, service } from '@/core/http';
import { type BeneficiarioPermissoes, setBeneficiariosPermissoes } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';

/** Which cards of the family may be seen by whom, and the term that goes with it. */
export const beneficiariosPermissoes = service(
  '/beneficiario/app/v1/cartoes/permissoes',
  (url, quiet?: boolean) => apiClient.get<BeneficiarioPermissoes>(url, { quiet }),
);

/** Asks for them anew and notes them in the store. */
export async function loadBeneficiarioPermissoes(quiet?: boolean) {
  const { isWanted } = presentAsker();
  const answer = await beneficiariosPermissoes(quiet);
  if (answer.ok && isWanted()) dispatch(setBeneficiariosPermissoes(answer.data));
  return answer;
}

export const useBeneficiarioPermissoes = () => ({
  beneficiarioPermissoes: useAppSelector((state) => state.beneficiarioPermissoes),
  load: loadBeneficiarioPermissoes,
});
