import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { device } from '@/platform/device';
import { useForeignPage } from '@/platform/foreignPage.native';
import { openOutside } from '@/platform/openOutside';
import { permissions } from '@/platform/permissions';
import { isWeb, parsed, schemeOf } from '@/platform/schemes';
import type { WebPageProps } from '@/platform/webPage';

/**
 * What the view can't show opens outside. Android's has nothing for a PDF: from a site it fetches one to
 * the phone, with the member's sign-in there, but as a first page it would wait for ever. Both refuse
 * unencrypted pages, but for those of a local run.
 */
function canShow(address: string, isFromSite: boolean) {
  const isPdf =
    !isFromSite && device.os === 'android' && /\.pdf$/i.test(parsed(address)?.pathname ?? '');
  const isRefused = !__DEV__ && schemeOf(address) === 'http';
  if (isPdf || isRefused) openOutside(address);
  return !isPdf && !isRefused;
}

export function WebPage(props: WebPageProps): ReactNode {
  const { source, mayLoad, holdsCall, takesPhotos, onOutside, onLoaded, onMessage, onError, ref } =
    props;
  const view = useRef<WebView<object>>(null);
  const address = 'address' in source ? source.address : undefined;
  const [allowed, setAllowed] = useState<string>();
  const hasLoaded = useRef(false);
  const foreignPage = useForeignPage({
    callSite: holdsCall ? address : undefined,
    allows,
    onLoaded() {
      hasLoaded.current = true;
      onLoaded?.();
    },
    onError,
  });

  /** Frames inside the page are the page's own business. */
  function allows({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    if (isTopFrame === false || url === 'about:blank') return true;
    const stays =
      (mayLoad?.(url) ?? true) &&
      isWeb(url) &&
      canShow(url, address !== undefined && hasLoaded.current);
    if (!stays && isWeb(url) && !hasLoaded.current) onOutside?.();
    return stays;
  }

  // Android itself asks about links alone.
  const begin = useEffectEvent((first: string) => {
    hasLoaded.current = false;
    if (!isWeb(first)) onError?.('Address not allowed');
    else if (allows({ url: first })) setAllowed(first);
  });
  useEffect(() => {
    if (address !== undefined) begin(address);
  }, [address]);

  useEffect(() => {
    if (takesPhotos && device.os === 'android') permissions.request('camera').catch(() => {});
  }, [takesPhotos]);

  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }));

  function openWindow(next: string) {
    if (mayLoad?.(next) ?? true) openOutside(next);
  }

  if (address !== allowed) return null;
  return (
    <WebView<object>
      {...foreignPage}
      ref={view}
      source={'html' in source ? source : { uri: source.address }}
      style={StyleSheet.absoluteFill}
      onOpenWindow={({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      // The app's own pages come with their texts enlarged: Android would do it once more.
      textZoom={'html' in source ? 100 : undefined}
      javaScriptCanOpenWindowsAutomatically={'address' in source}
      cacheEnabled={false}
      onMessage={({ nativeEvent: { data } }) => data && onMessage?.(data)}
    />
  );
}
