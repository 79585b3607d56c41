import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {moveSideways} from '@/platform/sideways';
import {pressWithSpace} from '@/platform/spaceKey';

if (!showPhoneFrame()) {
  pressWithSpace();
  guardDoubleClicks();
  moveSideways();
  require('@/shell/root/start').start();
}
