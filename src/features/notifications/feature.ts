import type { Feature } from '@/core/feature';
import { logoutOnesignal, onesignalInit, registerForPush } from './push';
import { notificationSlices } from './slice';

export const notifications = {
  slices: notificationSlices,
  afterSignIn: registerForPush,
  onMember: onesignalInit,
  cleanUps: [logoutOnesignal],
} satisfies Feature;
