import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keepsWebLinks } from '@/platform/openOutside';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { Page } from '../styleGuide';
import { colors, flex } from '../theme';
import { ErrorState, type ErrorStateProps } from './ErrorState';
import { Header } from './Header';
import { Loading } from './Loading';

export interface SitePageProps extends Pick<WebPageProps, 'mayLoad' | 'holdsCall'> {
  title: string;
  /** Nothing while it is asked for. */
  address: string | undefined;
  /** Why it could not be had. */
  error?: unknown;
  /** Asks for a new one. */
  reload?: () => void;
  /** The page's own words for a failure. */
  failure?: ErrorStateProps;
}

/** Another site inside the app. */
export function SitePage({
  title,
  address,
  error,
  reload,
  failure,
  holdsCall,
  mayLoad = keepsWebLinks,
}: SitePageProps) {
  const { bottom } = useSafeAreaInsets();
  const [site, setSite] = useState<'coming' | 'shown' | 'failed'>('coming');

  function retry() {
    setSite('coming');
    reload?.();
  }

  return (
    <View style={Page}>
      <Header label={title} type="arrow" />
      {error || site === 'failed' ? (
        <ErrorState {...failure} error={error} onPressRefresh={retry} />
      ) : (
        <View style={[flex, { marginBottom: bottom }]}>
          {address && (
            <WebPage
              holdsCall={holdsCall}
              mayLoad={mayLoad}
              onError={() => setSite('failed')}
              onLoaded={() => setSite('shown')}
              source={{ address }}
            />
          )}
          {site === 'coming' && <Loading size="large" style={styles.cover} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
