import { useState } from 'react';
import type { Maybe } from '@/core/maybe';
import { inOrder, respostaDe, shownPerguntas, type ValoresPergunta, valoresDe } from './answers';
import type { Pergunta, RespostaPergunta, RespostaSalva } from './records';

/** The way through the questions: which one is in view, and what was answered so far. */
export function useSteps(
  perguntas: Maybe<Pergunta[]>,
  respostas: Maybe<RespostaSalva[]>,
  asOneList: boolean,
) {
  const [id, setId] = useState<number>();
  const [given, setGiven] = useState<RespostaPergunta[]>([]);
  /** Of each page that was changed or answered, for the way back to it. */
  const [entered, setEntered] = useState<Record<number, ValoresPergunta>>({});

  const all = inOrder(perguntas);
  const shown = shownPerguntas(all, given);
  const pergunta = shown.find((each) => each.id === id) ?? shown[0];
  const previous = pergunta && shown[shown.indexOf(pergunta) - 1];

  const keep = (valores: ValoresPergunta) =>
    pergunta && setEntered((before) => ({ ...before, [pergunta.id]: valores }));

  return {
    pergunta,
    /** Among all, also those that no answer leads to. */
    index: pergunta ? all.indexOf(pergunta) : 0,
    count: all.length,
    valores:
      pergunta &&
      (entered[pergunta.id] ??
        valoresDe(
          pergunta,
          respostas?.filter(({ idPergunta }) => idPergunta === pergunta.id) ?? [],
        )),
    isBegun: Object.keys(entered).length > 0,
    keep,
    /** Takes an answer and goes on. After the last one it gives all that count. */
    answer(valores: ValoresPergunta) {
      if (!pergunta) return;
      const resposta = respostaDe(pergunta, valores, asOneList);
      const isAgain = given.some(({ idPergunta }) => idPergunta === pergunta.id);
      const answers = isAgain
        ? given.map((each) => (each.idPergunta === pergunta.id ? resposta : each))
        : [...given, resposta];
      setGiven(answers);
      keep(valores);

      const now = shownPerguntas(all, answers);
      const next = now[now.indexOf(pergunta) + 1];
      if (!next || pergunta.encerraFluxoQuestionario)
        return answers.filter(({ idPergunta }) => now.some((each) => each.id === idPergunta));
      setId(next.id);
    },
    /** The question in view counts as unanswered again. */
    takeBack: () => setGiven(given.filter(({ idPergunta }) => idPergunta !== pergunta?.id)),
    goBack: previous && (() => setId(previous.id)),
  };
}
