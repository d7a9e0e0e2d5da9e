import { useRoute } from '@react-navigation/native';
import { useNavigation } from '@/core/navigation';

/**
 * Goes on to the next step of an identity check and hands on what this one was opened with. A flow
 * is a stack whose screens stand in the order in which the member passes them.
 */
export function useNextStep() {
  const navigation = useNavigation<Record<string, object | undefined>>();
  const { name, params } = useRoute();

  return () => {
    const { routeNames } = navigation.getState();
    const next = routeNames[routeNames.indexOf(name) + 1];
    if (next) navigation.navigate(next, params);
  };
}
