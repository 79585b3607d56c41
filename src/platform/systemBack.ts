import {BackHandler} from 'react-native';

/**
 * Lets a phone's back key call `goBack`, and leave the app only when that has nowhere to go, until the returned function
 * is called.
 */
export const onSystemBack = (goBack: () => boolean) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => listener.remove();
};
