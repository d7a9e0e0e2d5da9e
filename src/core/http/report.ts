import { NavigationService, openFromAnywhere, type Routes } from '@/core/navigation';
import { say } from '@/core/say';
import { getState } from '@/core/store';
import { presentAsker } from './asker';
import type { ApiError } from './errors';
import type { Failure } from './outcome';

declare module '@/core/navigation/routes' {
  interface Routes {
    /** The support request; with `semModal` false it first shows what went wrong. */
    Suporte: { errorString?: string; error?: ApiError | null; semModal?: boolean } | undefined;
  }
}

/** Hides a report always, or for the failures it answers true for. Not every refusal has a code. */
type Hide = boolean | ((code: string, error: ApiError) => boolean);

/** How the member hears of a failure: by the support page or, where that is hidden, by a toast. */
export interface Reporting {
  hideSupport?: Hide;
  hideToast?: Hide;
  /** Hides both: for what nobody pressed for, and for a screen that has its own words. */
  quiet?: boolean;
}

const isHidden = (hide: Hide | undefined, error: ApiError) =>
  typeof hide === 'function' ? hide(error.code, error) : hide === true;

/** The support page tells of a failure, and may tell of a later one. Its form would lose the text. */
export function isFailureInView() {
  const route = NavigationService()?.getCurrentRoute();
  return route?.name === 'Suporte' && (route.params as Routes['Suporte'])?.semModal === false;
}

function openSupport({ code, message, status, body }: ApiError, cause = message) {
  const { auth, beneficiario } = getState();
  if (!auth.isAuthenticated || !beneficiario.usuario) return false;
  const errorString = JSON.stringify(status ? { status, data: body } : { message: cause });
  return openFromAnywhere('Suporte', { errorString, error: { code, message }, semModal: false });
}

/** Tells the member of a failure. `cause` tells the support team why no answer came. */
export function report(error: ApiError, reporting: Reporting, cause?: string): Failure {
  const { quiet, hideSupport, hideToast } = reporting;
  const failure = { ok: false, error, shown: false } as const;
  if (quiet) return failure;
  if (!isHidden(hideSupport, error) && openSupport(error, cause))
    return { ...failure, shown: true };
  return isHidden(hideToast, error) ? failure : tell(failure);
}

/** Shows a failure in a toast, unless the member knows of it or nobody waits to hear of it. */
export function tell(failure: Failure): Failure {
  const { isQuiet, isWanted } = presentAsker();
  if (failure.shown || failure.dropped || isQuiet || !isWanted()) return failure;
  say('error', failure.error.message);
  return { ...failure, shown: true };
}
