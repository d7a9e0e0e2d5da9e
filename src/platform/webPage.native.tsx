import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWeb } from '@/platform/schemes';
import type { WebPageProps } from '@/platform/webPage';

export function WebPage(props: WebPageProps): ReactNode {
  const { source, mayLoad, onLoaded, onMessage, onError, ref } = props;
  const view = useRef<WebView>(null);
  const fromWeb = 'address' in source;
  const refused = fromWeb && !isWeb(source.address);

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

  if (refused) return null;
  return (
    <WebView
      ref={view}
      source={fromWeb ? { uri: source.address } : { html: source.html }}
      style={StyleSheet.absoluteFill}
      // Else the view itself opens other schemes, `intent:` among them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={allows}
      javaScriptEnabled={fromWeb}
      javaScriptCanOpenWindowsAutomatically={fromWeb}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      cacheEnabled={false}
      onLoad={onLoaded}
      onMessage={({ nativeEvent: { data } }) => data && onMessage?.(data)}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      renderError={() => <></>}
    />
  );
}
