import type {ViewStyle} from 'react-native';
import {isTablet, normalize} from '@/core/scaling';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * Returns the position of a floating button: over the page on phones, but below the page on tablets, where it would
 * otherwise cover the buttons of the list rows.
 */
export function useFloatingButtonStyle(): ViewStyle {
  const lowerInset = useLowerInset();
  return isTablet
    ? {position: 'relative', marginTop: normalize(8), marginBottom: normalize(8) + lowerInset}
    : {position: 'absolute', bottom: normalize(30) + lowerInset};
}
