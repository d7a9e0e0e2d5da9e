import { type ReactNode, useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appEvents } from '@/platform/appEvents';
import { crashReports } from '@/platform/crashReports';
import { Boundary, type Failure } from '@/ui/Boundary';
import { colors } from '@/ui/theme';
import { AppNavigation } from './AppNavigation';
import { Failed } from './Failed';
import { GestureRoot } from './GestureRoot';
import type { Started } from './start';

interface AppProps extends Started {
  /** What stands in the app's frame in place of its own pages. */
  children?: ReactNode;
}

/** The app from the outside in. Nothing is drawn before the store is back as it was left. */
export function App({ store, restored, children }: AppProps) {
  return (
    <GestureRoot style={styles.root}>
      <StatusBar barStyle="dark-content" />
      <Provider store={store}>
        <SafeAreaProvider>
          <Boundary failed={appFailed} onFail={leaveSplash}>
            <Restored by={restored}>{children}</Restored>
          </Boundary>
        </SafeAreaProvider>
      </Provider>
    </GestureRoot>
  );
}

const appFailed = (failure: Failure) => <Failed {...failure} title="Não foi possível continuar" />;

/** It would lie over the message for ever. */
const leaveSplash = () => void appEvents.hideSplash().catch(() => {});

function Restored({ by, children }: { by: Promise<unknown>; children: ReactNode }) {
  const [isRestored, setRestored] = useState(false);
  // Suspending would hold the first screen back: React lets a fallback stand for 300 ms.
  useEffect(() => {
    by.catch(crashReports.error).then(() => setRestored(true));
  }, [by]);

  return isRestored ? <AppNavigation>{children}</AppNavigation> : null;
}

const styles = StyleSheet.create({ root: { backgroundColor: colors.green, flex: 1 } });
