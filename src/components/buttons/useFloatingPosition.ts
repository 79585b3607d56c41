import type {ViewStyle} from 'react-native';
import {isTablet, normalize} from '@/core/scaling';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * Returns the position of a floating button. On phones, the button floats over the page. On tablets, it would cover the
 * buttons of the list rows, so it is placed below the page.
 */
export function useFloatingPosition(): ViewStyle {
  const lowerInset = useLowerInset();
  return isTablet
    ? {position: 'relative', marginTop: normalize(8), marginBottom: normalize(8) + lowerInset}
    : {position: 'absolute', bottom: normalize(30) + lowerInset};
}
