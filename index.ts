import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {enableKeyPresses} from '@/platform/pressKeys';
import {enableMouseScrolling} from '@/platform/mouseScrolling';

if (!showPhoneFrame()) {
  enableKeyPresses();
  guardDoubleClicks();
  enableMouseScrolling();
  require('@/shell/root/start').start();
}
