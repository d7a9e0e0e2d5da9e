import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { say } from '@/core/say';
import { Rating } from '@/forms/inputs/Rating';
import { TextInput } from '@/forms/TextInput';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

export interface AvaliarConteudoProps {
  id: number;
  evaluate: (stars: number, comment: string, id: number) => Promise<Outcome>;
}

const WHY = 'O que te motivou nessa avaliação?';

/** Asks for one to five stars, and of a poor rating why. Gone once the back end has taken it. */
export function AvaliarConteudo({ id, evaluate }: AvaliarConteudoProps) {
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  const [isSent, setSent] = useState(false);
  const [send, isSending] = usePress(() => evaluate(stars, comment, id), {
    taken() {
      setSent(true);
      say('success', 'Obrigado pela sua avaliação!');
    },
  });
  if (isSent) return null;

  return (
    // Above a keyboard there may be less room than it needs.
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.block}
    >
      <Text look="strong" style={styles.title}>
        Como você avalia essa campanha?
      </Text>
      <View style={styles.panel}>
        <Rating
          color={colors.card.beneficiario.secondary}
          onChange={setStars}
          size={23}
          value={stars}
        />
      </View>
      {stars >= 1 && stars <= 3 && (
        <View style={styles.why}>
          <Text look="strong">{WHY}</Text>
          <TextInput
            accessibilityLabel={WHY}
            onChange={(text) => setComment(String(text))}
            style={styles.comment}
            value={comment}
          />
        </View>
      )}
      <Button
        disabled={stars === 0}
        label="Enviar"
        loading={isSending}
        onPress={send}
        stretch
        type={stars === 0 ? 'gray' : 'green'}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 0, borderTopWidth: 1, borderTopColor: colors.lightGray },
  content: { gap: space.s, padding: space.m },
  title: { textAlign: 'center' },
  panel: {
    alignItems: 'center',
    marginHorizontal: 40,
    backgroundColor: colors.darkWhite,
    borderWidth: 1,
    borderColor: colors.lightGray2,
    borderRadius: 10,
  },
  why: { gap: space.xs, marginTop: space.xs },
  comment: { height: 84 },
});
