import { dateUsToDate, digitsOf, toDia } from '@/core/format';
import { changesOf } from '@/forms/engine/changes';
import type { Values } from '@/forms/engine/values';
import type { DadosCadastro, EnderecoCadastro } from './records';

export type ValoresCadastro = ReturnType<typeof createInitialState>;
export type ValoresEndereco = ReturnType<typeof addressValues>;

const addressValues = (address: EnderecoCadastro) => ({
  id: address.id ?? '',
  cep: digitsOf(address.cep),
  tipoEndereco: address.tipoEndereco ?? '',
  endereco: address.endereco ?? '',
  codigoEndereco: address.codigoEndereco ?? '',
  numero: address.numero ?? '',
  complemento: address.complemento ?? '',
  bairro: address.bairro ?? '',
  municipio: address.municipio ?? '',
  codigoIbge: address.codigoIbge ?? '',
  estado: address.estado ?? '',
  telefone: digitsOf(address.telefone),
  ...(address.celular ? { celular: digitsOf(address.celular) } : {}),
});

/** What a record begins with. Nothing goes back to the back end that it has no key for. */
export function createInitialState(item: DadosCadastro) {
  const personal = {
    nomeSocial: item.nomeSocial,
    nome: item.nome,
    numero: item.numero,
    titular: item.titular,
    nascimento: toDia(dateUsToDate(item.nascimento)),
    nomeMae: item.nomeMae ?? '',
    cpf: item.cpf ?? '',
    rg: item.rg ?? '',
    email: item.email ?? '',
    pis: item.pis ?? '',
    celular: digitsOf(item.celular),
  };
  const offered = Object.entries(personal).filter(
    ([key, value]) => key in item && value !== undefined,
  );
  return {
    desbloqueioCartao: false,
    enderecos: (item.enderecos ?? []).map(addressValues),
    ...(Object.fromEntries(offered) as Partial<typeof personal>),
  };
}

const ADDRESS = 'endereco ';

/**
 * The values as fields of a form, where each address is an entry of its own: while the member changes
 * one, the others follow what is on file.
 */
export function toFields({ enderecos, ...personal }: ValoresCadastro) {
  const byId = enderecos.map(({ id }) => ADDRESS + String(id).replace(/\W/g, ''));
  const areApart = new Set(byId).size === byId.length && !byId.includes(ADDRESS);
  const names = areApart ? byId : byId.map((_, index) => ADDRESS + index);
  const addresses = Object.fromEntries(names.map((name, index) => [name, enderecos[index]]));
  return {
    names,
    initialState: { ...personal, ...addresses } as Values,
    // Their order may have changed, and nothing tells which is which.
    together: areApart ? [] : names,
  };
}

/** The way back, in the order that the register knows. */
export function fromFields({ desbloqueioCartao, ...fields }: Values) {
  const isAddress = ([name]: [string, unknown]) => name.startsWith(ADDRESS);
  const entries = Object.entries(fields);
  return {
    desbloqueioCartao,
    enderecos: entries.filter(isAddress).map(([, address]) => address),
    ...Object.fromEntries(entries.filter((entry) => !isAddress(entry))),
  } as ValoresCadastro;
}

/** Values made of a record, over what it has become since: only what was changed in them stays. */
export function renewValues(values: ValoresCadastro, from: DadosCadastro, now: DadosCadastro) {
  const { initialState, together } = toFields(createInitialState(from));
  const changes = changesOf(toFields(values).initialState, initialState, [together]);
  return fromFields({ ...toFields(createInitialState(now)).initialState, ...changes });
}
