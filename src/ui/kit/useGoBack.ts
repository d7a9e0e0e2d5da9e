import { useNavigation } from '@/core/navigation';

/** Returns to the screen before; does nothing on the first one. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
}
