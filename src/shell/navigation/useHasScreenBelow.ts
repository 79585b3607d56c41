import {useNavigationState, useRoute} from '@react-navigation/native';

/**
 * Whether there is another screen below this one on its tab. For example, a notification may open the home screen on
 * top of another screen. The home screen then shows a back button instead of the menu button.
 */
export function useHasScreenBelow() {
  const {key} = useRoute();
  return useNavigationState(({routes}) => routes[0].key !== key);
}
