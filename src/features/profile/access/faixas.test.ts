import { agrupoPorData, gruposOf } from './faixas';

it.each([
  ['16/03/2009', 'MENOR'],
  ['15/03/2009', 'ENTRE'],
  ['16/03/1962', 'ENTRE'],
  ['15/03/1962', 'MAIOR'],
  ['2015-03-15', 'ENTRE'],
  [null, 'ENTRE'],
])('born %s is %s on 15/03/2027', (nascimento, faixa) => {
  expect(agrupoPorData(nascimento, new Date(2027, 2, 15, 0, 5))).toBe(faixa);
});

const aged = (age: number) => ({
  numero: String(age),
  nascimento: `01/01/${new Date().getFullYear() - age}`,
});

const MINORS = ['Beneficiário menor 18 anos', '9'];
const ADULTS = 'Beneficiário acima de 18 anos';

it.each([
  [false, false, [MINORS, [ADULTS, '50', '30', '80']]],
  [true, true, [MINORS, [ADULTS, '50', '30', '80']]],
  [
    true,
    null,
    [MINORS, ['Beneficiário entre 18 e 64 anos', '50', '30'], ['Beneficiário maior 64 anos', '80']],
  ],
])('groups the family where adults are hidden: %s, and the old: %s', (adults, old, expected) => {
  const grupos = gruposOf({
    permissoes: [80, 50, 9, 30].map(aged),
    configSingularPermissoes: {
      naoVisualizaCartoesBeneficiariosEntre18A64: adults,
      naoVisualizaCartoesBeneficiariosMaiores64: old,
    },
  });
  expect(grupos.map(({ titulo, cartoes }) => [titulo, ...cartoes.map((c) => c.numero)])).toEqual(
    expected,
  );
});

it('has no title for a band without anybody', () => {
  expect(gruposOf({ permissoes: [aged(80)] }).map(({ titulo }) => titulo)).toEqual([ADULTS]);
});
