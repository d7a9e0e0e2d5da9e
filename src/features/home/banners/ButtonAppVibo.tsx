import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { appEvents } from '@/platform/appEvents';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { ModalAppVibo } from './ModalAppVibo';
import { Strip } from './Strip';

const APP_VIBO = 'appvibo://';

/** Opens the sibling app, or presents it to a member who doesn't have it. */
export function ButtonAppVibo() {
  return usePermission(FUNCIONALIDADES.FUNC_APP_VIBO_HOME) ? <Offer /> : null;
}

function Offer() {
  const isInstalled = useIsInstalled();
  const [isPresenting, setPresenting] = useState(false);

  function openApp() {
    logEvent('AppVibo_OpenApp', { platform: device.os });
    // An app that doesn't open leaves the member where they are.
    links.open(APP_VIBO, 'app').catch(() => {});
  }

  return (
    <>
      <Strip
        color={colors.vibo}
        height={70}
        onPress={isInstalled ? openApp : () => setPresenting(true)}
        picture={images.btAppViboBg}
      >
        <Text color={colors.white} look="heading" style={styles.title}>
          Controle sua saúde
        </Text>
        <Text color={colors.white} look="footnote" style={styles.subtitle}>
          {isInstalled ? 'Abrir o app' : 'Baixe o app Vibo aqui'}
        </Text>
      </Strip>
      <ModalAppVibo isVisible={isPresenting} onClose={() => setPresenting(false)} />
    </>
  );
}

/** Asked whenever the member comes back to this app: perhaps from the store. */
function useIsInstalled() {
  const [isInstalled, setInstalled] = useState(false);
  useEffect(
    () =>
      appEvents.onState((state) => {
        if (state === 'active') links.canOpen(APP_VIBO, 'app').then(setInstalled, () => {});
      }),
    [],
  );
  return isInstalled;
}

/** Clear of the picture. */
const words = { maxWidth: '65%' } as const;

const styles = StyleSheet.create({
  title: { ...words, lineHeight: 16 },
  subtitle: { ...words, lineHeight: 14 },
});
