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
  pressao_arterial: (hear) =>
    onPressao(
      (reading, { at, isLatest }) => {
        if (!isLatest) return;
        const dated = { ...reading, timestamp: reading.timestamp || at };
        hear({
          valor: pressaoEmMmHg(reading),
          momento: new Date(at),
          guardada: () => void notePressure(dated, { isSaved: true }).catch(() => {}),
        });
      },
      { isAwaited: true },
    ),
  peso: (hear) =>
    onPesagem(({ kg, isStabilized, corpo: balanca }) => {
      if (isStabilized && kg > 0)
        hear({ valor: Math.round(kg * 10) / 10, balanca, momento: clock.date() });
    }),
} satisfies Record<string, Ouvir>;
