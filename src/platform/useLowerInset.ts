import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

/** How high the system's own buttons or its gesture bar lie over the lower edge of the app. */
export const useLowerInset = () => useContext(SafeAreaInsetsContext)?.bottom ?? 0;
