import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

/** Returns the height of the system's buttons or gesture bar, which cover the lower edge of the app. */
export const useLowerInset = () => useContext(SafeAreaInsetsContext)?.bottom ?? 0;
