import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {currentTime} from '@/core/clock';
import {timeUuid} from '@/core/lib/dates/timeUuid';
import {socketManager} from '@/core/net/socketManager';
import type {ChatMessage, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {type Unsent, unsentTo} from './unsent';

/** A message that hasn't come back by then counts as lost. */
const LOST = 10_000;

/** A message that has been sent, and what happens once it comes back, or doesn't. */
interface Sent extends Unsent {
  arrived: () => void;
  /** Missing once it has counted as lost. */
  lose?: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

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

const holds = (message: OutgoingMessage, {type, text, image}: Content) =>
  message.type === type && message.text === text && message.image === image;

/**
 * Sends messages to a group. The server sends each back to all members, its sender included; only then has it arrived.
 * `send` tells whether it has, and the user when it hasn't. On a weak line one that counted as lost may still arrive:
 * then `onLate` runs. `takeBack` gets a text that was lost after its screen had been left, and gives what runs then.
 */
export function useSending(
  group: Group,
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
  takeBack: (text: string) => () => void,
) {
  const [unsent] = useState(() => unsentTo(group.roomId));
  const waiting = useRef(new Map<string, Sent>()).current;
  // Behind another screen nothing comes back, and nothing is lost by that. An upload may end there.
  const isInView = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInView.current = true;
      for (const sent of waiting.values()) if (sent.lose) sent.timer = setTimeout(sent.lose, LOST);
      return () => {
        isInView.current = false;
        for (const {timer} of waiting.values()) clearTimeout(timer);
      };
    }, [waiting]),
  );

  const tell = () => openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});

  const send = (content: Content, onLate = () => {}) =>
    new Promise<boolean>((done) => {
      const fail = () => {
        tell();
        done(false);
      };
      // The socket would keep the message and send it whenever it is back, perhaps after the user has tried again.
      const socket = socketManager.getSocket();
      if (!socket?.connected) return fail();
      // On a slow line the first try is still on its way, and both would arrive. Lost once more, it is sent anew.
      const first = [...waiting.values()].find(
        ({lose, line, message}) => !lose && line === socket.id && holds(message, content),
      );
      const message = first?.message ?? outgoing(group, content);
      const tried = {message, line: first ? undefined : socket.id};
      const lose = () => {
        waiting.set(message._id, {...tried, arrived: onLate});
        unsent.delete(message._id);
        fail();
      };
      const timer = isInView.current ? setTimeout(lose, LOST) : undefined;
      waiting.set(message._id, {...tried, arrived: () => done(true), lose, timer});
      unsent.set(message._id, tried);
      if (!first) socketManager.send('SendMessage', message);
    });

  /** To be told of every message that comes, also with the history. */
  const settle = ({_id}: ChatMessage) => {
    const sent = waiting.get(_id);
    clearTimeout(sent?.timer);
    sent?.arrived();
    waiting.delete(_id);
    unsent.delete(_id);
  };

  /** To be told when a history has come: what it lacks of an earlier screen's messages is lost. */
  const findLost = () => {
    const lost = [...unsent.values()].filter(({message}) => !waiting.has(message._id));
    for (const each of lost) {
      const {_id, type, text} = each.message;
      unsent.delete(_id);
      if (type === 'message' && text) waiting.set(_id, {...each, arrived: takeBack(text)});
    }
    if (lost.length) tell();
  };
  return {send, settle, findLost};
}
