import { groupItem, groupItems, setNotification } from '../items';
import type { ItemSolicitacao } from '../records';
import { filtrarSolicitacoes, opcoesFiltro } from '../releases/filter';
import { fluxoAlternativo, fluxoAutomatizado } from '../wizard/flow';
import { validarGuiaOCR } from '../wizard/photos/guidePhotos';
import {
  EXIBIR_CARTA_NEGATIVA,
  IS_AUTORIZADA,
  PERMITE_VISUALIZAR_PROCEDIMENTOS,
} from './autorizacao';
import { situacaoCores } from './cores';
import { getListSituacao } from './getListSituacao';

it('compares codes as texts, but colours a number too', () => {
  expect([IS_AUTORIZADA('7'), IS_AUTORIZADA(7 as never)]).toEqual([true, false]);
  expect(situacaoCores(7)).toMatchObject({ icon: 'check-outline' });
  expect(situacaoCores(null)).toBeUndefined();
});

it.each([
  ['3', null, null, true],
  ['7', true, 'carta.pdf', true],
  ['3', null, '', false],
  ['3', false, null, false],
  ['3', undefined, null, false],
  ['3', null, undefined, false],
  ['1', null, null, false],
])('code %p with the letter fields %p and %p offers one: %p', (situacao, on, pdf, offers) => {
  const autorizacao = { situacao, cartaNegativaHabilitada: on, cartaProcedimentoNegadoPdf: pdf };
  expect(EXIBIR_CARTA_NEGATIVA(autorizacao)).toBe(offers);
});

it.each([
  [undefined, false, '17'],
  ['ben_autorizacao_eventos_analise_negada', false, '1237'],
  ['ben_pendencia', false, '1457'],
  ['ben_pendencia', true, '17'],
])('with the right %p, pending ones left out: %p, procedures show for %s', (right, flag, codes) => {
  const shown = [...'1234567'].filter((situacao) =>
    PERMITE_VISUALIZAR_PROCEDIMENTOS({ situacao }, flag, ([code]) => code === right),
  );
  expect(shown.join('')).toBe(codes);
});

it("lays the cooperative's own words over the usual ones", () => {
  const situacaoAutorizacao = [
    { situacao: 3, situacaoDesc: null, textoAjuda: 'Ligue.' },
    { situacao: '9', situacaoDesc: 'Outra' },
  ];
  const list = getListSituacao({ codigo: '1', nome: 'Vale', situacaoAutorizacao }, true);
  expect(list.map(({ situacao }) => situacao)).toEqual(['1', '2', 3, '4', '6', '7']);
  expect(list[2]).toEqual({ situacao: 3, situacaoDesc: 'Negado', textoAjuda: 'Ligue.' });
});

describe('the situation filter', () => {
  const request = (situacao: string) => ({ solicitacao: { situacao, situacaoDesc: situacao } });
  const issued = (situacao: string, situacaoDesc: string) => ({
    ...request('PENDENTE'),
    autorizacao: { situacao, situacaoDesc },
  });
  const items: ItemSolicitacao[] = [
    request('EM_ANDAMENTO'),
    issued('2', 'Em análise'),
    issued('2', 'Em estudo'),
    request('PENDENTE_ENVIO_FOTO'),
    issued('5', 'Com pendência'),
    request('PENDENTE'),
    { solicitacao: { situacao: null } },
  ];
  const choices = (list: ItemSolicitacao[]) =>
    opcoesFiltro(list).map((option) => [
      option.label,
      filtrarSolicitacoes(list, option).map((item) => list.indexOf(item)),
    ]);

  it('offers each situation once, and requests under the code that means the same', () => {
    expect(choices(items)).toEqual([
      ['Todas as situações', [0, 1, 2, 3, 4, 5, 6]],
      ['Em análise', [0, 1, 2]],
      ['PENDENTE_ENVIO_FOTO', [3]],
      ['Com pendência', [4]],
      ['PENDENTE', [5]],
    ]);
    expect(choices([request('PENDENTE_ENVIO_FOTO'), issued('4', 'Pendente')]).slice(1)).toEqual([
      ['Pendente', [0, 1]],
    ]);
  });
});

describe('the entries of a list', () => {
  const at = (day: number, hour: number) => ({
    solicitacao: { id: day * 100 + hour, tsSituacao: new Date(2027, 2, day, hour).toISOString() },
  });

  it('begin a day by the local clock, and none without a date', () => {
    const items = [at(10, 23), { autorizacao: { dataSolicitacao: '10/03/2027' } }, {}, at(9, 23)];
    const rows = groupItems(items, []);
    expect(rows.map(({ showDate }) => Boolean(showDate))).toEqual([true, false, false, true]);
    expect(rows[2]?.date).toBeUndefined();
  });

  it("take the authorization's word first, and the patient from the cards", () => {
    const solicitacao = { id: 4, autorizacao: '1', nomeBeneficiario: 'R', nomeSolicitante: 'ANA' };
    const item = { solicitacao, autorizacao: { autorizacao: '2', numeroCartao: '77' } };
    expect(groupItem(item, [{ numero: '77', nome: 'RUI', nomeSocial: 'RUTH' }])).toMatchObject({
      numeroAutorizacao: '2',
      numeroProtocolo: 4,
      nomeBeneficiario: 'Ruth',
      solicitante: { nome: 'ANA' },
    });
    expect(groupItem(item, []).nomeBeneficiario).toBe('R');
  });

  it('are marked only by a notification that means one of them', () => {
    const items = [at(1, 1), at(2, 2)];
    const marked = setNotification(items, { solicitacao: '202' });
    expect(marked.map(({ refresh }) => refresh)).toEqual([false, true]);
    expect(setNotification(items, { solicitacao: '9' })).toBe(items);
  });
});

it.each([
  [true, true, false],
  [null, true, true],
  [false, false, false],
  [undefined, false, false],
])('a type with %p is automated: %p, and also by photo: %p', (automatizado, ...flows) => {
  const tipo = { id: 1, automatizado };
  expect([fluxoAutomatizado(tipo), fluxoAlternativo(tipo)]).toEqual(flows);
});

it.each([
  ['ben_solicitacao_liberacao_remover_fotos_invalidas', true, [false, true, true]],
  ['ben_solicitacao_liberacao_foto_leitura_ocr', true, [false, false, true]],
  ['ben_solicitacao_liberacao_foto_leitura_ocr', false, [true, true, true]],
])('with %s %p, photos with nothing, text and procedures are valid: %j', (nome, ativado, valid) => {
  const readings = [{}, { texto: 'GUIA' }, { texto: 'GUIA', procedimentos: [{ codigo: '1' }] }];
  const judged = readings.map(validarGuiaOCR([{ nome, ativado }]));
  expect(judged.map(({ arquivoValido }) => arquivoValido)).toEqual(valid);
});
