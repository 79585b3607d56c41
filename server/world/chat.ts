import {randomUUID} from 'node:crypto';
import {type ChatMessage as AppMessage, type Id, isSameId, type OutgoingMessage} from '@/core/records/chat';
import {now} from '../clock';

/** A chat message, with the fields that the server adds. */
export interface ChatMessage extends AppMessage {
  messageId: string;
  roomId: string;
  /** Number of other users who have read the message. */
  count: number;
  readBy: string[];
}

export interface ChatRoom {
  roomId: string;
  displayName: string;
  /** Users of these ranks see the room in their list even before they join it. */
  ranks: number[];
  members: string[];
  messages: ChatMessage[];
}

export const unreadOf = (room: ChatRoom, cuscode: string): string[] =>
  room.members.includes(cuscode)
    ? room.messages.filter(({readBy}) => !readBy.includes(cuscode)).map(({messageId}) => messageId)
    : [];

/** Returns a message without `readBy`, which isn't sent to the app. */
export const withoutReaders = ({readBy: _, ...message}: ChatMessage): AppMessage => message;

export function addMessage(room: ChatRoom, sendby: string, outgoing: OutgoingMessage): ChatMessage {
  const message: ChatMessage = {
    ...outgoing,
    roomId: room.roomId,
    messageId: randomUUID(),
    sendby,
    timestamp: now().toISOString(),
    count: 0,
    readBy: [sendby],
  };
  room.messages.push(message);
  return message;
}

export function markRead(room: ChatRoom, cuscode: string, id: Id) {
  const message = room.messages.find(({messageId}) => isSameId(messageId, id));
  if (!message || message.readBy.includes(cuscode)) return;
  message.readBy.push(cuscode);
  message.count += 1;
}
