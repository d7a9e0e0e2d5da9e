import { failed, type Outcome } from '@/core/http';
import { crashReports } from '@/platform/crashReports';

/** The outcome of a call. One that breaks off is a fault of ours: reported, and failed for the member. */
export async function outcomeFrom<T>(call: () => Promise<Outcome<T>>): Promise<Outcome<T>> {
  try {
    return await call();
  } catch (error) {
    crashReports.error(error);
    return failed();
  }
}
