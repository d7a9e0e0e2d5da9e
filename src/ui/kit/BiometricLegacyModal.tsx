import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { SmallTextStyleGuide, SpotlightTextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors } from '../theme';
import { Modal } from './Modal';

export interface BiometricLegacyModalProps {
  isVisible: boolean;
  onBackdropPress?: () => void;
}

/** Asks for the fingerprint where the phone's system draws no prompt of its own. */
export function BiometricLegacyModal({ isVisible, onBackdropPress }: BiometricLegacyModalProps) {
  return (
    <Modal
      name="Use a biometria para entrar"
      type="bottom"
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
    >
      <View style={styles.panel}>
        <Text style={SpotlightTextStyleGuide}>Use a biometria para entrar</Text>
        <Icon name="fingerprint" size={50} color="#37C5B6" style={styles.icon} />
        <Text style={SmallTextStyleGuide}>Toque no sensor de impressão digital</Text>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    padding: 10,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: colors.white,
  },
  icon: { marginVertical: 10 },
});
