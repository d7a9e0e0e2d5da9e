// What other features use of notifications: the unread count, tapped ones, and the member's topics.
export { PushNotificationRedirect } from './PushNotificationRedirect';
export { setNotificationSuppressionRoute, updateTag } from './push';
export { setTag, type TagNotificacao } from './slice';
export { useUnreadCount } from './useUnreadCount';
