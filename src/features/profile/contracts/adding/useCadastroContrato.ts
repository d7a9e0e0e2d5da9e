import { useRef } from 'react';
import { failure, isRefusal, type Outcome, success } from '@/core/http';
import {
  type Beneficiario,
  type Contrato,
  getBeneficiario,
  saveCacheUser,
  type TokenResponse,
} from '@/core/session';
import { validarRegistro } from '@/features/sign-in';
import { cadastrarContrato, loginContrato, type NovoContrato } from '../services';
import { useMulticontrato } from '../useMulticontrato';

/** All that it takes to act for the new contract without signing in to it. */
export type Cadastrado = [token: TokenResponse, record: Beneficiario, contrato: Contrato];

const NOT_LISTED =
  'O contrato foi cadastrado, mas ainda não aparece na sua lista. Tente novamente.';

/** Adds a contract. A card can be registered only once, so a second try goes on after that step. */
export function useCadastroContrato() {
  const { contratos, loadContratos } = useMulticontrato();
  const registered = useRef(new Map<string, TokenResponse>());
  /** The contracts from before a registration that got no answer. */
  const beforeSilence = useRef<Contrato[]>(undefined);

  /** The tokens of that card, if it was the answer alone that got lost. */
  async function recover(cartao: string) {
    const before = beforeSilence.current;
    if (!before) return;
    const list = await loadContratos({ stays: true, quiet: true });
    const added = list.ok && list.data.findLast(({ id }) => before.every((old) => old.id !== id));
    if (!added) return;
    const login = await loginContrato(added.id);
    if (!login.ok) return;
    const [token, { usuario }] = login.data;
    return usuario?.cartao === cartao ? token : undefined;
  }

  async function register({ codigoSingular, ...dados }: NovoContrato) {
    const known = registered.current.get(dados.cartao) ?? (await recover(dados.cartao));
    if (known) return success(known);
    const checked = await validarRegistro(dados);
    if (!checked.ok) return checked;

    const token = await cadastrarContrato({ ...dados, codigoSingular });
    if (token.ok) registered.current.set(dados.cartao, token.data);
    else if (!isRefusal(token.error)) {
      beforeSilence.current = beforeSilence.current ?? contratos;
      void loadContratos({ stays: true, quiet: true });
    }
    return token;
  }

  return async (novo: NovoContrato): Promise<Outcome<Cadastrado>> => {
    const token = await register(novo);
    if (!token.ok) return token;
    const record = await getBeneficiario(token.data.access_token);
    if (record.ok) await saveCacheUser(token.data, record.data);

    // With its record or without, the contract belongs to the login now.
    const list = await loadContratos({ stays: true, quiet: !record.ok });
    if (!record.ok) return record;
    if (!list.ok) return list;
    const contrato = list.data.find(({ id }) => id === record.data.usuario?.id);
    return contrato
      ? success<Cadastrado>([token.data, record.data, contrato])
      : failure(NOT_LISTED);
  };
}
