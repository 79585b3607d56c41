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
 * Runs `action` when the user returns to the screen, from another screen or from another app. In browsers, also when
 * the page becomes visible again. Also when a notification leads to the screen while it is already open.
 */
export function useOnReturn(action: () => unknown) {
  useOnNotification(action);
  useOnRefocus(action, onForeground);
}
