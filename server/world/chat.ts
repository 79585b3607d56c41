import {randomUUID} from 'node:crypto';
import {type ChatMessage as AppMessage, type Id, isSameId, type OutgoingMessage} from '@/core/records/chat';
import {now} from '../clock';

/** A chat message, with the fields that the server adds. */
export interface ChatMessage extends Omit<AppMessage, 'count'> {
  messageId: string;
  roomId: string;
  /** Codes of the sender and of the users who have read the message. */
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

export const unreadMessageIds = (room: ChatRoom, cuscode: string): string[] =>
  room.members.includes(cuscode)
    ? room.messages.filter(({readBy}) => !readBy.includes(cuscode)).map(({messageId}) => messageId)
    : [];

/** Returns a message as it is sent to the app, with the number of readers instead of their codes. */
export const replaceReadersWithCount = ({readBy, ...message}: ChatMessage): AppMessage => ({
  ...message,
  count: readBy.length - 1,
});

export function addMessage(room: ChatRoom, sendby: string, outgoing: OutgoingMessage): ChatMessage {
  const message: ChatMessage = {
    ...outgoing,
    roomId: room.roomId,
    messageId: randomUUID(),
    sendby,
    timestamp: now().toISOString(),
    readBy: [sendby],
  };
  room.messages.push(message);
  return message;
}

export function markRead(room: ChatRoom, cuscode: string, id: Id) {
  const message = room.messages.find(({messageId}) => isSameId(messageId, id));
  if (message && !message.readBy.includes(cuscode)) message.readBy.push(cuscode);
}
