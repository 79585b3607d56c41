import {Linking} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {pickSafeUrl} from '@/core/lib/files';
import {openOver} from '@/core/navigation/navigate';
import {CANNOT_OPEN, pushMessageParams} from '@/core/navigation/notificationParams';
import {type SessionStore, sessionStore} from '@/core/session/sessionStore';
import type {PushMessage} from '@/core/types/push';
import {pushMessaging} from '@/platform/pushMessaging';

function channelTopic({isKVX, isTeam}: Pick<SessionStore, 'isKVX' | 'isTeam'>) {
  if (isKVX) return 'boardcastKvx';
  return isTeam ? 'boardcastShared' : 'boardcast';
}

/** Returns the two topics of a user: one for the kind of user, and one for the rank. */
export const getPushTopics = (user: Pick<SessionStore, 'isKVX' | 'isTeam' | 'rank_type'>) => [
  channelTopic(user),
  `rank${user.rank_type}`,
];

/** All push topics. Used to unsubscribe a phone that has no stored list of its subscriptions. */
const allTopics = ['boardcastKvx', 'boardcastShared', 'boardcast', ...[...'0123456789'].map((rank) => `rank${rank}`)];

/** Returns the screen for a route name in a message. Referrers have no home screen, so their profile opens instead. */
const findScreenName = (routeName: string) => (routeName === 'Home' && sessionStore.isTeam ? 'Profile' : routeName);

/** Opens the screen or the link of a tapped message, if it has one. */
export async function openMessage(message: PushMessage) {
  const {id, data} = message;
  const {route_name, link} = data;
  if (route_name === 'Link') {
    const url = pickSafeUrl(link);
    if (!url) throw new Error('The message has no valid URL.');
    await Linking.openURL(url);
    return;
  }
  if (route_name) openOver(findScreenName(route_name), pushMessageParams(message));
  if (id) await pushMessaging.dismiss(id);
}

const REPEAT_WINDOW = 3000;
let lastOpened: {id?: string; at: number} = {at: 0};

/**
 * Opens a tapped message, or shows a warning if that fails. Ignores a message that was just opened, as some phones
 * report it twice if tapping it has started the app.
 */
function openOnce(message: PushMessage) {
  const at = Date.now();
  const isRepeated =
    message.id !== undefined && message.id === lastOpened.id && Math.abs(at - lastOpened.at) < REPEAT_WINDOW;
  lastOpened = {id: message.id, at};
  if (!isRepeated) openMessage(message).catch(() => openFlashMessage({type: 'warn', header: CANNOT_OPEN}));
}

/** Calls a function and ignores its errors, as the app also works on devices without the push service. */
async function ignoreErrors(work: () => unknown) {
  try {
    await work();
  } catch {
    // Not reported to the user.
  }
}

class PushService {
  notificationListener: (() => void) | null = null;

  /** Requests the device's push token before the user signs in, as the first request may take long. */
  prepare() {
    void ignoreErrors(() => pushMessaging.prepareToken());
  }

  /**
   * Passes the push token to `onToken`, or "WEB" if the token can't be obtained. Resolves when `onToken` has finished.
   */
  async startNotification(onToken?: (token: string) => unknown) {
    const token = await pushMessaging.token().catch(() => 'WEB');
    await onToken?.(token);
  }

  topics() {
    return getPushTopics(sessionStore);
  }

  /** Subscribes the phone to the topics of the signed-in user, and to no others. */
  subscribe() {
    void ignoreErrors(() => pushMessaging.follow(this.topics(), allTopics));
  }

  /**
   * Starts to display incoming push messages and to open tapped ones. Called only once, by the home screen or the
   * profile screen.
   */
  async handleNotification() {
    sessionStore.setHandle();
    await ignoreErrors(async () => {
      this.notificationListener = pushMessaging.onForeground((message) => {
        if (message.title || message.body) void ignoreErrors(() => pushMessaging.show(message));
      });
      pushMessaging.onTapped(openOnce);
      const launch = await pushMessaging.launchMessage();
      if (launch) openOnce(launch);
    });
  }

  /** Unsubscribes from all topics. Doesn't wait for the result, as this would delay signing out. */
  async removeListener() {
    this.notificationListener = null;
    void ignoreErrors(() => pushMessaging.follow([], allTopics));
  }
}

export const pushService = new PushService();
