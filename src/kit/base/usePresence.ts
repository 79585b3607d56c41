import {useEffect, useRef, useState} from 'react';
import {Animated, Easing, Platform} from 'react-native';

export const PRESENCE_MOVE = 250;

/**
 * Keeps an overlay in place until it has moved out, and then tells `onHidden`. `place` runs from 0 (away) to 1 (shown).
 */
export function usePresence(visible: boolean, onHidden?: () => void) {
  const place = useRef(new Animated.Value(0)).current;
  const hidden = useRef(onHidden);
  hidden.current = onHidden;
  const [isPresent, setPresent] = useState(visible);
  if (visible && !isPresent) setPresent(true);

  useEffect(() => {
    if (!isPresent) return;
    const move = Animated.timing(place, {
      toValue: visible ? 1 : 0,
      duration: PRESENCE_MOVE,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({finished}) => {
      if (!finished || visible) return;
      setPresent(false);
      hidden.current?.();
    });
    return () => move.stop();
  }, [visible, isPresent, place]);

  return {isPresent, place};
}
