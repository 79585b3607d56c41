import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';

/**
 * Runs `action` when the user returns to the screen from another one, unless `isActive` is `false`.
 * @param listen adds another trigger while the screen has focus, such as a return from another app. It returns a
 *   function that unsubscribes
 */
export function useOnRefocus(action: () => unknown, listen: (action: () => unknown) => () => void, isActive = true) {
  const handleReturn = useEffectEvent(action);
  // Whether the screen has had focus before. The first focus isn't a return.
  const hasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!isActive) return undefined;
      if (hasOpened.current) handleReturn();
      hasOpened.current = true;
      return listen(handleReturn);
    }, [listen, isActive]),
  );
}
