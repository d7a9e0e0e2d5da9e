import type { Loaded } from '@/core/hooks';

/**
 * Whether what is shown is what the back end holds, as far as this phone knows. Only that may be
 * changed: what is sent back whole would undo whatever else has changed since.
 */
export const isFresh = ({ error, isLoading, isOutdated }: Omit<Loaded<unknown>, 'update'>) =>
  !error && !isLoading && !isOutdated;
