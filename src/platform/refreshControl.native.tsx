import type { ReactNode } from 'react';
import { RefreshControl as PhoneControl, Platform, type RefreshControlProps } from 'react-native';

/** An iPhone adds the offset to the way that a pull has to go, so there it comes with the spinner. */
export function RefreshControl({ progressViewOffset, ...props }: RefreshControlProps): ReactNode {
  const isAtRest = Platform.OS === 'ios' && !props.refreshing;
  return <PhoneControl {...props} progressViewOffset={isAtRest ? 0 : progressViewOffset} />;
}
