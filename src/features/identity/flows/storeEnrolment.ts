import { setCheckin } from '@/core/slices';
import type { AppDispatch } from '@/core/store';

/** Of a check that was made for a card, only what it says of the member's enrolment is kept. */
export const storeEnrolment =
  ({ cadastroRealizado }: { cadastroRealizado?: boolean }) =>
  (dispatch: AppDispatch) => {
    if (cadastroRealizado !== undefined) dispatch(setCheckin({ cadastroRealizado }));
  };
