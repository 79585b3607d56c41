import {keyValueStore} from '@/platform/keyValueStore';

const KEY = 'SHOW_GAME_TUTORIAL';

/** Stores whether this device shows the tutorial of the box game. The tutorial is shown until a user opts out. */
export const gameTutorial = {
  async isWanted() {
    const stored = await keyValueStore.read(KEY);
    if (stored === 'false') return false;
    if (stored !== 'true') await keyValueStore.write(KEY, 'true');
    return true;
  },

  decline: () => keyValueStore.write(KEY, 'false'),
};
