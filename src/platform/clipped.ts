import {Platform} from 'react-native';

/** Hides what sticks out. A browser would scroll a hidden overflow to what has the focus. */
export const clipped = {overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden'} as const;
