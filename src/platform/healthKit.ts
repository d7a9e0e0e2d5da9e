import { listen, memberAnswers, phone, phoneAnswers } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';
import { playedWeights } from '@/platform/playedWeights';

/**
 * In kg, m, beats per minute and mg/dL. The blood pressure is a pair in mmHg, the higher one first;
 * sleep is the number of its stage; steps are those of a whole day, whatever counted them.
 */
export type HealthKind =
  'weight' | 'height' | 'heartRate' | 'bloodGlucose' | 'bloodPressure' | 'sleep' | 'steps';

export type WritableKind = Exclude<HealthKind, 'height' | 'sleep' | 'steps'>;

export interface HealthSample {
  id: string;
  value: number | number[];
  /** Moments in ISO 8601. */
  startDate: string;
  endDate: string;
  metadata: Metadata;
}

type Metadata = Record<string, unknown>;

export interface HealthKinds {
  read?: HealthKind[];
  write?: WritableKind[];
}

/** The iPhone's shared health record. Android has none. */
export interface HealthKit {
  available(): Promise<boolean>;
  /** Ends when the member has answered. What may be read stays their secret. */
  request(kinds: HealthKinds): Promise<void>;
  /**
   * All that reach into that time, the oldest first. It rejects when they can't be read; what the
   * member keeps from the app is just not there.
   */
  read(kind: HealthKind, from: Date, to: Date): Promise<HealthSample[]>;
  save(kind: WritableKind, value: number | number[], at: Date, metadata?: Metadata): Promise<void>;
}

const isThere = () => phone.os === 'ios';

let saved: (HealthSample & { kind: HealthKind })[] = [];
listen('phone.onReset', () => {
  saved = [];
});

export const healthKit: HealthKit = {
  ...phoneAnswers('healthKit', {
    available: async () => isThere(),
    async read(kind: HealthKind, from: Date, to: Date): Promise<HealthSample[]> {
      if (!isThere()) throw new PhoneError('unavailable');
      const isMeant = (sample: (typeof saved)[number]) =>
        sample.kind === kind &&
        sample.endDate >= from.toISOString() &&
        sample.startDate <= to.toISOString();
      const own = saved.filter(isMeant).map(({ kind: _, ...sample }) => sample);
      if (kind !== 'weight') return own;
      const weights = playedWeights(from, to).map(
        ({ date, weight }): HealthSample => ({
          id: date,
          value: weight,
          startDate: date,
          endDate: date,
          metadata: {},
        }),
      );
      return [...weights, ...own];
    },
    async save(kind: WritableKind, value: number | number[], at: Date, metadata: Metadata = {}) {
      if (!isThere()) throw new PhoneError('unavailable');
      const date = at.toISOString();
      const id = `saved-${saved.length + 1}`;
      saved = [...saved, { kind, id, value, startDate: date, endDate: date, metadata }];
    },
  }),
  ...memberAnswers('healthKit', { async request(_kinds: HealthKinds) {} }),
};
