import { createElement, Fragment, useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { device } from '@/platform/device';
import { isSameSite } from '@/platform/schemes';

interface ForeignPage {
  /** Has camera and microphone, as long as it is on show itself. */
  callSite?: string;
  /** The call's own sign-in may lead on to another site, which then has them in its place. */
  signsIn?: boolean;
  onLoaded?: () => void;
  onError?: (name: string) => void;
}

const ENDED = 'A página foi encerrada pelo aparelho.';

/** For every view that shows pages which are not the app's own. */
export function useForeignPage({ callSite, signsIn, onLoaded, onError }: ForeignPage) {
  // The view would give the camera to whichever site a link has led to.
  const [onShow, setOnShow] = useState<string>();
  // A sign-in leads on by itself; a link is followed by a finger.
  const [touched, setTouched] = useState<string>();
  const site = signsIn ? (touched ?? onShow ?? callSite) : callSite;
  const captures = callSite && site && isSameSite(onShow ?? callSite, site);

  // The system ends pages of an app that lies behind others, and leaves a white one.
  const tellEnd = () => onError?.(ENDED);

  return {
    // Else the view itself opens other schemes, `intent:` among them.
    originWhitelist: ['*'],
    // iPhones give no way to remove what a view keeps at sign-out, so there it ends with the page.
    incognito: device.os === 'ios',
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    onTouchStart: () => setTouched((first) => first ?? onShow ?? callSite),
    onNavigationStateChange: ({ url }) => setOnShow(url),
    mediaCapturePermissionGrantType: captures ? 'grantIfSameHostElseDeny' : 'deny',
    onLoad: onLoaded,
    onError: ({ nativeEvent }) => onError?.(nativeEvent.description),
    // A site tells of its own refusals; a server that is down has no words for members.
    onHttpError: ({ nativeEvent: { statusCode } }) =>
      statusCode >= 500 && onError?.(`Status ${statusCode}`),
    onContentProcessDidTerminate: tellEnd,
    onRenderProcessGone: tellEnd,
    // Its own page for a failure is in English.
    renderError: () => createElement(Fragment),
  } satisfies WebViewProps;
}
