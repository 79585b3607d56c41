/*
 * Sets up input handling and then starts the app, unless `showPhoneFrame` returns a truthy value.
 */
import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {enableMouseScrolling} from '@/platform/mouseScrolling';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {enableKeyPresses} from '@/platform/pressKeys';
import {keepFocusAcrossWindows} from '@/platform/windowFocus';

if (!showPhoneFrame()) {
  enableKeyPresses();
  guardDoubleClicks();
  enableMouseScrolling();
  keepFocusAcrossWindows();
  // `require` loads the app only when this line runs, whereas an import would always load it.
  require('@/shell/root/start').start();
}
