import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { push } from '@/platform/push';
import { openNotification } from './openNotification';

/** Opens what a notification points to when the member taps it. */
export function PushNotificationRedirect() {
  const navigation = useNavigation();
  useEffect(() => push.onOpened((data) => openNotification(data, navigation)), [navigation]);
  return null;
}
