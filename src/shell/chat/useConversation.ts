import {useEffectEvent, useRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useSocketEventsWhileFocused} from '@/components/screen/useSocketEvents';
import {correctServerRecord} from '@/core/net/serverValues';
import {socketManager} from '@/core/net/socketManager';
import {isSameId} from '@/core/records/chat';
import type {OpenRecord} from '@/core/types/records';
import {openChatSocket} from './openChatSocket';
import {type MessagesOptions, useMessages} from './useMessages';

/** Milliseconds after which the history is loaded even if the chat server hasn't responded to `JoinRoom`. */
const JOIN_TIMEOUT = 4000;

interface ConversationOptions extends MessagesOptions {
  /** Whether the group was opened by a push message instead of from the list of groups. */
  isFromNoti?: boolean;
}

/**
 * Loads the messages of a chat group, and keeps them up to date while the screen is in view. Reloads the history after
 * the user was offline, on another screen or in another app, to include the messages that were sent in the meantime.
 */
export function useConversation({isFromNoti = false, ...options}: ConversationOptions, screen: ScreenProps) {
  const {roomId} = options;
  const {messages, state, receive, countReaders, markAllRead, ...history} = useMessages(options, screen);
  const joinTimeout = useRef<ReturnType<typeof setTimeout>>(undefined);
  /**
   * Whether the next `load` marks the messages as read. Not needed if the user has just opened the group from the list
   * of groups, as `useGroups` then marks them.
   */
  const marksRead = useRef(isFromNoti);

  const load = async () => {
    clearTimeout(joinTimeout.current);
    const outcome = await history.load();
    if (outcome === 'outdated') return;
    if (outcome === 'loaded' && marksRead.current) void markAllRead();
    marksRead.current = true;
  };
  const handleTimeout = useEffectEvent(load);

  const join = () => socketManager.send('JoinRoom', {roomId});
  const enter = () => {
    // Without a connection, the `connect` event calls `join` later.
    if (socketManager.getSocket()?.connected) join();
    clearTimeout(joinTimeout.current);
    joinTimeout.current = setTimeout(() => handleTimeout(), JOIN_TIMEOUT);
  };
  const handleAppState = (next: AppStateStatus) => {
    if (next !== 'active') return;
    marksRead.current = true;
    enter();
  };

  const ifThisGroup = (handle: (payload: OpenRecord) => void) => (payload: OpenRecord) => {
    if (isSameId(payload.roomId, roomId)) handle(payload);
  };
  useSocketEventsWhileFocused(
    {
      connect: join,
      JoinRoomSuccess: ifThisGroup(load),
      RecieveMeassage: ifThisGroup(({message}) => receive(correctServerRecord(message))),
      ReadMessage: ifThisGroup(({messageIds = []}) => countReaders(messageIds)),
    },
    () => {
      openChatSocket();
      enter();
      const subscription = AppState.addEventListener('change', handleAppState);
      return () => {
        clearTimeout(joinTimeout.current);
        subscription.remove();
      };
    },
  );

  return {messages, state, load};
}
