import {useEffect, useRef} from 'react';
import {AppState} from 'react-native';
import {useNews} from './useNews';

/** Runs when the user comes back to the app, in a browser when the page is seen again; and when a notice leads to it. */
export function useReturnToApp(action: () => unknown) {
  const newest = useRef(action);
  newest.current = action;
  useNews(action);

  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (last !== 'active' && next === 'active') newest.current();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
