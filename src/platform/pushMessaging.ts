import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import {Platform} from 'react-native';
import {delay} from '@/core/clock';
import type {PushMessage} from '@/core/types/push';
import firebase from '../../firebase.json';
import {keyValueStore} from './keyValueStore';
import {messageBeforeRestart, recordOpening, wasLaunchHandled} from './restart';

/** The system takes it, too, for the messages that it shows while the app is closed. */
const CHANNEL = firebase['react-native'].messaging_android_notification_channel_id;
const TOKEN_TIMEOUT = 5000;
const TOPICS = 'topics';

type Received = {messageId?: string; notification?: {title?: string; body?: string}; data?: Record<string, unknown>};
const parseMessage = (received: Received): PushMessage => ({
  id: received.messageId,
  title: received.notification?.title,
  body: received.notification?.body,
  data: (received.data ?? {}) as Record<string, string>,
});

/** Android shows notifications by channel, and only then asks for the permission. */
async function openChannel() {
  if (Platform.OS !== 'android') return;
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: CHANNEL,
    importance: Notifications.AndroidImportance.HIGH,
    vibrationPattern: [0, 1000],
  });
}

/** The topics that this phone follows, and those that it couldn't drop. */
let followed: Promise<readonly string[]> | undefined;

async function readTopics(): Promise<readonly string[] | null> {
  const text = await keyValueStore.read(TOPICS);
  return text && JSON.parse(text);
}

/** What a device without free storage can't write down, it doesn't remember wrongly either. */
const keepTopics = (topics: readonly string[]) =>
  keyValueStore
    .write(TOPICS, JSON.stringify(topics))
    .catch(() => keyValueStore.remove(TOPICS))
    .catch(() => {});

const isPushed = ({trigger}: Notifications.NotificationRequest) =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

/** A tapped message that `show` has shown. What the system itself showed comes by the push service. */
const parseShownMessage = ({notification: {request}}: Notifications.NotificationResponse): PushMessage | null =>
  isPushed(request) ? null : {id: request.identifier, data: (request.content.data ?? {}) as Record<string, string>};

async function messageAtLaunch(): Promise<PushMessage | null> {
  if (await wasLaunchHandled()) return null;
  const received = await getInitialNotification(getMessaging());
  if (received) return parseMessage(received as Received);
  const response = Notifications.getLastNotificationResponse();
  Notifications.clearLastNotificationResponse();
  return response && parseShownMessage(response);
}

/** The device's push messages and its notification tray. */
export const pushMessaging = {
  /**
   * Lets the push service make the device's token, and keep it. The first time a slow line takes longer for that than a
   * sign-in waits.
   */
  async prepareToken() {
    await getToken(getMessaging());
  },

  /**
   * Asks for permission and gives the device's token. Whoever forbids notifications may allow them later. The user takes
   * their time to answer; the push service doesn't get as much.
   */
  async token(): Promise<string> {
    await openChannel();
    await Notifications.requestPermissionsAsync();
    const tooLate = delay(TOKEN_TIMEOUT).then(() => Promise.reject(new Error('The push service does not answer.')));
    return Promise.race([getToken(getMessaging()), tooLate]);
  },

  /**
   * Follows these topics and drops the others that the phone follows; where it remembers none, these may be any of
   * `possible`. Without a line it doesn't end. What it couldn't drop is dropped the next time.
   */
  async follow(topics: readonly string[], possible: readonly string[]) {
    const before = followed ?? readTopics().catch(() => null);
    const now = before.then((known) => [...new Set([...topics, ...(known ?? possible)])]);
    followed = now;
    const all = await now;
    void keepTopics(all);
    const messaging = getMessaging();
    await Promise.all(
      all.map((topic) =>
        topics.includes(topic) ? subscribeToTopic(messaging, topic) : unsubscribeFromTopic(messaging, topic),
      ),
    );
    // Meanwhile another user may have signed in.
    if (followed !== now) return;
    followed = Promise.resolve(topics);
    void keepTopics(topics);
  },

  /** Calls back for each message that arrives while the app is in the foreground. From then on only `show` shows them. */
  onForeground(handler: (message: PushMessage) => void): () => void {
    // Whoever signed in before the update that brought the channel lacks it, and what the system shows would not pop up.
    openChannel().catch(() => {});
    Notifications.setNotificationHandler({
      // By default the system would show the message, too.
      handleNotification: async ({request}) => ({
        shouldPlaySound: !isPushed(request),
        shouldSetBadge: false,
        shouldShowBanner: !isPushed(request),
        shouldShowList: !isPushed(request),
      }),
    });
    return onMessage(getMessaging(), (received) => handler(parseMessage(received as Received)));
  },

  /** Calls back for each tapped message: one shown by the system, or by `show`. */
  onTapped(handler: (message: PushMessage) => void) {
    const open = (message: PushMessage) => {
      recordOpening(message);
      handler(message);
    };
    onNotificationOpenedApp(getMessaging(), (received) => open(parseMessage(received as Received)));
    Notifications.addNotificationResponseReceivedListener((response) => {
      const message = parseShownMessage(response);
      if (message) open(message);
    });
  },

  /** The message whose tap started the app. */
  async launchMessage(): Promise<PushMessage | null> {
    const message = (await messageBeforeRestart()) ?? (await messageAtLaunch());
    if (message) recordOpening(message);
    return message;
  },

  /** Shows a message as a notification of this device, also while the app is in the foreground. */
  async show(message: PushMessage) {
    await openChannel();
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
