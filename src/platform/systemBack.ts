import {BackHandler} from 'react-native';

/**
 * Calls `goBack` when the user presses a phone's back key. If `goBack` returns `false`, the user leaves the app.
 * Returns a function that removes the listener.
 */
export const onSystemBack = (goBack: () => boolean) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => listener.remove();
};
