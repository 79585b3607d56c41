import {currentTime} from '@/core/clock';
import {addDays, BUDDHIST_ERA, dateText, toDate} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {type ChatMessage, type Id, isSameId} from '@/core/records/chat';

const formatSentDay = (message?: ChatMessage) => {
  const date = toDate(message?.createdAt);
  return date ? dateText(date) : '';
};

/** The props of `MessageRow` that depend on the user or on the previous message. */
export interface MessageContext {
  isOwn: boolean;
  /** Whether the message has another sender than the previous one, or is the first of a day. */
  isFirst: boolean;
  /** Label of the day, set for the first message of each day. */
  day?: string;
}

export function getMessageContext(
  message: ChatMessage,
  older: ChatMessage | undefined,
  cuscode: string,
): MessageContext {
  const isOwn = (message.type === 'file' ? message.sendby : message.user?._id) === cuscode;
  const isNewDay = formatSentDay(message) !== formatSentDay(older);
  return {
    isOwn,
    isFirst: isNewDay || older?.user?.name !== message.user?.name,
    day: isNewDay ? dayLabel(message.createdAt) : undefined,
  };
}

export function dayLabel(value: string, now = currentTime()): string {
  const date = toDate(value);
  if (!date) return '';
  if (dateText(date) === dateText(now)) return 'วันนี้';
  if (dateText(date) === dateText(addDays(now, -1))) return 'เมื่อวาน';
  return `${date.getDate()} ${getMonthInThailand(date.getMonth())} ${date.getFullYear() + BUDDHIST_ERA}`;
}

/**
 * For each id in the list, increases the reader count of the user's own message with this id by 1. Returns the same
 * array if none of these messages is the user's own, so that the rows don't re-render.
 */
export function addReaders(messages: readonly ChatMessage[], ids: readonly Id[], cuscode: string) {
  const countNewReaders = ({sendby, messageId}: ChatMessage) =>
    sendby === cuscode ? ids.filter((id) => isSameId(id, messageId)).length : 0;
  if (!messages.some(countNewReaders)) return messages;
  return messages.map((message): ChatMessage => {
    const readers = countNewReaders(message);
    return readers ? {...message, count: Number(message.count ?? 0) + readers} : message;
  });
}

/** Adds the messages that arrived while the history was loading, unless the history already contains them. */
export function mergeHistory(history: readonly ChatMessage[], arrived: readonly ChatMessage[]): ChatMessage[] {
  const isMissing = ({messageId}: ChatMessage) => !history.some((known) => isSameId(known.messageId, messageId));
  return [...arrived.filter(isMissing), ...history];
}
