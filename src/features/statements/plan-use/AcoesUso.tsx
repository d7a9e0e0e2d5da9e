import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { useAfterHide } from '@/ui/kit/useAfterHide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { actionsOf, type NotificacaoUso } from './notificacao';
import { refreshBadge } from './refreshBadge';
import { confirmar, readAnew } from './services';

export interface AcoesUsoProps {
  notificacao: NotificacaoUso;
  /** In a card of the home's pop-up. */
  carousel?: boolean;
  /** Hears of a newer version of the notice, to be shown in its place. */
  onChange: (notificacao: NotificacaoUso) => void;
  onPressAvaliar: (notificacao: NotificacaoUso) => void;
  /** Moves the pop-up on. */
  next?: () => void;
}

const RECOGNISE = {
  title: 'Você reconhece esse atendimento?',
  message: 'Essa ação não pode ser desfeita',
  confirmLabel: 'Sim, eu reconheço',
};

const DISOWN = {
  title: 'Você não reconhece esse atendimento?',
  message:
    'Sua indicação será encaminhada para o setor responsável pela análise para determinar se os custos serão cobrados e, caso necessário mais informações, a Corvia poderá entrar em contato com você.',
  confirmLabel: 'Eu não reconheço',
};

/** Opposite answers: neither reaches into the other. */
const SLOP = space.xs;

/** Recognise a use, disown it, or go on to rate it, which asks for its recognition first. */
export function AcoesUso({ notificacao, carousel, onChange, onPressAvaliar, next }: AcoesUsoProps) {
  const hasRightToRate = usePermission(FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_AVALIAR);
  const { mayRecognise, mayRate, hasAny } = actionsOf(notificacao, hasRightToRate);
  const [utilizado, setUtilizado] = useState(true);
  const [isAsking, setAsking] = useState(false);
  const stopAsking = () => setAsking(false);
  // What follows an answer may close the pop-up, which phones refuse while a dialog lies on it.
  const [closeAnd, onModalHide] = useAfterHide(stopAsking);
  const leadsToRating = utilizado && mayRate;

  const [send, isSending] = usePress(() => confirmar(notificacao, utilizado), {
    taken(answered) {
      void refreshBadge();
      if (!carousel) onChange(answered);
      else if (leadsToRating) onPressAvaliar(answered);
      else next?.();
    },
    done(answered) {
      if (!carousel && leadsToRating) onPressAvaliar(answered);
    },
    async undo() {
      const now = await readAnew(notificacao);
      if (!now || now.situacao === notificacao.situacao) return;
      void refreshBadge();
      onChange(now);
    },
  });

  function ask(answer: boolean) {
    setUtilizado(answer);
    setAsking(true);
  }

  // A card turned out to be answered already: it shows how, and must not hold up those behind it.
  if (!hasAny) return next ? <Button label="Continuar" onPress={next} type="green" /> : null;

  return (
    <View style={styles.actions}>
      {!carousel && (
        <Text look="heading" style={styles.question}>
          {mayRate ? 'Gostaria de avaliar o atendimento?' : 'Você reconhece essa utilização?'}
        </Text>
      )}
      <Button
        disabled={isSending}
        hitSlop={SLOP}
        label={mayRate ? 'Avaliar atendimento' : 'Reconhecer o uso'}
        loading={isSending && utilizado}
        onPress={() => (mayRecognise ? ask(true) : onPressAvaliar(notificacao))}
        type="green"
      />
      {mayRecognise && (
        <Button
          disabled={isSending}
          hitSlop={SLOP}
          label="Não reconheço esse atendimento"
          loading={isSending && !utilizado}
          loadingColor={colors.gray}
          onPress={() => ask(false)}
          type="transparentRed"
          uppercase={false}
        />
      )}
      <Confirm
        {...(utilizado ? RECOGNISE : DISOWN)}
        isVisible={isAsking}
        modal={{ modalProps: { onModalHide } }}
        onCancel={stopAsking}
        onConfirm={() => closeAnd(send)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: space.s },
  question: { marginBottom: space.s, textAlign: 'center' },
});
