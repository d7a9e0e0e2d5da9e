import { outcomeOf } from '@/core/http';
import { getBeneficiario } from '@/core/session';
import { answered } from '../answered';

/** The member's record as the enrolment has left it. Its failure is told by the screens. */
export const reloadRecord = async () => answered(await outcomeOf(getBeneficiario, undefined, true));
