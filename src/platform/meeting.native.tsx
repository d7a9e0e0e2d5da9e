import { type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useForeignPage } from '@/platform/foreignPage.native';
import type { MeetingProps } from '@/platform/meeting';
import { heardFromRoom } from '@/platform/meetingRoom';
import { openOutside } from '@/platform/openOutside';
import { isSameSite, isWeb } from '@/platform/schemes';

/** Nobody is around the page here, so it talks to itself; this passes it on to the app. */
const LISTEN = `
  addEventListener('message', ({ data }) => {
    if (typeof data === 'string') ReactNativeWebView.postMessage(data);
  });
  true;
`;

/** No other host may take the room's place: its page would end the call. */
function staysInRoom(room: string, { url, isTopFrame }: { url: string; isTopFrame: boolean }) {
  if (url === 'about:blank' || isSameSite(url, room)) return true;
  if (isTopFrame === false) return isWeb(url);
  openOutside(url);
  return false;
}

export function Meeting({ address, onClose, onLoaded, onError, ref }: MeetingProps): ReactNode {
  const [room] = useState(address);
  const [open, setOpen] = useState(true);
  const foreignPage = useForeignPage({
    callSite: room,
    allows: (load) => staysInRoom(room, load),
    onLoaded,
    onError,
  });

  const over = useRef(false);

  useImperativeHandle(ref, () => ({ close: () => setOpen(false) }));

  function hear(text: string) {
    if (over.current || heardFromRoom(text) !== 'over') return;
    over.current = true;
    setOpen(false);
    onClose();
  }

  if (!open) return null;
  return (
    <WebView
      {...foreignPage}
      source={{ uri: room }}
      style={StyleSheet.absoluteFill}
      onOpenWindow={({ nativeEvent }) => openOutside(nativeEvent.targetUrl)}
      injectedJavaScriptBeforeContentLoaded={LISTEN}
      onMessage={({ nativeEvent: { data } }) => hear(data)}
    />
  );
}
