// @ts-expect-error The package has no types.
import {ImageUriCache} from 'react-native-web/dist/modules/ImageLoader';

/**
 * Makes images that the page preloads appear with the first render. Otherwise, React Native Web would only show them
 * after loading them itself, when the app's first scripts have finished.
 */
export function showPreloadedImages() {
  for (const link of document.querySelectorAll('link[rel=preload][as=image]'))
    ImageUriCache.add(link.getAttribute('href'));
}
