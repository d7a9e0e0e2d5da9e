import { deviceSdk, type WeightBalanceReading } from '@/features/devices/device-layer';
import { glicoseEmMgDl } from '@/features/devices/devices';

/** What a device has measured, as it is kept. */
export type Leitura =
  | { valor: number; balanca?: WeightBalanceReading }
  | { valor: [systolic: number, diastolic: number] };

/** Listens to the device that measures a kind, until the function returned is called. */
type Ouvir = (hear: (leitura: Leitura) => void) => () => void;

export const ouvirLeituras = {
  glicemia: (hear) =>
    deviceSdk.bloodGlucose.onRealtimeBloodGlucose(({ glucose }) =>
      hear({ valor: glicoseEmMgDl(glucose) }),
    ),
  pressao_arterial: (hear) =>
    deviceSdk.bloodPressure.onRealtimeBloodPressure(({ systolic, diastolic }) =>
      hear({ valor: [systolic, diastolic] }),
    ),
  peso: (hear) =>
    deviceSdk.weightBalance.onRealtimeWeightBalance((balanca) => {
      const { weight_kg = 0, isStabilized } = balanca;
      if (isStabilized && weight_kg > 0) hear({ valor: Math.round(weight_kg * 10) / 10, balanca });
    }),
} satisfies Record<string, Ouvir>;
