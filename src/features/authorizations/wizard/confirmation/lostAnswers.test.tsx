import { View } from 'react-native';
import { success } from '@/core/http';
import { backend, renderApp } from '@/testing';
import { watchSolicitacao } from './lostAnswers';
import type { NovaSolicitacao } from './requestBody';

const SENT = {
  cartao: { numero: '01000000000123458', nome: 'MARINA' },
  solicitante: { conselho: 'CRM', conselhoNumero: '12345', conselhoUf: 'PR', nome: 'ANA LIMA' },
  contato: { celular: '41999990001' },
  automatizado: false,
} as NovaSolicitacao;

const OURS = {
  id: 9,
  fotos: [],
  nomeBeneficiario: 'MARINA',
  conselhoSolicitante: 'CRM',
  codigoSolicitante: '12345',
  ufSolicitante: 'PR',
};

const OLDER = { ...OURS, id: 8 };

/** Without rows, the list fails. */
function listing(rows?: object[]) {
  const script = rows ? { body: rows.map((solicitacao) => ({ solicitacao })) } : { drop: true };
  backend.answer({ method: 'GET', path: '/autorizacao/app/v3/solicitacoes/pesquisar', ...script });
}

it.each<[string, object[] | undefined, object[], { id: number }?]>([
  ['the new one beside its older twin', [OLDER], [OLDER, OURS], { id: 9 }],
  ['no older one that has just moved on', [OLDER], [{ ...OLDER, tsSituacao: '2099-01-01T00:00Z' }]],
  ['none without knowing what was there', undefined, [OURS]],
  ['neither of two new ones', [], [OLDER, OURS]],
  ["not another patient's", [], [{ ...OURS, nomeBeneficiario: 'RUI' }]],
  ["not a namesake's", [], [{ ...OURS, cartaoBeneficiario: '01000000000678905' }]],
  ['not one from another phone', [], [{ ...OURS, celularUsuario: '41988880002' }]],
  ['not the same number in another council', [], [{ ...OURS, conselhoSolicitante: 'CRO' }]],
  ['not the same number in another state', [], [{ ...OURS, ufSolicitante: 'ES' }]],
  ['none of the other flow', [], [{ ...OURS, automatizado: true }]],
  ['none that has photos', [], [{ ...OURS, fotos: ['/guia.jpg'] }]],
  ['none that was cancelled', [], [{ ...OURS, situacao: 'CANCELADA' }]],
])('the search for a request whose answer was lost takes %s', async (...row) => {
  const [, before, after, found] = row;
  await renderApp(<View />, { as: 'marina' });
  listing(before);
  const find = await watchSolicitacao(SENT);
  listing(after);
  expect(await find()).toEqual(success(found));
});
