import {showPhoneFrame} from '@/platform/phoneFrame';

if (!showPhoneFrame()) {
  if (process.env.EXPO_PUBLIC_GALLERY === '1') require('@/gallery/start').start();
  else require('@/shell/root/start').start();
}
