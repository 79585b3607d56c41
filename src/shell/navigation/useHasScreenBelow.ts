import {useNavigationState, useRoute} from '@react-navigation/native';

/**
 * Whether a screen that is normally the first of its tab, such as the home screen, was opened on top of another screen
 * by a notification. It then shows a back button instead of the menu.
 */
export function useHasScreenBelow() {
  const {key} = useRoute();
  return useNavigationState(({routes}) => routes[0].key !== key);
}
