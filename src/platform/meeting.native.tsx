import { type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { MeetingRefused } from '@/platform/MeetingRefused';
import type { MeetingProps } from '@/platform/meeting';
import { heardFromRoom, meetingAddress } from '@/platform/meetingRoom';
import { isWeb } from '@/platform/schemes';

/** Nobody is around the page here, so it talks to itself; this passes it on to the app. */
const LISTEN = `
  addEventListener('message', ({ data }) => {
    if (typeof data === 'string') ReactNativeWebView.postMessage(data);
  });
  true;
`;

export function Meeting({ onClose, ref, ...settings }: MeetingProps): ReactNode {
  const [address] = useState(() => meetingAddress(settings));
  const [open, setOpen] = useState(true);

  const over = useRef(false);

  useImperativeHandle(ref, () => ({ close: () => setOpen(false) }));

  function hear(text: string) {
    if (over.current || heardFromRoom(text) !== 'over') return;
    over.current = true;
    setOpen(false);
    onClose();
  }

  if (!open) return null;
  if (!address) return <MeetingRefused />;
  return (
    <WebView
      source={{ uri: address }}
      style={StyleSheet.absoluteFill}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isWeb(url) || url === 'about:blank'}
      injectedJavaScriptBeforeContentLoaded={LISTEN}
      onMessage={({ nativeEvent: { data } }) => hear(data)}
      mediaPlaybackRequiresUserAction={false}
      mediaCapturePermissionGrantType="grant"
      allowsInlineMediaPlayback
    />
  );
}
