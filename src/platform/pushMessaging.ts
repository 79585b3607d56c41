import {
  getAPNSToken,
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

/**
 * ID of the notification channel. Android also uses this channel for messages that it displays while the app isn't in
 * the foreground.
 */
const CHANNEL = firebase['react-native'].messaging_android_notification_channel_id;
const TOKEN_TIMEOUT = 5000;
/** Interval in milliseconds at which an iPhone checks whether Apple's push service has responded. */
const APPLE_CHECK_INTERVAL = 250;
const TOPICS = 'topics';

type Received = {messageId?: string; notification?: {title?: string; body?: string}; data?: Record<string, unknown>};
const parseMessage = (received: Received): PushMessage => ({
  id: received.messageId,
  title: received.notification?.title,
  body: received.notification?.body,
  data: (received.data ?? {}) as Record<string, string>,
});

/**
 * Creates the notification channel. Without one, Android neither displays the app's notifications nor asks the user for
 * permission.
 */
async function openChannel() {
  if (Platform.OS !== 'android') return;
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: CHANNEL,
    importance: Notifications.AndroidImportance.HIGH,
    vibrationPattern: [0, 1000],
  });
}

/** Resolves when Apple's push service has sent its own token to the iPhone, or after `TOKEN_TIMEOUT`. */
async function waitForAppleToken() {
  for (let waited = 0; waited < TOKEN_TIMEOUT; waited += APPLE_CHECK_INTERVAL) {
    // Rejects while the iPhone isn't registered with Apple's push service.
    if (await getAPNSToken(getMessaging()).catch(() => null)) return;
    await delay(APPLE_CHECK_INTERVAL);
  }
}

/**
 * Requests the device's token. If this fails on an iPhone, waits for Apple's push service and tries again, as this
 * service may not have responded yet right after the app's start.
 */
async function requestToken(): Promise<string> {
  try {
    return await getToken(getMessaging());
  } catch (failure) {
    if (Platform.OS !== 'ios') throw failure;
    await waitForAppleToken();
    return getToken(getMessaging());
  }
}

/** The push topics to which this phone might be subscribed, including those that it couldn't unsubscribe from. */
let subscribedTopics: Promise<readonly string[]> | undefined;

async function readTopics(): Promise<readonly string[] | null> {
  const text = await keyValueStore.read(TOPICS);
  return text && JSON.parse(text);
}

/**
 * Persists the topics of `subscribedTopics`. If that fails, for example because the storage is full, removes the
 * previously stored topics, as they are outdated.
 */
const storeTopics = (topics: readonly string[]) =>
  keyValueStore
    .write(TOPICS, JSON.stringify(topics))
    .catch(() => keyValueStore.remove(TOPICS))
    .catch(() => {});

const isPushed = ({trigger}: Notifications.NotificationRequest) =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

/**
 * Returns the tapped message if `show` displayed it. Returns `null` for messages that the OS displayed, as the push
 * service reports taps on them.
 */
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

/** Functions for push messages and the app's notifications. */
export const pushMessaging = {
  /** Requests the device's token in advance, as this may take longer than a sign-in waits for the token. */
  async prepareToken() {
    await requestToken();
  },

  /**
   * Asks for permission to display notifications, and returns the device's token. The token is returned even if the
   * user denies permission, as they may grant it later. Rejects if the push service doesn't respond in time.
   */
  async token(): Promise<string> {
    await openChannel();
    await Notifications.requestPermissionsAsync();
    const tooLate = delay(TOKEN_TIMEOUT).then(() =>
      Promise.reject(new Error('The push service did not respond in time.')),
    );
    return Promise.race([requestToken(), tooLate]);
  },

  /**
   * Subscribes to `topics` and unsubscribes from the phone's other topics. If these aren't known, unsubscribes from the
   * rest of `allTopics`. The promise stays pending while the device is offline. If unsubscribing fails, the next call
   * tries again.
   */
  async follow(topics: readonly string[], allTopics: readonly string[]) {
    const before = subscribedTopics ?? readTopics().catch(() => null);
    const now = before.then((storedTopics) => [...new Set([...topics, ...(storedTopics ?? allTopics)])]);
    subscribedTopics = now;
    const all = await now;
    void storeTopics(all);
    const messaging = getMessaging();
    await Promise.all(
      all.map((topic) =>
        topics.includes(topic) ? subscribeToTopic(messaging, topic) : unsubscribeFromTopic(messaging, topic),
      ),
    );
    // Doesn't overwrite the topics of a later call.
    if (subscribedTopics !== now) return;
    subscribedTopics = Promise.resolve(topics);
    void storeTopics(topics);
  },

  /**
   * Calls `handler` for each message that arrives while the app is in the foreground. From then on, only `show`
   * displays these messages.
   */
  onForeground(handler: (message: PushMessage) => void): () => void {
    // Creates the channel for users who signed in before the update that introduced it. Otherwise, the OS would display
    // messages in a fallback channel, where they don't pop up.
    openChannel().catch(() => {});
    Notifications.setNotificationHandler({
      // Keeps the OS from displaying push messages itself, as only `show` should.
      handleNotification: async ({request}) => ({
        shouldPlaySound: !isPushed(request),
        shouldSetBadge: false,
        shouldShowBanner: !isPushed(request),
        shouldShowList: !isPushed(request),
      }),
    });
    return onMessage(getMessaging(), (received) => handler(parseMessage(received as Received)));
  },

  /** Calls `handler` for each message that is tapped while the app runs, whether the OS or `show` displayed it. */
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

  /** Returns the message that the user tapped to launch the app, or just before the app restarted itself. */
  async launchMessage(): Promise<PushMessage | null> {
    const message = (await messageBeforeRestart()) ?? (await messageAtLaunch());
    if (message) recordOpening(message);
    return message;
  },

  /** Displays a message as a notification, even while the app is in the foreground. */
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
