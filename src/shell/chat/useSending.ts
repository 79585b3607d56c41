import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {socketManager} from '@/core/net/socketManager';
import type {ChatMessage} from '@/core/records/chat';
import {type Group, type MessageContent, Outbox} from './Outbox';

/**
 * Returns functions that send messages to a group and track whether they arrive. Warns the user if sending fails.
 * @param restoreText puts a lost message from an earlier visit to the group back into the input. Returns a function
 *   that removes it again, in case the message arrives after all.
 */
export function useSending(
  group: Group,
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
  restoreText: (text: string) => () => void,
) {
  const [outbox] = useState(() => new Outbox(group.roomId));
  // Only detects lost messages while this screen is in view, as it receives no messages while another screen covers it.
  useFocusEffect(
    useCallback(() => {
      outbox.startTimers();
      return () => outbox.stopTimers();
    }, [outbox]),
  );

  const showFailure = () => openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});

  /** Sends a message, and resolves to whether it has arrived in time. If it arrives later, `onLate` is called. */
  const send = async (content: MessageContent, onLate = () => {}) => {
    const socket = socketManager.getSocket();
    // Doesn't send without a connection, as the socket would send the message later, perhaps after the user has tried
    // again.
    const hasArrived = socket?.connected ? await outbox.send(group, content, socket.id, onLate) : false;
    if (!hasArrived) showFailure();
    return hasArrived;
  };

  const handleMessage = ({_id}: ChatMessage) => outbox.handleArrival(_id);

  /**
   * Puts pending text messages from an earlier visit to the group back into the input, unless the history contains
   * them.
   */
  const handleHistory = (history: readonly ChatMessage[]) => {
    history.forEach(handleMessage);
    if (outbox.restoreAbandoned(restoreText)) showFailure();
  };
  return {send, handleMessage, handleHistory};
}
