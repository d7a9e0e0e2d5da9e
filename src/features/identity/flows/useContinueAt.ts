import { CommonActions } from '@react-navigation/native';
import { type Routes, useNavigation, useRouteTest } from '@/core/navigation';

/** Opens the place where an operation goes on after its check; the home where there is none. */
export function useContinueAt() {
  const navigation = useNavigation();
  const canOpen = useRouteTest();

  return (name: keyof Routes, params?: object) => {
    if (canOpen(name)) navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
    else navigation.navigate('Home');
  };
}
