import { failure } from '@/core/http';
import { PhoneError } from '@/platform/phoneError';

/** For a `catch`: a phone's own words say nothing to a member, and may tell too much. */
export const explained = (fault: string) => (error: unknown) => {
  if (error instanceof PhoneError) return failure(fault);
  throw error;
};
