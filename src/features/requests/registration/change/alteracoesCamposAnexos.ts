import { digitsOf } from '@/core/format';
import type { DadosCadastro, EnderecoCadastro } from '../records';
import type { ValoresCadastro } from '../values';

/** The form keeps digits alone of what the record writes with signs between them. */
const NUMBERS = ['nascimento', 'cpf', 'pis', 'celular', 'cep'];

const compared = (key: string, value: unknown) =>
  NUMBERS.includes(key)
    ? digitsOf(value)
    : String(value ?? '')
        .trim()
        .toUpperCase();

const differIn = (key: string, one: object, other: object) =>
  compared(key, one[key as never]) !== compared(key, other[key as never]);

const ADDRESS_KEYS = [
  ...['cep', 'endereco', 'numero', 'complemento', 'bairro'],
  ...['codigoIbge', 'municipio', 'estado'],
];

const hasMoved = (stored: EnderecoCadastro[], { enderecos }: ValoresCadastro) =>
  enderecos.some((address, place) => {
    // Those without an id are told apart by their order alone.
    const former = address.id === '' ? stored[place] : stored.find(({ id }) => id === address.id);
    return former && ADDRESS_KEYS.some((key) => differIn(key, former, address));
  });

/** Which of the details that have to be proved were changed. */
export const alteracoesCamposAnexos = (item: DadosCadastro, values: ValoresCadastro) =>
  (item.camposAnexos ?? []).filter(({ campo }) =>
    campo === 'endereco' ? hasMoved(item.enderecos ?? [], values) : differIn(campo, item, values),
  );
