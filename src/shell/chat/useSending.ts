import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {currentTime} from '@/core/clock';
import {timeUuid} from '@/core/lib/dates/timeUuid';
import {socketManager} from '@/core/net/socketManager';
import type {ChatMessage, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {holds, unsentTo} from './unsent';

/** A message that hasn't come back by then counts as lost. */
const LOST = 10_000;

/** A message that has been sent, and what happens once it comes back, or doesn't. */
interface Sent {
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

/**
 * Sends messages to a group. The server sends each back to all members, its sender included; only then has it arrived.
 * `send` tells whether it has, and the user when it hasn't. On a weak line one that counted as lost may still arrive:
 * then `onLate` runs. `takeBack` gets what an earlier screen of the group has lost, and gives what runs then.
 */
export function useSending(
  group: Group,
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
  takeBack: (message: OutgoingMessage) => () => void,
) {
  const waiting = useRef(new Map<string, Sent>()).current;
  const [unsent] = useState(() => unsentTo(group.roomId));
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

  /** It is in the user's hands again: a text in the box, which may be left with it, and a file in its dialog. */
  const giveBack = ({_id, type}: OutgoingMessage, onLate: () => void) => {
    waiting.set(_id, {arrived: onLate});
    if (type !== 'message' && isInView.current) unsent.delete(_id);
  };
  const tell = () => openFlashMessage({type: 'warn', header: 'ส่งข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});

  const send = (content: Content, onLate = () => {}) =>
    new Promise<boolean>((done) => {
      const message = outgoing(group, content);
      unsent.set(message._id, message);
      const lose = () => {
        giveBack(message, onLate);
        tell();
        done(false);
      };
      // The socket would keep the message and send it whenever it is back, perhaps after the user has tried again.
      if (!socketManager.getSocket()?.connected) return lose();
      const timer = isInView.current ? setTimeout(lose, LOST) : undefined;
      waiting.set(message._id, {arrived: () => done(true), lose, timer});
      socketManager.send('SendMessage', message);
    });

  /** To be told of every message that comes, also with the history. */
  const settle = ({_id}: ChatMessage) => {
    const sent = waiting.get(_id);
    clearTimeout(sent?.timer);
    sent?.arrived();
    waiting.delete(_id);
    // Of several tries one is enough.
    const text = unsent.get(_id)?.text;
    unsent.delete(_id);
    for (const [id, each] of unsent) if (text && each.text && holds(text, each.text)) unsent.delete(id);
  };

  /** To be told when a history has come, and when it was asked for: what it lacks of an earlier screen's is lost. */
  const findLost = (asked: Date) => {
    const lost = [...unsent.values()].filter(({_id, createdAt}) => !waiting.has(_id) && new Date(createdAt) < asked);
    // There is one dialog for files. The next one comes up with the next history.
    const file = lost.find(({type}) => type !== 'message');
    for (const message of lost)
      if (message.type === 'message' || message === file) giveBack(message, takeBack(message));
    if (lost.length) tell();
  };

  /** To be told what is in the box: a lost text that the user has taken out of it doesn't come back. */
  const keepOnly = (typed: string) => {
    for (const [id, {lose}] of waiting) {
      const text = unsent.get(id)?.text;
      if (!lose && text && !holds(typed, text)) unsent.delete(id);
    }
  };

  return {send, settle, findLost, keepOnly};
}
