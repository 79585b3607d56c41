/** Touch gestures need no root in a browser. */
export {View as GestureRoot} from 'react-native';
