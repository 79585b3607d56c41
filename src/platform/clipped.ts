import {Platform} from 'react-native';

/**
 * Style that hides overflowing content. With `overflow: hidden`, browsers would still scroll to a clipped element that
 * gets the focus.
 */
export const clipped = {overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden'} as const;
