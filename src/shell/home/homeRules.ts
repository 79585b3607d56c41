import {isEmpty} from '@/core/forms/empty';
import type {RouteName} from '@/core/navigation/routes';
import type {SessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';

const LINKS: Record<string, [RouteName, OpenRecord]> = {
  chatRoom: ['ChatRoom', {}],
  carInsurance: ['CarIns', {flow: 'AUTO', header: 'ประเภทประกัน'}],
};

/** The route that an incoming link opens. Whatever is more or other than the two known words is ignored. */
export const findLinkedRoute = (address?: string | null) => {
  const word = (address ?? '').replace(/^.*:\/\//, '');
  return Object.hasOwn(LINKS, word) ? LINKS[word] : undefined;
};

type AgentData = Pick<SessionStore, 'need_form_agent' | 'need_khet' | 'signature' | 'area_cur' | 'province_cur'>;

/** Whether an agent's signature, working province or district has to be asked for. */
export const needsAgentData = (user: AgentData) =>
  Boolean((user.need_form_agent && !user.signature) || (user.need_khet && !user.area_cur) || !user.province_cur);

/** A message to all users. */
export interface Broadcast {
  title?: string;
  body?: string;
}

/**
 * The broadcast of a tapped push message, when it has to be shown: a message that came with its own header
 * has been read on its way here, and the latest notice is in the list already.
 */
export function findBroadcast(params: OpenRecord | undefined, notice: {title?: string; description?: string}) {
  const item = params?.item as Broadcast | undefined;
  if (!params || !item || !isEmpty(Object.values(params))) return undefined;
  return item.title === notice.title && item.body === notice.description ? undefined : item;
}
