import { type Positivacao, setCheckin } from '@/core/slices';
import type { AppDispatch } from '@/core/store';

/** Of a check that was made for a card, only what it says of the member's enrolment is kept. */
export const storeEnrolment =
  ({ cadastroRealizado }: Pick<Positivacao, 'cadastroRealizado'>) =>
  (dispatch: AppDispatch) => {
    if (cadastroRealizado != null) dispatch(setCheckin({ cadastroRealizado }));
  };
