import {currentTime} from '@/core/clock';
import {GET_UNREAD_COUNT, NEW_MESSAGE_STS} from '@/core/net/endpoints';
import {apiChat, apiChatLater, POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import type {Id, Unread} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';

export interface Read {
  roomId: Id;
  messageIds: Id[];
}

/** What the user has not read of a group; nothing when the server doesn't say. */
export async function askUnread(roomId: Id): Promise<Unread | undefined> {
  const body = {room_id: roomId, user_id: sessionStore.cuscode};
  const {success, result} = await POST(GET_UNREAD_COUNT, body, apiChat);
  return success ? result : undefined;
}

/** Stores that the user has read messages, possibly of several groups. */
export function storeRead(groups: readonly Read[]) {
  const timestamp = currentTime().toISOString();
  const data = groups.flatMap(({roomId, messageIds}) =>
    messageIds.map((messageId) => ({messageId, roomId, userId: sessionStore.cuscode, status: 'received', timestamp})),
  );
  return POST(NEW_MESSAGE_STS, {data}, apiChatLater);
}

/** Tells the members of a group, whose apps count the readers. */
export const tellRead = ({roomId, messageIds}: Read) => socketManager.send('ReadMessage', {roomId, messageIds});
