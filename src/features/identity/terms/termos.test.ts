import { subTitulo, type TermoConsentimento } from './termos';

it.each([
  ['2024-03-05', 'Aceitado em 05 de mar. de 2024'],
  // In no time zone that the app knows of.
  ['2024-03-05T01:00:00Z', 'Aceitado em 05 de mar. de 2024'],
  [new Date(2024, 2, 5, 23).getTime(), 'Aceitado em 05 de mar. de 2024'],
  ['ontem', 'Aceitado'],
  [null, 'Aceitado'],
])('says when a term was answered: %s', (tsCriacao, text) => {
  const termo = { idTermoConsentimento: 1, tipo: 'OUTROS', status: 'CONSENTIDO', tsCriacao };
  expect(subTitulo(termo as TermoConsentimento)).toBe(text);
});
