import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import {Platform} from 'react-native';
import type {PushMessage} from '@/core/types/push';

const CHANNEL = 'Default';

type Received = {messageId?: string; notification?: {title?: string; body?: string}; data?: Record<string, unknown>};
const messageOf = (received: Received): PushMessage => ({
  id: received.messageId,
  title: received.notification?.title,
  body: received.notification?.body,
  data: (received.data ?? {}) as Record<string, string>,
});

/** The device's push messages and its notification tray. */
export const pushMessaging = {
  /** Asks for permission and gives the device's token; fails without either. */
  async token(): Promise<string> {
    const permission = await requestPermission(getMessaging());
    if (permission !== AuthorizationStatus.AUTHORIZED && permission !== AuthorizationStatus.PROVISIONAL)
      throw new Error('Notifications are not allowed.');
    return getToken(getMessaging());
  },

  subscribe: (topic: string): Promise<void> => subscribeToTopic(getMessaging(), topic),
  unsubscribe: (topic: string): Promise<void> => unsubscribeFromTopic(getMessaging(), topic),

  /** Calls back for each message that arrives while the app is in the foreground. */
  onForeground: (handler: (message: PushMessage) => void): (() => void) =>
    onMessage(getMessaging(), (received) => handler(messageOf(received as Received))),

  /** Calls back for each tapped message: one shown by the system, or by `show`. */
  onTapped(handler: (message: PushMessage) => void) {
    onNotificationOpenedApp(getMessaging(), (received) => handler(messageOf(received as Received)));
    Notifications.addNotificationResponseReceivedListener(({notification: {request}}) => {
      // Messages that the system itself showed come through the first callback.
      if (request.trigger && 'type' in request.trigger && request.trigger.type === 'push') return;
      handler({id: request.identifier, data: (request.content.data ?? {}) as Record<string, string>});
    });
  },

  /** The message whose tap started the app. */
  async launchMessage(): Promise<PushMessage | null> {
    const received = await getInitialNotification(getMessaging());
    return received ? messageOf(received as Received) : null;
  },

  /** Shows a message as a notification of this device, also while the app is in the foreground. */
  async show(message: PushMessage) {
    if (Platform.OS === 'android')
      await Notifications.setNotificationChannelAsync(CHANNEL, {
        name: CHANNEL,
        importance: Notifications.AndroidImportance.HIGH,
        vibrationPattern: [0, 1000],
      });
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldPlaySound: true,
        shouldSetBadge: false,
        shouldShowBanner: true,
        shouldShowList: true,
      }),
    });
    await Notifications.scheduleNotificationAsync({
      identifier: message.id,
      content: {
        title: message.title,
        body: message.body,
        data: message.data,
        sound: 'default',
        priority: Notifications.AndroidNotificationPriority.HIGH,
      },
      trigger: Platform.OS === 'android' ? {channelId: CHANNEL} : null,
    });
  },

  dismiss: (id: string): Promise<void> => Notifications.dismissNotificationAsync(id),
  removeDelivered: (): Promise<void> => Notifications.dismissAllNotificationsAsync(),
  cancelScheduled: (): Promise<void> => Notifications.cancelAllScheduledNotificationsAsync(),
};
