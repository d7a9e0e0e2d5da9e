/*
 * Shows one of three messages in place of a list of devices: Bluetooth is off, a search is
 * running, or nothing was found. Bluetooth is looked at first, so a scan that is marked as running
 * doesn't hide that it is off.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

const BLUETOOTH_OFF = {
  title: 'Ative o bluetooth',
  text: 'Habilite o bluetooth para conectar aos dispositivos',
};
/**
 * The messages differ in shape: this one has no text and BLUETOOTH_OFF has no icon. The rendering
 * asks with 'in' before it reads either.
 */
const SEARCHING = { title: 'Buscando', icon: <Loading color={colors.black} /> };
const NOT_FOUND = {
  title: 'Nenhum dispositivo encontrado',
  text: 'Confira se o bluetooth do dispositivo que quer conectar está ativo.',
  icon: <svgIcons.SearchOff />,
};

interface StatusBoxProps {
  isBluetoothActive: boolean | null;
  isScanning: boolean;
}

/** Why there are no devices to choose from. */
export function StatusBox({ isBluetoothActive, isScanning }: StatusBoxProps) {
  // A state still unknown (null) is shown as off: null with isScanning true gives BLUETOOTH_OFF,
  // not SEARCHING.
  const status = isBluetoothActive ? (isScanning ? SEARCHING : NOT_FOUND) : BLUETOOTH_OFF;
  const live = useLiveRegion(status.title);

  return (
    <View {...live} style={styles.box}>
      <View style={styles.title}>
        {'icon' in status && status.icon}
        <Text look="strong">{status.title}</Text>
      </View>
      {'text' in status && <Text style={styles.text}>{status.text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: colors.menuBorderGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    justifyContent: 'center',
    minHeight: 113,
    padding: space.m,
  },
  title: { ...row, gap: space.s },
  text: { maxWidth: 300, textAlign: 'center' },
});
