/*
 * Turns the questions of a rating into form fields, and the form's values back into the answers to
 * send. Both ways go through `fieldOf`, so question 5 is written and read under `idPergunta_5`; a
 * name built elsewhere would lose its answer.
 */
import type { Values } from '@/forms/engine/values';
import type { Campo } from '@/forms/Form';
import type { Avaliacao, PerguntaAvaliacao } from '../services';

const fieldOf = (idPergunta: number) => `idPergunta_${idPergunta}`;

function campoOf(pergunta: PerguntaAvaliacao, position: number, compact: boolean): Campo {
  const { idPergunta, titulo, tipo, alternativas } = pergunta;
  const field = { name: fieldOf(idPergunta), required: true };
  const label = `${position}. ${titulo ?? ''}`;

  if (tipo === 'MULTIPLA') {
    // The alternative's id is the value, so it is what arrives as `resposta`. Null alternatives
    // give a choice without options.
    const options = (alternativas ?? []).map(({ idAlternativa, alternativa }, key) => ({
      key,
      value: idAlternativa,
      label: alternativa ?? '',
    }));
    return compact
      ? { type: 'radio-capsule', field, props: { label, options } }
      : { type: 'radio', field, props: { label, options, highlight: true } };
  }
  // A missing `tipo` also ends here with five stars. Only the ten stars shrink in a card.
  const stars = tipo === 'NOTA' ? { ratingCount: 10, small: compact } : { ratingCount: 5 };
  return { type: 'rating', field, props: { label, ...stars } };
}

/** A field for each question, then the comment. */
export const createForm = (perguntas: PerguntaAvaliacao[], compact: boolean): Campo[] => [
  ...perguntas.map((pergunta, index) => campoOf(pergunta, index + 1, compact)),
  {
    type: 'textarea',
    field: 'comentario',
    props: { label: 'Deixe seu comentário', numberOfLines: 3 },
  },
];

/** What the values of that form say. */
export const avaliacaoOf = (perguntas: PerguntaAvaliacao[], values: Values): Avaliacao => ({
  respostas: perguntas.map(({ idPergunta }) => ({
    idPergunta: Number(idPergunta),
    resposta: values[fieldOf(idPergunta)],
  })),
  comentario: values.comentario,
});
