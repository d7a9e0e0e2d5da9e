import type { Reporting } from '@/core/http';
import { type AppDispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { getToken, getTokenCartaoCompartilhado } from '../services';
import { type TokenCartao, token } from '../slice';

/** What a card gets for a minute when no token could be had. */
const STAND_BY: TokenCartao = { tempoExpiracao: 60_000 };

export const isValid = (record?: TokenCartao): record is TokenCartao & { dataExpiracao: string } =>
  Date.parse(record?.dataExpiracao ?? '') > clock.now();

/**
 * Gets a card a new token; a former failure doesn't stand meanwhile. When none can be had, one that
 * still holds stays: at a counter without signal it is what the member needs.
 */
export const fetchToken =
  (cartao: string, { hideToast }: Reporting = {}) =>
  async (dispatch: AppDispatch) => {
    const { auth, beneficiario, cartaoVirtual } = getState();
    if (!cartaoVirtual.token[cartao]?.token) dispatch(token({ cartao }));
    const isMember = auth.isAuthenticated && beneficiario.usuario;
    const outcome = await (isMember
      ? getToken(cartao, hideToast)
      : getTokenCartaoCompartilhado(cartao));
    if (outcome.ok) {
      dispatch(token({ cartao, token: outcome.data }));
      return;
    }
    if (outcome.dropped) return;
    const current = getState().cartaoVirtual.token[cartao];
    if (!current?.token || !isValid(current)) dispatch(token({ cartao, token: STAND_BY }));
  };
