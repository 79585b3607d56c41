import {BackHandler} from 'react-native';

/** Lets a phone's back key call `goBack`, and leave the app only when that has nowhere to go. */
export const onSystemBack = (goBack: () => boolean) => void BackHandler.addEventListener('hardwareBackPress', goBack);
