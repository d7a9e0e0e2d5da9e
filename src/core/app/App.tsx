import { Suspense, use } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { colors } from '@/ui/theme';
import { AppNavigation } from './AppNavigation';
import type { Started } from './start';

/** The app from the outside in. Nothing is drawn before the store is back as it was left. */
export function App({ store, restored }: Started) {
  return (
    <GestureHandlerRootView style={styles.root}>
      <Provider store={store}>
        <SafeAreaProvider>
          <Suspense fallback={null}>
            <Restored by={restored} />
          </Suspense>
        </SafeAreaProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

function Restored({ by }: { by: Promise<unknown> }) {
  use(by);
  return <AppNavigation />;
}

const styles = StyleSheet.create({ root: { backgroundColor: colors.green, flex: 1 } });
