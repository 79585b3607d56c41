import {currentTime} from '@/core/clock';
import {timeUuid} from '@/core/lib/dates/timeUuid';
import {socketManager} from '@/core/net/socketManager';
import type {Id, OutgoingMessage} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import {getPendingMessages, type SentMessage} from './getPendingMessages';

/** Milliseconds after which a sent message is treated as lost if the server hasn't sent it back to the group. */
const TIMEOUT = 10_000;

export type MessageContent = Pick<OutgoingMessage, 'type' | 'text' | 'image'>;
export type Group = Pick<OutgoingMessage, 'roomId' | 'displayName'>;

/** A sent message that hasn't come back yet. The server sends each message to the whole group, including the sender. */
interface PendingMessage extends SentMessage {
  status: 'pending';
  /** Called with whether the message has come back in time. */
  onSettled: (hasArrived: boolean) => void;
  /** Called if the message comes back after it has been treated as lost. */
  onLate: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

/** A message that is treated as lost. It may still arrive. */
interface LostMessage extends SentMessage {
  status: 'lost';
  onLate: () => void;
}

function createMessage({roomId, displayName}: Group, {type, text, image}: MessageContent): OutgoingMessage {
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
}

const hasContent = (message: OutgoingMessage, {type, text, image}: MessageContent) =>
  message.type === type && message.text === text && message.image === image;

/**
 * The messages that a chat screen has sent and that haven't come back from the server. The server sends each message to
 * all members of the group, including the sender, so a message that comes back has arrived.
 */
export class Outbox {
  private readonly messages = new Map<string, PendingMessage | LostMessage>();
  /** The pending messages to the group, including those that were sent on an earlier visit to the screen. */
  private readonly pendingMessages: Map<string, SentMessage>;
  private hasTimers = false;

  constructor(roomId: Id) {
    this.pendingMessages = getPendingMessages(roomId);
  }

  /**
   * Restarts the timers after which pending messages are treated as lost. Messages that are sent from now on get a
   * timer, too.
   */
  startTimers() {
    this.hasTimers = true;
    for (const sent of this.messages.values()) if (sent.status === 'pending') this.startTimer(sent);
  }

  /** Stops all timers, so that no further message is treated as lost. */
  stopTimers() {
    this.hasTimers = false;
    for (const sent of this.messages.values()) if (sent.status === 'pending') clearTimeout(sent.timer);
  }

  /**
   * Sends a message on the open connection, and resolves to whether it has come back in time. If it comes back later,
   * `onLate` is called.
   */
  send(group: Group, content: MessageContent, connection: string | undefined, onLate: () => void) {
    return new Promise<boolean>((onSettled) => {
      // If the user retries a lost message on the same connection, doesn't send it again, as it may still arrive.
      const lost = this.findLost(content, connection);
      const sent: PendingMessage = {
        status: 'pending',
        message: lost?.message ?? createMessage(group, content),
        // Unset for a second attempt, so that `findLost` ignores it and a third attempt sends the message again.
        connection: lost ? undefined : connection,
        onSettled,
        onLate,
      };
      this.messages.set(sent.message._id, sent);
      this.pendingMessages.set(sent.message._id, sent);
      if (this.hasTimers) this.startTimer(sent);
      if (!lost) socketManager.send('SendMessage', sent.message);
    });
  }

  /** Handles a message that has come back from the server. Ignores messages from other senders. */
  handleArrival(id: string) {
    const sent = this.messages.get(id);
    this.messages.delete(id);
    this.pendingMessages.delete(id);
    if (sent?.status === 'lost') sent.onLate();
    if (sent?.status === 'pending') {
      clearTimeout(sent.timer);
      sent.onSettled(true);
    }
  }

  /**
   * Treats messages from an earlier visit to the screen as lost if they are still pending. Returns whether there were
   * any. Call `handleArrival` for all messages of the chat history first.
   * @param restoreText called with each lost text message. The function that it returns is called if the message
   *   arrives after all.
   */
  restoreAbandoned(restoreText: (text: string) => () => void): boolean {
    const abandoned = [...this.pendingMessages.values()].filter(({message}) => !this.messages.has(message._id));
    for (const {message, connection} of abandoned) {
      const {_id, type, text} = message;
      this.pendingMessages.delete(_id);
      if (type === 'message' && text)
        this.messages.set(_id, {status: 'lost', message, connection, onLate: restoreText(text)});
    }
    return abandoned.length > 0;
  }

  private startTimer(sent: PendingMessage) {
    sent.timer = setTimeout(() => this.markLost(sent), TIMEOUT);
  }

  private markLost({message, connection, onSettled, onLate}: PendingMessage) {
    this.messages.set(message._id, {status: 'lost', message, connection, onLate});
    this.pendingMessages.delete(message._id);
    onSettled(false);
  }

  private findLost(content: MessageContent, connection?: string) {
    return [...this.messages.values()].find(
      (sent) => sent.status === 'lost' && sent.connection === connection && hasContent(sent.message, content),
    );
  }
}
