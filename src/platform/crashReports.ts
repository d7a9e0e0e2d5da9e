import { instantAnswers } from '@/platform/phone';

/** Returns at once and never fails; nothing waits for it. Tokens never go in. */
export interface CrashReports {
  /** A line that goes along with the next report. */
  log(line: string): void;
  error(error: unknown): void;
  /** Without an id the member is forgotten. */
  user(id?: string, attributes?: Record<string, string | undefined>): void;
}

export const crashReports: CrashReports = instantAnswers('crashReports', {
  log: (_line: string) => undefined,
  // Whoever develops the app reads it in the console.
  error: (error: unknown) => console.error(error),
  user: (_id?: string, _attributes?: Record<string, string | undefined>) => undefined,
});
