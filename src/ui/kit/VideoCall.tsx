import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import { keepAwake } from '@/platform/keepAwake';
import { links } from '@/platform/links';
import { images } from '../images';
import { flex, space } from '../theme';
import { Button } from './Button';
import { Loading } from './Loading';
import { StateMessage } from './StateMessage';
import { useRefused } from './useAccess';
import { useHoldBeneath } from './useHoldBeneath';

const SENSES = ['camera', 'microphone'] as const;

const REFUSED = {
  camera: {
    title: 'Permita a câmera',
    text: 'Sem ela, o profissional de saúde não verá você na consulta.',
  },
  microphone: {
    title: 'Permita o microfone',
    text: 'Sem ele, o profissional de saúde não ouvirá você na consulta.',
  },
  both: {
    title: 'Permita câmera e microfone',
    text: 'Sem eles, o profissional de saúde não verá nem ouvirá você na consulta.',
  },
};

/**
 * Asks for camera and microphone before it opens a video call. Nobody is kept from their doctor for a
 * no: who insists goes in without.
 */
export function CallAccess({ children }: { children: ReactNode }) {
  const refused = useRefused(SENSES);
  const [insists, setInsists] = useState(false);
  const { bottom } = useSafeAreaInsets();

  if (!refused) return <Loading size="large" style={flex} />;
  const [first, second] = refused;
  if (!first || insists) return children;
  return (
    <ScrollView contentContainerStyle={[styles.refusal, { paddingBottom: bottom + space.xl }]}>
      <StateMessage picture={images.stateError} {...REFUSED[second ? 'both' : first]} />
      <View style={styles.buttons}>
        <Button
          label="Ir para configurações"
          onPress={() => links.openSettings().catch(() => {})}
          type="green"
        />
        <Button
          label="Entrar mesmo assim"
          onPress={() => setInsists(true)}
          type="transparentTextGreen"
        />
      </View>
    </ScrollView>
  );
}

const LEAVE = 0;

/** Stands beside the page of a call: keeps the screen on, and asks before another page ends the call. */
export function OpenCall() {
  const navigation = useNavigation();
  useEffect(() => keepAwake.start(), []);

  useHoldBeneath(
    true,
    async (action) => {
      const answer = await alerts.show({
        title: 'Sair da consulta?',
        message: 'A chamada de vídeo será encerrada.',
        buttons: [
          { text: 'Sair', style: 'destructive' },
          { text: 'Cancelar', style: 'cancel' },
        ],
      });
      if (answer === LEAVE) navigation.dispatch(action);
    },
    { inView: true },
  );
  return null;
}

const styles = StyleSheet.create({
  refusal: { flexGrow: 1, justifyContent: 'center', gap: space.xl, padding: space.xl },
  buttons: { gap: space.s },
});
