import { dateBrToDate } from '@/core/format';
import type { Cartao } from '@/core/member';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';

const YEAR = 365.2425;

/** In whole years. Who has no readable birth date counts as just born. */
function ageOf({ nascimento }: Cartao) {
  const days = Math.floor((clock.now() - dateBrToDate(nascimento).getTime()) / DAY);
  return Math.floor((days || 0) / YEAR);
}

/** A holder who is a minor writes together with a responsible person. */
export const needsResponsavel = (cartao: Cartao | undefined) =>
  cartao?.titular === true && ageOf(cartao) < 18;
