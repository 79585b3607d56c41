import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';
import {AppState} from 'react-native';
import {useNews} from './useNews';

/**
 * Runs when the user comes back to the screen, from another screen or from another app; in a browser, also when the page
 * is seen again, or when a notice leads to the screen that is open already.
 */
export function useReturn(action: () => unknown) {
  const onReturn = useEffectEvent(action);
  useNews(action);
  const hasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) onReturn();
      hasOpened.current = true;
      let last = AppState.currentState;
      const subscription = AppState.addEventListener('change', (next) => {
        if (last !== 'active' && next === 'active') onReturn();
        last = next;
      });
      return () => subscription.remove();
    }, []),
  );
}
