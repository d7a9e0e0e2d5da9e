import { type ReactNode, Suspense, use } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { colors } from '@/ui/theme';
import { AppNavigation } from './AppNavigation';
import type { Started } from './start';

interface AppProps extends Started {
  /** What stands in the app's frame in place of its own pages. */
  children?: ReactNode;
}

/** The app from the outside in. Nothing is drawn before the store is back as it was left. */
export function App({ store, restored, children }: AppProps) {
  return (
    <GestureHandlerRootView style={styles.root}>
      <Provider store={store}>
        <SafeAreaProvider>
          <Suspense fallback={null}>
            <Restored by={restored}>{children}</Restored>
          </Suspense>
        </SafeAreaProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

function Restored({ by, children }: { by: Promise<unknown>; children: ReactNode }) {
  use(by);
  return <AppNavigation>{children}</AppNavigation>;
}

const styles = StyleSheet.create({ root: { backgroundColor: colors.green, flex: 1 } });
