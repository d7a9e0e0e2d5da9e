import { failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { alerts } from '@/platform/alerts';
import { healthConnect } from '@/platform/healthConnect';
import { links } from '@/platform/links';
import { phoneWornSince } from '../device-layer';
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

const MISSING = 'O Conexão Saúde não está disponível neste aparelho.';
const FAULT = 'Problema ao syncronizar: o Conexão Saúde não respondeu.';

/** What only the member can do, and where. */
const INSTALL = {
  message: 'Instale ou atualize o aplicativo Conexão Saúde para conectar os seus dados.',
  label: 'Abrir loja',
  open: () => links.open('market://details?id=com.google.android.apps.healthdata', 'app'),
};
const ALLOW = {
  message:
    'Permita o acesso aos seus dados nas configurações do Conexão Saúde e toque em Conectar novamente.',
  label: 'Abrir configurações',
  open: healthConnect.openSettings,
};

async function leadTo({ message, label, open }: typeof INSTALL) {
  const buttons = [{ text: 'Agora não', style: 'cancel' as const }, { text: label }];
  const isWanted = (await alerts.show({ title: 'Conexão Saúde', message, buttons })) === 1;
  if (isWanted) await open();
  return { ...failure(message), shown: true };
}

const isReady = async () =>
  (await healthConnect.status()) === 'available' && (await healthConnect.start());

const grantedRecords = async () =>
  (await healthConnect.granted())
    .map(({ recordType }) => recordType)
    .filter((recordType) => RECORDS[recordType]);

async function connect(): Promise<Outcome> {
  const status = await healthConnect.status();
  if (status === 'missing') return failure(MISSING);
  if (status === 'update') return leadTo(INSTALL);
  if (!(await healthConnect.start())) return failure(FAULT);
  await healthConnect.request(Object.keys(RECORDS));
  // Android asks no more after two refusals, and doesn't tell.
  return (await grantedRecords()).length > 0 ? success(true) : leadTo(ALLOW);
}

interface HealthRecord {
  startTime?: string;
  time?: string;
  endTime?: string;
  metadata?: Maybe<{ id?: Maybe<string>; lastModifiedTime?: Maybe<string> }>;
}

/** One may have grown since it arrived. */
const keyOf = ({ metadata }: HealthRecord) =>
  metadata?.id && `${metadata.id} ${metadata.lastModifiedTime}`;

/**
 * A watch hands its readings over hours after they were taken, a night in the morning. So those
 * count that came since then, whenever they were taken. Before `worn` it has measured somebody else.
 */
async function readRecords(recordType: string, worn: number, since: Date, now: Date) {
  const records = await healthConnect.read(recordType, new Date(since.getTime() - DAY), now);
  return records.filter(({ metadata, startTime, endTime, time }: HealthRecord) => {
    const came = Date.parse(metadata?.lastModifiedTime ?? endTime ?? time ?? '');
    const taken = Date.parse(startTime ?? time ?? '');
    return !(came < since.getTime() || taken < worn);
  });
}

const source: Source = {
  fonte: 'HEALTH_CONNECT',
  hasDates: true,
  isOwn: isAppSaudeSynced,
  async open() {
    // First: the member may change while the phone answers.
    const worn = await phoneWornSince();
    const allowed = (await isReady()) ? await grantedRecords() : [];
    if (allowed.length === 0) return undefined;
    return allowed.map(
      (recordType): Leitura => ({
        type: RECORDS[recordType] as TipoMedicao,
        read: (since, now) => readRecords(recordType, worn, since, now),
        keyOf,
      }),
    );
  },
  needsNoDates: true,
  send: syncHealthConnect,
  sendsEmpty: true,
  mark: updateHealthConnectLastSyncTime,
  fault: 'Ocorreu um erro na sincronização de dados de integrações',
};

export const googleHealth: HealthPlatform = {
  connect,
  isAllowed: async () => !(await isReady()) || (await grantedRecords()).length > 0,
  source,
};
