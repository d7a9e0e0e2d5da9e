import { clock } from '@/platform/clock';

/** For list keys, toast ids and file names; not unguessable. */
export const generateUniqueKey = () =>
  `${clock.now().toString(36)}_${Math.random().toString(36).slice(2)}`;
