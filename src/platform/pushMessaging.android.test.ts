/*
 * Checks on Android that listening for messages creates the notification channel, and that a
 * failing `getToken` makes `token` reject without a retry.
 */
import * as Notifications from 'expo-notifications';
import {pushMessaging} from './pushMessaging';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  onMessage: jest.fn(),
  getToken: async () => {
    throw new Error('SERVICE_NOT_AVAILABLE');
  },
  getAPNSToken: async () => null,
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
  requestPermissionsAsync: async () => ({}),
}));

test('creates the notification channel for users who are already signed in', () => {
  pushMessaging.onForeground(() => {});
  expect(Notifications.setNotificationChannelAsync).toHaveBeenCalledWith('Default', expect.anything());
});

test("a phone without Google's services does not wait for a push token", async () => {
  // The fake clock is never advanced, so the test would hang if `token` waited for `TOKEN_TIMEOUT`
  // or for Apple's push service before it rejected.
  jest.useFakeTimers();
  await expect(pushMessaging.token()).rejects.toThrow('SERVICE_NOT_AVAILABLE');
  jest.useRealTimers();
});
