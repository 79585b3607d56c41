/*
 * Runs the group list and the conversation against a fake chat socket and fake `POST` answers, and
 * checks what the user sees and what the app sends. A test usually opens a screen, plays the
 * server with `comes`, and then reads the socket events with `sent` and the requests with `asked`.
 * Timers are faked, so a timeout passes only when a test advances the clock. The answers, the
 * focus flag and the session are shared by the tests, and `beforeEach` resets them.
 */
import {comes, socket} from '@test/socket';
import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {cloneElement, type ReactElement} from 'react';
import {AppState, type AppStateStatus, Image} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {settings} from '@/core/config';
import {route} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import Chat from './Chat';
import ChatRoom from './ChatRoom';
import {getPendingMessages} from './getPendingMessages';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outside variables
 * only if the names start with `mock`. Both variables are read when a hook runs, so a test can
 * change them later.
 */
let mockParams: object = {};
let mockIsInView = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),

  useRoute: () => ({name: 'Chat', params: mockParams}),
  // Stands in for focus handling by the navigator. When `mockIsInView` turns `false`, React runs
  // the cleanup of the effect, as on a real blur. The flag is no React state, so a change takes
  // effect only with the next render.
  useFocusEffect: (effect: () => void) =>
    jest.requireActual('react').useEffect(() => (mockIsInView ? effect() : undefined), [effect, mockIsInView]),
}));
jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), POST: jest.fn()}));

/**
 * Adds a dot to the socket id, so that each connection has a different one. `Outbox` compares
 * connections to decide whether a retried message must be sent again.
 */
const connect = () => {
  const {id} = socket();
  Object.assign(socket(), {connected: true, id: `${id}.`});
  return comes('connect');
};
const sent = (event: string) =>
  socket()
    .sent.filter(([name]) => name === event)
    .map(([, payload]) => payload);

/**
 * The results of the fake requests, by the last part of the path. A path without an entry gets an
 * empty object, not an error.
 */
const answers: Record<string, unknown> = {};
const asked = (path: string) =>
  jest
    .mocked(POST)
    .mock.calls.filter(([each]) => each.endsWith(path))
    .map(([, body]) => body);
/**
 * A message as the server returns it, by default from someone other than the signed-in user KV1.
 * For the return of the user's own message, tests pass the `_id` that the app has generated,
 * because `Outbox` finds its messages by that id and not by `messageId`.
 */
const said = (messageId: string, text: string, sendby = 'KVS001', more = {}) => ({
  _id: messageId,
  messageId,
  roomId: 7,
  type: 'message',
  text,
  message: text,
  createdAt: '2026-03-14T09:00:00Z',
  sendby,
  user: {_id: sendby, name: sendby},
  ...more,
});

/** The app's listeners for changes of the app state. */
const watchers = new Set<(state: AppStateStatus) => void>();
// `jest.clearAllMocks` drops recorded calls but keeps implementations, so setting this once is
// enough for all tests.
jest.mocked(AppState.addEventListener).mockImplementation((_, watcher) => {
  watchers.add(watcher);
  return {remove: () => watchers.delete(watcher)} as never;
});
const turnApp = (state: AppStateStatus) =>
  act(async () => {
    // Set before the listeners run, so that code which reads the current state in a listener sees
    // the new one.
    AppState.currentState = state;
    // Loops over a copy, because a listener may cause others to be added or removed, and a `Set`
    // would also visit those added during the loop.
    for (const watcher of [...watchers]) watcher(state);
  });

const open = async (page: ReactElement, params: object = {}) => {
  // Must be set before the first render, in which the mocked `useRoute` reads it.
  mockParams = params;
  // `SafeAreaProvider` needs measurements before it shows its children, and no native code
  // supplies them in a test.
  const metrics = {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, left: 0, right: 0, bottom: 0}};
  const navigation = {isFocused: () => mockIsInView};
  const draw = () => (
    <SafeAreaProvider initialMetrics={metrics}>{cloneElement(page, {navigation} as object)}</SafeAreaProvider>
  );
  const view = render(draw());
  // The async variant also lets promises settle between timers, so that answers to requests reach
  // the screen within the same `act`.
  const wait = (time = 2000) => act(() => jest.advanceTimersByTimeAsync(time));
  await wait();
  return {
    ...view,
    wait,
    /** Covers the screen with another one if `isInView` is `false`, and brings it back otherwise. */
    async show(isInView: boolean) {
      // The flag has to change before the render, since the mocked focus effect compares it during
      // rendering.
      mockIsInView = isInView;
      view.rerender(draw());
      await wait(0);
    },
  };
};
/** Connects to the chat server, for the first time or again, and joins the group. */
const join = async () => {
  await connect();
  await comes('JoinRoomSuccess', {roomId: 7});
};
const openGroup = async (more = {}) => {
  // The group id is text here but a number in the server's events, so these tests also cover that
  // the two are treated as equal.
  const view = await open(<Chat />, {roomId: '7', displayName: 'กลุ่มหนึ่ง', ...more});
  await join();
  return view;
};
const box = () => screen.getByLabelText('ข้อความที่ต้องการส่ง');
const say = (text: string) => {
  fireEvent.changeText(box(), text);
  fireEvent.press(screen.getByRole('button', {name: 'ส่ง'}));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockIsInView = true;
  AppState.currentState = 'active';
  socketManager.disconnect();
  // Deletes the pending messages of the previous test by opening a group as another user.
  sessionStore.set({cuscode: 'KV0'});
  // The call itself does the clearing, as the owner is compared only there. Changing `cuscode` to
  // KV0 and back without it would leave the old messages in place.
  getPendingMessages(7);
  sessionStore.set({cuscode: 'KV1', rank: 3, device_id: 'D'});
  // Restores each answer that a test may have replaced, so that no change leaks into the next
  // test.
  Object.assign(answers, {
    getChatHistories: [said('m1', 'เก่า'), said('m2', 'ใหม่กว่า')],
    getChatGroupByCusCode: [
      {roomId: 7, displayName: 'กลุ่มหนึ่ง', message: 'a', timestamp: '2026-03-14T09:00:00Z', is_member: '1'},
      {roomId: 8, displayName: 'กลุ่มสอง', message: 'b', timestamp: '2026-03-13T09:00:00Z', is_member: '0'},
    ],
    getUnreadMessageCount: {count: 1, messageIds: ['m2']},
    check_device: [{device_id: 'D', mute_at: 'NULL', status_mute: 0}],
  });
  // Set again for each test, because some tests install an implementation of their own that
  // refuses or delays requests.
  jest.mocked(POST).mockImplementation(async (path) => {
    const result = (answers[path.split('/').at(-1) ?? ''] ?? {}) as OpenRecord;
    return {success: true, message: 'สำเร็จ', result};
  });
});

test.each([
  ['ChatRoom', <ChatRoom key="" />],
  ['Chat', <Chat key="" />],
])('the screen %s reuses the existing chat socket', async (_, page) => {
  socketManager.initSocket('/groupChat');
  const shared = socket();
  const {show} = await open(page, {roomId: 7});
  expect(socket()).toBe(shared);
  await show(false);
  // Another part of the app takes over the socket manager while the chat is covered. On its
  // return, the screen has to ask for its own namespace again.
  socketManager.initSocket('/payment');
  await show(true);
  expect(socket().namespace).toBe('/groupChat');
  // A socket that the server has refused doesn't reconnect by itself.
  socket().active = false;
  await show(false);
  await show(true);
  expect(socket().active).toBe(true);
});

// The input is cleared on sending and shows the pending text as its placeholder. The text joins
// the conversation when the server's copy arrives, which also makes the button usable again.
test('shows a sent message only after the server has returned the message', async () => {
  await openGroup();
  say(' สวัสดี ');
  const [message] = sent('SendMessage');
  expect(message).toMatchObject({roomId: '7', displayName: 'กลุ่มหนึ่ง', type: 'message', text: 'สวัสดี', message: 'สวัสดี'});
  expect(screen.queryByText('สวัสดี')).toBeNull();

  await comes('RecieveMeassage', {roomId: 7, message: said('m3', 'จากคนอื่น')});
  expect(screen.getByText('จากคนอื่น')).toBeTruthy();
  expect(box().props).toMatchObject({value: '', placeholder: 'สวัสดี'});
  // The next message can only be sent once this one has arrived.
  fireEvent.changeText(box(), 'ครับ');
  expect(screen.getByRole('button', {name: 'ส่ง'})).toBeDisabled();
  expect(asked('createNewMessageStatus')).toMatchObject([
    {data: [{messageId: 'm3', userId: 'KV1', status: 'received'}]},
  ]);
  expect(sent('ReadMessage')).toEqual([{roomId: '7', messageIds: ['m3']}]);

  // The server has assigned the new `messageId` m4, but `_id` is still the one from sending, and
  // this is what settles the pending message.
  await comes('RecieveMeassage', {roomId: 7, message: said('m4', 'สวัสดี', 'KV1', {_id: message._id})});
  expect(screen.getByText('สวัสดี')).toBeTruthy();
  expect(box().props).toMatchObject({value: 'ครับ', placeholder: 'ข้อความที่ต้องการส่ง'});
  expect(screen.getByRole('button', {name: 'ส่ง'})).toBeEnabled();
  // Still the one event for m3: the user's own message isn't reported as read.
  expect(sent('ReadMessage')).toHaveLength(1);
  await comes('RecieveMeassage', {roomId: 8, message: said('m5', 'กลุ่มอื่น')});
  expect(screen.queryByText('กลุ่มอื่น')).toBeNull();
});

test('loads a new image by HTTPS if the app connects to its servers by HTTPS', async () => {
  await openGroup();
  const setting = jest.replaceProperty(settings, 'mainApi', 'https://api.test' as never);
  const message = said('m3', '', 'KVS001', {type: 'image', image: 'http://chat.test/1.jpg'});
  await comes('RecieveMeassage', {roomId: 7, message});
  // Restored before the assertion, so that a failed expectation doesn't leave the setting changed
  // for later tests. The image is already rendered by then.
  setting.restore();
  const image = within(screen.getByRole('button', {name: 'ดูรูปภาพ'})).UNSAFE_getByType(Image);
  expect(image.props.source).toEqual({uri: 'https://chat.test/1.jpg'});
});

test.each([
  ['without a connection', false],
  ['without a response from the server', true],
])('puts the text of a message back into the input if the message was sent %s', async (_, isConnected) => {
  await openGroup();
  socket().connected = isConnected;
  say('สวัสดี');
  // With a connection, the message counts as lost after the 10 seconds of `TIMEOUT` in `Outbox`.
  // Without one, the text must be back at once, so no time passes.
  await act(() => jest.advanceTimersByTimeAsync(isConnected ? 10_000 : 0));
  expect(openFlashMessage).toHaveBeenCalledWith(expect.objectContaining({type: 'warn'}));
  expect(box().props.value).toBe('สวัสดี');
  expect(screen.getByRole('button', {name: 'ส่ง'})).toBeEnabled();
});

// A late arrival empties the input only if the input still holds exactly the lost text. In the
// third case the user has typed more, and that text must survive.
test.each([
  ['by itself', 'สวัสดี', ''],
  ['with the history', 'สวัสดี', ''],
  ['by itself', 'สวัสดีค่ะ', 'สวัสดีค่ะ'],
])('if a message that seemed lost arrives after all (%s), the input "%s" becomes "%s"', async (way, typed, left) => {
  const {wait} = await openGroup();
  say('สวัสดี');
  const [{_id}] = sent('SendMessage');
  await wait(10_000);
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  fireEvent.changeText(box(), typed);
  const message = said('m3', 'สวัสดี', 'KV1', {_id});
  if (way === 'by itself') await comes('RecieveMeassage', {roomId: 7, message});
  else {
    answers.getChatHistories = [message];
    await join();
  }
  expect(box().props.value).toBe(left);
});

// On the same connection, the second attempt waits for the first message, so the count stays 1.
// After another 10 seconds the third attempt sends a new message, which makes 2. On a new
// connection the first message is no longer waited for, so the second attempt already makes 2.
test.each([
  ['waits for the first attempt on the same connection', false, [1, 2]],
  ['sends the message immediately on a new connection', true, [2, 2]],
])('retrying a lost message %s', async (_, isNewLine, counts) => {
  const {wait} = await openGroup();
  const tryAgain = () => fireEvent.press(screen.getByRole('button', {name: 'ส่ง'}));
  say('สวัสดี');
  const [{_id}] = sent('SendMessage');
  await wait(10_000);
  if (isNewLine) await join();
  tryAgain();
  expect(sent('SendMessage')).toHaveLength(counts[0]);
  await wait(10_000);
  expect(openFlashMessage).toHaveBeenCalledTimes(2);
  if (!isNewLine) tryAgain();
  expect(sent('SendMessage')).toHaveLength(counts[1]);
  // A message that is really sent again gets a new id, so the late arrival of the first can't be
  // mistaken for it.
  expect(sent('SendMessage')[1]._id).not.toBe(_id);
});

test('sends a lost message only once if the first attempt arrives late', async () => {
  const {wait} = await openGroup();
  say('สวัสดี');
  const [{_id}] = sent('SendMessage');
  await wait(10_000);
  fireEvent.press(screen.getByRole('button', {name: 'ส่ง'}));
  await comes('RecieveMeassage', {roomId: 7, message: said('m3', 'สวัสดี', 'KV1', {_id})});
  // Runs past the time limit of the second attempt. The arrival must have stopped its timer, or a
  // second warning would appear.
  await wait(10_000);
  expect([sent('SendMessage').length, box().props.value]).toEqual([1, '']);
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
});

// Pending messages outlive the screen, because `getPendingMessages` keeps them outside the
// component. A reopened chat has a new `Outbox`, which regards those it hasn't sent itself as
// abandoned.
describe('a message that was sent before the user closed the chat', () => {
  /** Closes the chat, and opens it again for the same or another group. The returned `load` loads the history. */
  const comeBack = async ({unmount}: {unmount: () => void}, roomId = 7) => {
    unmount();
    const view = await open(<Chat key="" />, {roomId, displayName: 'กลุ่ม'});
    // Connects without confirming that the group was joined, so that a test can look at the input
    // before the history has loaded.
    await connect();
    return {...view, load: () => comes('JoinRoomSuccess', {roomId})};
  };
  const told = () => jest.mocked(openFlashMessage).mock.calls.length;

  // A lost text goes on a line of its own before anything the user has typed since. If the message
  // arrives after all, just that line is removed: 'หนึ่ง\nสอง' becomes 'สอง'.
  test.each([
    ['empty input', '', 'หนึ่ง', ''],
    ['input with newer text', 'สอง', 'หนึ่ง\nสอง', 'สอง'],
  ])('reopening the chat returns a lost message to the input (%s)', async (_, typed, text, left) => {
    const first = await openGroup();
    say('หนึ่ง');
    const [{_id}] = sent('SendMessage');
    const {load} = await comeBack(first);
    if (typed) fireEvent.changeText(box(), typed);
    // Nothing may be restored yet, as the history could still show that the message has arrived.
    expect(box().props.value).toBe(typed);
    await load();
    expect([box().props.value, told()]).toEqual([text, 1]);
    await comes('RecieveMeassage', {roomId: 7, message: said('m3', 'หนึ่ง', 'KV1', {_id})});
    expect(box().props.value).toBe(left);
  });

  // The three reasons take different paths: the history settles the message, group 8 has a
  // separate map of pending messages, and a change of user clears all maps when the chat opens.
  test.each<[string, number, (_id: string) => unknown]>([
    ['has arrived', 7, (_id) => Object.assign(answers, {getChatHistories: [said('m3', 'หนึ่ง', 'KV1', {_id})]})],
    ['belongs to another group', 8, () => {}],
    ['belongs to another user', 7, () => sessionStore.set({cuscode: 'KV2'})],
  ])("reopening the chat doesn't return a message to the input if the message %s", async (_, roomId, change) => {
    const first = await openGroup();
    say('หนึ่ง');
    change(String(sent('SendMessage')[0]._id));
    const {load} = await comeBack(first, roomId);
    await load();
    expect([box().props.value, told()]).toEqual(['', 0]);
  });
});

test('treats a message as sent if it reached the server while another screen covered the chat', async () => {
  const {show, wait} = await openGroup();
  say('สวัสดี');
  const [{_id}] = sent('SendMessage');
  await show(false);
  expect(socket().handlers).toEqual([]);
  answers.getChatHistories = [said('m3', 'สวัสดี', 'KV1', {_id})];
  // Twice the time limit passes while the chat is covered. The screen hears nothing from the
  // server then, so it can't tell that a message is lost, and the timers must not run out.
  await wait(20_000);
  await show(true);
  await comes('JoinRoomSuccess', {roomId: 7});
  // The timers run again once the screen is back, so this wait shows that the history has settled
  // the message.
  await wait(20_000);
  expect([box().props.value, jest.mocked(openFlashMessage).mock.calls]).toEqual(['', []]);
});

test.each([
  ['the connection was lost', false],
  ['another screen covered the chat', true],
])('when the user is back in the chat, marks messages as read that arrived while %s', async (_, isCovered) => {
  const {show} = await openGroup();
  // Opening the chat directly doesn't ask for unread messages, so the requests below come from the
  // return to the chat.
  expect(asked('getUnreadMessageCount')).toEqual([]);
  if (isCovered) for (const isInView of [false, true]) await show(isInView);
  else await connect();
  expect(sent('JoinRoom')).toHaveLength(2);
  await comes('JoinRoomSuccess', {roomId: 7});
  expect(asked('createNewMessageStatus')).toMatchObject([{data: [{messageId: 'm2', roomId: '7'}]}]);
  expect(sent('ReadMessage')).toEqual([{roomId: '7', messageIds: ['m2']}]);
});

// In the background a new message is shown but not marked as read, even if the group is joined
// again meanwhile. Marking waits until the app is active and has rejoined.
test('marks new messages as read when the user returns to the app', async () => {
  await openGroup();
  await turnApp('background');
  answers.getUnreadMessageCount = {count: 1, messageIds: ['m3']};
  await comes('RecieveMeassage', {roomId: 7, message: said('m3', 'ระหว่างนั้น')});
  expect(screen.getByText('ระหว่างนั้น')).toBeTruthy();
  // The connection may be lost and restored in the background.
  await join();
  expect(asked('createNewMessageStatus')).toEqual([]);

  await turnApp('active');
  await comes('JoinRoomSuccess', {roomId: 7});
  expect(asked('createNewMessageStatus')).toMatchObject([{data: [{messageId: 'm3', roomId: '7'}]}]);
  expect(sent('ReadMessage')).toEqual([{roomId: '7', messageIds: ['m3']}]);

  // Even if the connection is dead when the user returns, no loading card covers the messages.
  await turnApp('background');
  await turnApp('active');
  jest.mocked(POST).mockReturnValueOnce(new Promise(() => {}));
  await act(() => jest.advanceTimersByTimeAsync(4000));
  // Two joins before the return and one after it account for three requests. The fourth starts
  // without `JoinRoomSuccess` and never gets an answer.
  expect(asked('getChatHistories')).toHaveLength(4);
  expect(screen.queryByText('กรุณารอสักครู่')).toBeNull();
});

test('marks no messages as read if a notification opens another screen', async () => {
  const {show} = await openGroup();
  await turnApp('background');
  await turnApp('active');
  let answer = () => {};
  const history = {success: true, message: '', result: [said('m2', 'ระหว่างนั้น')] as OpenRecord};
  // The promise runs its callback immediately, so `answer` is already replaced when the request
  // starts. Calling it later decides when the history arrives.
  jest.mocked(POST).mockReturnValueOnce(new Promise((done) => (answer = () => done(history))));
  await comes('JoinRoomSuccess', {roomId: 7});
  // The chat is covered after the history was requested but before it arrives, so the screen has
  // to check again whether it is in view before it marks anything.
  await show(false);
  await act(async () => answer());
  expect(asked('getUnreadMessageCount')).toHaveLength(1);
  expect(asked('createNewMessageStatus')).toEqual([]);
});

test('keeps messages that arrive while the history is loading', async () => {
  await open(<Chat />, {roomId: 7});
  await connect();
  let answer = () => {};
  jest.mocked(POST).mockReturnValueOnce(
    new Promise((done) => {
      answer = () => done({success: true, message: '', result: [said('m1', 'เก่า')] as OpenRecord});
    }),
  );
  await comes('JoinRoomSuccess', {roomId: 7});
  // Arrives between the request and its answer, which doesn't contain it. Replacing the list with
  // the history would lose this message.
  await comes('RecieveMeassage', {roomId: 7, message: said('m2', 'ระหว่างนั้น')});
  await act(async () => answer());
  expect(screen.getAllByText(/เก่า|ระหว่างนั้น/)).toHaveLength(2);
  await connect();
  expect(sent('JoinRoom')).toEqual([{roomId: 7}, {roomId: 7}]);
});

// The badge listener uses the same event as both screens. Removing listeners by event name alone
// would remove it, too.
test('closing a screen removes only its own socket listeners', async () => {
  socketManager.initSocket('/groupChat');
  const badge = jest.fn();
  socketManager.setEvent('RecieveMeassage', badge);
  for (const page of [<ChatRoom key="" />, <Chat key="" />]) {
    const {unmount} = await open(page, {roomId: 7});
    expect(socket().listeners('RecieveMeassage')).toHaveLength(2);
    unmount();
  }
  expect(socket().handlers).toEqual([['RecieveMeassage', badge]]);
});

// The user is a member of group 7, so a press marks it as read and opens it. Group 8 offers a join
// button instead, and opens once the user has been added.
test('marks a group as read when the user opens the group from the list', async () => {
  await open(<ChatRoom />);
  fireEvent.press(screen.getByRole('button', {name: /^กลุ่มหนึ่ง/}));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(route).toHaveBeenLastCalledWith('Chat', {roomId: 7, displayName: 'กลุ่มหนึ่ง'});
  expect(asked('createNewMessageStatus')).toMatchObject([{data: [{messageId: 'm2', roomId: 7}]}]);
  expect(sent('ReadMessage')).toEqual([{roomId: 7, messageIds: ['m2']}]);

  expect(screen.queryByRole('button', {name: /^กลุ่มสอง/})).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: 'เข้าร่วม กลุ่มสอง'}));
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(asked('addNewUserToExistingRoom')).toEqual([{roomId: 8, members: ['KV1']}]);
  expect(route).toHaveBeenLastCalledWith('Chat', {roomId: 8, displayName: 'กลุ่มสอง'});
});

// This way into the chat skips the list, which otherwise marks the group as read, so the chat
// itself has to do it.
test('marks a group as read when a push message opens the group', async () => {
  await openGroup({isFromNoti: true});
  expect(asked('createNewMessageStatus')).toMatchObject([{data: [{messageId: 'm2', roomId: '7'}]}]);
  expect(sent('ReadMessage')).toEqual([{roomId: '7', messageIds: ['m2']}]);
});

test('loads the history without a connection to the chat server', async () => {
  // The fake request then succeeds with an empty object instead of a list, which the screen must
  // show as a failure to load.
  answers.getChatHistories = undefined;
  await open(<Chat key="" />, {roomId: '7', displayName: 'กลุ่มหนึ่ง'});
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.getByText('โหลดข้อมูลไม่สำเร็จ')).toBeTruthy();
  answers.getChatHistories = [said('m1', 'เก่า')];
  await act(async () => fireEvent.press(screen.getByText('ลองอีกครั้ง')));
  expect(screen.getByText('เก่า')).toBeTruthy();
});

test('shows an error if the groups fail to load, or if joining one fails', async () => {
  // Taken once, before any refusal. Each call of `refuse` falls back to it, so the second call
  // also ends the refusal of the first.
  const usual = jest.mocked(POST).getMockImplementation() as typeof POST;
  const refused = {success: false, message: 'กลุ่มเต็มแล้ว', result: undefined} as never;
  const refuse = (end: string) =>
    jest
      .mocked(POST)
      .mockImplementation((path, ...rest) => (path.endsWith(end) ? Promise.resolve(refused) : usual(path, ...rest)));
  refuse('getChatGroupByCusCode');
  await open(<ChatRoom key="" />);
  expect(screen.getByText('โหลดข้อมูลไม่สำเร็จ')).toBeTruthy();
  refuse('addNewUserToExistingRoom');
  await act(async () => fireEvent.press(screen.getByText('ลองอีกครั้ง')));
  // Forgets earlier messages, so that the assertion is about joining the group.
  jest.mocked(openFlashMessage).mockClear();
  await act(async () => fireEvent.press(screen.getByText('เข้าร่วม')));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(openFlashMessage).toHaveBeenCalledWith({type: 'warn', header: 'กลุ่มเต็มแล้ว'});
  expect(route).not.toHaveBeenCalled();
});

test('marks a group as read even if the request for another group fails', async () => {
  const answer = jest.mocked(POST).getMockImplementation()!;
  jest.mocked(POST).mockImplementation(async (path, body, ...rest) => {
    // Fails whichever request names group 8, while group 7 gets its usual answers. One failure
    // must neither stop the other group nor warn twice.
    if ((body as OpenRecord)?.room_id === 8) throw {success: false, message: 'ไม่พบกลุ่ม', httpStatus: 400};
    return answer(path, body, ...rest);
  });
  await open(<ChatRoom />);
  expect(jest.mocked(openFlashMessage).mock.calls).toEqual([[{type: 'warn', header: 'ไม่พบกลุ่ม'}]]);
  fireEvent.press(screen.getByRole('button', {name: /^กลุ่มหนึ่ง/}));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(sent('ReadMessage')).toEqual([{roomId: 7, messageIds: ['m2']}]);
});

describe('on a slow connection', () => {
  /** Holds back the responses to one kind of request. Returns a function that releases them. */
  const hold = (end: string) => {
    // Taken before the replacement. Looking it up inside the new implementation would find that
    // implementation itself and never end.
    const answer = jest.mocked(POST).getMockImplementation()!;
    const waiting: (() => void)[] = [];
    jest.mocked(POST).mockImplementation(async (path, ...rest) => {
      if (path.endsWith(end)) await new Promise<void>((done) => waiting.push(done));
      return answer(path, ...rest);
    });
    return () =>
      act(async () => {
        // Releases the requests that have arrived so far. Later ones wait until the function is
        // called again.
        for (const done of waiting) done();
      });
  };
  const isCovered = () => screen.queryByText('กรุณารอสักครู่') !== null;

  test('shows a loading card while the app marks all groups as read', async () => {
    const {wait} = await open(<ChatRoom key="" />);
    const answer = hold('createNewMessageStatus');
    const settings = screen.getByRole('button', {name: 'ตั้งค่า'});
    const place = screen.root.findAll(
      ({instance}) => instance?.measureInWindow && instance.props.collapsable === false,
    );
    // Nothing is laid out in a test, so a fixed position is reported for the button from which the
    // menu opens. This has to happen before the press.
    for (const {instance} of place)
      instance.measureInWindow = (tell: (...at: number[]) => void) => tell(300, 0, 40, 40);
    fireEvent.press(settings);
    fireEvent.press(screen.getByRole('menuitem', {name: 'อ่านแชททั้งหมด'}));
    await wait();
    expect(isCovered()).toBe(true);
    const [, , client] = jest.mocked(POST).mock.calls.find(([path]) => path.endsWith('createNewMessageStatus'))!;
    expect(client?.axiosInstance.defaults.timeout).toBeGreaterThan(0);
    await answer();
    await wait();
    expect([isCovered(), sent('ReadMessage').length]).toEqual([false, 2]);
  });

  // The stored mutes are '8' and arrive after the user has muted group 7. The result must be
  // '8,7': working from a list that hasn't loaded would store '7' and unmute group 8.
  test('muting a group while the mute settings are loading keeps the other groups muted', async () => {
    answers.check_device = [{device_id: 'D', mute_at: '8', status_mute: 1}];
    const answer = hold('check_device');
    const {wait} = await open(<ChatRoom key="" />);
    fireEvent(screen.getByText('กลุ่มหนึ่ง'), 'swipeableWillOpen');
    fireEvent.press(screen.getByText('ปิดแจ้งเตือน'));
    await wait();
    await answer();
    expect(asked('muteChatByDevice')).toEqual([{cuscode: 'KV1', device_id: 'D', mute_at: '8,7', status_mute: 1}]);
  });
});
