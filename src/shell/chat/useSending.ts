import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {socketManager} from '@/core/net/socketManager';
import type {ChatMessage} from '@/core/records/chat';
import {type Group, type MessageContent, Outbox} from './Outbox';

/**
 * Sends messages to a group, and warns the user if one is lost.
 * @param restoreText puts the text of a lost message back into the input, if the message was sent before the user left
 *   the group and opened it again. Returns a callback for the case that the message arrives after all.
 */
export function useSending(
  group: Group,
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
  restoreText: (text: string) => () => void,
) {
  const [outbox] = useState(() => new Outbox(group.roomId));
  // Messages only come back while this screen is in view, so the timers are stopped while another screen covers it.
  useFocusEffect(
    useCallback(() => {
      outbox.startTimers();
      return () => outbox.stopTimers();
    }, [outbox]),
  );

  const showFailure = () => openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});

  /** Sends a message, and resolves to whether it has arrived. If it arrives after a failure, `onLate` is called. */
  const send = async (content: MessageContent, onLate = () => {}) => {
    const socket = socketManager.getSocket();
    // Without a connection, the socket would send the message later, perhaps after the user has tried again.
    const hasArrived = socket?.connected ? await outbox.send(group, content, socket.id, onLate) : false;
    if (!hasArrived) showFailure();
    return hasArrived;
  };

  /** Handles a message that has come from the server. */
  const handleMessage = ({_id}: ChatMessage) => outbox.handleArrival(_id);

  /** Handles a loaded history. Restores texts that it lacks although they were sent before the user left the group. */
  const handleHistory = (history: readonly ChatMessage[]) => {
    history.forEach(handleMessage);
    if (outbox.restoreAbandoned(restoreText)) showFailure();
  };
  return {send, handleMessage, handleHistory};
}
