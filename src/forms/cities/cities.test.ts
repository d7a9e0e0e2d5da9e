import { createStore } from '@/app/store';
import type { Beneficiario } from '@/core/member';
import { beneficiario } from '@/core/slices';
import { dispatch } from '@/core/store';
import { cidades } from './cidades';
import { getFiltroRede } from './filtroRede';
import { searchCities } from './searchCities';

const member: Beneficiario = {
  usuario: { id: 1, nome: 'Ana', email: '', cpf: '', cartao: '1' },
  cartoes: [
    { numero: '1', nome: 'Ana' },
    { numero: '2', nome: 'Rui', cidades: ['4115200'] },
  ],
  singular: {
    codigo: '0034',
    nome: 'Corvia Curitiba',
    uf: 'PR',
    cidades: [{ codigoIbge: '4106902' as never }],
    redes: [{ nome: 'RA01', abrangencia: ['SC', 'PR'] }],
  },
};

beforeEach(() => {
  createStore([]);
  dispatch(beneficiario(member));
});

const names = (list: { nome: string; uf: string }[]) => list.map(({ nome, uf }) => `${nome} ${uf}`);

it('holds the whole country in order', () => {
  expect(cidades).toHaveLength(5571);
  expect(cidades[0]).toEqual({ id: 1, ibge: 1200013, nome: 'Acrelândia', uf: 'AC' });
  expect(cidades.at(-1)).toMatchObject({ id: 5571, uf: 'TO' });
  expect(cidades.filter(({ uf }) => uf === 'DF')).toMatchObject([
    { ibge: 5300108, nome: 'Brasília' },
  ]);
});

it('finds cities of every state by the beginning of their names', () => {
  expect(names(searchCities('  BOM jesus do S'))).toEqual(['Bom Jesus do Sul PR']);
  expect(names(searchCities('Bom Jesus')).slice(0, 3)).toEqual([
    'Bom Jesus PB',
    'Bom Jesus PI',
    'Bom Jesus RN',
  ]);
  expect(names(searchCities('Santa Bárbara d’Oe'))).toEqual(["Santa Bárbara d'Oeste SP"]);
  expect(names(searchCities('Santana do L'))).toEqual(["Sant'Ana do Livramento RS"]);
  for (const text of ['Vitória - ES', 'vitoria, e'])
    expect(names(searchCities(text))).toEqual(['Vitória ES']);
  expect(searchCities('azeitao')).toEqual([]);
  const own = searchCities(' ');
  expect(own).toHaveLength(399);
  expect(names(own).slice(0, 2)).toEqual(['Abatiá PR', 'Adrianópolis PR']);
});

test.each([
  ['NA01', undefined, ['Curitiba PR', 'Maringá PR', 'Joinville SC', 'Santos SP']],
  ['RB01', undefined, ['Curitiba PR']],
  ['MU01', '2', ['Maringá PR']],
  ['ES01', undefined, ['Curitiba PR', 'Maringá PR']],
  ['RA01', undefined, ['Curitiba PR', 'Maringá PR', 'Joinville SC']],
  ['RA02', undefined, ['Curitiba PR', 'Maringá PR', 'Joinville SC', 'Santos SP']],
])('the network %s of card %s covers %p', (plano, cartao, expected) => {
  const filter = getFiltroRede(plano, cartao) ?? (() => true);
  const found = ['Curitiba', 'Maringá', 'Joinville', 'Santos'].flatMap((nome) =>
    cidades.filter((cidade) => cidade.nome === nome && filter(cidade)),
  );
  expect(names(found)).toEqual(expected);
});
