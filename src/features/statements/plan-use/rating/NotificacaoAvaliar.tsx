/*
 * Shows the questions of a rating as a form, either inside a pop-up's card or on a page, and
 * thanks the member once the rating has been taken. Both layouts draw on one `AvaliacaoState` that
 * the caller passes in, so questions, drafts and sending outlive this view. Submitting runs
 * `send`; when that succeeds `rated` is set, which brings up the thanks, and `endThanks` takes
 * them away again.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form, type FormHandle } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Button } from '@/ui/kit/Button';
import { Load } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { createForm } from './createForm';
import type { AvaliacaoState } from './useAvaliacao';

interface NotificacaoAvaliarProps {
  avaliacao: AvaliacaoState;
  /** In a card of the home's pop-up, where it may be skipped. */
  carousel?: boolean;
  /** Goes on, once the thanks have gone or the rating was skipped. */
  next: () => void;
}

export function NotificacaoAvaliar({ avaliacao, carousel, next }: NotificacaoAvaliarProps) {
  return (
    <>
      {carousel ? <InCard avaliacao={avaliacao} next={next} /> : <OnPage avaliacao={avaliacao} />}
      <Message
        isVisible={avaliacao.rated !== undefined}
        message="Obrigado por avaliar este atendimento, sua opinião é muito importante"
        next={next}
        onClose={avaliacao.endThanks}
        title="Obrigado!"
      />
    </>
  );
}

/**
 * Unlike the card, the page passes no draft in and keeps none. `isSafe` stays true after the
 * thanks have closed, because `rated` is then null and not undefined.
 */
const OnPage = ({ avaliacao: { perguntas, send, isSafe } }: { avaliacao: AvaliacaoState }) => (
  <Load load={perguntas} skeleton={<Waiting />}>
    {(questions) => (
      <Form
        campos={createForm(questions, false)}
        header={
          <Text look="instruction" style={styles.introduction}>
            Visando o aprimoramento em nossa rede de atendimento, a Corvia gostaria de saber sua
            opinião com relação aos itens abaixo:
          </Text>
        }
        onSubmit={send}
        submitButton={{ label: 'Finalizar avaliação' }}
      >
        <LeaveForm isSafe={isSafe} />
      </Form>
    )}
  </Load>
);

function InCard({ avaliacao, next }: NotificacaoAvaliarProps) {
  const { perguntas, draft, keepDraft, send, isSending } = avaliacao;
  // The button that submits stands outside the form and its scrolling area, so it reaches the form
  // through this handle.
  const form = useRef<FormHandle>(null);

  // "Pular" is there even while the questions load or have failed, so the card can be left;
  // sending needs `perguntas.data`. During sending the skip is disabled, so `next` cannot run in
  // the middle of a request.
  return (
    <>
      <ModalScroll
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        persistentScrollbar
      >
        <Load block="as perguntas da avaliação" load={perguntas} skeleton={<Waiting />}>
          {(questions) => (
            <Form
              campos={createForm(questions, true)}
              initialState={draft()}
              onChange={keepDraft}
              onSubmit={send}
              ref={form}
            />
          )}
        </Load>
      </ModalScroll>
      <View style={styles.buttons}>
        <Button
          disabled={isSending}
          label="Pular"
          onPress={next}
          type="transparentTextGray"
          uppercase={false}
        />
        {perguntas.data && (
          <Button
            label="Enviar avaliação"
            loading={isSending}
            onPress={() => form.current?.submit()}
            style={flex}
            type="purple"
          />
        )}
      </View>
    </>
  );
}

/**
 * One label and one input; `Waiting` repeats the pair three times, whatever number of questions
 * comes.
 */
const QUESTION = [{ height: 16, width: '70%' }, { height: 44 }] as const;

const Waiting = () => <Skeleton blocks={[...QUESTION, ...QUESTION, ...QUESTION]} />;

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: space.m },
  introduction: { marginBottom: space.m },
  buttons: { ...row, gap: space.l, paddingHorizontal: space.m, paddingTop: space.s },
});
