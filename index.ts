import '@/platform/promises';
import {keepFromSelecting} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {moveSideways} from '@/platform/sideways';
import {pressWithSpace} from '@/platform/spaceKey';

if (!showPhoneFrame()) {
  pressWithSpace();
  keepFromSelecting();
  moveSideways();
  require('@/shell/root/start').start();
}
