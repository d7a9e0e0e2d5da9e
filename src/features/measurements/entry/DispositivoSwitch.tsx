import { Image, StyleSheet, View } from 'react-native';
import type { PairedDeviceRecord } from '@/features/devices/device-layer';
import { chooseImage } from '@/features/devices/devices';
import { Switch } from '@/ui/kit/Switch';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface DispositivoSwitchProps {
  aparelho: PairedDeviceRecord;
  value: boolean;
  onChange: () => void;
  disabled: boolean;
  /** It is on, and has measured nothing yet. */
  isWaiting: boolean;
}

/** Whether the connected device measures, or the member enters the value. */
export function DispositivoSwitch({
  aparelho,
  value,
  onChange,
  disabled,
  isWaiting,
}: DispositivoSwitchProps) {
  const label = `Via ${aparelho.name}`;
  return (
    <View style={styles.row}>
      <Image
        accessible={false}
        source={chooseImage(aparelho.sdk, aparelho.name)}
        style={[styles.picture, disabled && styles.faded]}
      />
      <View style={flex}>
        <Text
          color={value ? colors.zelora.orange : colors.black}
          look="strong"
          style={disabled && styles.faded}
        >
          {label}
        </Text>
        {isWaiting && <Text look="caption">Faça a medição no aparelho para salvar.</Text>}
      </View>
      <Switch
        accessibilityLabel={label}
        disabled={disabled}
        onValueChange={onChange}
        value={value}
      />
    </View>
  );
}

const SIZE = 45;

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, marginTop: space.m },
  picture: { height: SIZE, resizeMode: 'contain', width: SIZE },
  faded: { opacity: 0.5 },
});
