import {correctServerRecord, correctServerValue} from '@/core/net/serverValues';
import type {NotificationItem} from '@/core/records/home';
import type {PushMessage} from '@/core/types/push';
import type {RouteParams} from './routes';

// Functions that create the parameters of screens opened from notifications.

/** Message for a notification that can't be opened, for example because this version of the app lacks the screen. */
export const CANNOT_OPEN = 'ไม่สามารถดูรายการของการแจ้งเตือนนี้ได้';

/** Returns the parameters for an item of the notification list: its record and, for a price check, also its `flow`. */
export function notificationParams({type, data}: Pick<NotificationItem, 'type' | 'data'>): RouteParams {
  const item = JSON.parse(data, correctServerValue);
  return type === 'CODE' || type === 'NEW' ? {item, flow: type} : {item};
}

/**
 * Returns the parameters for a push message: its data, the title of the screen (`header`), and further parameters that
 * the server has added for the screen (`route_info`).
 */
export const pushMessageParams = ({data}: PushMessage): RouteParams => ({
  item: correctServerRecord(data),
  header: data.header ?? '',
  ...(data.route_info && {...JSON.parse(data.route_info, correctServerValue), isFromNoti: true}),
});
