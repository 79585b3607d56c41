import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';

/** A phone's back key and a browser's back button; a swipe back on iOS. */
const BACK = ['GO_BACK', 'POP'];

/** Keeps the user on a screen while it's on: a way back only runs the action. All other moves go on. */
export function useBackGuard(isOn: boolean, onBlocked: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const handleBackPress = ({data: {action}}: {data: {action: NavigationAction}}) => {
    if (!BACK.includes(action.type)) return navigation.dispatch(action);
    if (__DEV__) console.log('Do not press back button');
    onBlocked();
  };
  usePreventRemove(isOn, handleBackPress);
}
