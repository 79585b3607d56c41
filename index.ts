import '@/platform/promises';
import {guardDoubleClicks} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {helpWithKeys} from '@/platform/pressKeys';
import {moveSideways} from '@/platform/sideways';

if (!showPhoneFrame()) {
  helpWithKeys();
  guardDoubleClicks();
  moveSideways();
  require('@/shell/root/start').start();
}
