import {Image, type ImageURISource} from 'react-native';
import type * as onPhones from './preload';

/** Maximum number of files that load at the same time. Kept low, so that the current screen's requests aren't delayed. */
const MAX_PENDING = 4;
/** Milliseconds without a response after which a page is idle. */
const IDLE_TIME = 2000;

/**
 * Loads code and images in the background. Anything that fails to load is loaded again when it is needed. Does nothing in
 * development, as the bundler would have to build every screen first.
 */
export const preload: typeof onPhones.preload = (loaders, images) => {
  if (__DEV__) return;
  const loadImages = images.map((image) => () => Image.prefetch((image as ImageURISource).uri ?? ''));
  const remaining = [...loaders, ...loadImages].values();
  const loadNext = async () => {
    // All calls share the iterator, so each file loads once.
    for (const load of remaining) await load().catch(() => {});
  };
  for (let i = 0; i < MAX_PENDING; i++) void loadNext();
};

/** Like `preload`, but first waits until the page is idle. Returns a function that cancels this. */
export const preloadWhenIdle: typeof onPhones.preloadWhenIdle = (...files) => {
  let timer: ReturnType<typeof setTimeout>;
  const restartTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      responses.disconnect();
      preload(...files);
    }, IDLE_TIME);
  };
  const responses = new PerformanceObserver(restartTimer);
  responses.observe({type: 'resource'});
  restartTimer();
  return () => {
    clearTimeout(timer);
    responses.disconnect();
  };
};
