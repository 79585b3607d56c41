import {isEmpty} from '@/core/forms/empty';
import type {RouteName} from '@/core/navigation/routes';
import type {SessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';

const LINKS: Record<string, [RouteName, OpenRecord]> = {
  chatRoom: ['ChatRoom', {}],
  carInsurance: ['CarIns', {flow: 'AUTO', header: 'ประเภทประกัน'}],
};

/** Returns the route and parameters for a link to the app; `undefined` if `LINKS` doesn't contain the link. */
export const findLinkedRoute = (url?: string | null) => {
  const word = (url ?? '').replace(/^.*:\/\//, '');
  return Object.hasOwn(LINKS, word) ? LINKS[word] : undefined;
};

type AgentData = Pick<SessionStore, 'need_form_agent' | 'need_khet' | 'signature' | 'area_cur' | 'province_cur'>;

/** Whether the user still has to provide a signature, or the province or district in which they work. */
export const needsAgentData = (user: AgentData) =>
  Boolean((user.need_form_agent && !user.signature) || (user.need_khet && !user.area_cur) || !user.province_cur);

/** A push message that is sent to many users at once. */
export interface Broadcast {
  title?: string;
  body?: string;
}

/**
 * Returns the broadcast whose push message the user has tapped. Returns `undefined` for other push messages, which have
 * a `header`, and for the latest notification, which the user finds in the notification list.
 */
export function findBroadcast(
  params: OpenRecord | undefined,
  latestNotification: {title?: string; description?: string},
) {
  const item = params?.item as Broadcast | undefined;
  if (!params || !item || !isEmpty(Object.values(params))) return undefined;
  return item.title === latestNotification.title && item.body === latestNotification.description ? undefined : item;
}
