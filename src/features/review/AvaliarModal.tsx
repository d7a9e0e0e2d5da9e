import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent, logEvName } from '@/core/reports';
import { appEvents } from '@/platform/appEvents';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { useTurn } from '@/ui/kit/useTurn';
import { colors, space } from '@/ui/theme';
import { AvaliacaoExperiencia } from './AvaliacaoExperiencia';
import { mayAsk } from './mayAsk';

/** Asks for a review when its screen comes into view, if the time is right. */
export function AvaliarModal({ funcionalidade }: { funcionalidade: string }) {
  const [isDue, setDue] = useState(false);
  const isVisible = useTurn(isDue);
  const { bottom } = useSafeAreaInsets();

  const ask = useCallback(() => {
    let isInView = true;
    const cancel = appEvents.whenIdle(async () => {
      const may = await mayAsk(funcionalidade).catch(() => false);
      if (may && isInView) setDue(true);
    });
    return () => {
      isInView = false;
      cancel();
      // It would lie over the page that a notification has opened, and the back key doesn't close it.
      setDue(false);
    };
  }, [funcionalidade]);
  useFocusEffect(ask);

  useEffect(() => {
    if (isVisible) logEvent(logEvName.AVALIACAO_PROMPT, { funcionalidade });
  }, [isVisible, funcionalidade]);

  return (
    <Modal name="Avalie sua experiência" dismissible={false} isVisible={isVisible} type="bottom">
      <ModalScroll
        bounces={false}
        contentContainerStyle={{
          padding: space.m,
          paddingBottom: space.m + bottom,
        }}
        keyboardShouldPersistTaps="handled"
        style={styles.sheet}
      >
        <AvaliacaoExperiencia funcionalidade={funcionalidade} modal onClose={() => setDue(false)} />
      </ModalScroll>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    backgroundColor: colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
