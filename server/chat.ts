/*
 * Runs the chat over two channels that share `world.rooms`: HTTP routes list rooms, join them,
 * return histories, mark messages as read and store attachments, while sockets deliver messages as
 * they are sent. Membership links the two, as a user who joins through `ADD_USER_CHAT_GROUP` can
 * then read the history and use the socket events. Each socket joins a Socket.IO room named after
 * its user's code, and events are addressed to the codes of a chat room's members. The socket
 * functions take `world` as a function and call it for each connection or event, so they use the
 * current world.
 */
import type {Server as HttpServer} from 'node:http';
import {Server, type Socket} from 'socket.io';
import {
  ADD_USER_CHAT_GROUP,
  GET_CHAT_GROUP_CUSCODE,
  GET_CHAT_HISTORIES,
  GET_UNREAD_COUNT,
  GET_UNREAD_COUNT_ALL,
  NEW_MESSAGE_STS,
  UPLOAD_FILE,
} from '@/core/net/endpoints';
import type {ChatGroup, Id, OutgoingMessage} from '@/core/records/chat';
import {notFound, Refusal} from './http/refusal';
import {post, type Route} from './http/routes';
import {addMessage, type ChatRoom, markRead, replaceReadersWithCount, unreadMessageIds} from './world/chat';
import type {World} from './world/world';

/**
 * Compares IDs as text, so a request may send 5 or "5". An unknown or missing ID ends in a
 * not-found error, so callers always get a room.
 */
const roomOf = (world: World, roomId: unknown): ChatRoom => {
  const room = world.rooms.find((each) => each.roomId === String(roomId));
  if (!room) throw notFound('กลุ่มสนทนา');
  return room;
};

const roomOfMember = (world: World, roomId: unknown, cuscode: string): ChatRoom => {
  const room = roomOf(world, roomId);
  if (!room.members.includes(cuscode)) throw new Refusal('คุณยังไม่ได้เข้าร่วมกลุ่มนี้', 403);
  return room;
};

export const chat: Route[] = [
  post(GET_CHAT_GROUP_CUSCODE, ({body, world, user}) => {
    const {cuscode} = user.profile;
    // `includes` doesn't convert types, so a rank sent as "3" must become 3 to match a room's
    // rank.
    const ranks = body.ranks.map(Number);
    // Returns the user's own rooms and those offered to one of the given ranks. `is_member` tells
    // the app which of them the user has already joined.
    return world.rooms
      .filter(({members, ranks: offered}) => members.includes(cuscode) || offered.some((rank) => ranks.includes(rank)))
      .map((room): ChatGroup => {
        // A room without messages has no last one. It is still listed, with an empty text and no
        // timestamp.
        const last = room.messages.at(-1);
        return {
          roomId: room.roomId,
          displayName: room.displayName,
          message: last?.message ?? '',
          timestamp: last?.timestamp,
          is_member: room.members.includes(cuscode),
        };
      });
  }),
  post(GET_UNREAD_COUNT_ALL, ({world, user}) => ({
    totalUnreadCount: world.rooms.reduce((sum, room) => sum + unreadMessageIds(room, user.profile.cuscode).length, 0),
  })),
  post(
    GET_UNREAD_COUNT,
    ({body, world, user}) => {
      const messageIds = unreadMessageIds(roomOf(world, body.room_id), user.profile.cuscode);
      return {count: messageIds.length, messageIds};
    },
    {room_id: 'กลุ่ม'},
  ),
  post(
    GET_CHAT_HISTORIES,
    ({body, world, user}) =>
      roomOfMember(world, body.roomId, user.profile.cuscode).messages.map(replaceReadersWithCount),
    {roomId: 'กลุ่ม'},
  ),
  post(
    NEW_MESSAGE_STS,
    ({body, world, user}) => {
      // The entries may belong to different rooms, so membership is checked for each. A refusal
      // stops the loop, but messages from earlier entries stay marked.
      for (const {roomId, messageId} of body.data)
        markRead(roomOfMember(world, roomId, user.profile.cuscode), user.profile.cuscode, messageId);
      return {};
    },
    {data: 'ข้อความ'},
  ),
  post(
    ADD_USER_CHAT_GROUP,
    ({body, world, user}) => {
      const room = roomOf(world, body.roomId);
      // Joining again changes nothing. A duplicate code would put the user in the members list
      // twice.
      if (!room.members.includes(user.profile.cuscode)) room.members.push(user.profile.cuscode);
      return {};
    },
    {roomId: 'กลุ่ม'},
  ),
  post(
    UPLOAD_FILE,
    ({body, files, world, user}) => {
      // Called only for its checks. It throws before the file is stored if the room is unknown or
      // the user isn't a member.
      roomOfMember(world, body.roomId, user.profile.cuscode);
      const file = files.find(({field}) => field === 'attachment_file');
      if (!file) throw new Refusal('กรุณาเลือกไฟล์');
      return world.files.save(file);
    },
    {roomId: 'กลุ่ม'},
  ),
];

/** Returns the code of the user who has opened a connection. */
const userCodeOf = (world: World, {handshake}: Socket): string =>
  world.userOf(handshake.headers.authorization ?? '').profile.cuscode;

/**
 * Rejects connections without a valid token. Adds each socket to a room named after the user's code, so that events can
 * be sent to a single user.
 */
export function authenticateAndJoinUserRoom(namespace: ReturnType<Server['of']>, world: () => World) {
  namespace.use((socket, next) => {
    try {
      // The socket joins its user's room before `next` lets the connection through, so connection
      // handlers can rely on it.
      socket.join(userCodeOf(world(), socket));
      next();
    } catch (failure) {
      // Passing the error to `next` refuses this connection and reports the failure to the client.
      next(failure as Error);
    }
  });
}

/**
 * `origin: true` answers with the origin of the request. Browsers don't accept the wildcard origin
 * together with credentials.
 */
export const openSockets = (server: HttpServer) => new Server(server, {cors: {origin: true, credentials: true}});

/**
 * Opens the namespaces of the chat server: "/groupChat" for messages, "/payment" for notifications about payments and
 * signatures.
 */
export function serveChatAndPaymentSockets(server: HttpServer, world: () => World): Server {
  const sockets = openSockets(server);
  const groupChat = sockets.of('/groupChat');
  authenticateAndJoinUserRoom(groupChat, world);
  authenticateAndJoinUserRoom(sockets.of('/payment'), world);

  groupChat.on('connection', (socket) => {
    // Read once per connection, so all events of this socket act for the user who opened it,
    // whatever their payload says.
    const cuscode = userCodeOf(world(), socket);
    /** Registers a handler for an event in a chat room. Ignores events from users who aren't members of the room. */
    const inRoom = <T extends {roomId: Id}>(event: string, act: (room: ChatRoom, payload: T) => void) =>
      socket.on(event, (payload: T) => {
        // Looks the room up for each event, so a user who joins after connecting can take part
        // without reconnecting. A missing payload gives the ID "undefined" and is ignored like any
        // unknown room, instead of throwing.
        const room = world().rooms.find(({roomId}) => roomId === String(payload?.roomId));
        if (room?.members.includes(cuscode)) act(room, payload);
      });

    // Only confirms membership to this socket. Messages reach members through their user rooms,
    // whether or not they have sent this event.
    inRoom('JoinRoom', ({roomId}) => socket.emit('JoinRoomSuccess', {roomId}));
    inRoom('SendMessage', (room, payload: OutgoingMessage) => {
      const message = replaceReadersWithCount(addMessage(room, cuscode, payload));
      // The members' codes are the names of the user rooms, so the message reaches every open
      // connection of each member, including the sender's.
      groupChat.to(room.members).emit('RecieveMeassage', {message, roomId: room.roomId});
    });
    // Only tells the members which messages were read. The read state itself is stored by
    // `markRead` in the `NEW_MESSAGE_STS` route.
    inRoom('ReadMessage', (room, {messageIds}: {roomId: Id; messageIds: Id[]}) =>
      groupChat.to(room.members).emit('ReadMessage', {roomId: room.roomId, messageIds}),
    );
  });
  return sockets;
}
