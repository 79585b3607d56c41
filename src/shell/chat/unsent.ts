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

const whole = (text: string) => `\n${text.trim()}\n`;

/** Whether these lines stand in a text. */
export const holds = (text: string, lines: string) => whole(text).includes(whole(lines));

export const without = (text: string, lines: string) =>
  holds(text, lines) ? whole(text).replace(whole(lines), '\n').slice(1, -1) : text;
