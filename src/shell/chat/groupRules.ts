import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {type ChatGroup, type ChatMessage, type Id, isSameId} from '@/core/records/chat';
import {parseFileMessage} from './parseFileMessage';

/** The server's value for an empty list of muted groups. */
const NONE = 'NULL';

/** Parses the ids of the groups that are muted on a device. */
export const parseMutedIds = (mute_at?: string | null): string[] =>
  (mute_at ?? '').split(',').filter((id) => id && id !== NONE);

/** Returns a device's mute settings after muting or unmuting one group. */
export function groupMutePatch(muted: readonly string[], roomId: Id, mute: boolean) {
  const others = muted.filter((id) => id !== String(roomId));
  const list = mute ? [...others, String(roomId)] : others;
  return allMutesPatch(list, list.length > 0);
}

export const allMutesPatch = (ids: readonly Id[], mute: boolean) => ({
  mute_at: mute ? ids.join(',') : NONE,
  status_mute: mute ? 1 : 0,
});

/**
 * Returns the chat groups after `received` has arrived, sorted by the time of their last message, newest first. Groups
 * without messages are at the top. If `received` belongs to none of the groups, they stay as they are.
 */
export function groupsAfterMessage(
  groups: readonly ChatGroup[],
  received: ChatMessage,
  now = currentTime(),
): ChatGroup[] {
  const {roomId, timestamp, message} = received;
  if (!groups.some((group) => isSameId(group.roomId, roomId))) return [...groups];
  const time = (group: ChatGroup) => (toDate(group.timestamp) ?? now).getTime();
  return groups
    .map((group): ChatGroup => (isSameId(group.roomId, roomId) ? {...group, timestamp, message} : group))
    .sort((one, other) => time(other) - time(one));
}

/** Returns a group's last message as text: a file as its name, an image as a label. Empty without a message. */
export function lastMessagePreview({message, timestamp}: ChatGroup): string {
  if (!message) return timestamp ? 'รูปภาพ' : '';
  return /^https?:\/\/\S+;./.test(message) ? parseFileMessage(message).name : message;
}

export const badgeText = (count: number) => (count > 99 ? `${count}+` : String(count));
