/*
 * Shows the last weighing as cards, above them the profile that the scale reckons from, and a form
 * to change it. onPesagem tells each reading to useWeighing, which keeps the last one with a
 * weight for the cards and lets copyWeight save settled ones for HealthKit. Whether the body
 * values appear depends on corpo, which comes with a reading when the scale knows whom it weighs.
 * The last weight is remembered outside the component, so it survives leaving the screen.
 */
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useInView } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { Content } from '@/ui/kit/Content';
import { colors, space } from '@/ui/theme';
import type { WeightBalanceReading } from '../../device-layer';
import { userDeviceInUse } from '../../device-layer/slice';
import { saveBodyWeightHK } from '../../health-platform/healthKit';
import { onPesagem, type Pesagem } from '../balanca';
import { NamesFromAttribute } from '../catalogue';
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

/**
 * The label is also the React key of the card, so no two measures may share one.
 */
interface Measure extends Pick<ComponentProps<typeof CardSensor>, 'label' | 'Icon' | 'color'> {
  /**
   * Gets undefined before the first weighing and must return a text for that too.
   */
  parse: (reading?: WeightBalanceReading) => string;
}

/**
 * Kept apart because it is also the one card shown for a weighing without corpo.
 */
const PESO: Measure = { label: 'Peso', Icon: deviceIcons.Balance, parse: parseWeightData };

const MEASURES: Measure[] = [
  PESO,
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

/** It repeats a weight for as long as somebody stands on it, also to who has left and come back. */
let repeated = { kg: 0, at: 0 };

/**
 * Saves a settled weight once, however often it is repeated. The first 70 is saved; another 70
 * less than a minute later isn't, but it moves the time on, so a long stand still counts as one.
 * An unsettled reading is remembered as 0, so the next settled 70 is saved again.
 */
function copyWeight({ kg, isStabilized }: Pesagem) {
  const former = repeated;
  repeated = { kg: isStabilized ? kg : 0, at: clock.now() };
  const isRepeated = kg === former.kg && repeated.at - former.at < MINUTE;
  // The remembered weight is 0 for an unsettled reading or an empty scale, and neither is saved.
  if (repeated.kg && !isRepeated) saveBodyWeightHK(kg, clock.date()).catch(() => {});
}

/** The last time that somebody stood on the scale. */
function useWeighing() {
  const isInView = useInView();
  const [pesagem, setPesagem] = useState<Pesagem>();

  const hear = useEffectEvent((told: Pesagem) => {
    // A reading of 0 means that nobody stands there. Passing it over leaves the last weighing on
    // the screen after stepping off.
    if (told.kg) setPesagem(told);
    // A form above it keeps what it hears itself.
    if (isInView()) copyWeight(told);
  });
  // Hands React the function that onPesagem returns, so unmounting stops both the listening and
  // the telling of scales that connect.
  useEffect(() => onPesagem((told) => hear(told)), []);
  return pesagem;
}

export function WeightBalanceDevice() {
  const hasProfile = useAppSelector((state) => userDeviceInUse(state).firstValues);
  // Opens the form at once if no profile has been entered. The value counts at the first render
  // alone; a later change in the store neither opens nor closes it.
  const [isEditing, setEditing] = useState(!hasProfile);
  const pesagem = useWeighing();
  // Three cases: nothing weighed gives undefined, a known person the full reading, and an unknown
  // one an object with just the weight.
  const reading = pesagem && (pesagem.corpo ?? { weight_kg: pesagem.kg });
  // Before any weighing all cards are there, filled with what the parsers give for no reading. A
  // weighing without corpo leaves only "Peso".
  const measures = pesagem && !pesagem.corpo ? [PESO] : MEASURES;

  return (
    <Content title={NamesFromAttribute.peso.medicao.title}>
      <Desconectado from="peso" />
      <View style={{ gap: space.m }}>
        <CardUser openModal={() => setEditing(true)} />
        <View style={deviceDataStyles.cardsContainer}>
          {measures.map(({ label, Icon, color, parse }) => (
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
