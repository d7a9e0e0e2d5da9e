/*
 * Puts the page of nearby devices together from hooks: one tells whether Bluetooth is on, one
 * scans, one connects, and usePress wraps the disconnecting. Connecting and disconnecting both end
 * in the state aviso, which opens AvisoConexao for that sdk. The scanning hooks are reached just
 * when the device modules are there, since the outer component shows an empty state otherwise.
 * Until the Bluetooth state is known the page shows a spinner, for five seconds at most.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { permissionDevices } from '@/core/util/device';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import type { DeviceSdk } from '@/platform/deviceModules';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { hasDeviceModules, type ScannedDeviceRecord } from '../../device-layer';
import { initHK } from '../../health-platform/healthKit';
import { namesOf } from '../catalogue';
import { disconnectDevice, useConexao } from '../finding/useConexao';
import { useGerenciadorBluetooth } from '../finding/useGerenciadorBluetooth';
import { useGerenciadorDispositivos } from '../finding/useGerenciadorDispositivos';
import { AvisoConexao } from './AvisoConexao';
import { DispositivoConectado } from './DispositivoConectado';
import { DispositivoItem } from './DispositivoItem';
import { DispositivosCompativeisModal } from './DispositivosCompativeisModal';
import { StatusBox } from './StatusBox';
import { useMedir } from './useMedir';

const TITLE = 'Dispositivos Bluetooth';

/** A phone may never tell whether its Bluetooth is on. */
const LONGEST_WAIT = 5000;

/** The devices that measure for the member. */
export const Dispositivos = () =>
  hasDeviceModules() ? (
    <DispositivosPorPerto />
  ) : (
    <Content title={TITLE}>
      <EmptyState
        text="Esta versão do aplicativo não se conecta a dispositivos."
        title="Dispositivos indisponíveis"
      />
    </Content>
  );

/** Finds, connects and disconnects them. */
function DispositivosPorPerto() {
  const { isBluetoothActive, askToEnableBluetooth, getButtonLabel } = useGerenciadorBluetooth();
  const { escanearDispositivos, dispositivosEscaneados, escaneando, connectedDevice } =
    useGerenciadorDispositivos();
  // The device the notice is about; undefined keeps the notice closed. Whether it has come or gone
  // isn't stored, as AvisoConexao works that out itself.
  const [aviso, setAviso] = useState<DeviceSdk>();
  const [showsCompatible, setShowsCompatible] = useState(false);
  // An emulator doesn't wait: the page is drawn at once, with an unknown Bluetooth state treated
  // as off.
  const [isWaiting, setWaiting] = useState(!device.emulator);
  // Serves the card of the connected device. The notice calls useMedir for itself, so each has its
  // own busy state.
  const medir = useMedir(() => setAviso(undefined));

  const { connecting, connectToDevice } = useConexao((sdk) => {
    const { attribute, connected } = namesOf(sdk);
    // A watch measures by itself.
    if (attribute === 'passos_freq_sono') say('success', connected);
    else setAviso(sdk);
  });
  // The sdk given to disconnect comes back as the second argument of done, so the notice knows
  // which device has left although it may no longer be the connected one.
  const [disconnect, isLeaving] = usePress(disconnectDevice, {
    done: (_, sdk) => setAviso(sdk),
  });

  // Compares by sdk and not by address: while one device is connected, others found with the same
  // sdk are left out too.
  const others = dispositivosEscaneados.filter(({ sdk }) => sdk !== connectedDevice?.sdk);
  const hasDevices = others.length > 0 || connectedDevice !== undefined;
  useEffect(() => void permissionDevices(), []);
  // clock.after returns its own cancel, which the effect hands on as cleanup, so the timer doesn't
  // fire after the page is closed.
  useEffect(() => clock.after(LONGEST_WAIT, () => setWaiting(false)), []);
  // Depends on the boolean and not on the lists: a second or third device found doesn't run it
  // again. A failure is swallowed, and the page works on without the health record.
  useEffect(() => {
    // What they measure goes into the iPhone's health record.
    if (hasDevices) initHK().catch(() => {});
  }, [hasDevices]);

  function connect(dispositivo: ScannedDeviceRecord) {
    logEvent('zl_config_iot_conectar');
    void connectToDevice(dispositivo);
  }

  function handleScanDevices() {
    logEvent('zl_config_iot_busca_dispositivos');
    // With true the member is told what hinders the scan, as they asked for it. The scan that
    // starts on opening passes nothing and stays silent.
    void escanearDispositivos(true);
  }

  function showCompatible() {
    logEvent('zl_config_iot_lista_dispositivos');
    setShowsCompatible(true);
  }

  // Both must hold: a known state ends the spinner at once, and after LONGEST_WAIT the page is
  // drawn even if the state is still null. The button then offers to turn Bluetooth on.
  if (isBluetoothActive === null && isWaiting) {
    return (
      <Content title={TITLE}>
        <Loading color={colors.black} size={40} style={styles.waiting} />
      </Content>
    );
  }

  // The scanning hook starts with escaneando true, whatever Bluetooth does. Without the first
  // condition the button would be disabled while Bluetooth is off, just when it is needed to open
  // the settings.
  const isSearching = isBluetoothActive === true && escaneando;
  return (
    <Content
      footer={
        <Button
          borderRadius={false}
          disabled={isSearching}
          label={getButtonLabel(isBluetoothActive, escaneando)}
          onPress={isBluetoothActive ? handleScanDevices : askToEnableBluetooth}
          safeArea
          style={isSearching && styles.disabled}
          type="green"
        />
      }
      title={TITLE}
    >
      <View style={styles.page}>
        <Heading label="Dispositivo conectado" />
        {connectedDevice ? (
          <DispositivoConectado
            dispositivo={connectedDevice}
            isLeaving={isLeaving}
            medir={medir}
            onDisconnect={() => void disconnect(connectedDevice.sdk)}
          />
        ) : (
          <Text look="note">Você ainda não possui nenhum dispositivo conectado.</Text>
        )}
        <View style={styles.divider} />
        <Heading label="Novos dispositivos" />
        {(!isBluetoothActive || escaneando || others.length === 0) && (
          <StatusBox isBluetoothActive={isBluetoothActive} isScanning={escaneando} />
        )}
        {others.map((dispositivo) => (
          <DispositivoItem
            dispositivo={dispositivo}
            key={dispositivo.address}
            onPress={() => connect(dispositivo)}
            state={connecting?.address === dispositivo.address ? 'CONNECTING' : 'CONNECT'}
          />
        ))}
        <Touchable onPress={showCompatible} style={styles.compatible}>
          <Text>Veja a lista de dispositivos compativeis</Text>
          <Icon color={colors.grayLight} name="arrow-right" size={12} />
        </Touchable>
      </View>
      <AvisoConexao close={() => setAviso(undefined)} sdk={aviso} />
      <DispositivosCompativeisModal opened={showsCompatible} setOpened={setShowsCompatible} />
    </Content>
  );
}

const Heading = ({ label }: { label: string }) => (
  <Text accessibilityRole="header" look="heading" weight="bold">
    {label}
  </Text>
);

const styles = StyleSheet.create({
  waiting: { padding: space.xl },
  page: { gap: space.m, paddingBottom: space.m },
  divider: { backgroundColor: colors.menuBorderGray, height: 1 },
  compatible: { ...row, gap: space.s, minHeight: 44 },
  disabled: { opacity: 0.5 },
});
