import {keyValueStore} from '@/platform/keyValueStore';

const KEY = 'SHOW_GAME_TUTORIAL';

/** Whether the device's users are shown how the game of the boxes is played. They are until one of them declines. */
export const gameTutorial = {
  async isWanted() {
    const stored = await keyValueStore.read(KEY);
    if (stored === 'false') return false;
    if (stored !== 'true') await keyValueStore.write(KEY, 'true');
    return true;
  },

  decline: () => keyValueStore.write(KEY, 'false'),
};
