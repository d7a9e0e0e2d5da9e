import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePress } from '@/core/hooks';
import { saysWhy } from '@/core/http';
import { say } from '@/core/say';
import { crashReports } from '@/platform/crashReports';
import { Button } from '@/ui/kit/Button';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { NewHeader } from '@/ui/kit/NewHeader';
import type { PopupProps } from '@/ui/kit/Notice';
import { space } from '@/ui/theme';
import { AvaliacaoDeNpsContent } from './AvaliacaoDeNpsContent';
import { ignoreNpsModal } from './pauses';
import { enviarAvaliacaoDeNps } from './services';

/** A lower score needs its reason. */
const SATISFIED = 8;

const NOT_SENT = 'Não foi possível enviar sua avaliação, tente novamente!';

/** The satisfaction survey. It ends with an answer that arrived, or is put off by its close icon. */
export function AvaliacaoDeNps({ isVisible, onClose }: PopupProps) {
  const { bottom } = useSafeAreaInsets();
  const [score, setScore] = useState<number>();
  const [reason, setReason] = useState('');
  const isComplete = score !== undefined && (score >= SATISFIED || reason !== '');

  const [send, isSending] = usePress(enviarAvaliacaoDeNps, {
    taken() {
      say('success', 'Avaliação enviada!');
      onClose();
    },
    failed(error) {
      say('error', saysWhy(error) ? error.message : NOT_SENT);
      return true;
    },
  });

  function putOff() {
    onClose();
    ignoreNpsModal().catch(crashReports.error);
  }

  return (
    <Modal name="Avalie sua experiência" dismissible={false} isVisible={isVisible}>
      <KeyboardAvoid verticalOffset={34}>
        <NewHeader
          right={[
            {
              icon: 'thin-close',
              onPress: putOff,
              size: 16,
              accessibilityLabel: 'Fechar avaliação',
            },
          ]}
          showBackButton={false}
          title="Avalie sua experiência"
        />
        <ModalScroll
          contentContainerStyle={[styles.content, { paddingBottom: space.m + bottom }]}
          keyboardShouldPersistTaps="handled"
        >
          <AvaliacaoDeNpsContent
            description={reason}
            handleSliderChange={setScore}
            setDescription={setReason}
            sliderValue={score}
          />
          <Button
            disabled={!isComplete}
            label="Enviar"
            loading={isSending}
            onPress={() => isComplete && send(score, reason)}
            type={isComplete ? 'green' : 'gray'}
          />
        </ModalScroll>
      </KeyboardAvoid>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { gap: space.m, padding: space.m } });
