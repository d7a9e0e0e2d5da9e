import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { type BoletoEletronico, getBoletoEletronico } from './services';

export const isActive = ({ tsSolicitacao, tsExclusao }: BoletoEletronico) =>
  Boolean(tsSolicitacao) && !tsExclusao;

/** The menu marks the service for those who don't have it. */
export const markMenu = (isSignedUp: boolean) =>
  dispatch(setBadge({ [F.PAGE_BOLETO_ELETRONICO]: isSignedUp ? '' : '!' }));

/** Whoever reads the sign-up keeps the menu true: it may have been changed on another phone. */
export async function loadSignUp(cartao: string, quiet: boolean) {
  const answer = await getBoletoEletronico(cartao, quiet);
  if (answer.ok) markMenu(isActive(answer.data));
  return answer;
}
