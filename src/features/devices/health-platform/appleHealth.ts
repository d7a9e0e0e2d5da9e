import { failure, success } from '@/core/http';
import { DAY } from '@/core/util/durations';
import { type HealthKind, healthKit } from '@/platform/healthKit';
import { isAppSaudeSynced } from './appSaude';
import { initHK, isFromWatch } from './healthKit';
import type { HealthPlatform } from './platform';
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
 * phone is near again. Nothing tells when they came, so of these a day more is read.
 */
const LATE: HealthKind[] = ['heartRate', 'sleep'];

async function readSamples(kind: HealthKind, since: Date, now: Date) {
  const from = LATE.includes(kind) ? new Date(since.getTime() - DAY) : since;
  const samples = await healthKit.read(kind, from, now);
  return samples.filter((sample) => !isFromWatch(sample));
}

const source: Source = {
  fonte: 'APPLE_HEALTH',
  hasDates: true,
  isOwn: isAppSaudeSynced,
  async open() {
    if (!(await healthKit.available())) return undefined;
    await initHK();
    return KINDS.map(
      ([kind, type]): Leitura => ({ type, read: (since, now) => readSamples(kind, since, now) }),
    );
  },
  send: syncAppleHealth,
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
