import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { instantOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { DAY } from '@/core/util/durations';
import { clock, commonClock } from '@/platform/clock';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice } from '@/ui/kit/Notice';
import { useTurn } from '@/ui/kit/useTurn';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { useTourGuide } from './tour/useTourGuide';
import { mayAlertAgain, saveUltimaAfericao } from './ultimaAfericao';

/** Warns whoever has measured nothing for a day, and is not being shown around. */
export function AlertaCuidadoModal({ since }: { since: Maybe<string> }) {
  const navigation = useNavigation();
  const [isDue, close] = useIsDue(since);
  const isVisible = useTurn(isDue);

  function answer() {
    // Should it not be kept, the alert only comes again.
    saveUltimaAfericao().catch(() => {});
    close();
  }

  function measure() {
    answer();
    afterDialog(() => navigation.navigate('Medicoes'));
  }

  return (
    <Notice
      footer={
        <>
          <Button label="Entendido" onPress={answer} type="green" />
          <Button label="Realizar aferição" onPress={measure} type="lightGreen" />
        </>
      }
      isVisible={isVisible}
      picture={
        <View style={styles.circle}>
          <svgIcons.Warning fill={colors.darkYellow2} height={52} width={52} />
        </View>
      }
      title="Cuidado!"
    >
      <Text style={TextCenter}>
        Você já está sem registrar suas aferições de saúde há 1 dia. Caso deixe de registrar
        novamente, seu progresso será perdido!
      </Text>
    </Notice>
  );
}

/** The tour goes out of sight first. */
const PAUSE = 300;

function useIsDue(since: Maybe<string>) {
  const { isTourOff } = useTourGuide();
  const [isDue, setDue] = useState(false);

  useEffect(() => {
    if (!isTourOff || !since) return;
    return clock.after(PAUSE, async () => {
      const isRecent = commonClock.now() - instantOf(since).getTime() < DAY;
      setDue(!isRecent && (await mayAlertAgain().catch(() => false)));
    });
  }, [isTourOff, since]);

  return [isDue, () => setDue(false)] as const;
}

const styles = StyleSheet.create({
  circle: { backgroundColor: colors.lightGray4, borderRadius: 35, padding: 40 },
});
