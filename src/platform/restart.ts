import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';
import {delay} from '@/core/clock';
import {isRefolded, isTablet} from '@/core/scaling';
import type {PushMessage} from '@/core/types/push';
import {keyValueStore} from './keyValueStore';

const KEY = 'restarted';
/** The window changes step by step while the device is opened or closed. */
const AT_REST = 500;
/** Who has just tapped a message sees it after the restart, too. */
const JUST_NOW = 10_000;

interface Restart {
  isTablet: boolean;
  isSeenTo: boolean;
  /** It was tapped just before. The system hands over most messages but once. */
  message?: PushMessage;
}

const readRestart = async (): Promise<Restart | null> => {
  const text = await keyValueStore.read(KEY);
  if (text) await keyValueStore.remove(KEY);
  return text && JSON.parse(text);
};
let lastRestart: Promise<Restart | null> | undefined;
const getLastRestart = () => {
  lastRestart ??= readRestart().catch(() => null);
  return lastRestart;
};

let opened: {at: number; message?: PushMessage} | undefined;
/** To be called when a link or message opens something. */
export const recordOpening = (message?: PushMessage) => {
  opened = {at: Date.now(), message};
};

/** Whether the link or message that had opened the app was seen to before the app started anew by itself. */
export async function wasLaunchHandled() {
  const isOver = (await getLastRestart())?.isSeenTo ?? false;
  if (!isOver) opened ??= {at: Date.now()};
  return isOver;
}

/** The message that the user had tapped just before the app started anew by itself. */
export const messageBeforeRestart = async () => (await getLastRestart())?.message;

/** What the next start has to know of links and messages. */
function openings(last: Restart | null) {
  // As long as nothing has opened here, it is what this start knew.
  if (!opened) return {isSeenTo: last?.isSeenTo ?? false, message: last?.message};
  const {at, message} = opened;
  return Date.now() - at > JUST_NOW ? {isSeenTo: true} : {isSeenTo: Boolean(message), message};
}

interface Surroundings {
  /** The user would lose something now. */
  isBusy(): boolean;
  persistWork(): Promise<unknown>;
}

async function restart(last: Restart | null) {
  const next: Restart = {isTablet: !isTablet, ...openings(last)};
  await keyValueStore.write(KEY, JSON.stringify(next)).catch(() => {});
  return reloadAppAsync();
}

/** Restarts the app once a foldable has been opened or closed, as all sizes are only read at the start. */
export function restartWhenRefolded({isBusy, persistWork}: Surroundings) {
  // Read now, as it only describes this start.
  void getLastRestart();
  const startedAt = Date.now();
  /** Whether the OS gave the restarted script the old size, as it would again. Much later it's the user who changes it. */
  const wasInVain = (last: Restart | null) => !!last && last.isTablet !== isTablet && Date.now() - startedAt < JUST_NOW;

  let isWatching = false;
  const watch = async () => {
    if (isWatching) return;
    isWatching = true;
    while (isRefolded()) {
      await delay(AT_REST);
      if (isBusy() || !isRefolded()) continue;
      const last = await getLastRestart();
      if (wasInVain(last)) break;
      await persistWork();
      return restart(last);
    }
    isWatching = false;
  };
  Dimensions.addEventListener('change', watch);
  // A user who taps the app's icon often opens the device right away, while the script loads.
  void watch();
}
