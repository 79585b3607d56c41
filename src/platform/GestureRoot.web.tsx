/** In browsers, gestures need no root component. */
export {View as GestureRoot} from 'react-native';
