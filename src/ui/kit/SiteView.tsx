import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import type { WebPageProps } from '@/platform/webPage';
import { colors, flex } from '../theme';
import { ErrorState, type ErrorStateProps } from './ErrorState';
import { Loading } from './Loading';

export interface SiteViewProps {
  /** Why there is no address to show. */
  error?: unknown;
  /** Asks for a new one. */
  reload?: () => void;
  /** The page's own words for a failure. */
  failure?: ErrorStateProps;
  /** Draws what shows the site, once there is an address, and hands it these. */
  children: (events: Pick<WebPageProps, 'onLoaded' | 'onError'>) => ReactNode;
}

/** From this Android on the system's web view keeps a page's fields above the keyboard itself. */
const LIFTS_FIELDS = 29;

/** The wait for another site and its failure, with a second try. */
export function SiteView({ error, reload, failure, children }: SiteViewProps) {
  const { bottom } = useSafeAreaInsets();
  const [site, setSite] = useState<'coming' | 'shown' | 'failed'>('coming');

  // The page that comes with a refusal is loaded to its end all the same.
  const show = () => setSite((now) => (now === 'failed' ? now : 'shown'));

  function retry() {
    setSite('coming');
    reload?.();
  }

  if (error || site === 'failed') {
    return <ErrorState {...failure} error={error} onPressRefresh={retry} />;
  }
  return (
    <KeyboardAvoidingView
      behavior="height"
      enabled={(device.apiLevel ?? LIFTS_FIELDS) < LIFTS_FIELDS}
      style={[flex, { marginBottom: bottom }]}
    >
      {children({ onLoaded: show, onError: () => setSite('failed') })}
      {site === 'coming' && <Loading size="large" style={styles.cover} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
