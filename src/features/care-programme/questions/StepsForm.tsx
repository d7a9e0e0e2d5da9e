import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useBackPress, useIsCovered, useOnce, usePress } from '@/core/hooks';
import { attempt, failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { logEvent, logEvName } from '@/core/reports';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { EmptyState } from '@/ui/kit/EmptyState';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { Link } from '@/ui/kit/Link';
import { Load, type LoadProps } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { Shield } from '@/ui/kit/Shield';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { hasEnoughOptions, type ValoresPergunta } from './answers';
import type {
  EnvioQuestionario,
  Pergunta,
  RespostaPergunta,
  RespostaSalva,
  ResultadoQuestionario,
  RetornoEnvio,
} from './records';
import { isRecusado, resultadoDe, termoDe } from './retorno';
import { SendingDialog } from './SendingDialog';
import { StepsFormQuestionView } from './StepsFormQuestionView';
import { TermsModal } from './TermsModal';
import { useSteps } from './useSteps';

/** The questionnaire that is answered, or its questions as they were received. */
type Questionario =
  | { id: number; idAplicacaoPessoa?: Maybe<number>; idAplicacaoConteudo?: Maybe<number> }
  | Pergunta[];

export interface StepsFormProps<Retorno extends Maybe<RetornoEnvio>> {
  title: string;
  subtitle?: Maybe<string>;
  questionario: Maybe<Questionario>;
  perguntas: Maybe<Pergunta[]>;
  /** What was answered at another time. */
  respostas?: Maybe<RespostaSalva[]>;
  /** Of the questions: draws the wait for them, and the failure. */
  load?: LoadProps<unknown>['load'];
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
  /** Offers the way back to the question before. */
  previousButton?: boolean;
  /** A multiple choice goes out as one list of numbers, with the free text at its end. */
  isVibo?: boolean;
}

type Exits = Record<'done' | 'rejected' | 'declined', () => unknown>;

type Stage = 'answering' | 'sending' | 'term' | 'feedback' | 'closed' | keyof Exits;

/** A questionnaire as a screen: one question a page, and what follows from the answers. */
export function StepsForm<Retorno extends Maybe<RetornoEnvio>>({
  title,
  subtitle,
  questionario,
  perguntas,
  respostas,
  load,
  onSubmit,
  onSubmitTerms,
  onDeclineTerms,
  onSubmitRejected,
  onClose,
  feedback,
  onDone,
  previousButton = false,
  isVibo = false,
}: StepsFormProps<Retorno>) {
  const isCovered = useIsCovered();
  const scroll = useRef<ScrollView>(null);
  const steps = useSteps(perguntas, respostas, isVibo);
  const { pergunta, valores } = steps;
  const [stage, setStage] = useState<Stage>('answering');
  const [retorno, setRetorno] = useState<Retorno>();
  const [lacksOptions, setLacksOptions] = useState(false);

  const [send] = usePress(
    async (answers: RespostaPergunta[]) => {
      setStage('sending');
      const outcome = await attempt(() => onSubmit({ ...idsOf(questionario), respostas: answers }));
      if (outcome.ok && (onSubmitRejected || !isRecusado(outcome.data))) return outcome;
      setStage('answering');
      return outcome.ok ? failure() : outcome;
    },
    {
      taken(answer) {
        setRetorno(answer);
        if (isRecusado(answer)) setStage('rejected');
        else if (termoDe(answer)) setStage('term');
        else finish();
      },
    },
  );
  const [acceptTerm] = usePress(onSubmitTerms ?? noCall, { taken: finish });
  const [declineTerm] = usePress(onDeclineTerms ?? noCall, {
    taken: onDeclineTerms ? () => setStage('declined') : answerAnew,
  });

  async function answer(values: ValoresPergunta) {
    if (!pergunta) return;
    if (!hasEnoughOptions(pergunta, values)) return setLacksOptions(true);
    const answers = steps.answer(values);
    logEvent(logEvName.ZL_QUEST_PROXIMA_PERGUNTA);
    if (answers) await send(answers);
  }

  function answerAnew() {
    steps.takeBack();
    setStage('answering');
  }

  function finish() {
    setStage(feedback ? 'feedback' : 'done');
  }

  // Not before the questionnaire holds its screen no longer.
  const exits: Exits = {
    done: () => (onDone ? onDone(retorno) : onClose()),
    rejected: () => onSubmitRejected?.(),
    declined: onClose,
  };
  const exit = stage in exits ? (stage as keyof Exits) : undefined;
  useOnce(exit, (way) => exits[way](), !isCovered);

  useBackPress(onClose);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top
  useEffect(() => scroll.current?.scrollTo({ animated: false, y: 0 }), [pergunta?.id, stage]);

  const page = pergunta && valores && (
    <View key={pergunta.id} style={styles.page}>
      <StepsFormQuestionView
        indexPergunta={steps.index}
        keep={steps.keep}
        onSubmitPergunta={answer}
        pergunta={pergunta}
        qtdPerguntas={steps.count}
        valores={valores}
      />
      <Shield />
    </View>
  );

  const body =
    stage === 'feedback' && feedback?.type === 'page' ? (
      feedback.page(resultadoDe(retorno))
    ) : (
      <>
        {previousButton && steps.goBack && (
          <Link
            config={{ color: colors.green, fontFamily: fonts.corviaSansBold }}
            label="Anterior"
            onPress={steps.goBack}
            style={styles.previous}
          />
        )}
        {subtitle ? (
          <Text size={20} style={styles.subtitle} weight="bold">
            {subtitle}
          </Text>
        ) : null}
        {page ?? <EmptyState />}
      </>
    );

  return (
    <Content onBackPress={onClose} scrollRef={scroll} title={title}>
      {load ? <Load load={load}>{() => body}</Load> : body}
      <ConfirmLeave
        asks={stage === 'answering' && steps.isBegun}
        confirmLabel="Sim, quero sair"
        message="O progresso feito neste questionário será perdido."
        title="Tem certeza que quer sair agora?"
      />
      <HoldScreen when={stage === 'sending' || stage === 'term'} />
      <Message
        isVisible={lacksOptions}
        message={`Selecione ao menos ${pergunta?.qtdOpcoesObrigatorias} opções.`}
        onClose={() => setLacksOptions(false)}
      />
      <TermsModal
        onConfirm={acceptTerm}
        onDecline={declineTerm}
        onExit={answerAnew}
        terms={termoDe(retorno)}
        visible={stage === 'term'}
      />
      {feedback?.type === 'modal' && (
        <SendingDialog
          isDone={stage === 'feedback'}
          isVisible={stage === 'sending' || stage === 'feedback'}
          onClose={() => {
            setStage('closed');
            afterDialog(onClose);
          }}
          text={feedback.modalText}
        />
      )}
    </Content>
  );
}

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

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  previous: { alignSelf: 'flex-start', marginBottom: space.m },
  subtitle: { marginBottom: space.m },
});
