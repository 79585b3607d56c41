import type {Id, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';

export interface Unsent {
  message: OutgoingMessage;
  /** The connection on which it may still wait. */
  line?: string;
}

const groups = new Map<string, Map<string, Unsent>>();
let owner: string | null = null;

/** The user's messages to a group that haven't come back, by their ids. They outlast its screen, and end with their user. */
export function unsentTo(roomId: Id) {
  const {cuscode} = sessionStore;
  if (owner !== cuscode) groups.clear();
  owner = cuscode;
  const messages = groups.get(String(roomId)) ?? new Map<string, Unsent>();
  groups.set(String(roomId), messages);
  return messages;
}
