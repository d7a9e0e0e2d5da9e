// A card that was shared for a while. The back end says for how long, but never until when: the end
// is noted as the code is validated, and holds without signal.
import { useEffect } from 'react';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { deleteCartao, useCartoes, useUsuario } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { setFimDoAcesso, token } from '../slice';
import { type CompartilhadoComigo, validarTokenAcesso } from './services';

const MINUTE = 60_000;

/** Validates the code of a share. Its time counts from the request, so a slow answer adds none. */
export async function openShare(share: CompartilhadoComigo, codigoAcesso: string) {
  const { numeroCartao: numero, tempoAcessoMinutos: minutes } = share;
  const usuario = getState().beneficiario.usuario?.id;
  const fim = minutes ? clock.now() + minutes * MINUTE : undefined;
  const outcome = await validarTokenAcesso(codigoAcesso);
  if (outcome.ok) dispatch(setFimDoAcesso({ usuario, numero, fim }));
  return outcome;
}

/** Takes each such card, and its token, from the member when its time is over. */
export function useTemporaryCards() {
  const id = useUsuario()?.id;
  const accesses = useAppSelector(({ acessosTemporarios }) => acessosTemporarios);

  useEffect(() => {
    const cancels = accesses
      .filter(({ usuario }) => usuario === id)
      .map(({ usuario, numero, fim }) =>
        clock.at(fim, () => {
          dispatch(deleteCartao(numero));
          dispatch(token({ cartao: numero }));
          dispatch(setFimDoAcesso({ usuario, numero }));
        }),
      );
    return () => {
      for (const cancel of cancels) cancel();
    };
  }, [accesses, id]);
}

/** Whether a card that is being shown has left the signed-in member's record. */
export function useIsGone(cartao: Maybe<Pick<Cartao, 'numero'>>) {
  const cartoes = useCartoes();
  return Boolean(cartao && cartoes && !cartoes.some(({ numero }) => numero === cartao.numero));
}
