import {useEffect, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {currentTime} from '@/core/clock';
import {timeUuid} from '@/core/lib/dates/timeUuid';
import {socketManager} from '@/core/net/socketManager';
import {sessionStore} from '@/core/session/sessionStore';
import type {ChatMessage, OutgoingMessage} from './records';

/** A message that hasn't come back by then counts as lost. */
const LOST = 10_000;

type Content = Pick<OutgoingMessage, 'type' | 'text' | 'image'>;
type Group = Pick<OutgoingMessage, 'roomId' | 'displayName'>;

const outgoing = ({roomId, displayName}: Group, {type, text, image}: Content): OutgoingMessage => {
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
};

/**
 * Sends messages to a group. The server sends each back to all members, its sender included; only then has it arrived.
 * `send` tells whether it has, and the user when it hasn't.
 */
export function useSending(group: Group, {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const waiting = useRef(new Map<string, {arrived: () => void; timer: ReturnType<typeof setTimeout>}>()).current;
  useEffect(
    () => () => {
      for (const {timer} of waiting.values()) clearTimeout(timer);
    },
    [waiting],
  );

  const send = (content: Content) =>
    new Promise<boolean>((done) => {
      const lose = () => {
        openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
        done(false);
      };
      // The socket would keep the message and send it whenever it is back, perhaps after the user has tried again.
      if (!socketManager.getSocket()?.connected) return lose();
      const message = outgoing(group, content);
      const timer = setTimeout(lose, LOST);
      waiting.set(message._id, {arrived: () => done(true), timer});
      socketManager.send('SendMessage', message);
    });

  /** To be told of every message that comes. */
  const settle = ({_id}: ChatMessage) => {
    const sent = waiting.get(_id);
    clearTimeout(sent?.timer);
    sent?.arrived();
    waiting.delete(_id);
  };
  return {send, settle};
}
