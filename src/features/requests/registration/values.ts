import { dateUsToDate, digitsOf, toDia } from '@/core/format';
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

/** What the form starts with. Nothing goes back to the back end that its record has no key for. */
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
