import { useEffect, useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { intoStore, keepAsker, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { usePermission } from '@/core/permissions';
import { setCheckin, useSingular, useUsuario } from '@/core/slices';
import { getState, useAppSelector } from '@/core/store';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import {
  type Checkin,
  type EnderecoPositivacao,
  getEnderecosPositivacao,
  getInformacoesPositivacao,
  NOWHERE,
} from '../services';
import { positivacao } from '../topics';
import { endOf, isPositivado } from './expiry';

/** A check-in can be extended in its last minutes. */
const MIN_EXIBIR_BOTAO_ESTENDER = 15;

/** The places of care; nothing where they could not be had. */
type Enderecos = { enderecos?: EnderecoPositivacao[] };

/**
 * Adds to what the store has of a check-in, where a face check puts its answer too. One that ends at
 * another time is another one, made elsewhere.
 */
function updateCheckin(now: Checkin) {
  const isAnother = now.expiracao && endOf(now) !== endOf(getState().positivacao);
  return setCheckin(isAnother ? { ...NOWHERE, ...now } : now);
}

const loadState = intoStore(getInformacoesPositivacao, updateCheckin);
const loadPlaces = intoStore(getEnderecosPositivacao, ({ positivacao: atPlace }) =>
  updateCheckin(
    atPlace ? { ...atPlace, positivado: isPositivado({ ...atPlace, positivado: true }) } : {},
  ),
);

async function loadCheckin(
  cartao: Maybe<string>,
  hasEnderecos: boolean,
  isBlocking: boolean,
): Promise<Outcome<Enderecos>> {
  const ask = keepAsker();
  const state = await loadState();
  if (!state.ok) return isBlocking && state.error.status ? success({}) : state;
  if (!hasEnderecos || !cartao) return success({ enderecos: [] });

  const places = await ask(() => loadPlaces(cartao));
  return success(places.ok ? { enderecos: places.data.enderecos ?? [] } : {});
}

/**
 * The member's enrolment and check-in, loaded for each screen that shows them. Where a screen
 * `isBlocking`, the member can only enrol or sign out: a service that answers badly is no obstacle.
 */
export function useCadastroDocumento(isBlocking = false) {
  const checkin = useAppSelector((state) => state.positivacao);
  const hasEnderecos = usePermission(F.FUNC_POSITIVACAO_ENDERECO_PRESTADOR);
  const isDemanded = useSingular()?.verificacaoReconhecimentoFacial === true;
  const cartao = useUsuario()?.cartao;
  const load = useLoad(loadCheckin, isDemanded && [cartao, hasEnderecos, isBlocking], {
    of: positivacao,
    showsFailure: true,
  });

  return {
    /** Whether the cooperative identifies its members by face at all. Nothing is loaded if not. */
    isDemanded,
    load,
    positivacao: checkin,
    cadastroRealizado: checkin.cadastroRealizado === true,
    exibirBotao: useHasCome(endOf(checkin) - MIN_EXIBIR_BOTAO_ESTENDER * MINUTE),
    permissaoEnderecoPrestador: hasEnderecos,
  };
}

/** Turns true by itself when the moment comes. One that nobody knows keeps nobody waiting. */
function useHasCome(moment: number) {
  const [now, setNow] = useState(clock.now);
  useEffect(
    () => (moment > now ? clock.at(moment, () => setNow(clock.now())) : undefined),
    [moment, now],
  );
  return Number.isNaN(moment) || now >= moment;
}
