import { instantOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const AHEAD = 3 * 3_600_000;

/** When something in the record took place. Its times come as they are in Greenwich, without a zone. */
export const momentoRes = (data: Maybe<string>) => new Date(instantOf(data).getTime() - AHEAD);
