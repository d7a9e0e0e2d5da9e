import { inOrder } from '@/core/http';
import { type AppDispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { getToken, getTokenCartaoCompartilhado } from '../services';
import { type TokenCartao, token } from '../slice';

/** What a card gets for a minute when no token could be had. */
export const STAND_BY: TokenCartao = { tempoExpiracao: 60_000 };

export const isValid = (record?: TokenCartao): record is TokenCartao & { dataExpiracao: string } =>
  Date.parse(record?.dataExpiracao ?? '') > clock.now();

function hasValidToken(cartao: string) {
  const current = getState().cartaoVirtual.token[cartao];
  return Boolean(current?.token) && isValid(current);
}

/** Of each card, an older token never takes the place of a later one. */
const orders = new Map<string, ReturnType<typeof inOrder>>();

function beginFor(cartao: string) {
  const begin = orders.get(cartao) ?? inOrder();
  orders.set(cartao, begin);
  return begin();
}

/**
 * Gets a card a new token; a former failure doesn't stand meanwhile. When none can be had, one that
 * still holds stays, and no toast casts doubt on it: at a counter without signal it is what the
 * member needs. `isSilent` leaves a failure to the screen.
 */
export const fetchToken =
  (cartao: string, isSilent = false) =>
  async (dispatch: AppDispatch) => {
    const { auth, beneficiario, cartaoVirtual } = getState();
    if (!cartaoVirtual.token[cartao]?.token) dispatch(token({ cartao }));
    const isMember = auth.isAuthenticated && beneficiario.usuario;
    const load = isMember ? getToken : getTokenCartaoCompartilhado;
    const isNews = beginFor(cartao);
    const outcome = await load(cartao, () => isSilent || hasValidToken(cartao));
    if (outcome.ok) {
      if (isNews()) dispatch(token({ cartao, token: outcome.data }));
      return;
    }
    if (outcome.dropped || hasValidToken(cartao)) return;
    const { code, message } = outcome.error;
    dispatch(token({ cartao, token: { ...STAND_BY, motivo: code && message } }));
  };
