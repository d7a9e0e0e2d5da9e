import type { Feature } from '@/core/feature';
import { push } from '@/platform/push';
import { lazyComponent } from '@/ui/lazyComponent';
import { logoutOnesignal, onesignalInit, registerForPush } from './push';
import { notificationSlices } from './slice';

export const notifications = {
  pages: {
    Notificacoes: lazyComponent(() => import('./screens/Notificacoes'), 'Notificacoes'),
    NotificacaoPage: lazyComponent(
      () => import('./screens/NotificacaoDefault'),
      'NotificacaoDefault',
    ),
  },
  slices: notificationSlices,
  beforeSignIn: push.forgetOpened,
  afterSignIn: registerForPush,
  onMember: onesignalInit,
  cleanUps: [logoutOnesignal],
} satisfies Feature;
