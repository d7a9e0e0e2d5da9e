import { failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { healthConnect } from '@/platform/healthConnect';
import { isAppSaudeSynced } from './appSaude';
import type { HealthPlatform } from './platform';
import { syncHealthConnect, type TipoMedicao, updateHealthConnectLastSyncTime } from './services';
import type { Leitura, Source } from './sync';

/** The kinds of record that the app reads, by the platform's own names. */
const RECORDS: Record<string, TipoMedicao | undefined> = {
  Steps: 'passos',
  HeartRate: 'frequencia-cardiaca',
  BloodGlucose: 'glicemia',
  SleepSession: 'sono',
  Weight: 'peso',
  Height: 'altura',
  BloodPressure: 'pressao-arterial',
};

const NOT_READY = {
  missing: 'Instale o aplicativo Conexão Saúde para conectar os seus dados.',
  update: 'Atualize o aplicativo Conexão Saúde para conectar os seus dados.',
};
const FAULT = 'Problema ao syncronizar: o Conexão Saúde não respondeu.';

/** Makes the platform ready. A failure says what the member can do. */
async function open(): Promise<Outcome<true>> {
  const status = await healthConnect.status();
  if (status !== 'available') return failure(NOT_READY[status]);
  return (await healthConnect.start()) ? success(true) : failure(FAULT);
}

const grantedRecords = async () =>
  (await healthConnect.granted())
    .map(({ recordType }) => recordType)
    .filter((recordType) => RECORDS[recordType]);

async function connect(): Promise<Outcome> {
  const ready = await open();
  if (!ready.ok) return ready;
  await healthConnect.request(Object.keys(RECORDS));
  const granted = await grantedRecords();
  return granted.length
    ? success(granted)
    : failure('Permita o acesso aos seus dados de saúde para conectar.');
}

interface HealthRecord {
  time?: string;
  endTime?: string;
  metadata?: Maybe<{ lastModifiedTime?: Maybe<string> }>;
}

/**
 * A watch hands its readings over hours after they were taken, a night in the morning. So those
 * count that came since then, whenever they were taken.
 */
async function readRecords(recordType: string, since: Date, now: Date) {
  const records = await healthConnect.read(recordType, new Date(since.getTime() - DAY), now);
  return records.filter(({ metadata, endTime, time }: HealthRecord) => {
    const came = Date.parse(metadata?.lastModifiedTime ?? endTime ?? time ?? '');
    return !(came < since.getTime());
  });
}

/** What the member still lets the app read; asks for nothing. */
async function allowedRecords() {
  return (await open()).ok ? grantedRecords() : [];
}

const source: Source = {
  fonte: 'HEALTH_CONNECT',
  hasDates: true,
  isOwn: isAppSaudeSynced,
  async open() {
    const allowed = await allowedRecords();
    if (allowed.length === 0) return undefined;
    return allowed.map(
      (recordType): Leitura => ({
        type: RECORDS[recordType] as TipoMedicao,
        read: (since, now) => readRecords(recordType, since, now),
      }),
    );
  },
  send: syncHealthConnect,
  sendsEmpty: true,
  mark: updateHealthConnectLastSyncTime,
  fault: 'Ocorreu um erro na sincronização de dados de integrações',
};

export const googleHealth: HealthPlatform = {
  connect,
  isAllowed: async () => (await allowedRecords()).length > 0,
  source,
};
