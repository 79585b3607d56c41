import {sentAddress} from '@/core/lib/files';
import {openOver} from '@/core/navigation/navigate';
import {READ_NOTIFICATION} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';

/**
 * Opens what a notification points to, and marks it read meanwhile; `onRead` is called once the server knows. A failure
 * there keeps nobody from the screen. A link is opened without telling the server. Team users have none of the screens,
 * so theirs are only marked.
 */
export async function openNotification({no, type, route_name, data}: NotificationItem, onRead: () => void) {
  const item = JSON.parse(data);
  if (type === 'LINK') return openLink(sentAddress(item.link));
  const marked = GET(READ_NOTIFICATION(no)).then(onRead, () => {});
  if (!sessionStore.isTeam && route_name)
    openOver(route_name, type === 'CODE' || type === 'NEW' ? {item, flow: type} : {item});
  await marked;
}
