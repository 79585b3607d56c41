import type {Mark} from '@/core/types/records';

/** Ids that the chat server gives. They come as numbers or texts, so compare them as texts. */
export type Id = string | number;

export const isSameId = (one?: Id, other?: Id) => String(one) === String(other);

/** A chat group that the user may see. */
export interface ChatGroup {
  roomId: Id;
  displayName: string;
  /** The text of its last message. */
  message?: string;
  timestamp?: string;
  is_member: Mark;
}

/** What the user has not read yet of a group. */
export interface Unread {
  count: number;
  messageIds: Id[];
}

/** A message as its sender's app makes it. */
export interface OutgoingMessage {
  roomId: Id;
  /** For a file its address and its name, joined by ";"; missing for a picture. */
  message?: string;
  type: 'message' | 'image' | 'file';
  /** The name of the group. */
  displayName: string;
  _id: string;
  createdAt: string;
  text?: string;
  user: {_id: string; name: string; avatar?: string};
  /** The address of a picture. */
  image?: string;
}

/** A message as the chat server keeps it. */
export interface ChatMessage extends OutgoingMessage {
  messageId: Id;
  /** The code of the user who sent it. */
  sendby: string;
  timestamp: string;
  /** How many read receipts it has had. */
  count?: number | string;
}
