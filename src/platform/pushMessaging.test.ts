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
jest.mock('./restart', () => ({
  wasLaunchHandled: async () => false,
  messageBeforeRestart: jest.fn(),
  recordOpening() {},
}));

const tapped = (trigger: object | null) => {
  const request = {identifier: 'm', content: {data: {route_name: 'Wait'}}, trigger};
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue({notification: {request}} as never);
};

test.each([
  ['displayed by the app', {type: 'channel'}, {id: 'm', data: {route_name: 'Wait'}}],
  // The push service has already reported this tap.
  ['displayed by the OS', {type: 'push'}, null],
])('at launch, returns a tapped notification only if the app displayed it (%s)', async (_, trigger, message) => {
  tapped(trigger);
  expect(await pushMessaging.launchMessage()).toEqual(message);
  expect(Notifications.clearLastNotificationResponse).toHaveBeenCalled();
});

test('returns a message that was tapped just before a restart', async () => {
  const message = {id: 'before', data: {}};
  jest.mocked(messageBeforeRestart).mockResolvedValueOnce(message);
  expect(await pushMessaging.launchMessage()).toBe(message);
});
