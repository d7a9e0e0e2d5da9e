import { type ReactNode, useState } from 'react';
import { useInView, useIsCovered, useOnce, usePress } from '@/core/hooks';
import { attempt, failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { afterDialog } from '@/ui/kit/dialogs';
import type {
  EnvioQuestionario,
  Pergunta,
  RespostaPergunta,
  ResultadoQuestionario,
  RetornoEnvio,
} from './records';
import { isRecusado, termoDe } from './retorno';

/** The questionnaire that is answered, or its questions as they were received. */
type Questionario =
  | { id: number; idAplicacaoPessoa?: Maybe<number>; idAplicacaoConteudo?: Maybe<number> }
  | Pergunta[];

export interface EnvioProps<Retorno extends Maybe<RetornoEnvio>> {
  questionario: Maybe<Questionario>;
  /**
   * Sends the answers. Only a yes goes on; after anything else the last question stays, with all
   * answers. The screen can't be left meanwhile: where a yes leads is told by `onDone`.
   */
  onSubmit: (envio: EnvioQuestionario) => Promise<Outcome<Retorno>>;
  /** Sends the yes to a term that the answers have led to. The term stays until it is taken. */
  onSubmitTerms?: () => Promise<Outcome>;
  /** Sends the no, and `onClose` follows. Without it the last question can be answered anew. */
  onDeclineTerms?: () => Promise<Outcome>;
  /** The answers have arrived, and the member can't have what they asked for: leads on from here. */
  onSubmitRejected?: () => unknown;
  /** Leaves the screen. What would be lost is asked about first. */
  onClose: () => unknown;
  /** How it ends: on a page of its own, or with thanks in a dialog. */
  feedback?:
    | { type: 'page'; page: (resultado: ResultadoQuestionario) => ReactNode }
    | { type: 'modal'; modalText: string };
  /** Where it ends without a feedback: leads on from here, in place of `onClose`. */
  onDone?: (retorno: Retorno | undefined) => unknown;
}

type Exits = Record<'done' | 'rejected' | 'declined', () => unknown>;

type Stage = 'answering' | 'sending' | 'term' | 'feedback' | 'closed' | keyof Exits;

/** What becomes of the answers. `takeBack` makes the last one count as not given. */
export function useEnvio<Retorno extends Maybe<RetornoEnvio>>(
  {
    questionario,
    onSubmit,
    onSubmitTerms = noCall,
    onDeclineTerms,
    onSubmitRejected,
    onClose,
    feedback,
    onDone = onClose,
  }: EnvioProps<Retorno>,
  takeBack: () => void,
) {
  const isCovered = useIsCovered();
  const isInView = useInView();
  const [stage, setStage] = useState<Stage>('answering');
  const [retorno, setRetorno] = useState<Retorno>();

  function finish() {
    if (!isInView()) say('success', 'Suas respostas foram enviadas.');
    setStage(feedback ? 'feedback' : 'done');
  }

  async function submit(respostas: RespostaPergunta[]): Promise<Outcome<Retorno>> {
    setStage('sending');
    const outcome = await attempt(() => onSubmit({ ...idsOf(questionario), respostas }));
    if (outcome.ok && (onSubmitRejected || !isRecusado(outcome.data))) return outcome;
    setStage('answering');
    return outcome.ok ? failure() : outcome;
  }

  const [send] = usePress(submit, {
    taken(answer) {
      setRetorno(answer);
      if (isRecusado(answer)) setStage('rejected');
      else if (termoDe(answer)) setStage('term');
      else finish();
    },
  });

  function closeTerm() {
    takeBack();
    setStage('answering');
  }
  const [acceptTerm] = usePress(onSubmitTerms, { taken: finish });
  const [declineTerm] = usePress(onDeclineTerms ?? noCall, {
    taken: () => (onDeclineTerms ? setStage('declined') : closeTerm()),
  });

  // Only in a stage after the sending: until then the screen is held.
  const exits: Exits = {
    done: () => onDone(retorno),
    rejected: () => onSubmitRejected?.(),
    declined: onClose,
  };
  useOnce(isExit(stage) ? stage : undefined, (exit) => exits[exit](), !isCovered);

  return {
    stage,
    retorno,
    send,
    acceptTerm,
    declineTerm,
    closeTerm,
    closeThanks() {
      setStage('closed');
      afterDialog(onClose);
    },
  };
}

const isExit = (stage: Stage): stage is keyof Exits =>
  ['done', 'rejected', 'declined'].includes(stage);

const idsOf = (questionario: Maybe<Questionario>) =>
  Array.isArray(questionario)
    ? { idQuestionario: questionario[0]?.idQuestionario }
    : {
        idQuestionario: questionario?.id,
        idAplicacaoPessoa: questionario?.idAplicacaoPessoa ?? null,
        idAplicacaoConteudo: questionario?.idAplicacaoConteudo ?? null,
      };

/** For a term whose answer nobody waits for. */
const noCall = async () => success(undefined);
