import { respostaDe, shownPerguntas, valoresDe } from './answers';
import type { Pergunta, RespostaSalva } from './records';

const alternatives = (...ids: number[]) => ids.map((id) => ({ id, texto: `Opção ${id}` }));

const outro = (opcaoOutroTipo: number) => ({ possuiOpcaoOutro: true, opcaoOutroTipo });

const choice: Pergunta = {
  id: 1,
  tipoResposta: 'ESCOLHA',
  listAlternativas: alternatives(7, 8),
};
const several: Pergunta = {
  id: 1,
  tipoResposta: 'MULTIPLA_ESCOLHA',
  listAlternativas: alternatives(12, 3),
};
const number: Pergunta = { id: 1, tipoResposta: 'NUMERO' };
const day: Pergunta = { id: 1, tipoResposta: 'DATA', formatoData: 'MES_ANO' };

it.each([
  ['an alternative', choice, { resposta: 7 }, 7],
  ['one with a text beside it', { ...choice, ...outro(0) }, { resposta: 7, outro: 'a' }, [7, 'a']],
  ['one without that text', { ...choice, ...outro(0) }, { resposta: 7, outro: '' }, 7],
  ['a text in its place', { ...choice, ...outro(1) }, { resposta: 'outro', outro: 'a' }, 'a'],
  ['that choice without a text', { ...choice, ...outro(1) }, { resposta: 'outro' }, 'outro'],
  ['a text given up again', { ...choice, ...outro(1) }, { resposta: 8, outro: 'a' }, 8],
  ['a number', number, { resposta: '12,5' }, '12.5'],
  ['a number with its comma alone', number, { resposta: '12,' }, '12'],
  ['a day', day, { resposta: '2026-03-12' }, '12/03/2026'],
])('sends %s', (_, pergunta, valores, resposta) => {
  expect(respostaDe(pergunta, valores)).toEqual({ idPergunta: 1, resposta });
});

it.each([
  ['1,5', '1.5'],
  ['dor, febre', 'dor, febre'],
])('sends several alternatives with %s in both shapes', (text, respostaOutros) => {
  const valores = { 12: true, 3: true, outroCheck: true, outro: text };
  const pergunta = { ...several, ...outro(1) };
  expect(respostaDe(pergunta, valores)).toEqual({
    idPergunta: 1,
    resposta: ['3', '12'],
    respostaOutros,
  });
  expect(respostaDe(pergunta, valores, true)).toEqual({ idPergunta: 1, resposta: [3, 12, text] });
  const unticked = { ...valores, outroCheck: false };
  expect(respostaDe(pergunta, unticked, true)).toEqual({ idPergunta: 1, resposta: [3, 12] });
});

const alternative = (id: number): RespostaSalva => ({ idPergunta: 1, idPerguntaAlternativa: id });
const text = (resposta: string): RespostaSalva => ({ idPergunta: 1, resposta });

it.each([
  ['an alternative', choice, [alternative(8)], 8],
  ['one with a text', { ...choice, ...outro(0) }, [alternative(8), text('a')], [8, 'a']],
  ['a text alone', { ...choice, ...outro(1) }, [text('a')], 'a'],
  ['a text without alternatives', { ...several, ...outro(1) }, [text('a')], ['a']],
  ['several with a text', { ...several, ...outro(0) }, [alternative(12), text('a')], [12, 'a']],
  ['a number', number, [text('12.5')], '12.5'],
  ['a day', day, [text('12/03/2026')], '12/03/2026'],
  ['a month', day, [text('03/2026')], '01/03/2026'],
])('sends %s again as it was kept', (_, pergunta, rows, resposta) => {
  expect(respostaDe(pergunta, valoresDe(pergunta, rows), true)).toEqual({
    idPergunta: 1,
    resposta,
  });
});

it('leaves out what no answer leads to any more', () => {
  const shownBy = (idPergunta: number, idPerguntaVinculada: number): Pergunta => ({
    id: idPergunta,
    listAlternativasVinculadas: [{ idPergunta, idPerguntaVinculada, idPerguntaAlternativa: 5 }],
  });
  const perguntas = [{ id: 1 }, shownBy(2, 1), shownBy(3, 2), { id: 4 }];
  const shown = (first: unknown) =>
    shownPerguntas(perguntas, [
      { idPergunta: 1, resposta: first as number },
      { idPergunta: 2, resposta: 5 },
    ]).map(({ id }) => id);

  expect(shown(5)).toEqual([1, 2, 3, 4]);
  expect(shown([9, 5])).toEqual([1, 2, 3, 4]);
  // The answer to the second question still stands, but nobody sees that question.
  expect(shown(6)).toEqual([1, 4]);
  expect(shown(['5'])).toEqual([1, 4]);
});
