import {Linking} from 'react-native';
import {delay} from '@/core/clock';
import {type ExternalPage, requireWebUrl} from './externalPageTypes';

/** The app says where it leads before the browser covers it. */
const PAUSE = 1000;

/** Prepares a page outside the app, in the device's browser. Call it in answer to a tap, before waiting for anything. */
export const prepareExternalPage = (): ExternalPage => ({
  async open(address) {
    const checked = requireWebUrl(address);
    await delay(PAUSE);
    await Linking.openURL(checked);
  },
  cancel() {},
});
