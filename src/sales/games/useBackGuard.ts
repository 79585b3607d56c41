import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';

/** Actions that go back: `GO_BACK` for a back button or key, `POP` for a swipe on iOS. */
const BACK = ['GO_BACK', 'POP'];

/** Blocks back navigation while `isOn` is set, and calls `onBlocked` instead. Other navigation isn't blocked. */
export function useBackGuard(isOn: boolean, onBlocked: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const handleBackPress = ({data: {action}}: {data: {action: NavigationAction}}) => {
    if (!BACK.includes(action.type)) return navigation.dispatch(action);
    if (__DEV__) console.log('Do not press back button');
    onBlocked();
  };
  usePreventRemove(isOn, handleBackPress);
}
