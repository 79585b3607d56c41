import {Linking} from 'react-native';
import {delay} from '@/core/clock';
import {checkedAddress, type OutsidePage} from './outsidePageTypes';

/** The app says where it leads before the browser covers it. */
const PAUSE = 1000;

/** Prepares a page outside the app, in the device's browser. Call it in answer to a tap, before waiting for anything. */
export const prepareOutsidePage = (): OutsidePage => ({
  async open(address) {
    const checked = checkedAddress(address);
    await delay(PAUSE);
    await Linking.openURL(checked);
  },
  drop() {},
});
