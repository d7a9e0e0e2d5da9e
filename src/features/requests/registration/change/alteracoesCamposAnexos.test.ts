import { createInitialState } from '../values';
import { alteracoesCamposAnexos } from './alteracoesCamposAnexos';

const home = {
  id: 7,
  cep: '29101-111',
  endereco: 'Rua das Flores',
  numero: '10',
  complemento: null,
  telefone: '2733334444',
};
const item = {
  nome: 'José Lima',
  nascimento: '19850201',
  nomeMae: null,
  cpf: '123.456.789-09',
  celular: '(11) 98765-4321',
  enderecos: [home],
  camposAnexos: ['endereco', 'nome', 'nascimento', 'nomeMae', 'cpf', 'celular'].map((campo) => ({
    campo,
    documento: campo,
  })),
};
const untouched = createInitialState(item);
const [address] = untouched.enderecos;

it.each([
  ['nothing', {}, []],
  ['letter case and outer blanks', { nome: ' JOSÉ LIMA ' }, []],
  ['an accent', { nome: 'JOSE LIMA' }, ['nome']],
  ['a day', { nascimento: '1985-02-02' }, ['nascimento']],
  ['a number', { celular: '11987654320' }, ['celular']],
  ['a street', { enderecos: [{ ...address, endereco: 'RUA B' }] }, ['endereco']],
  ['a landline', { enderecos: [{ ...address, telefone: '2733335555' }] }, []],
  ['an address that the record lacks', { enderecos: [{ ...address, id: 8, cep: '1' }] }, []],
  ['two details', { cpf: '1', nomeMae: 'ANA' }, ['nomeMae', 'cpf']],
])('after a change of %s, asks to prove %j', (_, changed, campos) => {
  const found = alteracoesCamposAnexos(item, { ...untouched, ...changed } as typeof untouched);
  expect(found.map(({ campo }) => campo)).toEqual(campos);
});

it.each([
  ['', []],
  ['RUA B', ['endereco']],
])('asks to prove a new street "%s" also of the second address without an id', (street, campos) => {
  const enderecos = [home, { ...home, endereco: 'RUA A' }].map(({ id, ...rest }) => rest);
  const record = { enderecos, camposAnexos: [{ campo: 'endereco' }] };
  const values = createInitialState(record);
  const [, second] = values.enderecos;
  if (street && second) second.endereco = street;
  expect(alteracoesCamposAnexos(record, values).map(({ campo }) => campo)).toEqual(campos);
});
