import { createEvent } from '@/platform/event';

/** The member has changed a request or an authorization: what the home counted is out of date. */
export const guidesChanged = createEvent<[]>();
