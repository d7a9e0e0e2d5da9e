// A card that was shared for a while. The back end says for how long, but never until when: the end
// is noted as the code is validated, and holds without signal.

import { useEffect } from 'react';
import { attempt, type Outcome } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Beneficiario, Cartao } from '@/core/member';
import { withRecord } from '@/core/session';
import { deleteCartao, useCartoes, useUsuario } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { fetchCartaoObject } from '@/core/util/cards';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { holding } from '../services';
import { setFimDoAcesso, token } from '../slice';
import { compartilhamentos } from '../topics';
import {
  type CompartilhadoComigo,
  excluirCompartilhandoComigo,
  validarTokenAcesso,
} from './services';

interface Access {
  /** The contract that sees the card. */
  usuario?: number;
  numero: string;
}

const accessTo = (numero: string): Access => ({
  usuario: getState().beneficiario.usuario?.id,
  numero,
});

/** The card was there before it was shared, and stays when that ends. */
const isHeldForGood = ({ usuario, numero }: Access) =>
  fetchCartaoObject(numero) !== undefined &&
  !getState().acessosTemporarios.some((each) => each.usuario === usuario && each.numero === numero);

/** Takes the card and its token from the member. */
function takeBack(access: Access) {
  dispatch(deleteCartao(access.numero));
  dispatch(token({ cartao: access.numero }));
  dispatch(setFimDoAcesso(access));
}

/** Whoever has added a card keeps it, though it was shared with them for a while before. */
export const keepForGood = (numero: string) => dispatch(setFimDoAcesso(accessTo(numero)));

const changeShares = <T>(
  change: () => Promise<Outcome<T>>,
  says: (record: Beneficiario) => boolean,
  isNeeded = false,
) => compartilhamentos.during(attempt(() => withRecord(change(), { says, isNeeded })));

/** Validates the code of a share. Its time counts from the request, so a slow answer adds none. */
export function openShare(share: CompartilhadoComigo, codigoAcesso: string) {
  const { numeroCartao, tempoAcessoMinutos: minutes } = share;
  return changeShares(
    async () => {
      const access = accessTo(numeroCartao);
      const isTemporary = minutes && !isHeldForGood(access);
      const fim = isTemporary ? clock.now() + minutes * MINUTE : undefined;
      const opened = await validarTokenAcesso(codigoAcesso, numeroCartao);
      // One that may have been opened all the same must not be taken for a card held for good.
      if (opened.ok || opened.error.isUnknown) dispatch(setFimDoAcesso({ ...access, fim }));
      return opened;
    },
    holding(numeroCartao),
    true,
  );
}

/** The member wants to see the card no more. */
export const closeShare = (numero: string) =>
  changeShares(
    async () => {
      const access = accessTo(numero);
      const closed = await excluirCompartilhandoComigo(numero);
      if (closed.ok) takeBack(access);
      return closed;
    },
    (now) => !holding(numero)(now),
  );

/** Takes back each card when its time is over. */
export function useTemporaryCards() {
  const id = useUsuario()?.id;
  const accesses = useAppSelector(({ acessosTemporarios }) => acessosTemporarios);

  useEffect(() => {
    const cancels = accesses
      .filter(({ usuario }) => usuario === id)
      .map(({ fim, ...access }) => clock.at(fim, () => takeBack(access)));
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
