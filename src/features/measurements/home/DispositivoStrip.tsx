import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/reports';
import {
  type AtributoDispositivo,
  BluetoothMark,
  GroupedArrowRightAnimated,
  NamesFromAttribute,
} from '@/features/devices/devices';
import type { DeviceSdk } from '@/platform/deviceModules';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Link } from '@/ui/kit/Link';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { shortened } from '../eventNames';
import type { Dispositivos } from './useDispositivos';

interface DispositivoStripProps {
  atribute: AtributoDispositivo;
  dispositivos: Dispositivos;
}

/** Says how the device for a card is doing, and finds, connects or disconnects it. */
export function DispositivoStrip({ atribute, dispositivos }: DispositivoStripProps) {
  const { connectedDevice, connecting, dispositivosEscaneados } = dispositivos;
  const names = NamesFromAttribute[atribute];
  const isMeant = ({ sdk }: { sdk: DeviceSdk }) => names.sdk.includes(sdk);
  const found = dispositivosEscaneados.find(isMeant);

  if (!dispositivos.isBluetoothActive)
    return <BluetoothNotEnabled onPress={dispositivos.askToEnableBluetooth} />;

  if (connectedDevice && isMeant(connectedDevice)) {
    const disconnect = () => {
      logEvent(`zl_mdc_card_${shortened(atribute, 13)}_iot_desconectar`);
      dispositivos.disconnect(connectedDevice.sdk);
    };
    return (
      <DispositivoConnected
        deviceName={connectedDevice.name}
        isLeaving={dispositivos.isLeaving}
        onPress={disconnect}
        text={names.disconnect}
      />
    );
  }

  if (connecting && isMeant(connecting)) return <DispositivosSearching text={names.connecting} />;

  if (found) {
    const connect = () => {
      logEvent(`zl_mdc_card_${atribute}_iot_conectar`);
      dispositivos.connect(found);
    };
    return <DispositivosFound deviceName={found.name} onPress={connect} text={names.found} />;
  }

  if (dispositivos.escaneando) return <DispositivosSearching text={names.searching} />;

  return (
    <DispositivosBuscar
      onPress={dispositivos.search}
      subtitle={names.notFoundSubtitle}
      title={names.notFoundTitle}
    />
  );
}

const BluetoothNotEnabled = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.strip}>
    <BluetoothMark />
    <Text look="detail" numberOfLines={1} style={flex}>
      Ative o bluetooth
    </Text>
  </Touchable>
);

interface DispositivoRowProps {
  text: string;
  deviceName: string;
  onPress: () => void;
}

const DispositivosFound = ({ onPress, ...texts }: DispositivoRowProps) => (
  <Touchable {...useLiveRegion(texts.text)} onPress={onPress} style={styles.strip}>
    <BluetoothMark />
    <DeviceName {...texts} />
  </Touchable>
);

const DispositivoConnected = ({
  isLeaving,
  onPress,
  ...texts
}: DispositivoRowProps & { isLeaving: boolean }) => (
  <Touchable
    accessibilityLabel={`${texts.text} ${texts.deviceName}`}
    aria-busy={isLeaving}
    onPress={onPress}
    style={styles.strip}
  >
    <BluetoothMark isConnected />
    <DeviceName {...texts} />
    {isLeaving && <GroupedArrowRightAnimated />}
  </Touchable>
);

const DeviceName = ({ text, deviceName }: Omit<DispositivoRowProps, 'onPress'>) => (
  <Text look="detail" numberOfLines={2} style={flex}>
    {`${text} `}
    <Text look="detail" weight="bold">
      {deviceName}
    </Text>
  </Text>
);

const DispositivosSearching = ({ text }: { text: string }) => (
  <View style={styles.strip}>
    <Text look="detail" style={styles.searching}>
      {text}
    </Text>
    <GroupedArrowRightAnimated />
  </View>
);

interface DispositivosBuscarProps {
  title: string;
  subtitle: string;
  onPress: () => void;
}

const DispositivosBuscar = ({ title, subtitle, onPress }: DispositivosBuscarProps) => (
  <View style={styles.strip}>
    <svgIcons.SearchOff height={26} width={26} />
    <View style={flex}>
      <Text look="detail">{title}</Text>
      <Text color={colors.grayLight} look="footnote">
        {subtitle}
      </Text>
    </View>
    <Link config={BUSCAR} label="Buscar" onPress={onPress} />
  </View>
);

const BUSCAR = {
  color: colors.card.beneficiario.primary,
  backgroundColor: colors.transparent,
  onClickBackgroundColor: colors.transparent,
};

const styles = StyleSheet.create({
  strip: {
    ...row,
    borderTopColor: colors.menuBorderGray,
    borderTopWidth: 1,
    gap: space.s,
    minHeight: 48,
    paddingVertical: space.s,
  },
  searching: { flexShrink: 1 },
});
