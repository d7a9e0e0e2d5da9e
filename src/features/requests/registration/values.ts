import { dateUsToDate, digitsOf, toDia } from '@/core/format';
import { success } from '@/core/http';
import { changesOf } from '@/forms/engine/changes';
import type { Values } from '@/forms/engine/values';
import { refusal } from './orTell';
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
  telefone: address.telefone ?? '',
  ...(digitsOf(address.celular) ? { celular: address.celular } : {}),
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
    celular: item.celular ?? '',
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

/** The form's entry for a phone of an address. */
export const phoneEntry = (address: string, phone: 'telefone' | 'celular') => `${address} ${phone}`;

/** The address that an entry belongs to. */
const addressOf = (entry: string) => /^endereco \w*/.exec(entry)?.[0];

const entriesOf = (name: string, { telefone, celular, ...address }: ValoresEndereco): Values => ({
  [name]: address,
  [phoneEntry(name, 'telefone')]: telefone,
  ...(celular !== undefined && { [phoneEntry(name, 'celular')]: celular }),
});

/**
 * The values as fields of a form, where each address and each of its phones is an entry of its own:
 * while the member changes one, the others follow what is on file.
 */
export function toFields({ enderecos, ...personal }: ValoresCadastro) {
  const byId = enderecos.map(({ id }) => ADDRESS + String(id).replace(/\W/g, ''));
  const areApart = new Set(byId).size === byId.length && !byId.includes(ADDRESS);
  const names = areApart ? byId : byId.map((_, index) => ADDRESS + index);
  const addresses: Values = Object.assign(
    {},
    ...enderecos.map((address, index) => entriesOf(names[index] ?? '', address)),
  );
  return {
    names,
    initialState: { ...personal, ...addresses } as Values,
    // Their order may have changed, and nothing tells which is which.
    together: areApart ? [] : Object.keys(addresses),
  };
}

/** The way back, in the order that the register knows. Phones are handed over as digits. */
function fromFields({ desbloqueioCartao, ...fields }: Values) {
  const address = (name: string) => {
    const celular = fields[phoneEntry(name, 'celular')];
    return {
      ...fields[name],
      telefone: digitsOf(fields[phoneEntry(name, 'telefone')]),
      ...(celular !== undefined && { celular: digitsOf(celular) }),
    };
  };
  const entries = Object.entries(fields);
  return {
    desbloqueioCartao,
    enderecos: entries.filter(([name]) => addressOf(name) === name).map(([name]) => address(name)),
    ...Object.fromEntries(entries.filter(([name]) => !addressOf(name))),
    ...('celular' in fields && { celular: digitsOf(fields.celular) }),
  } as ValoresCadastro;
}

/** Only what belongs to the addresses of these names, and to none that was removed meanwhile. */
export const withAddresses = (names: string[], fields: Values): Values =>
  Object.fromEntries(
    Object.entries(fields).filter(([entry]) => {
      const address = addressOf(entry);
      return !address || names.includes(address);
    }),
  );

/** What the fields of a form say, unless the member has changed an address that is gone. */
export function valuesFrom(fields: Values, names: string[]) {
  const present = withAddresses(names, fields);
  return Object.keys(present).length === Object.keys(fields).length
    ? success(fromFields(fields))
    : refusal(
        'Um endereço que você alterou não está mais no cadastro. Confira os dados antes de enviar.',
      );
}

/** The fields of what a form hands over where nothing was changed. */
const letStand = (item: DadosCadastro) =>
  toFields(fromFields(toFields(createInitialState(item)).initialState));

/** Values made of a record, over what it has become since: only what was changed in them stays. */
export function renewValues(values: ValoresCadastro, from: DadosCadastro, now: DadosCadastro) {
  const { initialState, together } = letStand(from);
  const changes = changesOf(toFields(values).initialState, initialState, [together]);
  const today = letStand(now);
  return valuesFrom({ ...today.initialState, ...changes }, today.names);
}
