import {AppState} from 'react-native';
import {currentTime} from '@/core/clock';
import {isToday} from '@/core/lib/dates/dates';

/**
 * Calls `action` when the user returns to the app on another day, as phones keep apps open for weeks. Returns a
 * function that unsubscribes.
 */
export function onReturnOnNextDay(action: () => unknown) {
  let last = currentTime();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || isToday(last)) return;
    last = currentTime();
    action();
  });
  return () => subscription.remove();
}
