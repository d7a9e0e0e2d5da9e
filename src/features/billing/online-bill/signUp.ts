import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { getBoletoEletronico, isActive } from './services';

/** The menu marks the service for those without it. */
export const markService = (isSignedUp: boolean) =>
  dispatch(setBadge({ [F.PAGE_BOLETO_ELETRONICO]: isSignedUp ? '' : '!' }));

/** Whoever reads the sign-up keeps the menu true. */
export async function loadSignUp(cartao: string, quiet: boolean) {
  const answer = await getBoletoEletronico(cartao, quiet);
  if (answer.ok) markService(isActive(answer.data));
  return answer;
}
