// What other features use of notifications: the unread count, tapped ones, and the member's topics.
export { PushNotificationRedirect } from './PushNotificationRedirect';
export { updateTag } from './push';
export { setTag, type TagNotificacao } from './slice';
export { useOwnNotifications } from './useOwnNotifications';
export { useUnreadCount } from './useUnreadCount';
