import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { getBoletoEletronico, isActive } from './services';

/** Whoever reads the sign-up keeps the menu true, which marks the service for those without it. */
export async function loadSignUp(cartao: string, quiet: boolean) {
  const answer = await getBoletoEletronico(cartao, quiet);
  if (answer.ok)
    dispatch(setBadge({ [F.PAGE_BOLETO_ELETRONICO]: isActive(answer.data) ? '' : '!' }));
  return answer;
}
