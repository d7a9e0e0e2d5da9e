import { createElement, Fragment, useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { device } from '@/platform/device';
import { isSameSite } from '@/platform/schemes';

type Load = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

interface ForeignPage {
  /** Whoever comes for a call was asked for camera and microphone already. */
  callSite?: string;
  /** Whether a page may take the place of the one on show. */
  allows: (load: Load) => boolean;
  onLoaded?: () => void;
  onError?: (name: string) => void;
}

const ENDED = 'A página foi encerrada pelo aparelho.';

/** For every view that shows pages which are not the app's own. */
export function useForeignPage({ callSite, allows, onLoaded, onError }: ForeignPage) {
  const [shown, setShown] = useState<string>();
  const isCall = callSite && isSameSite(shown ?? callSite, callSite);
  // The system ends pages of an app that lies behind others, and leaves a white one.
  const tellEnd = () => onError?.(ENDED);

  return {
    // Else the view itself opens other schemes, `intent:` among them.
    originWhitelist: ['*'],
    // iPhones give no way to remove what a view keeps at sign-out, so there it ends with the page.
    incognito: device.os === 'ios',
    // An Android that has allowed the app the position would give it to every site, unasked.
    geolocationEnabled: false,
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    onShouldStartLoadWithRequest: allows,
    onLoadStart: ({ nativeEvent: { url } }) => {
      // An iPhone tells of the next page while the last one is still on show.
      if (device.os === 'android' || !(callSite && isSameSite(url, callSite))) setShown(url);
    },
    // Links and sign-ins lead on to sites that nobody knows beforehand: there the phone asks.
    mediaCapturePermissionGrantType: isCall ? 'grant' : 'prompt',
    onLoad({ nativeEvent: { url } }) {
      setShown(url);
      onLoaded?.();
    },
    onError: ({ nativeEvent }) => onError?.(nativeEvent.description),
    // A site tells of its own refusals; a server that is down has no words for members.
    onHttpError: ({ nativeEvent: { statusCode } }) =>
      statusCode >= 500 && onError?.(`Status ${statusCode}`),
    onContentProcessDidTerminate: tellEnd,
    onRenderProcessGone: tellEnd,
    // Its own words are English ones.
    renderError: () => createElement(Fragment),
    downloadingMessage: 'Baixando o arquivo…',
    lackPermissionToDownloadMessage: 'Permita o acesso aos arquivos para baixar.',
  } satisfies WebViewProps;
}
