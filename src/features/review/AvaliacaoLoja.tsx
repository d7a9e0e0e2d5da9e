import { StyleSheet } from 'react-native';
import { APP_ID, STORE_ID } from '@/core/config';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { logEvent, logEvName } from '@/core/reports';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

export interface AvaliacaoLojaProps {
  funcionalidade?: string;
  /** The button is busy until it has ended. */
  onFinishReview: () => unknown;
}

const STORES = {
  ios: {
    name: 'App Store',
    address: `itms-apps://apps.apple.com/app/id${STORE_ID}?action=write-review`,
  },
  android: {
    name: 'Play Store',
    address: `market://details?id=${APP_ID}&showAllReviews=true`,
  },
};

export function AvaliacaoLoja({ funcionalidade = '', onFinishReview }: AvaliacaoLojaProps) {
  const store = STORES[device.os];

  const [review, isBusy] = usePress(async () => {
    logEvent(logEvName.AVALIACAO_STORE, { funcionalidade });
    // A phone without the store's app ends here as well.
    await links.open(store.address, 'app').catch(() => {});
    return success(await onFinishReview());
  });

  return (
    <>
      <Text style={styles.text}>
        Sua avaliação é importante para continuarmos melhorando o aplicativo
      </Text>
      <Button label={`Avaliar na ${store.name}`} loading={isBusy} onPress={review} type="green" />
    </>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginBottom: space.m },
});
