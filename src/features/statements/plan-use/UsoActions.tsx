import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { afterDialog } from '@/ui/kit/dialogs';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { actionsOf, type NotificacaoUso } from './notificacao';
import { confirmar } from './services';

export interface UsoActionsProps {
  notificacao: NotificacaoUso;
  /** In a card of the home's pop-up. */
  carousel?: boolean;
  /** Hears of the answered notice, to show it at once. */
  onAnswer?: (notificacao: NotificacaoUso) => void;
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

/**
 * Recognise a use, disown it, or go on to rate it, which asks for its recognition first. They stand
 * below what scrolls: the one answer that is in sight would seem to be the only one.
 */
export function UsoActions({
  notificacao,
  carousel,
  onAnswer,
  onPressAvaliar,
  next,
}: UsoActionsProps) {
  const hasRightToRate = usePermission(FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_AVALIAR);
  const { mayRecognise, mayRate, hasAny } = actionsOf(notificacao, hasRightToRate);
  const [utilizado, setUtilizado] = useState(true);
  const [isAsking, setAsking] = useState(false);
  const stopAsking = () => setAsking(false);
  const { bottom } = useSafeAreaInsets();
  const band = [styles.band, !carousel && { paddingBottom: space.m + bottom }];

  const [send, isSending] = usePress(() => confirmar(notificacao, utilizado), {
    taken: onAnswer,
    done(answered) {
      const goOn = utilizado && mayRate ? () => onPressAvaliar(answered) : next;
      // It may close the pop-up, on which the question still lies.
      if (goOn) afterDialog(goOn);
    },
  });

  function ask(answer: boolean) {
    setUtilizado(answer);
    setAsking(true);
  }

  // A card that was answered elsewhere shows how, and must not hold up those behind it.
  if (!hasAny && !next) return null;
  if (!hasAny)
    return (
      <View style={band}>
        <Button label="Continuar" onPress={next} type="green" />
      </View>
    );

  return (
    <View style={band}>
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
        onCancel={stopAsking}
        onConfirm={() => {
          stopAsking();
          void send();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    borderTopColor: colors.lightGray,
    borderTopWidth: 1,
    gap: space.s,
    paddingHorizontal: space.m,
    paddingTop: space.s,
  },
  question: { textAlign: 'center' },
});
