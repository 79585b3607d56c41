import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';
import {delay} from '@/core/clock';
import {isRefolded, isTablet} from '@/core/scaling';
import {keyValueStore} from './keyValueStore';

const KEY = 'restarted';
/** The window changes step by step while the device is opened or closed. */
const AT_REST = 500;
/** Who has just tapped a message sees it after the restart, too. */
const JUST_NOW = 10_000;

interface Restart {
  isTablet: boolean;
  isSeenTo: boolean;
}

const readRestart = async (): Promise<Restart | null> => {
  const text = await keyValueStore.read(KEY);
  if (text) await keyValueStore.remove(KEY);
  return text && JSON.parse(text);
};
let own: Promise<Restart | null> | undefined;
const ownRestart = () => {
  own ??= readRestart().catch(() => null);
  return own;
};

let openedAt: number | undefined;
/** To be called when a link or message opens something. */
export const noteOpening = () => {
  openedAt = Date.now();
};

/** Whether the link or message that had opened the app was seen to before the app started anew by itself. */
export async function isLaunchOver() {
  const isOver = (await ownRestart())?.isSeenTo ?? false;
  if (!isOver) noteOpening();
  return isOver;
}

interface Surroundings {
  /** The user would lose something now. */
  isBusy(): boolean;
  keep(): Promise<unknown>;
}

/** Starts the app anew once a foldable has been opened or closed, as all sizes are read but once. */
export function restartWhenRefolded({isBusy, keep}: Surroundings) {
  // Asked now, it is true of this start alone.
  void ownRestart();
  let isWatching = false;
  const watch = async () => {
    if (isWatching) return;
    isWatching = true;
    while (isRefolded()) {
      await delay(AT_REST);
      if (isBusy() || !isRefolded()) continue;
      const last = await ownRestart();
      // The system gave the new script the old size. It would do so again.
      if (last && last.isTablet !== isTablet) return;
      await keep();
      // As long as nothing has opened here, it is as it was after the start before.
      const isSeenTo = openedAt ? Date.now() - openedAt > JUST_NOW : (last?.isSeenTo ?? false);
      const next: Restart = {isTablet: !isTablet, isSeenTo};
      await keyValueStore.write(KEY, JSON.stringify(next)).catch(() => {});
      return reloadAppAsync();
    }
    isWatching = false;
  };
  Dimensions.addEventListener('change', watch);
  // Who taps the app's icon often opens the device right away, while the script loads.
  void watch();
}
