import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';

/**
 * Runs when the user comes back to the screen from another one. As long as the screen is in view, `listen` tells when they
 * come back to it from elsewhere.
 */
export function useOnRefocus(action: () => unknown, listen: (action: () => unknown) => () => void) {
  const handleReturn = useEffectEvent(action);
  // A screen may be drawn before it is seen: its first sight is no coming back.
  const hasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) handleReturn();
      hasOpened.current = true;
      return listen(handleReturn);
    }, [listen]),
  );
}
