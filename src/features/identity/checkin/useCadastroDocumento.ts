import { useEffect, useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoadByKey } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { usePermission } from '@/core/permissions';
import { setCheckin, useSingular, useUsuario } from '@/core/slices';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import {
  type EnderecoPositivacao,
  getEnderecosPositivacao,
  getInformacoesPositivacao,
} from '../services';
import { endOf, isPositivado } from './expiry';

/** A check-in can be extended in its last minutes. */
const MIN_EXIBIR_BOTAO_ESTENDER = 15;
const MINUTE = 60_000;

/**
 * The member's enrolment and check-in, loaded for each screen that shows them, and again for every
 * new value of `refresh`.
 */
export function useCadastroDocumento(refresh?: number) {
  const dispatch = useAppDispatch();
  const positivacao = useAppSelector((state) => state.positivacao);
  const permissaoEnderecoPrestador = usePermission(F.FUNC_POSITIVACAO_ENDERECO_PRESTADOR);
  const isDemanded = useSingular()?.verificacaoReconhecimentoFacial === true;
  const cartao = useUsuario()?.cartao;
  const [enderecos, setEnderecos] = useState<EnderecoPositivacao[]>([]);
  const [enderecosError, setEnderecosError] = useState(false);

  // Each answer is stored as it comes: the client drops those that were asked for somebody else.
  async function ask(): Promise<Outcome<unknown>> {
    const state = await getInformacoesPositivacao();
    if (!state.ok) return state;
    dispatch(setCheckin(state.data));
    if (permissaoEnderecoPrestador && cartao) await askPlaces(cartao);
    return state;
  }

  async function askPlaces(numero: string) {
    const places = await getEnderecosPositivacao(numero);
    setEnderecosError(!places.ok);
    if (!places.ok) return;
    const { enderecos, positivacao: atPlace } = places.data;
    setEnderecos(enderecos ?? []);
    if (atPlace) {
      const positivado = isPositivado({ ...atPlace, positivado: true });
      dispatch(setCheckin({ ...atPlace, positivado }));
    }
  }

  const key = isDemanded ? `${cartao} ${permissaoEnderecoPrestador} ${refresh}` : undefined;
  const { isLoading, error, reload } = useLoadByKey(key, ask);

  return {
    /** Whether the cooperative identifies its members by face at all. Nothing is loaded if not. */
    isDemanded,
    loading: isLoading,
    error: error !== undefined && !isLoading,
    load: async () => {
      if (isDemanded) await reload();
    },
    positivacao,
    cadastroRealizado: positivacao.cadastroRealizado === true,
    exibirBotao: useHasCome(endOf(positivacao) - MIN_EXIBIR_BOTAO_ESTENDER * MINUTE),
    permissaoEnderecoPrestador,
    enderecos,
    enderecosError,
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
