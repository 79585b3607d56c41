import {heldFileUrls, releaseFile} from './browserFiles';

/** Functions for the images and documents that the page holds in memory. */
export const fileCopies = {
  list: async (): Promise<string[]> => heldFileUrls(),
  find: async (uri: string): Promise<string | undefined> => heldFileUrls().find((held) => held === uri),
  remove: async (uri: string): Promise<void> => releaseFile(uri),
  removeCachedImages: async () => {},
};
