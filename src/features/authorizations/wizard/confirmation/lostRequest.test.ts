import type { Solicitacao } from '../../records';
import { awaitsPhotosOf } from './lostRequest';

const SENT = {
  cartao: { numero: '01000000000123458', nome: 'MARINA' },
  solicitante: { conselho: 'CRM', conselhoNumero: '12345', conselhoUf: 'PR', nome: 'ANA LIMA' },
  automatizado: false,
};

const OURS = {
  id: 9,
  fotos: [],
  nomeBeneficiario: 'MARINA',
  conselhoSolicitante: 'CRM',
  codigoSolicitante: '12345',
  ufSolicitante: 'PR',
};

it.each<[string, Solicitacao, boolean?]>([
  ['our own', {}, true],
  ["another patient's", { nomeBeneficiario: 'RUI' }],
  ["a namesake's", { cartaoBeneficiario: '01000000000678905' }],
  ['the same number in another council', { conselhoSolicitante: 'CRO' }],
  ['the same number in another state', { ufSolicitante: 'ES' }],
  ['one of the other flow', { automatizado: true }],
  ['one that has photos', { fotos: ['/guia.jpg'] }],
  ['one that was cancelled', { situacao: 'CANCELADA' }],
])('the search for a request whose answer was lost meets %s', (_, listed, isTaken = false) => {
  expect(awaitsPhotosOf(SENT)({ ...OURS, ...listed })).toBe(isTaken);
});
