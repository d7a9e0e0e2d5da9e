import { useRef } from 'react';
import { failure, type Outcome, success } from '@/core/http';
import {
  type Beneficiario,
  type Contrato,
  getBeneficiario,
  LAGS,
  learnIfRefused,
  saveCacheUser,
  type TokenResponse,
} from '@/core/session';
import { validarRegistro } from '@/features/sign-in';
import { clock } from '@/platform/clock';
import { cadastrarContrato, type NovoContrato } from '../services';
import { useMulticontrato } from '../useMulticontrato';

/** All that it takes to act for the new contract without signing in to it. */
export type Cadastrado = [token: TokenResponse, record: Beneficiario, contrato: Contrato];

const NOT_LISTED =
  'O contrato foi cadastrado, mas ainda falta na lista. Toque novamente: ele não se repete.';

/** Adds a contract. A card can be registered only once, so a second try goes on after that step. */
export function useCadastroContrato() {
  const { loadContratos, renewList } = useMulticontrato();
  const registered = useRef(new Map<string, TokenResponse>());
  /** Of a card that is registered already they would be refused. */
  const checkedData = useRef<string>(undefined);

  async function register({ codigoSingular, localizacao, ...dados }: NovoContrato) {
    const known = registered.current.get(dados.cartao);
    if (known) return success(known);

    const data = JSON.stringify(dados);
    if (checkedData.current !== data) {
      const checked = await validarRegistro({ ...dados, localizacao });
      if (!checked.ok) return checked;
      checkedData.current = data;
    }
    const token = await cadastrarContrato({ ...dados, localizacao, codigoSingular });
    if (token.ok) registered.current.set(dados.cartao, token.data);
    return token;
  }

  return async (novo: NovoContrato): Promise<Outcome<Cadastrado>> => {
    const token = await learnIfRefused(register(novo), renewList);
    if (!token.ok) return token;
    const record = await getBeneficiario(token.data.access_token);
    if (record.ok) await saveCacheUser(token.data, record.data);

    // With its record or without, the contract belongs to the login now.
    const added = record.ok ? record.data.usuario?.id : undefined;
    let list = await renewList(!record.ok, added);
    if (!record.ok) return record;
    const isNew = ({ id }: Contrato) => id === added;
    // Services list it some seconds late.
    for (const lag of LAGS) {
      if (!list.ok || list.data.some(isNew)) break;
      await clock.sleep(lag);
      list = await loadContratos({ stays: true, quiet: true });
    }
    if (!list.ok) return list;
    const contrato = list.data.find(isNew);
    return contrato
      ? success<Cadastrado>([token.data, record.data, contrato])
      : failure(NOT_LISTED);
  };
}
