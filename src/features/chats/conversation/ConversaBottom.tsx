import type { ViewProps } from 'react-native';
import { FixedBottom } from '@/ui/kit/FixedBottom';
import { useContentStyle } from '@/ui/kit/useContentStyle';

/** Below the messages, clear of the phone's edge or the keyboard. Toasts don't cover it. */
export function ConversaBottom({ style, ...props }: ViewProps) {
  const { paddingBottom } = useContentStyle(false);
  return <FixedBottom {...props} style={[{ paddingBottom }, style]} />;
}
