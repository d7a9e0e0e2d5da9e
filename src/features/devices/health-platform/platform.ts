import type { Outcome } from '@/core/http';
import type { Source } from './sync';

/** The phone's own health record, which other apps and devices fill. */
export interface HealthPlatform {
  /** Asks the member to let the app read it. A failure says what they can do. */
  connect(): Promise<Outcome>;
  /** Whether the member lets it be read still. Asks for nothing. */
  isAllowed(): Promise<boolean>;
  source: Source;
}
