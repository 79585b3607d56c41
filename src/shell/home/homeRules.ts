import {isEmpty} from '@/core/forms/empty';
import type {RouteName} from '@/core/navigation/routes';
import type {SessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';

const LINKS: Record<string, [RouteName, OpenRecord]> = {
  chatRoom: ['ChatRoom', {}],
  carInsurance: ['CarIns', {flow: 'AUTO', header: 'ประเภทประกัน'}],
};

/** Returns the route and parameters of a link; `undefined` if `LINKS` doesn't contain the text after its "://". */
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
 * Returns the broadcast to show after the user has tapped its push message. Returns `undefined` if there is none, or if
 * it is the latest notification, which the user finds in the notification list. Broadcasts have an empty `header`.
 */
export function findBroadcast(
  params: OpenRecord | undefined,
  latestNotification: {title?: string; description?: string},
) {
  const item = params?.item as Broadcast | undefined;
  if (!params || !item || !isEmpty(Object.values(params))) return undefined;
  return item.title === latestNotification.title && item.body === latestNotification.description ? undefined : item;
}
