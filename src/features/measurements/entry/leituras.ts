import { deviceSdk, type WeightBalanceReading } from '@/features/devices/device-layer';
import { glicoseEmMgDl, onPesagem, pressaoEmMmHg } from '@/features/devices/devices';
import { clock } from '@/platform/clock';

/** What a device has measured and when, as it is kept. */
export type Leitura = { momento: Date } & (
  | { valor: number; balanca?: WeightBalanceReading }
  | { valor: [systolic: number, diastolic: number] }
);

/** Listens to the device that measures a kind, until the function returned is called. */
type Ouvir = (hear: (leitura: Leitura) => void) => () => void;

export const ouvirLeituras = {
  glicemia: (hear) =>
    deviceSdk.bloodGlucose.onRealtimeBloodGlucose(({ glucose }) =>
      hear({ valor: glicoseEmMgDl(glucose), momento: clock.date() }),
    ),
  pressao_arterial(hear) {
    // A monitor also tells what it has kept, in any order.
    let newest = Number.NEGATIVE_INFINITY;
    return deviceSdk.bloodPressure.onRealtimeBloodPressure((reading) => {
      const now = clock.now();
      const timestamp = reading.timestamp || now;
      if (timestamp <= newest) return;
      newest = timestamp;
      // Its clock may be ahead.
      hear({ valor: pressaoEmMmHg(reading), momento: new Date(Math.min(timestamp, now)) });
    });
  },
  peso: (hear) =>
    onPesagem(({ kg, isStabilized, corpo: balanca }) => {
      if (isStabilized && kg > 0)
        hear({ valor: Math.round(kg * 10) / 10, balanca, momento: clock.date() });
    }),
} satisfies Record<string, Ouvir>;
