import {pickSafeUrl} from '@/core/lib/files';
import {openOver} from '@/core/navigation/navigate';
import {notificationParams} from '@/core/navigation/notificationParams';
import {READ_NOTIFICATION} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';

/**
 * Opens what a notification points to, and marks it read meanwhile; `onRead` is called once the server knows. A failure
 * there keeps nobody from the screen. One that can't be opened, say by an older version, stays unread. A link is opened without telling the server. Team users have none of the screens,
 * so theirs are only marked.
 */
export async function openNotification(notification: NotificationItem, onRead: () => void) {
  const {no, type, route_name} = notification;
  const params = notificationParams(notification);
  if (type === 'LINK') return openLink(pickSafeUrl(params.item.link));
  if (!sessionStore.isTeam && route_name) openOver(route_name, params);
  await GET(READ_NOTIFICATION(no)).then(onRead, () => {});
}
