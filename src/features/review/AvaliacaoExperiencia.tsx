import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { putOff } from '@/core/reviews';
import { Rating } from '@/forms/inputs/Rating';
import { Button } from '@/ui/kit/Button';
import { Link } from '@/ui/kit/Link';
import { Shield } from '@/ui/kit/Shield';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { AvaliacaoDificuldadeForm } from './AvaliacaoDificuldadeForm';
import { AvaliacaoLoja } from './AvaliacaoLoja';
import { enviarAvaliacao, postEmblemaEmbaixadorZelora } from './services';

export interface AvaliacaoExperienciaProps {
  /** Without it the whole app is rated. */
  funcionalidade?: string;
  /** The member has finished, or wants to be asked another day. */
  onClose?: () => void;
  /** Offers to be asked another day. */
  modal?: boolean;
}

const GOOD = 4;

/** Stars first. Content members are sent to the store, the others are asked what went wrong. */
export function AvaliacaoExperiencia({
  funcionalidade,
  onClose,
  modal = false,
}: AvaliacaoExperienciaProps) {
  const [rate, setRate] = useState(0);
  const [isConfirmed, setConfirmed] = useState(false);

  function confirm() {
    setConfirmed(true);
    // The service tells of a failure; the way to the store is open meanwhile.
    if (rate >= GOOD) void enviarAvaliacao({ funcionalidade, nota: rate });
  }

  function finish() {
    setRate(0);
    setConfirmed(false);
    onClose?.();
  }

  async function finishInStore() {
    await postEmblemaEmbaixadorZelora();
    finish();
  }

  async function leaveForLater() {
    await putOff().catch(() => {});
    onClose?.();
  }

  return (
    <>
      <Text accessibilityRole="header" look="title" style={styles.centred}>
        Avalie sua experiência
      </Text>
      {rate === 0 && <Text style={styles.centred}>Selecione uma nota abaixo</Text>}
      <Rating
        color={colors.yellow}
        disabled={isConfirmed}
        onChange={setRate}
        style={styles.stars}
        value={rate}
      />
      {rate > 0 && (
        <Animated.View entering={FadeIn.duration(150)} key={String(isConfirmed)}>
          {!isConfirmed ? (
            <Button label="Confirmar" onPress={confirm} type="green" />
          ) : rate >= GOOD ? (
            <AvaliacaoLoja funcionalidade={funcionalidade} onFinishReview={finishInStore} />
          ) : (
            <AvaliacaoDificuldadeForm
              funcionalidade={funcionalidade}
              onFinishReview={finish}
              rate={rate}
            />
          )}
          {/* It comes where a star or "Confirmar" was just pressed. */}
          <Shield />
        </Animated.View>
      )}
      {modal && (
        <Link
          config={{ color: colors.green }}
          label="Avaliar depois"
          onPress={leaveForLater}
          style={styles.later}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center', marginTop: space.s },
  stars: { alignItems: 'center', marginVertical: space.m },
  later: { alignSelf: 'center', marginTop: space.l },
});
