import {keepFromSelecting} from '@/platform/doubleClick';
import {showPhoneFrame} from '@/platform/phoneFrame';
import {pressWithSpace} from '@/platform/spaceKey';

if (!showPhoneFrame()) {
  pressWithSpace();
  keepFromSelecting();
  if (process.env.EXPO_PUBLIC_GALLERY === '1') require('@/gallery/start').start();
  else require('@/shell/root/start').start();
}
