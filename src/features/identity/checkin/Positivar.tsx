/*
 * Runs the face check for a check-in and stores its result, while the shared PositivacaoFacial
 * step handles camera and messages.
 */
import { useNavigation, useParams } from '@/core/navigation';
import { setCheckin } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import type { CheckinRoutes } from '../routes';
import { checkinOf, positivacaoAtendimento } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';

/** The face check that checks the member in. */
export function Positivar() {
  const { endereco } = useParams<CheckinRoutes, 'Positivar'>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const outcome = await positivacaoAtendimento(foto, position, endereco);
        // The chosen place is spread last, so its fields win over the answer's. A failed outcome
        // leaves the store alone.
        if (outcome.ok) dispatch(setCheckin({ ...checkinOf(outcome.data), ...endereco }));
        return outcome;
      }}
      onFinish={() => navigation.navigate('Home')}
    />
  );
}
