/*
 * Shows the review prompts and the video call as gallery examples, and draws nothing until a
 * member is signed in. One button prepares storage and then mounts the review modal; another only
 * flips the visibility of the modal around the call, which both the backdrop and the call's own
 * close handler turn off again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvaliacaoExperiencia } from '@/features/review/AvaliacaoExperiencia';
import { AvaliarModal } from '@/features/review/AvaliarModal';
import { TeleatendimentoJitsi } from '@/features/scheduling';
import { storage } from '@/platform/storage';
import { Button } from '@/ui/kit/Button';
import { Modal } from '@/ui/kit/Modal';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { Example, Examples } from '../Example';
import { useMember } from '../useMember';

/**
 * Goes both into the storage key, giving REVIEW_PERMISSION_ben_cartao_virtual, and into the
 * modal's prop, so the two can't drift apart.
 */
const FEATURE = 'ben_cartao_virtual';

export function Services() {
  const isSignedIn = useMember();
  const [isAsking, setAsking] = useState(false);
  const [isMeeting, setMeeting] = useState(false);

  // Storage is awaited before the flag turns true, so the modal mounts with the dismissal gone and
  // the permission written. If either call rejects, the flag stays as it was.
  async function ask() {
    await storage.remove('REVIEW_PROMPT_DISMISS');
    await storage.set(`REVIEW_PERMISSION_${FEATURE}`, 'true');
    setAsking(true);
  }

  // Stays below the hooks, since React needs them to run in the same order on each render.
  if (!isSignedIn) return null;
  return (
    <Examples>
      <Example of="AvaliarModal">
        <Button label="Depois de usar o cartão" onPress={ask} type="lightGreen" />
        {isAsking && <AvaliarModal funcionalidade={FEATURE} />}
      </Example>
      <Example of="AvaliacaoExperiencia">
        <AvaliacaoExperiencia />
      </Example>
      <Example of="TeleAtendimentoJitsi">
        <Button label="Entrar na consulta" onPress={() => setMeeting(true)} type="lightGreen" />
        <Modal
          name="Teleatendimento"
          isVisible={isMeeting}
          onBackdropPress={() => setMeeting(false)}
        >
          <View style={flex}>
            <TeleatendimentoJitsi
              onClose={() => setMeeting(false)}
              room="galeria"
              subject="Teleatendimento"
            />
          </View>
        </Modal>
      </Example>
      <Example of="PushNotificationRedirect">
        <Text style={styles.text}>
          Não aparece: abre a tela da notificação que o beneficiário tocou.
        </Text>
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({
  text: { padding: space.m, borderRadius: 8, backgroundColor: colors.darkWhite },
});
