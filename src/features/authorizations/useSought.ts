import { useState } from 'react';
import { type Loaded, useLoad } from '@/core/hooks';
import { type Failure, isLasting, type Outcome, quietly, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';

/** Whether a card has what is meant. */
type Look<Meant, Found> = (cartao: Cartao, meant: Meant) => Promise<Outcome<Maybe<Found>>>;

/** Without `found` no card has it, or the member has gone their own way. */
type Answer<Found> = { found?: Found };

/** A card that can't be asked may be the one. One that will always be refused is none to wait for. */
const mayHaveIt = (answer: Outcome): answer is Failure => !answer.ok && !isLasting(answer.error);

const askCards = <Meant, Found>(look: Look<Meant, Found>, meant: Meant) =>
  new Promise<Outcome<Answer<Found>>>((resolve) => {
    async function ask(cartao: Cartao) {
      const answer = await look(cartao, meant);
      if (answer.ok && answer.data) resolve(success({ found: answer.data }));
      return answer;
    }
    const cartoes = getState().beneficiario.cartoes ?? [];
    void Promise.all(cartoes.map((each) => quietly(() => ask(each)))).then((answers) =>
      resolve(answers.find(mayHaveIt) ?? success({})),
    );
  });

interface Search<Meant, Found, Row> {
  look: Look<Meant, Found>;
  meant: Meant | undefined;
  /** The one that opens first. */
  list: Omit<Loaded<Row[]>, 'update'>;
  /** It has what is meant. */
  isHere: boolean;
  /** Runs while drawing, as the answer comes. */
  onFound?: (found: Found) => void;
}

/**
 * A notification names a request or an authorization alone, and any card of the family may have that.
 * Where the list that opens first doesn't, the cards are asked, unless the member goes their own way
 * meanwhile: `letGo`. Until then that list stays back, also when the search fails: it would pass for
 * what the member came for.
 */
export function useSought<Meant, Found, Row>(search: Search<Meant, Found, Row>) {
  const { look, meant, list, isHere, onFound } = search;
  const [answer, settle] = useState<Answer<Found>>();
  const isSought = meant !== undefined && list.data !== undefined && !isHere && !answer;
  const asked = useLoad((what: Meant) => askCards(look, what), isSought && [meant]);
  const latest = isHere ? {} : asked.data;
  if (!answer && latest) {
    settle(latest);
    if (latest.found) onFound?.(latest.found);
  }

  return {
    answer: answer ?? latest,
    list: isSought && !latest ? { ...asked, data: undefined } : list,
    letGo: () => settle(answer ?? {}),
  };
}
