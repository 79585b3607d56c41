import {pickSafeUrl} from '@/core/lib/files';
import {openOver} from '@/core/navigation/navigate';
import {notificationParams} from '@/core/navigation/notificationParams';
import {READ_NOTIFICATION} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';

/**
 * Opens the screen of a notification, marks the notification as read and calls `onRead`. Notifications of type "LINK"
 * only open their link. Throws if the screen can't be opened, e.g. because this version of the app doesn't have it.
 */
export async function openNotification(notification: NotificationItem, onRead: () => void) {
  const {no, type, route_name} = notification;
  const params = notificationParams(notification);
  if (type === 'LINK') return openLink(pickSafeUrl(params.item.link));
  // For referrers, the notification is only marked as read.
  if (!sessionStore.isTeam && route_name) openOver(route_name, params);
  await GET(READ_NOTIFICATION(no)).then(onRead, () => {});
}
