import type {ViewStyle} from 'react-native';
import {isTablet, normalize} from '@/core/scaling';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * Where a button floats: over the page, and above the system's own buttons or gesture bar. On a tablet, where all is
 * drawn larger, it would cover what each row is opened by: there it stands below the page.
 */
export function useFloatingPosition(): ViewStyle {
  const lowerInset = useLowerInset();
  return isTablet
    ? {position: 'relative', marginTop: normalize(8), marginBottom: normalize(8) + lowerInset}
    : {position: 'absolute', bottom: normalize(30) + lowerInset};
}
