import {Linking} from 'react-native';
import {delay} from '@/core/clock';
import {type ExternalPage, requireWebUrl} from './externalPageTypes';

/** Delay in milliseconds, so that the user can read where the app leads before the browser covers it. */
const PAUSE = 1000;

/**
 * Prepares a page that opens outside the app, in the device's browser. Call this directly in response to a press,
 * before awaiting anything.
 */
export const prepareExternalPage = (): ExternalPage => ({
  async open(address) {
    const checked = requireWebUrl(address);
    await delay(PAUSE);
    await Linking.openURL(checked);
  },
  cancel() {},
});
