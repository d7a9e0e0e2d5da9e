import { apiClient, intoStore, service } from '@/core/http';
import { type BeneficiarioPermissoes, setBeneficiariosPermissoes } from '@/core/slices';
import { useAppSelector } from '@/core/store';

/** Which cards of the family may be seen by whom, and the term that goes with it. */
export const beneficiariosPermissoes = service(
  '/beneficiario/app/v1/cartoes/permissoes',
  (url, quiet?: boolean) => apiClient.get<BeneficiarioPermissoes>(url, { quiet }),
);

/** Asks for them anew and notes them in the store. */
export const loadBeneficiarioPermissoes = intoStore(
  beneficiariosPermissoes,
  setBeneficiariosPermissoes,
);

export const useBeneficiarioPermissoes = () => ({
  beneficiarioPermissoes: useAppSelector((state) => state.beneficiarioPermissoes),
  load: loadBeneficiarioPermissoes,
});
