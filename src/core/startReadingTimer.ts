import {AppState} from 'react-native';

/**
 * Calls `callback` after `ms` milliseconds in which the user could see the app, for example to hide a message. The time
 * starts again when the user returns from another app or browser tab. Returns a function that cancels the timer.
 */
export function startReadingTimer(callback: () => void, ms: number) {
  let timer: ReturnType<typeof setTimeout>;
  const restart = () => {
    clearTimeout(timer);
    if (AppState.currentState !== 'background') timer = setTimeout(end, ms);
  };
  const subscription = AppState.addEventListener('change', restart);
  const cancel = () => {
    clearTimeout(timer);
    subscription.remove();
  };
  const end = () => {
    cancel();
    callback();
  };
  restart();
  return cancel;
}
