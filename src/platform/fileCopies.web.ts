import {heldFileUrls, releaseFile} from './browserFiles';

/**
 * The pictures and documents that the page holds. As long as it does, the browser's list of downloads leads to them, also
 * when the next user of the computer opens that.
 */
export const fileCopies = {
  list: async (): Promise<string[]> => heldFileUrls(),
  find: async (uri: string): Promise<string | undefined> => heldFileUrls().find((held) => held === uri),
  remove: async (uri: string): Promise<void> => releaseFile(uri),
};
