import {route} from '@/core/navigation/navigate';
import {READ_NOTIFICATION} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';

/** One entry of the notification list. */
export interface NotificationItem {
  no: number;
  title: string;
  description: string;
  datestart: string;
  number_car?: string;
  read?: boolean | number;
  /** "LINK" opens an address; "CODE" and "NEW" are handed on as the `flow` of the route. */
  type: string;
  route_name?: string;
  /** The target as JSON text. */
  data: string;
}

/**
 * Marks a notification read and opens what it points to; `onRead` is called in between. A link is opened without
 * telling the server. Team users have none of the screens, so theirs are only marked.
 */
export async function openNotification({no, type, route_name, data}: NotificationItem, onRead: () => void) {
  const item = JSON.parse(data);
  if (type === 'LINK') return openLink(item.link);
  await GET(READ_NOTIFICATION(no));
  onRead();
  if (sessionStore.isTeam || !route_name) return;
  route(route_name, type === 'CODE' || type === 'NEW' ? {item, flow: type} : {item});
}
