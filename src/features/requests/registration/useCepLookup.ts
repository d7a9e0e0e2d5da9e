import { type RefObject, useRef, useState } from 'react';
import { digitsOf } from '@/core/format';
import { say } from '@/core/say';
import { buscaCep, type EnderecoCep } from '@/features/profile';
import type { FormHandle } from '@/forms/Form';
import { appEvents } from '@/platform/appEvents';
import type { ValoresEndereco } from './values';

/** What the postal code that was typed into an address has brought. */
interface Lookup {
  isSearching?: boolean;
  hasFailed?: boolean;
  found?: EnderecoCep;
}

const CEP_LENGTH = 8;

/** Fills the form's addresses, by their names in it, from the postal codes typed into them. */
export function useCepLookup(form: RefObject<FormHandle | null>) {
  const [lookups, setLookups] = useState<Record<string, Lookup>>({});
  const asked = useRef<Record<string, string>>({});
  const addressIn = (name: string) => form.current?.getValue()[name];

  function fill(name: string, values: Partial<ValoresEndereco>) {
    form.current?.changeFormValue(name, { ...addressIn(name), ...values });
  }

  /** Called before the form keeps the code. */
  async function lookUp(name: string, cep: string) {
    if (asked.current[name] === undefined) asked.current[name] = digitsOf(addressIn(name)?.cep);
    if (cep.length !== CEP_LENGTH) return;
    appEvents.hideKeyboard();
    if (cep === asked.current[name]) return;
    asked.current[name] = cep;
    setLookups((all) => ({ ...all, [name]: { isSearching: true } }));
    // Emptied now: on a slow line the member has typed the new ones before the answer is there.
    fill(name, { numero: '', complemento: '' });

    const outcome = await buscaCep(cep);
    if (!form.current || cep !== asked.current[name]) return;
    const found: EnderecoCep = outcome.ok ? outcome.data : {};
    setLookups((all) => ({ ...all, [name]: { found, hasFailed: !outcome.ok } }));
    fill(name, {
      endereco: found.logradouro ?? '',
      codigoEndereco: '',
      codigoIbge: found.ibge ?? '',
      municipio: found.localidade ?? '',
      estado: found.uf ?? '',
      bairro: found.bairro ?? '',
    });
    if (outcome.ok) return;
    // It may have been the signal: the same code, typed anew, is looked up again.
    asked.current[name] = '';
    say('error', 'Não foi possível buscar endereço do CEP');
  }

  return { lookups, lookUp, fill };
}
