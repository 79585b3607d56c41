import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, Keyboard, Platform} from 'react-native';
import {useInView} from './useInView';

export const TRANSITION_MS = 250;

export interface Presence {
  /** It is open, though maybe covered together with its screen. */
  isOpen: boolean;
  /** It is open and in view. */
  isShown: boolean;
  /** It takes up room: it is shown, moves out or waits. */
  isRendered: boolean;
  /** It has moved out with its screen, and waits for that to come back into view. */
  isHiddenWithScreen: boolean;
  /** Runs from 0 (away) to 1 (shown). */
  progress: Animated.Value;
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
  const progress = useRef(new Animated.Value(0)).current;
  const handleHidden = useEffectEvent(() => onHidden?.());
  const handleCovered = useEffectEvent(() => onCovered?.());
  const [isRendered, setRendered] = useState(isShown);
  const [isHiddenWithScreen, setHiddenWithScreen] = useState(false);
  if (isShown && !isRendered) setRendered(true);
  if (isShown && isHiddenWithScreen) setHiddenWithScreen(false);

  useEffect(() => {
    if (!isRendered) return;
    const move = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: TRANSITION_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({finished}) => {
      if (!finished || isShown) return;
      if (isOpen) return setHiddenWithScreen(true);
      setRendered(false);
      handleHidden();
    });
    return () => move.stop();
  }, [isOpen, isShown, isRendered, progress]);

  useEffect(() => {
    if (isOpen && !isShown) handleCovered();
  }, [isOpen, isShown]);

  // On iOS it would stay, and type into a field that nobody sees.
  const isCovered = isOpen && isRendered && !isShown;
  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);

  return {isOpen, isShown, isRendered, isHiddenWithScreen, progress};
}
