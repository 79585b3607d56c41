import {useEffectEvent, useRef, useState} from 'react';
import {AppState} from 'react-native';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useSocketEvents} from '@/components/screen/useSocketEvents';
import {GET_CHAT_HISTORIES} from '@/core/net/endpoints';
import {apiChatLater, messageOf, POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import {type ChatMessage, type Id, isSameId} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {withReaders} from './messageRules';
import {openChatSocket} from './openChatSocket';
import {askUnread, storeRead, tellRead} from './readMarks';

/** Milliseconds in which a conversation should have begun. */
const PATIENCE = 4000;

interface ConversationOptions {
  roomId: Id;
  /** Opened from a push message, not from the list, which marks the group read by itself. */
  isFromNoti?: boolean;
  onMessage: (message: ChatMessage) => void;
  /** Runs after that for each message of a history. */
  onHistory: () => void;
}

/** The messages of a group, the newest first, as they come and as others read them. */
export function useConversation({roomId, isFromNoti, onMessage, onHistory}: ConversationOptions, screen: ScreenProps) {
  const {navigation, openLoading, closeLoading, openFlashMessage} = screen;
  const [messages, setMessages] = useState<readonly ChatMessage[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  /** What came while the history was on its way, which may lack it. */
  const meanwhile = useRef<ChatMessage[]>([]);
  const startRequest = useLatestRequest();
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Whether messages may wait that nobody else marks read. The list does so with those before the first opening. */
  const readsAll = useRef(Boolean(isFromNoti));
  const cuscode = sessionStore.cuscode ?? '';

  const load = async () => {
    clearTimeout(patience.current);
    const isLatest = startRequest();
    meanwhile.current = [];
    // After a broken line the messages stay in view.
    if (!messages.length) openLoading();
    const answer = await POST(GET_CHAT_HISTORIES, {roomId}, apiChatLater).catch(() => null);
    if (!isLatest()) return;
    if (Array.isArray(answer?.result)) {
      const history = [...answer.result].reverse();
      const isNew = ({messageId}: ChatMessage) => !history.some((each) => isSameId(each.messageId, messageId));
      setMessages([...meanwhile.current.filter(isNew), ...history]);
      setState('loaded');
      history.forEach(onMessage);
      onHistory();
      if (readsAll.current) readStamp().catch(warn);
    } else {
      openFlashMessage({type: 'warn', header: 'ดึงข้อมูลสนทนาไม่สำเร็จ'});
      setState('failed');
    }
    readsAll.current = true;
    closeLoading();
  };

  /** Nobody reads behind another screen or app, nor in another tab of the browser. Who comes back joins anew. */
  const isSeen = () => navigation.isFocused() && AppState.currentState === 'active';
  const markRead = async (messageIds: Id[]) => {
    await storeRead([{roomId, messageIds}]);
    tellRead({roomId, messageIds});
  };
  const warn = (failure: unknown) => openFlashMessage({type: 'warn', header: messageOf(failure)});

  const receive = (message: ChatMessage) => {
    meanwhile.current.unshift(message);
    // The history may have been quicker.
    setMessages((before) => [message, ...before.filter(({messageId}) => !isSameId(messageId, message.messageId))]);
    onMessage(message);
    if (message.sendby !== cuscode && isSeen()) markRead([message.messageId]).catch(warn);
  };

  const readStamp = async () => {
    const unread = await askUnread(roomId);
    if (!unread?.count || !isSeen()) return;
    const read = {roomId, messageIds: unread.messageIds};
    if ((await storeRead([read])).success) tellRead(read);
  };

  const ofThisRoom = (act: (payload: OpenRecord) => void) => (payload: OpenRecord) => {
    if (isSameId(payload.roomId, roomId)) act(payload);
  };
  const join = () => socketManager.send('JoinRoom', {roomId});
  const onPatienceEnd = useEffectEvent(load);
  const enter = () => {
    if (socketManager.getSocket()?.connected) join();
    // Without a line to the chat server there may still be what was said before.
    clearTimeout(patience.current);
    patience.current = setTimeout(() => onPatienceEnd(), PATIENCE);
  };
  useSocketEvents(
    {
      // Nobody hears the chat without a line or behind another screen; what was said in between comes with the history.
      connect: join,
      JoinRoomSuccess: ofThisRoom(load),
      RecieveMeassage: ofThisRoom(({message}) => receive(message)),
      ReadMessage: ofThisRoom(({messageIds = []}) => setMessages((before) => withReaders(before, messageIds, cuscode))),
    },
    () => {
      openChatSocket();
      enter();
      const subscription = AppState.addEventListener('change', (next) => {
        if (next !== 'active') return;
        // Of what came meanwhile the list knows nothing.
        readsAll.current = true;
        enter();
      });
      return () => {
        clearTimeout(patience.current);
        subscription.remove();
      };
    },
  );

  return {messages, state, load};
}
