import * as Notifications from 'expo-notifications';
import {pushMessaging} from './pushMessaging';
import {messageBeforeRestart} from './restart';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getInitialNotification: async () => null,
}));
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));
jest.mock('./restart', () => ({wasLaunchHandled: async () => false, messageBeforeRestart: jest.fn(), recordOpening() {}}));

const tapped = (trigger: object | null) => {
  const request = {identifier: 'm', content: {data: {route_name: 'Wait'}}, trigger};
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue({notification: {request}} as never);
};

test.each([
  ['the app itself showed', {type: 'channel'}, {id: 'm', data: {route_name: 'Wait'}}],
  // The push service has told of it already.
  ['the system showed', {type: 'push'}, null],
])('a notice that %s, and whose tap starts the app', async (_, trigger, message) => {
  tapped(trigger);
  expect(await pushMessaging.launchMessage()).toEqual(message);
  expect(Notifications.clearLastNotificationResponse).toHaveBeenCalled();
});

test('a notice that was tapped just before the app started anew by itself opens again', async () => {
  const message = {id: 'before', data: {}};
  jest.mocked(messageBeforeRestart).mockResolvedValueOnce(message);
  expect(await pushMessaging.launchMessage()).toBe(message);
});
