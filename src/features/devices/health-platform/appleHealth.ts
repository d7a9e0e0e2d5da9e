import { failure, success } from '@/core/http';
import { DAY } from '@/core/util/durations';
import { type HealthKind, type HealthSample, healthKit } from '@/platform/healthKit';
import { phoneWornSince } from '../device-layer';
import { isAppSaudeSynced } from './appSaude';
import { addedAt, initHK, isFromWatch, readHK } from './healthKit';
import type { HealthPlatform } from './platform';
import { noteBrought, withoutSaved } from './pressures';
import { syncAppleHealth, type TipoMedicao, updateAppleHealthLastSyncTime } from './services';
import type { Leitura, Source } from './sync';

const KINDS: [HealthKind, TipoMedicao][] = [
  ['weight', 'peso'],
  ['steps', 'passos'],
  ['heartRate', 'frequencia-cardiaca'],
  ['height', 'altura'],
  ['bloodGlucose', 'glicemia'],
  ['sleep', 'sono'],
  ['bloodPressure', 'pressao-arterial'],
];

/**
 * A night's stages are all written in the morning, and a watch hands its heart rates over when the
 * phone is near again.
 */
const LATE: HealthKind[] = ['heartRate', 'sleep'];

/** As long as a first sync looks back. */
const KEPT = 10 * DAY;

/** Also those that the app has added late, but none that the member has saved in their record. */
async function readPressures(worn: number, since: Date, now: Date) {
  const samples = await readHK(worn, 'bloodPressure', new Date(since.getTime() - KEPT), now);
  return withoutSaved(samples.filter((sample) => addedAt(sample) >= since));
}

async function readSamples(kind: HealthKind, worn: number, since: Date, now: Date) {
  if (kind === 'bloodPressure') return readPressures(worn, since, now);
  const samples = await readHK(worn, kind, since, now);
  return samples.filter((sample) => !isFromWatch(sample));
}

const source: Source = {
  fonte: 'APPLE_HEALTH',
  hasDates: true,
  isOwn: isAppSaudeSynced,
  async open() {
    // First: the member may change while they are asked.
    const worn = await phoneWornSince();
    if (!(await healthKit.available())) return undefined;
    await initHK();
    return KINDS.map(
      ([kind, type]): Leitura => ({
        type,
        read: (since, now) => readSamples(kind, worn, since, now),
        // A day's steps are one sample, which grows.
        keyOf: ({ id, value }: HealthSample) => (kind === 'steps' ? `${id} ${value}` : id),
        delay: LATE.includes(kind) ? DAY : 0,
      }),
    );
  },
  async send(payload) {
    const sent = await syncAppleHealth(payload);
    if (sent.ok && payload.type === 'pressao-arterial') {
      await noteBrought(payload.data).catch(() => {});
    }
    return sent;
  },
  mark: updateAppleHealthLastSyncTime,
  fault: 'Ocorreu um erro na sincronização de dados de integrações',
};

export const appleHealth: HealthPlatform = {
  async connect() {
    if (!(await healthKit.available())) {
      return failure('O Apple Health não está disponível neste aparelho.');
    }
    await initHK();
    return success(true);
  },
  // What the member lets the app read stays their secret.
  isAllowed: healthKit.available,
  source,
};
