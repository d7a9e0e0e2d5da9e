import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Form, type FormHandle } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { ErrorState } from '@/ui/kit/ErrorState';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { createForm } from './createForm';
import type { AvaliacaoEmCurso } from './useAvaliacao';

interface NotificacaoAvaliarProps {
  avaliacao: AvaliacaoEmCurso;
  /** In a card of the home's pop-up, where it may be skipped. */
  carousel?: boolean;
  /** Goes on, once the thanks have gone or the rating was skipped. */
  next: () => void;
}

export function NotificacaoAvaliar({ avaliacao, carousel, next }: NotificacaoAvaliarProps) {
  const { isThanking, endThanks } = avaliacao;

  return (
    <>
      {carousel ? <InCard avaliacao={avaliacao} next={next} /> : <OnPage avaliacao={avaliacao} />}
      <Confirm
        isVisible={isThanking}
        message="Obrigado por avaliar este atendimento, sua opinião é muito importante"
        modal={{ modalProps: { onModalHide: next } }}
        onCancel={endThanks}
        onConfirm={endThanks}
        showCancelButton={false}
        title="Obrigado!"
      />
    </>
  );
}

function OnPage({ avaliacao }: { avaliacao: AvaliacaoEmCurso }) {
  const { perguntas, send } = avaliacao;
  if (!perguntas.data) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {perguntas.error ? (
          <ErrorState error={perguntas.error} onPressRefresh={perguntas.reload} />
        ) : (
          <Waiting />
        )}
      </ScrollView>
    );
  }

  return (
    <Form
      campos={createForm(perguntas.data, false)}
      fullSize
      header={
        <Text look="instruction" style={styles.introduction}>
          Visando o aprimoramento em nossa rede de atendimento, a Corvia gostaria de saber sua
          opinião com relação aos itens abaixo:
        </Text>
      }
      onSubmit={send}
      submitButton={{ label: 'Finalizar avaliação' }}
    />
  );
}

function InCard({ avaliacao, next }: NotificacaoAvaliarProps) {
  const { perguntas, draft, keepDraft, send, isSending } = avaliacao;
  const form = useRef<FormHandle>(null);

  return (
    <>
      <ModalScroll
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        persistentScrollbar
      >
        {perguntas.isLoading && <Waiting />}
        {perguntas.error && (
          <Text accessibilityRole="alert" look="instruction" style={styles.failure}>
            Não foi possível carregar as perguntas da avaliação
          </Text>
        )}
        {perguntas.data && (
          <Form
            campos={createForm(perguntas.data, true)}
            initialState={draft()}
            onChange={keepDraft}
            onSubmit={send}
            ref={form}
          />
        )}
      </ModalScroll>
      <View style={styles.buttons}>
        <Button
          disabled={isSending}
          label="Pular"
          onPress={next}
          type="transparentTextGray"
          uppercase={false}
        />
        {perguntas.error && (
          <Button
            label="Tentar novamente"
            onPress={perguntas.reload}
            style={flex}
            type="lightGreen"
          />
        )}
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

const QUESTION = [{ height: 16, width: '70%' }, { height: 44 }] as const;

const Waiting = () => <Skeleton blocks={[...QUESTION, ...QUESTION, ...QUESTION]} />;

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: space.m },
  introduction: { marginBottom: space.m },
  failure: { marginVertical: 'auto', textAlign: 'center' },
  buttons: { ...row, gap: space.l, paddingHorizontal: space.m, paddingTop: space.s },
});
