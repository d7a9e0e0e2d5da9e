/*
 * Draws the connected device as a DispositivoItem whose press disconnects it, with a button for a
 * measurement and a link to its data in between. It holds no state: the page passes in whether the
 * device is leaving, what disconnects it and the result of useMedir. The page for the data is
 * derived from the device's sdk through the catalogue.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { PairedDeviceRecord } from '../../device-layer';
import { type AtributoDispositivo, namesOf } from '../catalogue';
import type { DispositivosRoutes, TypeDevice } from '../routes';
import { DispositivoItem } from './DispositivoItem';
import type { Medir } from './useMedir';

/**
 * The Record type makes the compiler ask for a page as soon as a new attribute is added to the
 * catalogue.
 */
const PAGES: Record<AtributoDispositivo, TypeDevice> = {
  passos_freq_sono: 'CLOCK',
  peso: 'WEIGHT_BALANCE',
  pressao_arterial: 'BLOOD_PRESSURE',
  glicemia: 'GLUCOMETER',
};

interface DispositivoConectadoProps {
  dispositivo: PairedDeviceRecord;
  /** It is being disconnected. */
  isLeaving: boolean;
  onDisconnect: () => void;
  medir: Medir;
}

/** The device in use: what it shows, a measurement with it, and its end. */
export function DispositivoConectado({
  dispositivo,
  isLeaving,
  onDisconnect,
  medir: { handleGoToMedicao, isBusy },
}: DispositivoConectadoProps) {
  const navigation = useNavigation<DispositivosRoutes>();
  // Goes from sdk to attribute to page: a device whose attribute is 'peso' opens 'Dados' with
  // 'WEIGHT_BALANCE'.
  const typeDevice = PAGES[namesOf(dispositivo.sdk).attribute];

  function disconnect() {
    logEvent('zl_configuracoes_iot_desconectar');
    onDisconnect();
  }

  function measure() {
    logEvent('zl_config_modal_iot_medicao_manual');
    // useMedir logs an event of its own, so one press here leaves two.
    handleGoToMedicao(dispositivo.sdk);
  }

  return (
    <DispositivoItem
      dispositivo={dispositivo}
      onPress={disconnect}
      state={isLeaving ? 'DISCONNECTING' : 'CONNECTED'}
    >
      <Button label="inicar medição" loading={isBusy} onPress={measure} type="lightGreen" />
      <Touchable onPress={() => navigation.navigate('Dados', { typeDevice })} style={styles.data}>
        <Text style={flex}>Ver dados</Text>
        <Icon color={colors.grayLight} name="arrow-right" size={12} />
      </Touchable>
    </DispositivoItem>
  );
}

const styles = StyleSheet.create({
  data: { ...row, gap: space.s, minHeight: 44 },
});
