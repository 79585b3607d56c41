import * as Notifications from 'expo-notifications';
import {pushMessaging} from './pushMessaging';

jest.mock('@react-native-firebase/messaging', () => ({getMessaging: jest.fn(), onMessage: jest.fn()}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
}));

test('whoever was signed in before an update has the channel by which messages pop up', () => {
  pushMessaging.onForeground(() => {});
  expect(Notifications.setNotificationChannelAsync).toHaveBeenCalledWith('Default', expect.anything());
});
