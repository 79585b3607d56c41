import type {Id, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';

const groups = new Map<string, Map<string, OutgoingMessage>>();
let owner: string | null = null;

/** The user's messages to a group that haven't come back, by their ids. They outlast its screen, and end with their user. */
export function unsentTo(roomId: Id) {
  const {cuscode} = sessionStore;
  if (owner !== cuscode) groups.clear();
  owner = cuscode;
  const messages = groups.get(String(roomId)) ?? new Map<string, OutgoingMessage>();
  groups.set(String(roomId), messages);
  return messages;
}
