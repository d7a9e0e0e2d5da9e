import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRouteTest } from '@/core/navigation';
import { crashReports } from '@/platform/crashReports';
import { type PushData, push } from '@/platform/push';

const destinations = () => import('./openNotification');

/** Opens what a notification points to when the member taps it. Where each leads is loaded then. */
export function PushNotificationRedirect() {
  const navigation = useNavigation();
  const hasRoute = useRouteTest();
  const open = useEffectEvent(async (data: PushData) => {
    const { openNotification } = await destinations();
    openNotification(data, navigation, hasRoute);
  });
  useEffect(() => push.onOpened((data) => void open(data).catch(crashReports.error)), []);
  return null;
}
