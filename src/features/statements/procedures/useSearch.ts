import { useEffect, useState } from 'react';
import { plainCode } from '@/core/format';
import type { Outcome } from '@/core/http';
import { clock } from '@/platform/clock';
import { getProcedimento, getProcedimentoDescricao, type Procedimento } from './services';

const PAUSE = 250;
const CODE_LENGTH = 8;
const LEAST_LETTERS = 5;

const soughtIn = (text: string) => plainCode(text).trim();

/** What begins like a code must be as long as one. */
export function isValidSearch(text: string, allowSearchDescription: boolean) {
  const sought = soughtIn(text);
  const isWords = allowSearchDescription && !/^[-+]?\d/.test(sought);
  return sought.length >= (isWords ? LEAST_LETTERS : CODE_LENGTH);
}

const isCode = (text: string) => /^\d+$/.test(text);

interface Question {
  text: string;
}

/** Searches when the typing pauses. Each change ends the search before it, waiting or on its way. */
export function useSearch(cartao: string, allowSearchDescription: boolean) {
  const [question, ask] = useState<Question>({ text: '' });
  const [answer, setAnswer] = useState<{ to: Question; outcome: Outcome<Procedimento[]> }>();
  const { text } = question;
  const isValid = isValidSearch(text, allowSearchDescription);

  useEffect(() => {
    if (!isValid) return;
    const sought = soughtIn(question.text);
    const lookUp =
      allowSearchDescription && !isCode(sought) ? getProcedimentoDescricao : getProcedimento;
    const call = new AbortController();
    const stopWaiting = clock.after(PAUSE, async () => {
      const outcome = await lookUp(cartao, sought, call.signal);
      if (!call.signal.aborted) setAnswer({ to: question, outcome });
    });
    return () => {
      stopWaiting();
      call.abort();
    };
  }, [question, isValid, cartao, allowSearchDescription]);

  const outcome = answer?.to === question ? answer.outcome : undefined;
  return {
    text,
    isValid,
    isSearching: isValid && !outcome,
    found: outcome?.ok ? outcome.data : [],
    type: (typed: string) => ask({ text: typed }),
    /** It may have been the signal, and the text is right as it stands. */
    retry: () => outcome?.ok === false && ask({ text }),
  };
}
