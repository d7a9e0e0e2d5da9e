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
import { MeetingRefused } from '@/platform/MeetingRefused';
import {
  greeting,
  heardFromRoom,
  type MeetingSettings,
  meetingAddress,
} from '@/platform/meetingRoom';
import { ask, listen } from '@/platform/phone';

export interface MeetingHandle {
  /** Leaves the meeting. */
  close(): void;
}

/** The settings are read once; unmounting ends the meeting. */
export interface MeetingProps extends MeetingSettings {
  /** The meeting is over for the member. Comes once. */
  onClose: () => void;
  ref?: Ref<MeetingHandle>;
}

/** Fills its parent. */
export function Meeting({ onClose, ref, ...settings }: MeetingProps): ReactNode {
  const frame = useRef<HTMLIFrameElement>(null);
  const [address] = useState(() => meetingAddress(settings));
  const [open, setOpen] = useState(true);

  const over = useRef(false);
  const end = useEffectEvent(() => {
    if (over.current) return;
    over.current = true;
    setOpen(false);
    onClose();
  });
  useEffect(() => {
    ask('meeting.open', [address], () => undefined);
    const endings = [listen('meeting.onClose', end), listenToRoom(frame, end)];
    return () => endings.forEach((stop) => void stop());
  }, [address]);

  useImperativeHandle(ref, () => ({ close: () => ask('meeting.close', [], () => setOpen(false)) }));

  if (!open) return null;
  if (!address) return <MeetingRefused />;
  if (!inBrowser) return null;
  return (
    <iframe
      ref={frame}
      title="Teleatendimento"
      src={address}
      allow="camera; microphone; autoplay; fullscreen"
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
