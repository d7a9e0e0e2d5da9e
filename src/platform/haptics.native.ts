import { NotificationFeedbackType, notificationAsync } from 'expo-haptics';
import type { Haptics } from '@/platform/haptics';

// Phones without a vibration motor refuse; the member misses nothing.
const feel = (type: NotificationFeedbackType) => notificationAsync(type).catch(() => {});

export const haptics: Haptics = {
  success: () => void feel(NotificationFeedbackType.Success),
  error: () => void feel(NotificationFeedbackType.Error),
};
