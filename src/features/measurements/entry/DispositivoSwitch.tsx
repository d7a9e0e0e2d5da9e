import { Image, StyleSheet, View } from 'react-native';
import type { PairedDeviceRecord } from '@/features/devices/device-layer';
import { chooseImage, namesOf } from '@/features/devices/devices';
import { Switch } from '@/ui/kit/Switch';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

interface DispositivoSwitchProps {
  aparelho: PairedDeviceRecord;
  value: boolean;
  onChange: () => void;
  disabled: boolean;
  /** It is on, and has measured nothing yet. */
  isWaiting: boolean;
  /** It has left meanwhile. */
  isAway: boolean;
}

/** Whether the connected device measures, or the member enters the value. */
export function DispositivoSwitch({
  aparelho,
  value,
  onChange,
  disabled,
  isWaiting,
  isAway,
}: DispositivoSwitchProps) {
  const label = `Via ${aparelho.name}`;
  const { disconnected, notFoundSubtitle } = namesOf(aparelho.sdk);
  const advice = isAway
    ? `${disconnected} ${notFoundSubtitle}`
    : 'Faça a medição no aparelho para salvar.';
  const live = useLiveRegion(isAway ? advice : undefined);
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
        <View {...live}>{isWaiting && <Text look="caption">{advice}</Text>}</View>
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
