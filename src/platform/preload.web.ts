import {Image, type ImageURISource} from 'react-native';
import type {preload as preloadOnPhones} from './preload';

/** Number of files that load at the same time, so that requests of the user's current screen aren't delayed. */
const MAX_PENDING = 4;

/**
 * Loads code and images in the background. Anything that fails to load is loaded again when it is needed. Does nothing in
 * development, as the bundler would have to build every screen first.
 */
export const preload: typeof preloadOnPhones = (loaders, images) => {
  if (__DEV__) return;
  const loadImages = images.map((image) => () => Image.prefetch((image as ImageURISource).uri ?? ''));
  const remaining = [...loaders, ...loadImages].values();
  const loadNext = async () => {
    // All calls share the iterator, so each file loads once.
    for (const load of remaining) await load().catch(() => {});
  };
  for (let i = 0; i < MAX_PENDING; i++) void loadNext();
};
