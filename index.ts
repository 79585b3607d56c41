import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {enableMouseScrolling} from '@/platform/mouseScrolling';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {showPreloadedImages} from '@/platform/preloadedImages';
import {enableKeyPresses} from '@/platform/pressKeys';

if (!showPhoneFrame()) {
  enableKeyPresses();
  guardDoubleClicks();
  enableMouseScrolling();
  showPreloadedImages();
  require('@/shell/root/start').start();
}
