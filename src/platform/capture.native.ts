import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { isSameSite } from '@/platform/schemes';

export type Load = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

export interface Call {
  /** Has camera and microphone whenever it is on show itself. */
  callSite?: string;
  /** The call's own sign-in may lead on to another site, which then has them too. */
  signsIn?: boolean;
}

/** A sign-in leads on sooner than this, also on a poor line. */
const SIGNED_IN = 30_000;

/** Milliseconds from a finger on a link until the view asks whether to follow it. */
const FOLLOWED = 1000;

/**
 * Says which page in a view gets the camera and the microphone: the view itself would give them to
 * whichever site a link has led to. A sign-in leads on at once and by itself; a link right after a
 * finger or, read aloud, later on.
 */
export function useCapture({ callSite, signsIn }: Call) {
  const [onShow, setOnShow] = useState<string>();
  const shown = onShow ?? callSite;
  /** Where the sign-in has ended. */
  const [reached, setReached] = useState<string>();
  const stay = () => setReached((first) => first ?? shown);
  const stayIfStill = useEffectEvent(stay);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page has its time
  useEffect(() => (signsIn ? clock.after(SIGNED_IN, () => stayIfStill()) : undefined), [onShow]);

  const touchedAt = useRef(Number.NEGATIVE_INFINITY);
  // On a poor line the page that a link leads to is on show only much later.
  const followsLink = useRef(false);

  const isOnShow = (site = callSite) => site && shown && isSameSite(shown, site);
  return {
    isGranted: Boolean(callSite && (isOnShow() || (signsIn && isOnShow(reached ?? shown)))),
    touch() {
      touchedAt.current = clock.now();
    },
    /** Another page may take the place of the one on show. */
    leadOn({ navigationType, isTopFrame }: Pick<Load, 'navigationType' | 'isTopFrame'>) {
      const mayBeLink = device.os === 'android' || navigationType === 'click';
      const isTouched = clock.now() - touchedAt.current < FOLLOWED;
      if (mayBeLink && isTouched && isTopFrame !== false) followsLink.current = true;
    },
    show({ url, loading }: { url: string; loading: boolean }) {
      if (followsLink.current && shown && !isSameSite(url, shown)) stay();
      if (!loading) followsLink.current = false;
      setOnShow(url);
    },
  };
}
