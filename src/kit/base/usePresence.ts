import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, Keyboard, Platform} from 'react-native';
import {useInView} from './useInView';

export const PRESENCE_MOVE = 250;

export interface Presence {
  /** It is open, though maybe covered together with its screen. */
  isOpen: boolean;
  /** It is open and in view. */
  isShown: boolean;
  /** It takes up room: it is shown, moves out or waits. */
  isPresent: boolean;
  /** It has moved out with its screen, and waits for that to come back into view. */
  isAside: boolean;
  /** Runs from 0 (away) to 1 (shown). */
  place: Animated.Value;
}

interface PresenceOptions {
  onHidden?: () => void;
  onCovered?: () => void;
}

/**
 * Keeps an overlay in place until it has moved out, and then tells `onHidden`. An overlay belongs to its screen: when
 * another one comes over that, it moves out as if it was closed, keeps all that was typed in it, and comes back later.
 * With `onCovered` its owner closes it instead.
 */
export function usePresence(isOpen: boolean, {onHidden, onCovered}: PresenceOptions = {}): Presence {
  const isShown = useInView(isOpen) && isOpen;
  const place = useRef(new Animated.Value(0)).current;
  const tellHidden = useEffectEvent(() => onHidden?.());
  const tellCovered = useEffectEvent(() => onCovered?.());
  const [isPresent, setPresent] = useState(isShown);
  const [isAside, setAside] = useState(false);
  if (isShown && !isPresent) setPresent(true);
  if (isShown && isAside) setAside(false);

  useEffect(() => {
    if (!isPresent) return;
    const move = Animated.timing(place, {
      toValue: isShown ? 1 : 0,
      duration: PRESENCE_MOVE,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({finished}) => {
      if (!finished || isShown) return;
      if (isOpen) return setAside(true);
      setPresent(false);
      tellHidden();
    });
    return () => move.stop();
  }, [isOpen, isShown, isPresent, place]);

  useEffect(() => {
    if (isOpen && !isShown) tellCovered();
  }, [isOpen, isShown]);

  // On iOS it would stay, and type into a field that nobody sees.
  const isCovered = isOpen && isPresent && !isShown;
  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);

  return {isOpen, isShown, isPresent, isAside, place};
}
