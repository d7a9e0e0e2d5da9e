import { type RefObject, useRef, useState } from 'react';
import { digitsOf } from '@/core/format';
import { say } from '@/core/say';
import { buscaCep, type EnderecoCep } from '@/features/profile';
import type { FormHandle } from '@/forms/Form';
import { appEvents } from '@/platform/appEvents';
import type { EnderecoCadastro } from './records';
import type { ValoresEndereco } from './values';

/** What the postal code that was typed into an address has brought. */
interface Lookup {
  isSearching?: boolean;
  hasFailed?: boolean;
  found?: EnderecoCep;
}

const CEP_LENGTH = 8;

/** Fills the form's addresses, by their place in its list, from the postal codes typed into them. */
export function useCepLookup(form: RefObject<FormHandle | null>, stored: EnderecoCadastro[]) {
  const [lookups, setLookups] = useState<Record<number, Lookup>>({});
  const asked = useRef<(string | undefined)[]>(stored.map(({ cep }) => digitsOf(cep)));

  function fill(index: number, values: Partial<ValoresEndereco>) {
    const address = form.current?.getValue().enderecos[index];
    form.current?.changeFormValue(`enderecos[${index}]`, { ...address, ...values });
  }

  async function lookUp(index: number, cep: string) {
    if (cep.length !== CEP_LENGTH) return;
    appEvents.hideKeyboard();
    if (cep === asked.current[index]) return;
    asked.current[index] = cep;
    setLookups((all) => ({ ...all, [index]: { isSearching: true } }));
    // Emptied now: on a slow line the member has typed the new ones before the answer is there.
    fill(index, { numero: '', complemento: '' });

    const outcome = await buscaCep(cep);
    if (!form.current || cep !== asked.current[index]) return;
    const found: EnderecoCep = outcome.ok ? outcome.data : {};
    setLookups((all) => ({ ...all, [index]: { found, hasFailed: !outcome.ok } }));
    fill(index, {
      endereco: found.logradouro ?? '',
      codigoEndereco: '',
      codigoIbge: found.ibge ?? '',
      municipio: found.localidade ?? '',
      estado: found.uf ?? '',
      bairro: found.bairro ?? '',
    });
    if (outcome.ok) return;
    // It may have been the signal: the same code, typed anew, is looked up again.
    asked.current[index] = undefined;
    say('error', 'Não foi possível buscar endereço do CEP');
  }

  return { lookups, lookUp, fill };
}
