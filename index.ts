import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {enableMouseScrolling} from '@/platform/mouseScrolling';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {enableKeyPresses} from '@/platform/pressKeys';

if (!showPhoneFrame()) {
  enableKeyPresses();
  guardDoubleClicks();
  enableMouseScrolling();
  require('@/shell/root/start').start();
}
