/*
 * Checks by tables, without drawing a screen, which tag a notice gets, what may be done with it
 * and which fields its questions become.
 */
import { actionsOf } from './notificacao';
import { createForm } from './rating/createForm';
import { tagOf } from './Status';

// An open action alone does not make a notice "Pendente": with `situacao` 9 there is no label even
// though `confirmar` is true.
it.each([
  [{ situacao: 0, confirmar: true }, 'Pendente'],
  [{ situacao: null, avaliar: true }, 'Pendente'],
  [{ situacao: 3, avaliar: true }, 'Pendente'],
  [{ situacao: 4 }, undefined],
  [{ situacao: 0, avaliado: true }, undefined],
  [{ situacao: 1 }, 'Reconhecido'],
  [{ situacao: 2 }, 'Não Reconhecido'],
  [{ situacao: 2, avaliado: true }, 'Avaliado'],
  [{ situacao: 9, confirmar: true }, undefined],
])('tags %j as %s', (fields, label) => {
  expect(tagOf({ idEvento: 1, ...fields })?.label).toBe(label);
});

// Expected is `[mayRecognise, mayRate]`. Lacking the right takes away only the rating, while
// `situacao` 2 or an earlier rating closes both.
it.each([
  [{ situacao: 0 }, true, [true, true]],
  [{ situacao: 0 }, false, [true, false]],
  [{ situacao: null }, true, [true, true]],
  [{ situacao: 1 }, true, [false, true]],
  [{ situacao: 3 }, true, [false, true]],
  [{ situacao: 1, avaliado: true }, true, [false, false]],
  [{ situacao: 2 }, true, [false, false]],
])('lets %j be recognised and rated, with the right to rate %s: %j', (fields, right, expected) => {
  // Both flags are on for each row, so a false can come only from the row's fields or the right.
  const may = actionsOf({ idEvento: 1, confirmar: true, avaliar: true, ...fields }, right);
  expect([may.mayRecognise, may.mayRate]).toEqual(expected);
});

it.each([
  [false, 'radio'],
  [true, 'radio-capsule'],
])('numbers the questions and gives each kind its input (compact: %s)', (compact, choice) => {
  const kinds = ['NOTA', 'MULTIPLA', 'OUTRA'];
  // Ids start at 7 so that the labels 1 to 3 can only come from the position.
  const questions = kinds.map((tipo, index) => ({ idPergunta: 7 + index, titulo: tipo, tipo }));

  expect(createForm(questions, compact)).toMatchObject([
    { type: 'rating', props: { label: '1. NOTA', ratingCount: 10, small: compact } },
    { type: choice, props: { label: '2. MULTIPLA', options: [] } },
    { type: 'rating', props: { label: '3. OUTRA', ratingCount: 5 } },
    { field: 'comentario' },
  ]);
});
