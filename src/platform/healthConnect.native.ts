import type { RecordType } from 'react-native-health-connect';
import { device } from '@/platform/device';
import type { Grant, HealthConnect } from '@/platform/healthConnect';
import { fromMember, fromPhone, PhoneError } from '@/platform/phoneError';

async function library() {
  if (device.os !== 'android') throw new PhoneError('unavailable');
  return import('react-native-health-connect');
}

async function status() {
  if (device.os !== 'android') return 'missing';
  const { getSdkStatus, SdkAvailabilityStatus: Status } = await library();
  const code = await getSdkStatus();
  if (code === Status.SDK_AVAILABLE) return 'available';
  return code === Status.SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED ? 'update' : 'missing';
}

async function request(recordTypes: readonly string[]): Promise<Grant[]> {
  const { requestPermission } = await library();
  return requestPermission(
    recordTypes.map((recordType) => ({
      accessType: 'read',
      recordType: recordType as RecordType,
    })),
  );
}

/**
 * Some Androids note steps that took no time. Their library refuses such a record, and with it all else
 * that is asked for: so the time is read in halves, until that one stands alone and is left out.
 */
async function read(recordType: string, from: Date, to: Date): Promise<object[]> {
  const { readRecords } = await library();
  const timeRangeFilter = {
    operator: 'between',
    startTime: from.toISOString(),
    endTime: to.toISOString(),
  } as const;

  const records: object[] = [];
  let pageToken: string | undefined;
  do {
    const next = { timeRangeFilter, pageToken, ascendingOrder: true };
    const page = await fromPhone(() =>
      readRecords(recordType as RecordType, next).catch((error) => {
        if (error.code !== 'ARGUMENT_VALIDATION_ERROR') throw error;
      }),
    );
    if (!page) return readHalves(recordType, from.getTime(), to.getTime());
    records.push(...page.records);
    pageToken = page.pageToken || undefined;
  } while (pageToken);
  return records;
}

/** Milliseconds. Each half is one more question, and Android counts them. */
const SMALLEST = 1000;

async function readHalves(recordType: string, from: number, to: number) {
  if (to - from <= SMALLEST) return [];
  const middle = new Date(Math.round((from + to) / 2));
  const first = await read(recordType, new Date(from), middle);
  return [...first, ...(await read(recordType, middle, new Date(to)))];
}

export const healthConnect: HealthConnect = {
  status: () => fromPhone(status),
  start: () => fromPhone(async () => (await library()).initialize()),
  request: (recordTypes) => fromMember(() => request(recordTypes)),
  granted: () => fromPhone(async (): Promise<Grant[]> => (await library()).getGrantedPermissions()),
  openSettings: () => fromPhone(async () => (await library()).openHealthConnectSettings()),
  read: (recordType, from, to) => fromMember(() => read(recordType, from, to)),
};
