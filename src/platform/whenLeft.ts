import {AppState} from 'react-native';

/** Calls back as the app leaves the foreground. From then on the system may end it without a word. */
export const whenLeft = (listener: () => unknown) =>
  AppState.addEventListener('change', (state) => state !== 'active' && listener());
