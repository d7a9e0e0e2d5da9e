import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useForeignPage } from '@/platform/foreignPage.native';
import { openOutside } from '@/platform/openOutside';
import { isWeb } from '@/platform/schemes';
import type { WebPageProps } from '@/platform/webPage';

export function WebPage(props: WebPageProps): ReactNode {
  const { source, mayLoad, holdsCall, onLoaded, onMessage, onError, ref } = props;
  const view = useRef<WebView<object>>(null);
  const fromWeb = 'address' in source;
  const refused = fromWeb && !isWeb(source.address);
  const callSite = holdsCall && fromWeb ? source.address : undefined;
  const foreignPage = useForeignPage({ callSite, onLoaded, onError });

  const tellRefusal = useEffectEvent(() => onError?.('Address not allowed'));
  useEffect(() => {
    if (refused) tellRefusal();
  }, [refused]);

  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  /** Frames inside the page are the page's own business. */
  function allows({ url, isTopFrame }: { url: string; isTopFrame: boolean }): boolean {
    if (isTopFrame === false || url === 'about:blank') return true;
    return (mayLoad?.(url) ?? true) && isWeb(url);
  }

  function openWindow(address: string) {
    if (mayLoad?.(address) ?? true) openOutside(address);
  }

  if (refused) return null;
  return (
    <WebView<object>
      {...foreignPage}
      ref={view}
      source={fromWeb ? { uri: source.address } : { html: source.html }}
      style={StyleSheet.absoluteFill}
      onShouldStartLoadWithRequest={allows}
      onOpenWindow={({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      // The app's own pages come with their texts enlarged: Android would do it once more.
      textZoom={fromWeb ? undefined : 100}
      javaScriptEnabled={fromWeb}
      javaScriptCanOpenWindowsAutomatically={fromWeb}
      cacheEnabled={false}
      onMessage={({ nativeEvent: { data } }) => data && onMessage?.(data)}
    />
  );
}
