import {AppState} from 'react-native';
import {currentTime} from '@/core/clock';
import {isToday} from '@/core/lib/dates/dates';

/** Runs when the user comes back to the app on another day, as phones keep it open for weeks. Returns what ends that. */
export function onNextDay(action: () => unknown) {
  let last = currentTime();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || isToday(last)) return;
    last = currentTime();
    action();
  });
  return () => subscription.remove();
}
