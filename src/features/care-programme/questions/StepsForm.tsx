import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useBackPress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { logEvent, logEvName } from '@/core/reports';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { Link } from '@/ui/kit/Link';
import { Load, type LoadProps } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { Shield } from '@/ui/kit/Shield';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { hasEnoughOptions, type ValoresPergunta } from './answers';
import type { Pergunta, RespostaSalva, RetornoEnvio } from './records';
import { resultadoDe, termoDe } from './retorno';
import { SendingDialog } from './SendingDialog';
import { StepsFormQuestionView } from './StepsFormQuestionView';
import { TermsModal } from './TermsModal';
import { type EnvioProps, useEnvio } from './useEnvio';
import { useSteps } from './useSteps';

export interface StepsFormProps<Retorno extends Maybe<RetornoEnvio>> extends EnvioProps<Retorno> {
  title: string;
  subtitle?: Maybe<string>;
  perguntas: Maybe<Pergunta[]>;
  /** What was answered at another time. */
  respostas?: Maybe<RespostaSalva[]>;
  /** Of the questions: draws the wait for them, and the failure. */
  load?: LoadProps<unknown>['load'];
  /** Offers the way back to the question before. */
  previousButton?: boolean;
  /** A multiple choice goes out as one list of numbers, with the free text at its end. */
  isVibo?: boolean;
}

/** A questionnaire as a screen: one question a page, and what follows from the answers. */
export function StepsForm<Retorno extends Maybe<RetornoEnvio>>({
  title,
  subtitle,
  perguntas,
  respostas,
  load,
  previousButton = false,
  isVibo = false,
  ...envioProps
}: StepsFormProps<Retorno>) {
  const { feedback, onClose } = envioProps;
  const { pergunta, valores, ...steps } = useSteps(perguntas, respostas, isVibo);
  const { stage, retorno, ...envio } = useEnvio(envioProps, steps.takeBack);
  const [lacksOptions, setLacksOptions] = useState(false);
  const ending = stage === 'feedback' && feedback?.type === 'page' ? feedback : undefined;

  const scroll = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top
  useEffect(() => scroll.current?.scrollTo({ animated: false, y: 0 }), [pergunta, ending?.type]);
  useBackPress(onClose);

  async function answer(values: ValoresPergunta) {
    if (!pergunta) return;
    if (!hasEnoughOptions(pergunta, values)) return setLacksOptions(true);
    const answers = steps.answer(values);
    logEvent(logEvName.ZL_QUEST_PROXIMA_PERGUNTA);
    if (answers) await envio.send(answers);
  }

  const question = (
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
      {pergunta && valores ? (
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
      ) : (
        <EmptyState />
      )}
    </>
  );
  const page = ending ? (
    <>
      {ending.page(resultadoDe(retorno))}
      <Shield />
    </>
  ) : (
    question
  );

  return (
    <Content onBackPress={onClose} scrollRef={scroll} title={title}>
      {load ? <Load load={load}>{() => page}</Load> : page}
      <ConfirmLeave
        asks={stage === 'answering' && steps.isBegun}
        confirmLabel="Sim, quero sair"
        message="O progresso feito neste questionário será perdido."
        title="Tem certeza que quer sair agora?"
      />
      <HoldScreen isSending={stage === 'sending'} when={stage === 'sending' || stage === 'term'} />
      <Message
        isVisible={lacksOptions}
        message={`Selecione ao menos ${pergunta?.qtdOpcoesObrigatorias} opções.`}
        onClose={() => setLacksOptions(false)}
      />
      <TermsModal
        onConfirm={envio.acceptTerm}
        onDecline={envio.declineTerm}
        onExit={envio.closeTerm}
        terms={termoDe(retorno)}
        visible={stage === 'term'}
      />
      {feedback?.type === 'modal' && (
        <SendingDialog
          isDone={stage === 'feedback'}
          isVisible={stage === 'sending' || stage === 'feedback'}
          onClose={envio.closeThanks}
          text={feedback.modalText}
        />
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  previous: { alignSelf: 'flex-start', marginBottom: space.m },
  subtitle: { marginBottom: space.m },
});
