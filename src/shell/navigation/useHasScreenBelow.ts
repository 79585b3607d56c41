import {useNavigationState, useRoute} from '@react-navigation/native';

/**
 * Whether a first screen, such as the home screen, lies over what the user was doing, where a notice has opened it. Then it
 * has the way back in place of the menu.
 */
export function useHasScreenBelow() {
  const {key} = useRoute();
  return useNavigationState(({routes}) => routes[0].key !== key);
}
