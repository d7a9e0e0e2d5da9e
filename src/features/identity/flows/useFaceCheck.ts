import { usePress } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import { dispatch, getState } from '@/core/store';
import type { Check } from '../routes';
import { getInformacoesPositivacao } from '../services';
import { storeEnrolment } from './storeEnrolment';

type FirstStep = Check['screen'];

/** Only a yes is believed: a no may be from before the enrolment, or nobody has asked yet. */
async function getFirstStep(): Promise<Outcome<FirstStep>> {
  if (getState().positivacao.cadastroRealizado) return success('IntroPositivar');
  const state = await getInformacoesPositivacao();
  // A service that is out of order, or tells nothing, must not keep the member from the check.
  if (!state.ok) return state.error.status ? success('IntroFotoDocumento') : state;
  dispatch(storeEnrolment(state.data));
  return success(state.data.cadastroRealizado ? 'IntroPositivar' : 'IntroFotoDocumento');
}

/**
 * The button that leads into a face check. It is busy until it is known whether the member is
 * enrolled, so that nobody shows their document twice. Without an answer it stays, to be pressed again:
 * the check itself could not be sent either.
 *
 * `const [checkFace, isBusy] = useFaceCheck((screen) => navigation.navigate('…', { screen }));`
 */
export function useFaceCheck<Args extends unknown[]>(
  open: (screen: FirstStep, ...args: Args) => unknown,
) {
  return usePress<Args, FirstStep>(getFirstStep, { done: open });
}
