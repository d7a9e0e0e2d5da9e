import { listen, memberAnswers, phone, phoneAnswers } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';
import { playedWeights } from '@/platform/playedWeights';

/** A kind of record that the member lets the app read, by the platform's own name: "HeartRate". */
export interface Grant {
  accessType: string;
  recordType: string;
}

/** Android's shared health record. An iPhone has none. */
export interface HealthConnect {
  /** 'update': its app is missing or too old; the phone doesn't tell which. */
  status(): Promise<'available' | 'missing' | 'update'>;
  /** Before the first question; false when it can't be used. */
  start(): Promise<boolean>;
  /** Asks the member to let these be read, and answers with what they allow. */
  request(recordTypes: readonly string[]): Promise<Grant[]>;
  granted(): Promise<Grant[]>;
  /** Where the member changes what they allow, also when the phone asks them no more. */
  openSettings(): Promise<void>;
  /** All records of one kind and time, the oldest first. */
  read(recordType: string, from: Date, to: Date): Promise<object[]>;
}

const isThere = () => phone.os === 'android';

const grantsOf = (recordTypes: readonly string[]) =>
  recordTypes.map((recordType) => ({ accessType: 'read', recordType }));

let granted: readonly string[] = [];
listen('phone.onReset', () => {
  granted = [];
});

export const healthConnect: HealthConnect = {
  ...phoneAnswers('healthConnect', {
    status: async () => (isThere() ? ('available' as const) : ('missing' as const)),
    start: async () => isThere(),
    granted: async () => grantsOf(granted),
    openSettings: async () => undefined,
    async read(recordType: string, from: Date, to: Date): Promise<object[]> {
      if (!isThere()) throw new PhoneError('unavailable');
      if (recordType !== 'Weight') return [];
      return playedWeights(from, to).map(({ date, weight }) => ({
        time: date,
        weight: { inKilograms: weight },
      }));
    },
  }),
  ...memberAnswers('healthConnect', {
    // The simulated member agrees to everything.
    async request(recordTypes: readonly string[]) {
      granted = isThere() ? recordTypes : [];
      return grantsOf(granted);
    },
  }),
};
