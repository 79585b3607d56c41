import type {NotificationItem} from '@/core/records/home';
import type {PushMessage} from '@/core/types/push';
import type {RouteParams} from './routes';

// What a screen is opened with by a notice. A new kind of notice needs its screen in `Routes`, and nothing here.

/** What is told of a notice that leads nowhere, such as to a screen that this version doesn't have. */
export const CANNOT_OPEN = 'ไม่สามารถดูรายการของการแจ้งเตือนนี้ได้';

/** From the list of notices: the record that it is about. Price checks also need to know of which kind it is. */
export function notificationParams({type, data}: Pick<NotificationItem, 'type' | 'data'>): RouteParams {
  const item = JSON.parse(data);
  return type === 'CODE' || type === 'NEW' ? {item, flow: type} : {item};
}

/** From a push message: the whole message, its title, and over them what the server has added for the screen. */
export const pushMessageParams = ({data}: PushMessage): RouteParams => ({
  item: data,
  header: data.header ?? '',
  ...(data.route_info && {...JSON.parse(data.route_info), isFromNoti: true}),
});
