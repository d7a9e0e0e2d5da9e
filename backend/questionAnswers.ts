/** One row of an answer: a chosen alternative, or a text. */
export interface AnswerRow {
  idPergunta: number;
  idPerguntaAlternativa?: number;
  resposta?: string;
}

/** What the app sends for one question: an alternative, a text, or a list of both. */
export interface SentAnswer {
  idPergunta: number;
  resposta?: unknown;
  respostaOutros?: unknown;
}

interface Question {
  id: number;
  listAlternativas?: { id: number }[];
}

/** The answers to a questionnaire as they are kept: a row for each alternative, the text last. */
export const answerRows = (questions: Question[], sent: SentAnswer[]): AnswerRow[] =>
  sent.flatMap(({ idPergunta, resposta, respostaOutros }) => {
    const question = questions.find(({ id }) => id === idPergunta);
    return [resposta, respostaOutros]
      .flat()
      .filter((value) => value !== undefined && value !== null)
      .map((value) => {
        const chosen = question?.listAlternativas?.find(({ id }) => id === Number(value));
        return chosen
          ? { idPergunta, idPerguntaAlternativa: chosen.id }
          : { idPergunta, resposta: String(value) };
      });
  });
