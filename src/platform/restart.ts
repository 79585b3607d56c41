import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';
import {delay} from '@/core/clock';
import {isRefolded} from '@/core/scaling';
import {keyValueStore} from './keyValueStore';

const KEY = 'restarted';
/** The window changes step by step while the device is opened or closed. */
const AT_REST = 500;

const readRestart = async () => {
  const isSet = (await keyValueStore.read(KEY)) !== null;
  if (isSet) await keyValueStore.remove(KEY);
  return isSet;
};
let restart: Promise<boolean> | undefined;

/** Whether the app was started anew by itself. The link or message with which the user had opened it counts no more. */
export const isRestart = () => {
  restart ??= readRestart().catch(() => false);
  return restart;
};

/** Starts the app anew when a foldable has been opened or closed, as all sizes are read but once. `keep` runs before. */
export function restartWhenRefolded(keep: () => Promise<unknown>) {
  // Asked now, it is true of this start alone.
  void isRestart();
  let isWaiting = false;
  Dimensions.addEventListener('change', async () => {
    if (isWaiting || !isRefolded()) return;
    isWaiting = true;
    await delay(AT_REST);
    isWaiting = false;
    if (!isRefolded()) return;
    await keep();
    await keyValueStore.write(KEY, 'true').catch(() => {});
    await reloadAppAsync();
  });
}
