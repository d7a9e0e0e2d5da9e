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
import { greeting, heardFromRoom } from '@/platform/meetingRoom';
import { ask, listen } from '@/platform/phone';
import { fromMember, type PhoneError } from '@/platform/phoneError';
import type { WebPageProps } from '@/platform/webPage';

export interface MeetingHandle {
  /** Leaves the meeting. */
  close(): void;
}

/** Unmounting ends the meeting. */
export interface MeetingProps extends Pick<WebPageProps, 'onLoaded' | 'onError'> {
  /** Of `meetingAddress`. It is read once: another one would throw the member out of the room. */
  address: string;
  /** The meeting is over for the member. Comes once. */
  onClose: () => void;
  ref?: Ref<MeetingHandle>;
}

/** Fills its parent. */
export function Meeting({ address, onClose, onLoaded, onError, ref }: MeetingProps): ReactNode {
  const frame = useRef<HTMLIFrameElement>(null);
  const [room] = useState(address);
  const [open, setOpen] = useState(true);

  const over = useRef(false);
  const end = useEffectEvent(() => {
    if (over.current) return;
    over.current = true;
    setOpen(false);
    onClose();
  });
  const finish = useEffectEvent(() => inBrowser || onLoaded?.());
  const fail = useEffectEvent((error: PhoneError) => onError?.(error.message));
  useEffect(() => {
    fromMember(() => ask('meeting.open', [room], () => undefined)).then(finish, fail);
    const endings = [listen('meeting.onClose', end), listenToRoom(frame, end)];
    return () => endings.forEach((stop) => void stop());
  }, [room]);

  useImperativeHandle(ref, () => ({ close: () => ask('meeting.close', [], () => setOpen(false)) }));

  if (!open || !inBrowser) return null;
  return (
    <iframe
      ref={frame}
      title="Teleatendimento"
      src={room}
      allow="camera; microphone; autoplay; fullscreen"
      onLoad={() => onLoaded?.()}
      style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
    />
  );
}

function listenToRoom(frame: RefObject<HTMLIFrameElement | null>, onOver: () => void) {
  if (!inBrowser) return () => {};
  const onMessage = ({ source, origin, data }: MessageEvent) => {
    const room = frame.current?.contentWindow;
    if (!room || source !== room) return;
    const heard = heardFromRoom(data);
    if (heard === 'greeting') room.postMessage(greeting, origin);
    if (heard === 'over') onOver();
  };
  window.addEventListener('message', onMessage);
  return () => window.removeEventListener('message', onMessage);
}
