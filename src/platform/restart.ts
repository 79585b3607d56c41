import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';
import {delay} from '@/core/clock';
import {suitsWidth, uprightWidth} from '@/core/scaling';
import type {PushMessage} from '@/core/types/push';
import {keyValueStore} from './keyValueStore';

const KEY = 'restarted';
/**
 * Milliseconds for which the width of the window has to stay the same before the app restarts. The width changes
 * gradually while the user resizes the window, or opens or closes a foldable device.
 */
const RESIZE_TIME = 500;
/**
 * Time before and after a restart, in milliseconds. A link or message that was opened within this time before the
 * restart is opened again. If the OS reports the old window size after the restart, the app doesn't restart again
 * within this time.
 */
const JUST_NOW = 10_000;

interface Restart {
  /** The width of the window for which the app restarted. */
  width: number;
  /** Whether to ignore the link or message that launched the app. */
  isSeenTo: boolean;
  /** The message that was tapped just before the restart. Stored because the OS delivers most messages only once. */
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
/** Records that a link or message was opened, in case the app restarts itself. */
export const recordOpening = (message?: PushMessage) => {
  opened = {at: Date.now(), message};
};

/**
 * Whether to ignore the link or message that launched the app, as the OS may report an old one again after the app has
 * restarted itself. If not, records that it was opened, like `recordOpening`.
 */
export async function wasLaunchHandled() {
  const wasHandled = (await getLastRestart())?.isSeenTo ?? false;
  if (!wasHandled) opened ??= {at: Date.now()};
  return wasHandled;
}

/** Returns the message that the user tapped just before the app restarted itself. */
export const messageBeforeRestart = async () => (await getLastRestart())?.message;

/**
 * Returns whether to ignore the link or message that launches the app after the restart (`isSeenTo`), and which message
 * to open again, if any.
 */
function openings(last: Restart | null) {
  // If no link or message was opened since this start, the values of the last restart still apply.
  if (!opened) return {isSeenTo: last?.isSeenTo ?? false, message: last?.message};
  const {at, message} = opened;
  return Date.now() - at > JUST_NOW ? {isSeenTo: true} : {isSeenTo: Boolean(message), message};
}

interface RestartCallbacks {
  /** Whether the user would lose something if the app restarted now. */
  isBusy(): boolean;
  persistWork(): Promise<unknown>;
}

async function restart(width: number, last: Restart | null) {
  const next: Restart = {width, ...openings(last)};
  await keyValueStore.write(KEY, JSON.stringify(next)).catch(() => {});
  return reloadAppAsync();
}

/**
 * Restarts the app when its window becomes much wider or narrower, for example because the user has resized it on an
 * iPad or opened a foldable device. This is necessary because `scaling.ts` reads the size of the window only at the
 * start.
 */
export function restartWhenResized({isBusy, persistWork}: RestartCallbacks) {
  // Reads and removes the record of the last restart right away, as it is only valid for this start.
  void getLastRestart();
  const startedAt = Date.now();
  /**
   * Whether the app has just restarted for this width, but began with the old one, as the OS still reported it.
   * Another restart wouldn't help. After `JUST_NOW`, the app may restart for this width again.
   */
  const wasInVain = (last: Restart | null, width: number) => last?.width === width && Date.now() - startedAt < JUST_NOW;

  let isWatching = false;
  const watch = async () => {
    if (isWatching) return;
    isWatching = true;
    for (let width = uprightWidth(); !suitsWidth(width); width = uprightWidth()) {
      await delay(RESIZE_TIME);
      if (isBusy() || uprightWidth() !== width) continue;
      const last = await getLastRestart();
      if (wasInVain(last, width)) break;
      await persistWork();
      return restart(width, last);
    }
    isWatching = false;
  };
  Dimensions.addEventListener('change', watch);
  // Checks the window size right away, as the user may have resized the window while the app was loading.
  void watch();
}
