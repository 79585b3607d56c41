import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {currentTime} from '@/core/clock';
import {timeUuid} from '@/core/lib/dates/timeUuid';
import {socketManager} from '@/core/net/socketManager';
import type {ChatMessage, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {getUnsentMessages, type UnsentMessage} from './getUnsentMessages';

/** Milliseconds after which a message that hasn't come back from the server is treated as lost. */
const TIMEOUT = 10_000;

/** A message that this screen waits for. */
interface Sent extends UnsentMessage {
  /** Called when the message comes back, also after it was treated as lost. */
  onArrived: () => void;
  /** Called when the message hasn't come back in time. `undefined` once it is treated as lost. */
  onTimeout?: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

export type MessageContent = Pick<OutgoingMessage, 'type' | 'text' | 'image'>;
type Group = Pick<OutgoingMessage, 'roomId' | 'displayName'>;

function createMessage({roomId, displayName}: Group, {type, text, image}: MessageContent): OutgoingMessage {
  const cuscode = sessionStore.cuscode ?? '';
  return {
    roomId,
    message: text,
    type,
    displayName,
    _id: timeUuid(),
    createdAt: currentTime().toISOString(),
    text,
    user: {_id: cuscode, name: cuscode, avatar: sessionStore.profile_img},
    image,
  };
}

const hasContent = (message: OutgoingMessage, {type, text, image}: MessageContent) =>
  message.type === type && message.text === text && message.image === image;

/** Finds a message with this content that was treated as lost, but may still be pending on this connection. */
const findPending = (sent: ReadonlyMap<string, Sent>, content: MessageContent, connection?: string) =>
  [...sent.values()].find(
    (earlier) => !earlier.onTimeout && earlier.connection === connection && hasContent(earlier.message, content),
  );

function startTimer(sent: Sent) {
  if (sent.onTimeout) sent.timer = setTimeout(sent.onTimeout, TIMEOUT);
}

/**
 * Sends messages to a group. The server sends each message back to all members, including the sender. Only then does a
 * message count as arrived.
 * @param restoreText puts the text of a lost message back into the input, if the message was sent before the user left
 *   the group and opened it again. Returns a callback for the case that the message arrives after all.
 */
export function useSending(
  group: Group,
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
  restoreText: (text: string) => () => void,
) {
  const [unsent] = useState(() => getUnsentMessages(group.roomId));
  const sent = useRef(new Map<string, Sent>()).current;
  const isInView = useRef(false);
  // Messages only come back while this screen is in view, so the timers are stopped while another screen covers it.
  useFocusEffect(
    useCallback(() => {
      isInView.current = true;
      sent.forEach(startTimer);
      return () => {
        isInView.current = false;
        for (const {timer} of sent.values()) clearTimeout(timer);
      };
    }, [sent]),
  );

  const showFailure = () => openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});

  /** Sends a message, and resolves to whether it has come back in time. */
  const deliver = (content: MessageContent, connection: string | undefined, onLate: () => void) =>
    new Promise<boolean>((resolve) => {
      // A pending message isn't sent again, as it would arrive twice.
      const pending = findPending(sent, content, connection);
      const message = pending?.message ?? createMessage(group, content);
      // If the pending message times out once more, it no longer counts as pending, and the next attempt is sent.
      const attempt: UnsentMessage = {message, connection: pending ? undefined : connection};
      const waiting: Sent = {
        ...attempt,
        onArrived: () => resolve(true),
        onTimeout() {
          sent.set(message._id, {...attempt, onArrived: onLate});
          unsent.delete(message._id);
          resolve(false);
        },
      };
      if (isInView.current) startTimer(waiting);
      sent.set(message._id, waiting);
      unsent.set(message._id, attempt);
      if (!pending) socketManager.send('SendMessage', message);
    });

  /** Sends a message, and resolves to whether it has arrived. If it arrives after a failure, `onLate` is called. */
  const send = async (content: MessageContent, onLate = () => {}) => {
    const socket = socketManager.getSocket();
    // Without a connection, the socket would send the message later, perhaps after the user has tried again.
    const hasArrived = socket?.connected ? await deliver(content, socket.id, onLate) : false;
    if (!hasArrived) showFailure();
    return hasArrived;
  };

  /** Handles a message that has come from the server, also as part of the history. */
  const handleMessage = ({_id}: ChatMessage) => {
    const own = sent.get(_id);
    clearTimeout(own?.timer);
    own?.onArrived();
    sent.delete(_id);
    unsent.delete(_id);
  };

  /** Restores texts that were sent before the user left the group, if the history that has just loaded lacks them. */
  const restoreLost = () => {
    const lost = [...unsent.values()].filter(({message}) => !sent.has(message._id));
    for (const each of lost) {
      const {_id, type, text} = each.message;
      unsent.delete(_id);
      if (type === 'message' && text) sent.set(_id, {...each, onArrived: restoreText(text)});
    }
    if (lost.length) showFailure();
  };
  return {send, handleMessage, restoreLost};
}
