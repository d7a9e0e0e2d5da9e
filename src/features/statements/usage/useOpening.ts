import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useNavigation } from '@/core/navigation';
import type { ExtratoUtilizacaoRoutes } from './routes';

type Named = ExtratoUtilizacaoRoutes['ExtratoUtilizacao'];

/**
 * What the statement was opened on last. A notification may open it again while it is open: `turn`
 * counts those, also one that names the same as the one before.
 */
export function useOpening() {
  const navigation = useNavigation();
  const named = useRoute().params as Named;
  const [opening, setOpening] = useState({ named, turn: 0 });
  if (named && named !== opening.named) setOpening({ named, turn: opening.turn + 1 });

  // Left on the route, a dependant's card would be lent to the next notification that names none.
  useEffect(() => {
    if (named) navigation.replaceParams(undefined);
  }, [named, navigation]);

  return { ...opening.named, turn: opening.turn };
}
