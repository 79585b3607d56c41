import {currentTime} from '@/core/clock';
import {GET_UNREAD_COUNT, NEW_MESSAGE_STS} from '@/core/net/endpoints';
import {apiChat, apiChatAfterStart, POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import type {Id, ReadReceipt, Unread} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';

/** Messages of a group that the user has read. */
export interface ReadMessages {
  roomId: Id;
  messageIds: Id[];
}

/** Fetches the unread messages of a group. Resolves to `undefined` if the server refuses the request. */
export async function fetchUnreadCountAndIds(roomId: Id): Promise<Unread | undefined> {
  const body = {room_id: roomId, user_id: sessionStore.cuscode};
  const {success, result} = await POST(GET_UNREAD_COUNT, body, apiChat);
  return success ? result : undefined;
}

/** Marks messages of one or more groups as read on the server. */
export function storeRead(groups: readonly ReadMessages[]) {
  const timestamp = currentTime().toISOString();
  const data = groups.flatMap(({roomId, messageIds}) =>
    messageIds.map(
      (messageId): ReadReceipt => ({messageId, roomId, userId: sessionStore.cuscode, status: 'received', timestamp}),
    ),
  );
  return POST(NEW_MESSAGE_STS, {data}, apiChatAfterStart);
}

/** Informs the members of a group about messages that the user has read, as their apps count the readers. */
export const notifyRead = ({roomId, messageIds}: ReadMessages) =>
  socketManager.send('ReadMessage', {roomId, messageIds});

/** Marks a newly received message as read, and informs the group even if the server refuses the request. */
export async function markReadAndNotifyGroup(roomId: Id, messageId: Id) {
  const read = {roomId, messageIds: [messageId]};
  await storeRead([read]);
  notifyRead(read);
}

/**
 * Fetches the unread messages of a group. If the user still sees the chat, marks them as read and informs the group.
 */
export async function markAllReadAndNotifyGroup(roomId: Id, isSeen: () => boolean) {
  const unread = await fetchUnreadCountAndIds(roomId);
  if (!unread?.count || !isSeen()) return;
  const read = {roomId, messageIds: unread.messageIds};
  const {success} = await storeRead([read]);
  if (success) notifyRead(read);
}
