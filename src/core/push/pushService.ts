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
const earlierTopics = [
  'boardcastKvx',
  'boardcastShared',
  'boardcast',
  ...[...'0123456789'].map((rank) => `rank${rank}`),
];

/** Broadcasts lead to the home screen, in whose place referrers have their profile. */
const screenOf = (routeName: string) => (routeName === 'Home' && sessionStore.isTeam ? 'Profile' : routeName);

/** Opens what a tapped message names: a screen or a web link. A message without a route opens nothing. */
export async function openMessage(message: PushMessage) {
  const {id, data} = message;
  const {route_name, link} = data;
  if (route_name === 'Link') {
    const address = pickSafeUrl(link);
    if (!address) throw new Error('The message has no address to open.');
    await Linking.openURL(address);
    return;
  }
  if (route_name) openOver(screenOf(route_name), pushMessageParams(message));
  if (id) await pushMessaging.dismiss(id);
}

const TWICE = 3000;
let opened: {id?: string; at: number} = {at: 0};

/**
 * Some phones hand over the message that starts the app twice. One that can't be opened stays in the tray, and the user is
 * told.
 */
function open(message: PushMessage) {
  const at = Date.now();
  const isAgain = message.id !== undefined && message.id === opened.id && Math.abs(at - opened.at) < TWICE;
  opened = {id: message.id, at};
  if (!isAgain) openMessage(message).catch(() => openFlashMessage({type: 'warn', header: CANNOT_OPEN}));
}

/** A device without the push service gets no messages, and everything else works. */
async function quietly(work: () => unknown) {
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
    void quietly(() => pushMessaging.prepareToken());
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
    void quietly(() => pushMessaging.follow(this.topics(), earlierTopics));
  }

  /** Starts message handling for the rest of the run; the home and the profile screen call it once. */
  async handleNotification() {
    sessionStore.setHandle();
    await quietly(async () => {
      this.notificationListener = pushMessaging.onForeground((message) => {
        if (message.title || message.body) void quietly(() => pushMessaging.show(message));
      });
      pushMessaging.onTapped(open);
      const launch = await pushMessaging.launchMessage();
      if (launch) open(launch);
    });
  }

  /** Drops the topic subscriptions. Signing out doesn't wait for that. */
  async removeListener() {
    this.notificationListener = null;
    void quietly(() => pushMessaging.follow([], earlierTopics));
  }
}

/** Connects the app to the device's push messages. */
export const pushService = new PushService();
