import { phoneAnswers } from '@/platform/phone';

export interface WebData {
  /** What pages and pictures of the web have left on the phone: cookies, sessions, copies. */
  clear(): Promise<void>;
}

/** A browser lets no page touch what another site has left. */
export const webData: WebData = phoneAnswers<WebData>('webData', { async clear() {} });
