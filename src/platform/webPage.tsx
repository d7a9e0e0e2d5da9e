import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { inBrowser } from '@/platform/browserFiles';
import { ask, listen } from '@/platform/phone';
import { fromMember, PhoneError } from '@/platform/phoneError';
import { isWeb } from '@/platform/schemes';

export interface WebPageHandle {
  reload(): void;
}

export interface WebPageProps {
  /** A page of the web, or the text of one, whose head says what it may run. */
  source: { address: string } | { html: string };
  /** Asked before each load; on false the caller may open the address elsewhere. */
  mayLoad?: (address: string) => boolean;
  /** The page holds a video call: on its own site nobody is asked once more for camera and microphone. */
  holdsCall?: boolean;
  /** The page takes photos: an Android's file fields offer the camera only to who has allowed it. */
  takesPhotos?: boolean;
  /** There is nothing to show here: the address went to another app, if to any. */
  onOutside?: () => void;
  onLoaded?: () => void;
  /** What the page itself sends to the app: texts, never empty. */
  onMessage?: (text: string) => void;
  onError?: (name: string) => void;
  ref?: Ref<WebPageHandle>;
}

/** What the frame shows, once it may. */
interface Load {
  address?: string;
  html?: string;
  visit: number;
}

/**
 * A frame in an origin of its own, filling its parent. The app cannot see where a page goes from
 * there: `phone.emit('webPage.mayLoad', address)` plays a link that the member follows.
 */
export function WebPage({
  source,
  mayLoad,
  holdsCall,
  onOutside,
  onLoaded,
  onMessage,
  onError,
  ref,
}: WebPageProps): ReactNode {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(1);
  const [shown, setShown] = useState<Load>();
  const address = 'address' in source ? source.address : undefined;
  const html = 'html' in source ? source.html : undefined;

  const permit = useEffectEvent(() => {
    if (address === undefined) return true;
    if (!isWeb(address)) throw new PhoneError('refused', 'Address not allowed');
    return mayLoad?.(address) ?? true;
  });
  const finish = useEffectEvent((allowed: boolean) => {
    setShown(allowed ? { address, html, visit } : undefined);
    if (!allowed) onOutside?.();
    else if (!inBrowser) onLoaded?.();
  });
  const fail = useEffectEvent((error: PhoneError) => {
    setShown(undefined);
    onError?.(error.message);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for a new load
  useEffect(() => {
    let ended = false;
    fromMember(() => ask('webPage.load', [source], permit)).then(
      (allowed) => !ended && finish(allowed),
      (error) => !ended && fail(error),
    );
    return () => {
      ended = true;
    };
  }, [address, html, visit]);

  const askBeforeLoad = useEffectEvent((next: string) => mayLoad?.(next) ?? true);
  const hear = useEffectEvent((text: unknown) => {
    if (typeof text === 'string' && text) onMessage?.(text);
  });
  useEffect(() => {
    const endings = [
      listen('webPage.mayLoad', askBeforeLoad),
      listen('webPage.onMessage', hear),
      listenToFrame(frame, hear),
    ];
    return () => endings.forEach((end) => void end());
  }, []);

  useImperativeHandle(ref, () => ({
    reload: () => ask('webPage.reload', [], () => setVisit((last) => last + 1)),
  }));

  if (!inBrowser || !shown) return null;
  return (
    <iframe
      // A frame of its own for each load: limits do not change within one.
      key={[shown.visit, shown.address, shown.html].join()}
      ref={frame}
      title="Página"
      src={shown.address}
      srcDoc={shown.html}
      {...(holdsCall ? CALL : SITE)}
      referrerPolicy="no-referrer"
      onLoad={() => onLoaded?.()}
      style={FILLING}
    />
  );
}

function listenToFrame(
  frame: RefObject<HTMLIFrameElement | null>,
  hear: (text: unknown) => void,
): () => void {
  if (!inBrowser) return () => {};
  const onMessage = ({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) hear(data);
  };
  window.addEventListener('message', onMessage);
  return () => window.removeEventListener('message', onMessage);
}

const SITE = { sandbox: 'allow-popups allow-scripts allow-forms', allow: 'autoplay; fullscreen' };
/** Browsers give a camera only to a frame that keeps its site's origin. */
const CALL = {
  sandbox: `${SITE.sandbox} allow-same-origin`,
  allow: `${SITE.allow}; camera; microphone`,
};

const FILLING = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
