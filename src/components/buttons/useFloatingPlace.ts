import type {ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {useLowerInset} from '@/platform/useLowerInset';

/** Where a button floats: over the page, and above the system's own buttons or gesture bar. */
export const useFloatingPlace = (): ViewStyle => ({position: 'absolute', bottom: normalize(30) + useLowerInset()});
