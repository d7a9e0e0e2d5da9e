import { accepted, outcomeOf } from '@/core/http';
import { getBeneficiario } from '@/core/session';

/** The member's record as the enrolment has left it. Its failure is told by the screens. */
export const reloadRecord = async () => accepted(await outcomeOf(getBeneficiario, undefined, true));
