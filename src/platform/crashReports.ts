import { instantAnswers } from '@/platform/phone';

/** Returns at once and never fails; nothing waits for it. Tokens never go in. */
export interface CrashReports {
  /** A line that goes along with the next report. */
  log(line: string): void;
  error(error: unknown): void;
  /** Without an id the member is forgotten. */
  user(id?: string, attributes?: Record<string, string | undefined>): void;
  /**
   * From now on an error that nobody caught is reported, and the member goes on. Until then it ends
   * the app, for a start that fails would leave them before an empty screen.
   */
  catchAll(): void;
}

export const crashReports: CrashReports = instantAnswers('crashReports', {
  log: (_line: string) => undefined,
  // Whoever develops the app reads it in the console.
  error: (error: unknown) => console.error(error),
  user: (_id?: string, _attributes?: Record<string, string | undefined>) => undefined,
  // Browsers go on anyway.
  catchAll: () => undefined,
});
