import type {Id, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';

export interface SentMessage {
  message: OutgoingMessage;
  /** The id of the connection on which the message was sent. `undefined` for a second attempt. */
  connection?: string;
}

const groups = new Map<string, Map<string, SentMessage>>();
let owner: string | null = null;

/**
 * Returns the user's pending messages to a group, by their ids. They are kept when the user leaves the screen, and
 * cleared when another user opens a group.
 */
export function getPendingMessages(roomId: Id) {
  const {cuscode} = sessionStore;
  if (owner !== cuscode) groups.clear();
  owner = cuscode;
  const messages = groups.get(String(roomId)) ?? new Map<string, SentMessage>();
  groups.set(String(roomId), messages);
  return messages;
}
