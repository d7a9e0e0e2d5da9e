import { Image, StyleSheet, View } from 'react-native';
import { VIBO_APP_ID, VIBO_STORE_ID } from '@/core/config';
import { logEvent } from '@/core/reports';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { Icon } from '@/ui/icons/Icon';
import { images } from '@/ui/images';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const STORE_PAGES = {
  ios: `itms-apps://apps.apple.com/app/id${VIBO_STORE_ID}`,
  android: `market://details?id=${VIBO_APP_ID}`,
};

const FEATURES = [
  ['appViboHistorico', 'Mantenha um histórico de suas medições'],
  ['appViboGrafico', 'Monitore seus dados de forma gráfica'],
  ['appViboCuidadores', 'Cuide ou seja cuidado'],
  ['appViboMedicamentos', 'Agende seus medicamentos'],
] as const;

interface ModalAppViboProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Presents the sibling app and leads to its page in the phone's store. */
export function ModalAppVibo({ isVisible, onClose }: ModalAppViboProps) {
  function openStore() {
    logEvent('AppVibo_OpenInStore', { platform: device.os });
    // A store that doesn't open leaves the dialog for another try.
    links.open(STORE_PAGES[device.os], 'app').then(onClose, () => {});
  }

  return (
    <Modal name="App Vibo" isVisible={isVisible} onBackdropPress={onClose} type="center">
      <View style={styles.dialog}>
        <ModalScroll contentContainerStyle={styles.presentation} style={styles.scroll}>
          <View style={styles.title}>
            <Image source={images.appViboTitle} />
            <Text
              accessibilityRole="header"
              color={colors.vibo}
              look="title"
              style={styles.name}
              weight="bold"
            >
              App Vibo
            </Text>
            <Text look="heading" style={styles.centred}>
              O cuidado da saúde em suas mãos
            </Text>
          </View>
          {FEATURES.map(([icon, text]) => (
            <View key={icon} style={styles.feature}>
              <Image source={images[icon]} />
              <Text style={flex}>{text}</Text>
            </View>
          ))}
        </ModalScroll>
        <Touchable
          activeOpacity={0.6}
          hitSlop={hitSlop}
          onPress={openStore}
          style={styles.download}
        >
          <Image resizeMode="stretch" source={images.btAppViboBaixarBg} style={styles.ground} />
          <Icon color={colors.white} name="arrow-circle-down" size={18} />
          <Text color={colors.white} look="strong">
            Baixar o app
          </Text>
        </Touchable>
        <Touchable onPress={onClose} style={styles.later}>
          <Text color={colors.vibo} look="note">
            Agora não
          </Text>
        </Touchable>
        <CircleButton
          color={colors.black}
          icon="close"
          onPress={onClose}
          size={25}
          style={styles.close}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dialog: { backgroundColor: colors.white, borderRadius: 16, flexShrink: 1, padding: space.m },
  /** Large texts on a low screen scroll above the buttons. */
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 20 },
  presentation: { gap: 20 },
  title: { alignItems: 'center', gap: space.xs, marginBottom: 6, marginTop: 26 },
  name: { lineHeight: 20 },
  centred: { textAlign: 'center' },
  feature: { ...row, gap: 10 },
  download: {
    ...row,
    alignSelf: 'center',
    backgroundColor: colors.vibo,
    borderRadius: 20,
    gap: 6,
    height: 40,
    justifyContent: 'center',
    width: 220,
  },
  ground: { borderRadius: 20, height: '100%', position: 'absolute', width: '100%' },
  later: { alignSelf: 'center', padding: space.m },
  close: { position: 'absolute', right: space.m, top: space.m },
});
