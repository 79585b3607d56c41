import {Platform} from 'react-native';

/** Hides overflowing content. With `hidden`, browsers would still scroll to an element that gets the focus. */
export const clipped = {overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden'} as const;
