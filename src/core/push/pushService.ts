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

/** The two topics of a user: their channel's and their rank's. */
export const getPushTopics = (user: Pick<SessionStore, 'isKVX' | 'isTeam' | 'rank_type'>) => [
  channelTopic(user),
  `rank${user.rank_type}`,
];

/** What a phone may still follow from before it remembered that. */
const allTopics = ['boardcastKvx', 'boardcastShared', 'boardcast', ...[...'0123456789'].map((rank) => `rank${rank}`)];

/** Broadcasts lead to the home screen, in whose place referrers have their profile. */
const findScreenName = (routeName: string) => (routeName === 'Home' && sessionStore.isTeam ? 'Profile' : routeName);

/** Opens what a tapped message names: a screen or a web link. A message without a route opens nothing. */
export async function openMessage(message: PushMessage) {
  const {id, data} = message;
  const {route_name, link} = data;
  if (route_name === 'Link') {
    const url = pickSafeUrl(link);
    if (!url) throw new Error('The message has no address to open.');
    await Linking.openURL(url);
    return;
  }
  if (route_name) openOver(findScreenName(route_name), pushMessageParams(message));
  if (id) await pushMessaging.dismiss(id);
}

const REPEAT_WINDOW = 3000;
let lastOpened: {id?: string; at: number} = {at: 0};

/**
 * Some phones hand over the message that starts the app twice. One that can't be opened stays in the tray, and the user is
 * told.
 */
function openOnce(message: PushMessage) {
  const at = Date.now();
  const isRepeated =
    message.id !== undefined && message.id === lastOpened.id && Math.abs(at - lastOpened.at) < REPEAT_WINDOW;
  lastOpened = {id: message.id, at};
  if (!isRepeated) openMessage(message).catch(() => openFlashMessage({type: 'warn', header: CANNOT_OPEN}));
}

/** A device without the push service gets no messages, and everything else works. */
async function ignoreErrors(work: () => unknown) {
  try {
    await work();
  } catch {
    // Nothing to tell the user.
  }
}

class PushService {
  notificationListener: (() => void) | null = null;

  /** Has the device's push token made before somebody signs in. */
  prepare() {
    void ignoreErrors(() => pushMessaging.prepareToken());
  }

  /** Gives the device's push token, or "WEB" when there is none. Completes when the caller is done with it. */
  async startNotification(onToken?: (token: string) => unknown) {
    const token = await pushMessaging.token().catch(() => 'WEB');
    await onToken?.(token);
  }

  topics() {
    return getPushTopics(sessionStore);
  }

  /** The phone gets the messages of the signed-in user, and no others. */
  subscribe() {
    void ignoreErrors(() => pushMessaging.follow(this.topics(), allTopics));
  }

  /** Starts message handling for the rest of the run; the home and the profile screen call it once. */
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

  /** Drops the topic subscriptions. Signing out doesn't wait for that. */
  async removeListener() {
    this.notificationListener = null;
    void ignoreErrors(() => pushMessaging.follow([], allTopics));
  }
}

/** Connects the app to the device's push messages. */
export const pushService = new PushService();
