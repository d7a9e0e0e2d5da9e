import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { Choice } from '@/forms/Choice';
import { type Campo, Form } from '@/forms/Form';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { enviarAvaliacao } from './services';

export interface AvaliacaoDificuldadeFormProps {
  funcionalidade?: string;
  /** The chosen stars. */
  rate: number;
  onFinishReview: () => void;
}

const REASONS = ['Encontrar informação', 'Falta de informação', 'Suporte', 'Notificação', 'Erro'];

/** With the gap between their rows, a thumb's worth. */
const HEIGHT = 36;

const campos = [
  {
    type: 'textarea',
    field: { name: 'message', required: true },
    props: { label: 'Encontrou dificuldades? Mande uma mensagem', numberOfLines: 3 },
  },
] as const satisfies Campo[];

export function AvaliacaoDificuldadeForm({
  funcionalidade,
  rate,
  onFinishReview,
}: AvaliacaoDificuldadeFormProps) {
  const [chosen, setChosen] = useState<string[]>([]);

  const toggle = (reason: string) =>
    setChosen(REASONS.filter((each) => chosen.includes(each) !== (each === reason)));

  const [send] = usePress(
    ({ message }: { message: string }) =>
      enviarAvaliacao({ funcionalidade, nota: rate, dificuldade: chosen, opiniao: message }),
    {
      taken() {
        const message = 'Obrigado por compartilhar sua experiência conosco!';
        say('success', message);
      },
      done: onFinishReview,
    },
  );

  return (
    <>
      <Text look="strong" style={styles.question}>
        Onde você sentiu mais dificuldade?
      </Text>
      <View style={styles.reasons}>
        {REASONS.map((reason) => {
          const isChosen = chosen.includes(reason);
          return (
            <Choice
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              hitSlop={slopAround(HEIGHT)}
              key={reason}
              onPress={() => toggle(reason)}
              style={[styles.reason, isChosen && styles.chosen]}
            >
              <Text color={isChosen ? colors.white : colors.grayLight} look="detail">
                {reason}
              </Text>
            </Choice>
          );
        })}
      </View>
      <Form campos={campos} onSubmit={send} submitButton={{ label: 'Enviar avaliação' }} />
    </>
  );
}

const styles = StyleSheet.create({
  question: { textAlign: 'center', marginBottom: space.m },
  reasons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    marginBottom: space.m,
  },
  reason: {
    justifyContent: 'center',
    minHeight: HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: '#999',
  },
  chosen: { borderColor: colors.purple, backgroundColor: colors.purple },
});
