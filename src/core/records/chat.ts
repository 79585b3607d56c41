import type {ServerFlag} from '@/core/types/records';

/** An id from the chat server. Ids can be numbers or strings, so compare them with `isSameId`. */
export type Id = string | number;

export const isSameId = (one?: Id, other?: Id) => String(one) === String(other);

/** A chat group that the user can see. */
export interface ChatGroup {
  roomId: Id;
  displayName: string;
  /** Text of the latest message. For a file, its URL and name, joined by ";". Empty or missing for an image. */
  message?: string;
  timestamp?: string;
  is_member: ServerFlag;
}

/** Unread messages of a chat group. */
export interface Unread {
  count: number;
  messageIds: Id[];
}

/** A message that a user has read. */
export interface ReadReceipt {
  messageId: Id;
  roomId: Id;
  userId: string | null;
  status: 'received';
  timestamp: string;
}

/** A message as the app sends it to the chat server. */
export interface OutgoingMessage {
  roomId: Id;
  /** The text. For a file, its URL and name, joined by ";". Missing for an image. */
  message?: string;
  type: 'message' | 'image' | 'file';
  /** Name of the group. */
  displayName: string;
  _id: string;
  createdAt: string;
  text?: string;
  user: {_id: string; name: string; avatar?: string};
  /** URL of an image. */
  image?: string;
}

/** A message as stored by the chat server. */
export interface ChatMessage extends OutgoingMessage {
  messageId: Id;
  /** Code of the user who sent the message. */
  sendby: string;
  timestamp: string;
  /** Number of read receipts. */
  count?: number | string;
}
