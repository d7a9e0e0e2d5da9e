/*
 * Shows what a watch has counted: heart rate, sleep, steps, calories and the last workout.
 * lerRelogio is loaded with the address of the watch, while heart rates told live come through a
 * listener and take the place of the loaded one. The address outlives the connection, so the cards
 * can keep their data when the watch goes away, and Desconectado then says so above them.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { alerts } from '@/platform/alerts';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { LoadContent } from '@/ui/kit/LoadContent';
import { colors } from '@/ui/theme';
import { deviceSdk } from '../../device-layer';
import { NamesFromAttribute } from '../catalogue';
import { useGerenciadorBluetooth } from '../finding/useGerenciadorBluetooth';
import { useConnectedDevice } from '../finding/useGerenciadorDispositivos';
import { isLocationOn } from '../isLocationOn';
import {
  parseCalorieData,
  parseHeartRateData,
  parseSleepData,
  parseSportData,
  parseStepsData,
} from '../parsers';
import { CardAtividade } from './CardAtividade';
import { CardSensor, deviceDataStyles } from './CardSensor';
import { Desconectado } from './Desconectado';
import { copyLive, type DadosRelogio, lerRelogio } from './relogio';

const BLUETOOTH_OFF = {
  title: 'Aviso!',
  message: 'Por favor, deixe o bluetooth ativado para que funcione corretamente esta função!',
};

/**
 * Used until a watch has connected. Each part that the cards read is undefined, so the parsers
 * decide what is shown for no data.
 */
const NOTHING: DadosRelogio = {};

/** The watch that was connected last: what it has counted stays when it goes out of reach. */
function useWatch() {
  const connected = useConnectedDevice();
  const [address, setAddress] = useState(connected?.address);
  // Setting state while rendering makes React render again at once with the new address. The
  // comparison ends that, as both are equal on the second pass. A disconnect leaves the address as
  // it was.
  if (connected && connected.address !== address) setAddress(connected.address);
  return address;
}

/** The heart rate of this moment, as soon as the watch tells one. */
function useLiveHeartRate() {
  // 0 stands for none yet: "live || batimentos" then falls back to the loaded rate.
  const [rate, setRate] = useState(0);
  useEffect(
    () =>
      deviceSdk.heart.onRealtimeHeart((told) => {
        // The told value is either a bare number or an object that carries one.
        const heartRate = typeof told === 'number' ? told : told.heartRate;
        // Negated so that NaN and undefined are dropped along with 0; "heartRate <= 0" would let
        // both through.
        if (!(heartRate > 0)) return;
        setRate(heartRate);
        // A failed copy is ignored, since the rate is on the screen already.
        copyLive(heartRate).catch(() => {});
      }),
    [],
  );
  return rate;
}

export function ClockDevice() {
  const { isBluetoothActive } = useGerenciadorBluetooth();
  const watch = useWatch();
  const load = useLoad(lerRelogio, watch && [watch]);
  const live = useLiveHeartRate();

  useEffect(() => void isLocationOn(), []);
  useEffect(() => {
    // Compared with false on purpose: a state that is still undefined must not raise the warning.
    if (isBluetoothActive === false) void alerts.show(BLUETOOTH_OFF);
  }, [isBluetoothActive]);

  return (
    <LoadContent
      load={watch ? load : { ...load, data: NOTHING }}
      title={NamesFromAttribute.passos_freq_sono.medicao.title}
    >
      {({ batimentos, sono, movimento, atividades }) => (
        <>
          <Desconectado from="passos_freq_sono" />
          <View style={deviceDataStyles.cardsContainer}>
            <CardSensor
              color={colors.darkPurple}
              Icon={deviceIcons.Heart}
              label="Batimentos Cardíacos"
              value={parseHeartRateData(live || batimentos)}
            />
            <CardSensor
              color={colors.blue}
              Icon={deviceIcons.Sleep}
              label="Horas de Sono"
              value={parseSleepData(sono)}
            />
            <CardSensor
              color={colors.cardGreen}
              Icon={deviceIcons.Steps}
              label="Pedometro"
              value={parseStepsData(movimento)}
            />
            <CardSensor
              color={colors.red}
              Icon={deviceIcons.Calories}
              label="Calorias"
              value={parseCalorieData(movimento)}
            />
          </View>
          <CardAtividade sportData={parseSportData(atividades)} />
        </>
      )}
    </LoadContent>
  );
}
