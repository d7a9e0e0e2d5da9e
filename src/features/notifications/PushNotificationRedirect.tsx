import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRouteTest } from '@/core/navigation';
import { crashReports } from '@/platform/crashReports';
import { type Attached, push } from '@/platform/push';

const destinations = () => import('./openNotification');

/** Opens what a notification points to when the member taps it. Where each leads is loaded then. */
export function PushNotificationRedirect() {
  const navigation = useNavigation();
  const hasRoute = useRouteTest();
  const open = useEffectEvent(async (attached: Attached) => {
    const { openNotification } = await destinations();
    openNotification(attached, navigation, hasRoute);
  });
  useEffect(() => push.onOpened((attached) => void open(attached).catch(crashReports.error)), []);
  return null;
}
