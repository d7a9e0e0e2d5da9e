import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRouteTest } from '@/core/navigation';
import { type PushData, push } from '@/platform/push';
import { openNotification } from './openNotification';

/** Opens what a notification points to when the member taps it. */
export function PushNotificationRedirect() {
  const navigation = useNavigation();
  const hasRoute = useRouteTest();
  const open = useEffectEvent((data: PushData) => openNotification(data, navigation, hasRoute));
  useEffect(() => push.onOpened((data) => open(data)), []);
  return null;
}
