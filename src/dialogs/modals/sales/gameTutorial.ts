import {keyValueStore} from '@/platform/keyValueStore';

const KEY = 'SHOW_GAME_TUTORIAL';

/** The device's setting for the tutorial of the box game, which is shown until a user opts out. */
export const gameTutorial = {
  async isWanted() {
    const stored = await keyValueStore.read(KEY);
    if (stored === 'false') return false;
    if (stored !== 'true') await keyValueStore.write(KEY, 'true');
    return true;
  },

  decline: () => keyValueStore.write(KEY, 'false'),
};
