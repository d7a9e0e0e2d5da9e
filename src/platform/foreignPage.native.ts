import { createElement, Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { isSameSite } from '@/platform/schemes';

type Load = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

interface ForeignPage {
  /** Has camera and microphone whenever it is on show itself. */
  callSite?: string;
  /** The call's own sign-in may lead on to another site, which then has them too. */
  signsIn?: boolean;
  /** Whether a page may take the place of the one on show. */
  allows: (load: Load) => boolean;
  onLoaded?: () => void;
  onError?: (name: string) => void;
}

/** A sign-in leads on sooner than this, also on a poor line. */
const SIGNED_IN = 30_000;

/** Milliseconds from a finger on a link until the view asks whether to follow it. */
const FOLLOWED = 1000;

const ENDED = 'A página foi encerrada pelo aparelho.';

/** For every view that shows pages which are not the app's own. */
export function useForeignPage({ callSite, signsIn, allows, onLoaded, onError }: ForeignPage) {
  // The view would give the camera to whichever site a link has led to.
  const [onShow, setOnShow] = useState<string>();
  const shown = onShow ?? callSite;
  // A sign-in leads on at once and by itself; a link right after a finger or, read aloud, later on.
  const [reached, setReached] = useState<string>();
  const site = signsIn ? (reached ?? shown) : callSite;
  const isOnShow = (own?: string) => own && shown && isSameSite(shown, own);
  const captures = callSite && (isOnShow(callSite) || isOnShow(site));
  const stay = () => setReached((first) => first ?? shown);
  const stayIfStill = useEffectEvent(stay);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page has its time
  useEffect(() => (signsIn ? clock.after(SIGNED_IN, () => stayIfStill()) : undefined), [onShow]);

  const touchedAt = useRef(Number.NEGATIVE_INFINITY);
  // On a poor line the page that a link leads to is on show only much later.
  const followsLink = useRef(false);
  function ask(load: Load) {
    const mayBeLink = device.os === 'android' || load.navigationType === 'click';
    const isTouched = clock.now() - touchedAt.current < FOLLOWED;
    const isAllowed = allows(load);
    if (isAllowed && mayBeLink && isTouched && load.isTopFrame !== false)
      followsLink.current = true;
    return isAllowed;
  }
  function show(url: string, isLoading: boolean) {
    if (followsLink.current && shown && !isSameSite(url, shown)) stay();
    if (!isLoading) followsLink.current = false;
    setOnShow(url);
  }

  // The system ends pages of an app that lies behind others, and leaves a white one.
  const tellEnd = () => onError?.(ENDED);

  return {
    // Else the view itself opens other schemes, `intent:` among them.
    originWhitelist: ['*'],
    // iPhones give no way to remove what a view keeps at sign-out, so there it ends with the page.
    incognito: device.os === 'ios',
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    onTouchStart() {
      touchedAt.current = clock.now();
    },
    onShouldStartLoadWithRequest: ask,
    onNavigationStateChange: ({ url, loading }) => show(url, loading),
    mediaCapturePermissionGrantType: captures ? 'grantIfSameHostElseDeny' : 'deny',
    onLoad: onLoaded,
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
