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

let openedAt = Number.POSITIVE_INFINITY;
/** To be called when a link or message opens something. */
export const noteOpening = () => {
  openedAt = Date.now();
};

/** Whether the link or message that had opened the app was seen to before the app started anew by itself. */
export async function isLaunchOver() {
  noteOpening();
  return (await ownRestart())?.isSeenTo ?? false;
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
  Dimensions.addEventListener('change', async () => {
    if (isWatching) return;
    isWatching = true;
    while (isRefolded()) {
      await delay(AT_REST);
      if (isBusy() || !isRefolded()) continue;
      const last = await ownRestart();
      // The system gave the new script the old size. It would do so again.
      if (last && last.isTablet !== isTablet) return;
      await keep();
      const next: Restart = {isTablet: !isTablet, isSeenTo: Date.now() - openedAt > JUST_NOW};
      await keyValueStore.write(KEY, JSON.stringify(next)).catch(() => {});
      return reloadAppAsync();
    }
    isWatching = false;
  });
}
