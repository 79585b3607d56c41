/*
 * Checks how push messages turn into topics, opened screens and links, with `pushMessaging`
 * replaced by mocks and a navigator that only records `openOver`. Tests that call `openMessage`
 * directly see its errors, while those that go through `handleNotification` see a warning at most.
 * The session store and the last opened message are shared by the tests, so the order of the tests
 * and the message ids matter.
 */
import {Linking} from 'react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import {type Navigator, navigationStore} from '@/core/navigation/navigationStore';
import {sessionStore} from '@/core/session/sessionStore';
import {pushMessaging} from '@/platform/pushMessaging';
import {getPushTopics, openMessage, pushService} from './pushService';

// `follow` and `onForeground` throw at once instead of returning a rejected promise, so the call
// itself has to be inside the `try`. Tests that need `handleNotification` to get past
// `onForeground` override it for one call.
jest.mock('@/platform/pushMessaging', () => {
  const fail = () => {
    throw new Error('The push service is not set up.');
  };
  const pushMessaging = {token: jest.fn(), dismiss: jest.fn(), follow: fail};
  return {
    pushMessaging: {...pushMessaging, onForeground: jest.fn(fail), onTapped: jest.fn(), launchMessage: jest.fn()},
  };
});

const openOver = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  navigationStore.setNavigation({openOver} as unknown as Navigator);
});

test.each([
  [{isKVX: true, isTeam: true, rank_type: 2}, ['boardcastKvx', 'rank2']],
  [{isKVX: false, isTeam: true, rank_type: '0'}, ['boardcastShared', 'rank0']],
  [{isKVX: false, isTeam: false, rank_type: 3}, ['boardcast', 'rank3']],
])('subscribes a user with %j to the topics %j', (user, topics) => expect(getPushTopics(user)).toEqual(topics));

test('tapping a push message opens its screen', async () => {
  // `route_info` is JSON whose fields end up among the screen's parameters. Its header "ข" wins
  // over the outer "ก", while `item` keeps the data as received.
  const data = {route_name: 'Chat', header: 'ก', route_info: '{"roomId":"7","header":"ข"}'};
  await openMessage({id: 'm', data});
  expect(openOver).toHaveBeenCalledWith('Chat', {item: data, header: 'ข', roomId: '7', isFromNoti: true});
  expect(pushMessaging.dismiss).toHaveBeenCalledWith('m');
});

test.each([
  [false, 'Home'],
  [true, 'Profile'],
])('for a user with isTeam = %s, a broadcast opens the screen %s', async (isTeam, first) => {
  sessionStore.set({isTeam});
  const data = {route_name: 'Home'};
  await openMessage({data});
  sessionStore.set({isTeam: false});
  expect(openOver).toHaveBeenCalledWith(first, {item: data, header: ''});
});

test('tapping a push message with a web link opens the link', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await openMessage({id: 'm', data: {route_name: 'Link', link: 'https://kuv.test/'}});
  expect(open).toHaveBeenCalledWith('https://kuv.test/');
  const damaged: Record<string, string>[] = [
    {route_name: 'Home', route_info: '{'},
    {route_name: 'Link', link: 'javascript:alert(1)'},
  ];
  // Both messages fail before anything is opened or dismissed. The one call of `open` counted
  // below is that of the valid link, which returns before `dismiss` too.
  for (const data of damaged) await expect(openMessage({id: 'm', data})).rejects.toThrow();
  expect(open).toHaveBeenCalledTimes(1);
  expect(openOver).not.toHaveBeenCalled();
  expect(pushMessaging.dismiss).not.toHaveBeenCalled();
});

test('uses "WEB" as the token of a device without push messages', async () => {
  jest.mocked(pushMessaging.token).mockRejectedValue(new Error('refused'));
  const onToken = jest.fn();
  await pushService.startNotification(onToken);
  expect(onToken).toHaveBeenCalledWith('WEB');
});

test('a missing push service causes no errors', async () => {
  expect(() => pushService.subscribe()).not.toThrow();
  await expect(pushService.handleNotification()).resolves.toBeUndefined();
  await expect(pushService.removeListener()).resolves.toBeUndefined();
});

test('opens a push message only once if the phone delivers it twice', async () => {
  const message = {id: 'm', data: {route_name: 'Wait'}};
  jest.mocked(pushMessaging.onForeground).mockReturnValueOnce(() => {});
  // Calls `openOnce` while it is being registered. `launchMessage` then delivers the same id
  // within the 3000 ms of `REPEAT_WINDOW`, so the second delivery is ignored.
  jest.mocked(pushMessaging.onTapped).mockImplementationOnce((open) => open(message));
  jest.mocked(pushMessaging.launchMessage).mockResolvedValueOnce(message);
  await pushService.handleNotification();
  expect(openOver).toHaveBeenCalledTimes(1);
});

test('warns the user if the app does not have the screen of a push message', async () => {
  const showMessage = jest.fn();
  dropDownHolder.setDropDown(showMessage);
  jest.mocked(pushMessaging.onForeground).mockReturnValueOnce(() => {});
  // Needs an id other than "m", which the previous test left in `lastOpened`: the same id within
  // 3000 ms would be ignored, and no warning shown.
  jest.mocked(pushMessaging.launchMessage).mockResolvedValueOnce({id: 'new', data: {route_name: 'Later'}});
  openOver.mockImplementationOnce(() => {
    throw new Error('There is no screen Later');
  });
  await pushService.handleNotification();
  // `openOnce` doesn't wait for `openMessage`, so its `catch` may still be queued as a microtask.
  await Promise.resolve();
  expect(showMessage).toHaveBeenCalledTimes(1);
});
