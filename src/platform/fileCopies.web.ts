import {heldFileUrls, releaseFile} from './browserFiles';

/**
 * The images and documents that the page holds in memory. Downloaded ones can be opened from the browser's list of
 * downloads until they are removed, even by the next user of the computer.
 */
export const fileCopies = {
  list: async (): Promise<string[]> => heldFileUrls(),
  find: async (uri: string): Promise<string | undefined> => heldFileUrls().find((held) => held === uri),
  remove: async (uri: string): Promise<void> => releaseFile(uri),
};
