import {useRef, useState} from 'react';
import {AppState} from 'react-native';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {GET_CHAT_HISTORIES} from '@/core/net/endpoints';
import {apiChatAfterStart, getFailureMessage, POST} from '@/core/net/request';
import {type ChatMessage, type Id, isSameId} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {addReaders, mergeHistory} from './messageRules';
import {markAllReadAndNotifyGroup, markReadAndNotifyGroup} from './readMarks';

export interface MessagesOptions {
  roomId: Id;
  /** Called with each message that arrives. */
  onMessage: (message: ChatMessage) => void;
  /** Called with the messages of the chat history each time it has been loaded. */
  onHistory: (history: readonly ChatMessage[]) => void;
}

/**
 * Returns the messages of a chat group, newest first, and functions to load and update them. Messages that arrive while
 * the user sees the group are marked as read.
 */
export function useMessages({roomId, onMessage, onHistory}: MessagesOptions, screen: ScreenProps) {
  const {navigation, openLoading, closeLoading, openFlashMessage} = screen;
  const [messages, setMessages] = useState<readonly ChatMessage[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const startRequest = useLatestRequest();
  /** The messages that have arrived since the history was requested. The history may lack them. */
  const arrived = useRef<readonly ChatMessage[]>([]);
  const cuscode = sessionStore.cuscode ?? '';

  const warn = (failure: unknown) => openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
  /** Whether the user can see the messages. `false` while another screen, app or browser tab covers them. */
  const isSeen = () => navigation.isFocused() && AppState.currentState === 'active';

  const showHistory = (history: readonly ChatMessage[]) => {
    setMessages(mergeHistory(history, arrived.current));
    setState('loaded');
    onHistory(history);
  };

  /** Loads the history. Resolves to `outdated` if `load` was called again meanwhile, or if the chat was closed. */
  const load = async () => {
    const isLatest = startRequest();
    arrived.current = [];
    // Doesn't show the loading card over messages that are already visible.
    if (!messages.length) openLoading();
    const response = await POST(GET_CHAT_HISTORIES, {roomId}, apiChatAfterStart).catch(() => null);
    if (!isLatest()) return 'outdated';
    const isLoaded = Array.isArray(response?.result);
    if (isLoaded) {
      showHistory([...response.result].reverse());
    } else {
      openFlashMessage({type: 'warn', header: 'ดึงข้อมูลสนทนาไม่สำเร็จ'});
      setState('failed');
    }
    closeLoading();
    return isLoaded ? 'loaded' : 'failed';
  };

  const receive = (message: ChatMessage) => {
    arrived.current = [message, ...arrived.current];
    // Doesn't add the message twice if the history already contains it.
    setMessages((current) => [message, ...current.filter(({messageId}) => !isSameId(messageId, message.messageId))]);
    onMessage(message);
    if (message.sendby !== cuscode && isSeen()) markReadAndNotifyGroup(roomId, message.messageId).catch(warn);
  };

  return {
    messages,
    state,
    load,
    receive,
    /** Increases the reader counts of the user's own messages with these ids. */
    countReaders: (ids: readonly Id[]) => setMessages((current) => addReaders(current, ids, cuscode)),
    /** Marks all messages of the group as read, if the user can see them. */
    markAllRead: () => markAllReadAndNotifyGroup(roomId, isSeen).catch(warn),
  };
}
