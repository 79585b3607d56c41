import {AppState} from 'react-native';
import {useOnNotification} from './useOnNotification';
import {useOnRefocus} from './useOnRefocus';

function onForeground(action: () => unknown) {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    if (last !== 'active' && next === 'active') action();
    last = next;
  });
  return () => subscription.remove();
}

/**
 * Runs when the user comes back to the screen, from another screen or from another app; in a browser, also when the page
 * is seen again, or when a notice leads to the screen that is open already.
 */
export function useOnReturn(action: () => unknown) {
  useOnNotification(action);
  useOnRefocus(action, onForeground);
}
