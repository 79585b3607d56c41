import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {route} from '@/core/navigation/navigate';
import {ADD_USER_CHAT_GROUP, GET_CHAT_GROUP_CUSCODE} from '@/core/net/endpoints';
import {apiChatLater, messageOf, POST} from '@/core/net/request';
import {type ChatGroup, type ChatMessage, type Id, isSameId, type Unread} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {useWaitForFocus} from '@/kit/base/useInView';
import {withMessage} from './groupRules';
import {askUnread, type Read, storeRead, tellRead} from './readMarks';

const NOTHING: Unread = {count: 0, messageIds: []};

/** The user's chat groups, with what they haven't read of each. */
export function useGroups(screen: ScreenProps) {
  const {openFlashMessage} = screen;
  const request = useRequest(screen);
  const mark = useRequest(screen);
  const waitForFocus = useWaitForFocus();
  const [groups, setGroups] = useState<readonly ChatGroup[]>([]);
  const [unread, setUnread] = useState<Record<string, Unread>>({});
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const newest = useRef({groups, unread});
  const counting = useRef<Promise<void>>(undefined);
  const startRequest = useLatestRequest();
  const startCount = useLatestRequest();
  const startJoin = useLatestRequest();

  const warn = (failure: unknown) => openFlashMessage({type: 'warn', header: messageOf(failure)});
  const change = (next: readonly ChatGroup[]) => {
    newest.current.groups = next;
    setGroups(next);
  };
  const changeUnread = (counts: Record<string, Unread>) => {
    newest.current.unread = {...newest.current.unread, ...counts};
    setUnread(newest.current.unread);
  };
  const unreadOf = (roomId: Id) => unread[String(roomId)] ?? NOTHING;

  const load = async () => {
    const isLatest = startRequest();
    setState((before) => (before === 'failed' ? 'loading' : before));
    try {
      const body = {cuscode: sessionStore.cuscode, ranks: [sessionStore.rank]};
      const answer = await POST(GET_CHAT_GROUP_CUSCODE, body, apiChatLater);
      if (!isLatest()) return;
      const {success, result} = answer;
      if (!success && !result) throw answer;
      change(result ?? []);
      setState('loaded');
    } catch (failure) {
      if (!isLatest()) return;
      setState('failed');
      warn(failure);
    }
  };

  const count = async () => {
    const isLatest = startCount();
    const counts = await Promise.allSettled(
      newest.current.groups.map(async ({roomId}) => [String(roomId), await askUnread(roomId)] as const),
    );
    if (!isLatest()) return;
    const answered = counts.flatMap((each) => (each.status === 'fulfilled' ? [each.value] : []));
    changeUnread(Object.fromEntries(answered.flatMap(([roomId, count]) => (count ? [[roomId, count]] : []))));
    const failed = counts.find((each) => each.status === 'rejected');
    if (failed) warn(failed.reason);
  };

  const countUnread = () => {
    counting.current = count();
    return counting.current;
  };

  const receive = (message: ChatMessage) => {
    change(withMessage(newest.current.groups, message));
    void countUnread();
  };

  const read = async (marked: Read[]) => {
    const answer = await storeRead(marked);
    if (answer.success) {
      marked.forEach(tellRead);
      changeUnread(Object.fromEntries(marked.map(({roomId}) => [String(roomId), NOTHING])));
    }
    return answer;
  };
  const readOf = ({roomId}: ChatGroup): Read => ({
    roomId,
    messageIds: newest.current.unread[String(roomId)]?.messageIds ?? [],
  });

  const open = async (group: ChatGroup) => {
    route('Chat', {roomId: group.roomId, displayName: group.displayName});
    // A quick user opens a group before it is known what they haven't read of it.
    await counting.current;
    await read([readOf(group)]).catch(warn);
  };

  const join = async (group: ChatGroup) => {
    const {roomId} = group;
    const body = {roomId, members: [sessionStore.cuscode]};
    const enter = () =>
      change(newest.current.groups.map((each) => (isSameId(each.roomId, roomId) ? {...each, is_member: true} : each)));
    if (!(await request(() => POST(ADD_USER_CHAT_GROUP, body, apiChatLater), enter))) return;
    const isLatest = startJoin();
    // The row is seen to change before the conversation covers it.
    await delay(300);
    if ((await waitForFocus()) && isLatest()) void open(group);
  };

  return {
    groups,
    state,
    unreadAll: groups.reduce((sum, {roomId}) => sum + unreadOf(roomId).count, 0),
    unreadOf,
    load,
    countUnread,
    receive,
    open,
    join,
    read: (group: ChatGroup) => mark(() => read([readOf(group)])),
    readAll: () => mark(() => read(groups.map(readOf))),
  };
}
