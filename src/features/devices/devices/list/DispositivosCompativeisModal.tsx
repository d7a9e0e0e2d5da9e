/*
 * Shows a fixed list of compatible devices in a notice. The caller owns whether it is open; both
 * ways of closing report back through setOpened(false). Pictures come from the catalogue by sdk
 * alone, without a device name.
 */
import { Image, StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/reports';
import { Button } from '@/ui/kit/Button';
import { Notice } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { chooseImage } from '../catalogue';

/**
 * Declared const so that each sdk keeps its literal type instead of widening to string. The sdk is
 * also the React key of its row, so it may stand here once only.
 */
const COMPATIBLE = [
  { name: 'Aparelho de pressão', detail: 'Multi saúde', sdk: 'HC205' },
  { name: 'BioHealth', detail: 'Balança', sdk: 'HC900' },
  { name: 'Yuwell Glucose', detail: 'Multi saúde', sdk: 'HC488' },
] as const;

interface DispositivosCompativeisModalProps {
  opened: boolean;
  setOpened: (opened: boolean) => void;
}

export function DispositivosCompativeisModal({
  opened,
  setOpened,
}: DispositivosCompativeisModalProps) {
  // Used by the button alone. Dismissing the notice in another way calls setOpened directly and
  // logs no event.
  function close() {
    logEvent('zl_config_modal_iot_disp_compat_fechar');
    setOpened(false);
  }

  return (
    <Notice
      footer={<Button label="Fechar" onPress={close} type="lightGreen" />}
      isVisible={opened}
      onDismiss={() => setOpened(false)}
      title="Dispositivos compatíveis"
    >
      <Text style={styles.text}>
        Confira na lista os dispositivos que são compatíveis para medição automática.
      </Text>
      <View style={styles.box}>
        {COMPATIBLE.map(({ name, detail, sdk }) => (
          <View key={sdk} style={styles.device}>
            <Image accessible={false} source={chooseImage(sdk)} style={styles.picture} />
            <View style={flex}>
              <Text look="strong">{name}</Text>
              <Text look="note">{detail}</Text>
            </View>
          </View>
        ))}
      </View>
    </Notice>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  box: { borderColor: colors.menuBorderGray, borderRadius: 8, borderWidth: 1, padding: space.s },
  device: { ...row, gap: space.m },
  picture: { height: 80, resizeMode: 'contain', width: 80 },
});
