import {AppState} from 'react-native';
import {useOnRefocus} from './useOnRefocus';
import {useOnReopened} from './useOnReopened';

function onForeground(action: () => unknown) {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    if (last !== 'active' && next === 'active') action();
    last = next;
  });
  return () => subscription.remove();
}

/**
 * Runs `action` when the user returns to the screen from another screen, app or browser tab, and when a notification
 * leads to the screen while it is already open.
 */
export function useOnReturn(action: () => unknown) {
  useOnReopened(action);
  useOnRefocus(action, onForeground);
}
