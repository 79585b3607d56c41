import '@/platform/promises';
import {keepFromSelecting} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {pressWithSpace} from '@/platform/spaceKey';

if (!showPhoneFrame()) {
  pressWithSpace();
  keepFromSelecting();
  require('@/shell/root/start').start();
}
