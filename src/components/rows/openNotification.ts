import {pickSafeUrl} from '@/core/lib/files';
import {openOver} from '@/core/navigation/navigate';
import {notificationParams} from '@/core/navigation/notificationParams';
import {READ_NOTIFICATION} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';

/**
 * Opens what a notification points to, and marks the notification as read meanwhile. `onRead` is called once the server
 * has responded. If that request fails, the screen opens all the same. A notification that can't be opened, e.g. by an
 * older version of the app, stays unread. Links are opened without a request to the server. Referrers have none of the
 * screens, so their notifications are only marked as read.
 */
export async function openNotification(notification: NotificationItem, onRead: () => void) {
  const {no, type, route_name} = notification;
  const params = notificationParams(notification);
  if (type === 'LINK') return openLink(pickSafeUrl(params.item.link));
  if (!sessionStore.isTeam && route_name) openOver(route_name, params);
  await GET(READ_NOTIFICATION(no)).then(onRead, () => {});
}
