import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsWebLinks } from '@/platform/openOutside';
import { WebPage } from '@/platform/webPage';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Loading } from '@/ui/kit/Loading';
import { useTextScale } from '@/ui/useTextScale';
import { type PageParts, pageText } from './pageText';

/** A piece of the back end's HTML as a page that fills its parent. Its scripts never run. */
export function HTMLWrapper(parts: PageParts) {
  const textScale = useTextScale();
  // Under another screen a video would play on.
  const isFocused = useIsFocused();
  return (
    <View style={styles.frame}>{isFocused && <Page html={pageText(parts, textScale)} />}</View>
  );
}

function Page({ html }: { html: string }) {
  const [isLoaded, setLoaded] = useState(false);
  const [error, setError] = useState<string>();

  if (error !== undefined) {
    const again = () => setError(undefined);
    return <ErrorState onPressRefresh={again} showButtonSuporte={false} text={error} />;
  }
  return (
    <>
      <WebPage
        mayLoad={keepsWebLinks}
        onError={setError}
        onLoaded={() => setLoaded(true)}
        source={{ html }}
      />
      {!isLoaded && <Loading size="large" style={styles.loading} />}
    </>
  );
}

const styles = StyleSheet.create({
  // An opaque web view can bring Android down while its screen slides in or out.
  frame: { flex: 1, opacity: 0.99 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
