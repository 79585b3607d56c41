import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLatestState} from '@/components/screen/useLatestState';
import {useRequest} from '@/components/screen/useRequest';
import {useSocketEventsWhileFocused} from '@/components/screen/useSocketEvents';
import {delay} from '@/core/clock';
import {route} from '@/core/navigation/navigate';
import {ADD_USER_CHAT_GROUP, GET_CHAT_GROUP_CUSCODE} from '@/core/net/endpoints';
import {apiChatAfterStart, getFailureMessage, POST} from '@/core/net/request';
import {type ChatGroup, type ChatMessage, isSameId} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {useWaitForFocus} from '@/kit/base/useInView';
import {groupsAfterMessage} from './groupRules';
import {openChatSocket} from './openChatSocket';
import {useUnread} from './useUnread';

/** How long new messages are ignored after the chat groups have loaded, in milliseconds. */
const SETTLING_TIME = 1500;

/** Fetches the user's groups. The response may contain them even if its `success` is `false`. */
async function fetchGroups(): Promise<readonly ChatGroup[]> {
  const {cuscode, rank} = sessionStore;
  const response = await POST(GET_CHAT_GROUP_CUSCODE, {cuscode, ranks: [rank]}, apiChatAfterStart);
  if (!response.success && !response.result) throw response;
  return response.result ?? [];
}

/**
 * Calls `load` when the screen comes into view or the connection is restored, and `receive` with each new message.
 * Ignores new connections and messages while `load` is running and for `SETTLING_TIME` afterwards.
 */
function useChatUpdates(load: () => Promise<void>, receive: (message: ChatMessage) => void) {
  const isSettled = useRef(false);
  const startRefresh = useLatestRequest();

  const refresh = async () => {
    const isLatest = startRefresh();
    isSettled.current = false;
    await load();
    await delay(SETTLING_TIME);
    if (isLatest()) isSettled.current = true;
  };
  useSocketEventsWhileFocused(
    {
      connect() {
        if (isSettled.current) void refresh();
      },
      RecieveMeassage({message}) {
        if (isSettled.current) receive(message);
      },
    },
    () => {
      openChatSocket();
      void refresh();
    },
  );
  return refresh;
}

/** Loads the chat groups that the user has joined or may join, and updates them while the screen is in view. */
export function useGroups(screen: ScreenProps) {
  const [groups, setGroups, getGroups] = useLatestState<readonly ChatGroup[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const unread = useUnread(screen);
  const request = useRequest(screen);
  const waitForFocus = useWaitForFocus();
  const startLoad = useLatestRequest();
  const startJoin = useLatestRequest();

  const loadGroups = async () => {
    const isLatest = startLoad();
    setState((current) => (current === 'failed' ? 'loading' : current));
    try {
      const loaded = await fetchGroups();
      if (!isLatest()) return;
      setGroups(loaded);
      setState('loaded');
    } catch (failure) {
      if (!isLatest()) return;
      setState('failed');
      screen.openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  };
  const refreshUnread = () => unread.refresh(getGroups().map(({roomId}) => roomId));
  const load = async () => {
    await loadGroups();
    await refreshUnread();
  };
  const receive = (message: ChatMessage) => {
    setGroups(groupsAfterMessage(getGroups(), message));
    void refreshUnread();
  };
  const refresh = useChatUpdates(load, receive);

  const open = ({roomId, displayName}: ChatGroup) => {
    route('Chat', {roomId, displayName});
    void unread.markOpened(roomId);
  };
  const join = async (group: ChatGroup) => {
    const {roomId} = group;
    const body = {roomId, members: [sessionStore.cuscode]};
    const showJoined = () =>
      setGroups(
        getGroups().map((each): ChatGroup => (isSameId(each.roomId, roomId) ? {...each, is_member: true} : each)),
      );
    const hasJoined = await request(() => POST(ADD_USER_CHAT_GROUP, body, apiChatAfterStart), showJoined);
    if (!hasJoined) return;

    const isLatest = startJoin();
    // Waits, so that the user sees the group's join button disappear before the conversation opens.
    await delay(300);
    if ((await waitForFocus()) && isLatest()) open(group);
  };

  return {groups, state, unread, refresh, open, join};
}
