import { phoneAnswers } from '@/platform/phone';

export interface Cookies {
  /** Those that pages shown inside the app have left. */
  clear(): Promise<void>;
}

/** A browser lets no page touch the cookies of another site. */
export const cookies: Cookies = phoneAnswers<Cookies>('cookies', { async clear() {} });
