import { deviceSdk, type WeightBalanceReading } from '@/features/devices/device-layer';
import { glicoseEmMgDl, onPesagem, pressaoEmMmHg } from '@/features/devices/devices';
import { notePressure, onPressao } from '@/features/devices/health-platform';
import { clock } from '@/platform/clock';

/** What a device has measured and when, as it is kept. */
export type Leitura = {
  momento: Date;
  /** To be called once the record has it: the device may tell it again. */
  guardada?: () => void;
} & (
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
    return onPressao((reading, { at, isSettled }) => {
      if (isSettled) return;
      const timestamp = reading.timestamp || at;
      if (timestamp < newest) return;
      newest = timestamp;
      hear({
        valor: pressaoEmMmHg(reading),
        momento: new Date(at),
        guardada: () =>
          void notePressure({ ...reading, timestamp }, { isSaved: true }).catch(() => {}),
      });
    });
  },
  peso: (hear) =>
    onPesagem(({ kg, isStabilized, corpo: balanca }) => {
      if (isStabilized && kg > 0)
        hear({ valor: Math.round(kg * 10) / 10, balanca, momento: clock.date() });
    }),
} satisfies Record<string, Ouvir>;
