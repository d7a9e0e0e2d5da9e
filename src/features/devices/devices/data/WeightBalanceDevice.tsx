import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { Content } from '@/ui/kit/Content';
import { colors, space } from '@/ui/theme';
import { deviceSdk, type WeightBalanceReading } from '../../device-layer';
import { ownsHealthKit, saveBodyWeightHK } from '../../health-platform/healthKit';
import { NamesFromAttribute } from '../catalogue';
import { useConnectedDevice } from '../finding/useGerenciadorDispositivos';
import {
  parseBodyFat,
  parseBoneMass,
  parseIMCData,
  parseMuscleRate,
  parseProteins,
  parseSkeletonMass,
  parseSubcutaneousFat,
  parseVisceralFat,
  parseWaterWeightData,
  parseWeightData,
} from '../parsers';
import { CardSensor, deviceDataStyles } from './CardSensor';
import { CardUser } from './CardUser';
import { Desconectado } from './Desconectado';
import { InputModal } from './InputModal';

const { setUserInfoWeightBalance, onRealtimeWeightBalance } = deviceSdk.weightBalance;

const MEASURES = [
  { label: 'Peso', Icon: deviceIcons.Balance, parse: parseWeightData },
  { label: 'IMC', Icon: deviceIcons.IMC, parse: parseIMCData },
  { label: 'Gordura Corporal', Icon: deviceIcons.BodyFatData, parse: parseBodyFat },
  {
    label: 'Gordura Visceral',
    Icon: deviceIcons.VisceralFatData,
    color: colors.darkRed2,
    parse: parseVisceralFat,
  },
  {
    label: 'Gordura Subcutânea',
    Icon: deviceIcons.VisceralFatData,
    color: colors.darkRed2,
    parse: parseSubcutaneousFat,
  },
  {
    label: 'Quartidade Água Corpo',
    Icon: deviceIcons.WaterBody,
    color: colors.blue,
    parse: parseWaterWeightData,
  },
  {
    label: 'Idade Física',
    Icon: deviceIcons.PhysicalAge,
    parse: (reading?: WeightBalanceReading) => String(reading?.physicalAge || 0),
  },
  { label: 'Protéinas', Icon: deviceIcons.Protein, parse: parseProteins },
  { label: 'Massa Óssea', Icon: deviceIcons.Bone, parse: parseBoneMass },
  { label: 'Taxa Muscular', Icon: deviceIcons.MusclePercent, parse: parseMuscleRate },
  {
    label: 'Massa Muscular Esquelética',
    Icon: deviceIcons.MuscleSkeleton,
    parse: parseSkeletonMass,
  },
];

async function copyWeight(kg: number) {
  if (await ownsHealthKit()) await saveBodyWeightHK(kg, clock.date());
}

/** The scale's last reading that weighs something. */
function useWeighing() {
  const [reading, setReading] = useState<WeightBalanceReading>();
  const copied = useRef<number>(undefined);

  useEffect(
    () =>
      onRealtimeWeightBalance((told) => {
        const { weight_kg: kg, isStabilized } = told;
        if (kg) setReading(told);
        // It repeats a weight for as long as somebody stands on it.
        if (!kg || !isStabilized) copied.current = undefined;
        else if (kg !== copied.current) {
          copied.current = kg;
          copyWeight(kg).catch(() => {});
        }
      }),
    [],
  );
  return reading;
}

/** A scale reckons with who stands on it, and forgets them when it rests. */
function useProfileOnScale() {
  const { firstValues, ...user } = useAppSelector(({ userDevice }) => userDevice);
  const { age, gender, height, peopleType } = user;
  const scale = useConnectedDevice()?.address;
  useEffect(() => {
    if (firstValues && scale)
      setUserInfoWeightBalance({ age, gender, height, peopleType }).catch(() => {});
  }, [firstValues, scale, age, gender, height, peopleType]);
}

export function WeightBalanceDevice() {
  const hasProfile = useAppSelector(({ userDevice }) => userDevice.firstValues);
  const [isEditing, setEditing] = useState(!hasProfile);
  const reading = useWeighing();
  useProfileOnScale();

  return (
    <Content title={NamesFromAttribute.peso.medicao.title}>
      <Desconectado from="peso" />
      <View style={{ gap: space.m }}>
        <CardUser openModal={() => setEditing(true)} />
        <View style={deviceDataStyles.cardsContainer}>
          {MEASURES.map(({ label, Icon, color, parse }) => (
            <CardSensor
              color={color}
              Icon={Icon}
              key={label}
              label={label}
              value={parse(reading)}
            />
          ))}
        </View>
      </View>
      <InputModal isVisibleModal={isEditing} onClose={() => setEditing(false)} />
    </Content>
  );
}
