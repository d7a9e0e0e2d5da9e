import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ModalTermoPositivacao } from '../terms/ModalTermoPositivacao';
import { useTermoPositivacao } from '../terms/useTermoPositivacao';
import { InformationCard } from './InformationCard';
import { useNextStep } from './useNextStep';

interface InstructionsProps {
  text: string;
  picture: ReactNode;
  hints: string[];
  /** An earlier step of the same flow has seen to the consent. */
  hasConsent?: boolean;
}

/** What the member should know before taking a photo, and their consent to the face check. */
export function Instructions({ text, picture, hints, hasConsent }: InstructionsProps) {
  const goOn = useNextStep();
  const { load, loading, modal, closeModal } = useTermoPositivacao(goOn);

  return (
    <View style={styles.body}>
      <Text look="lead">{text}</Text>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.hints}>
        {hints.map((hint) => (
          <InformationCard key={hint} text={hint} />
        ))}
      </View>
      <Button label="Continuar" loading={loading} onPress={hasConsent ? goOn : load} type="green" />
      <ModalTermoPositivacao {...modal} onCancel={closeModal} onConfirm={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  picture: { alignItems: 'center', marginVertical: space.xl },
  // The button stands at the bottom when there is room.
  hints: { flexGrow: 1, marginBottom: space.s },
});
