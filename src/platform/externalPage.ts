import {Linking} from 'react-native';
import {delay} from '@/core/clock';
import {type ExternalPage, requireWebUrl} from './externalPageTypes';

/** Delay in milliseconds before the browser covers the app, so that the user can read the loading text. */
const READING_TIME = 1000;

/**
 * Prepares to open an external page in the device's browser. In a press handler, call this before any `await`: the web
 * version opens a new tab, which browsers would block later.
 */
export const prepareExternalPage = (): ExternalPage => ({
  async open(url) {
    const webUrl = requireWebUrl(url);
    await delay(READING_TIME);
    await Linking.openURL(webUrl);
  },
  cancel() {},
});
