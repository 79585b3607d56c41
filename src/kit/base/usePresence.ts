import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, Keyboard, Platform} from 'react-native';
import {useInView} from './useInView';

export const TRANSITION_MS = 250;

export interface Presence {
  /** Whether the overlay is open, even if it is hidden because its screen is covered. */
  isOpen: boolean;
  /** Whether the overlay is open and its screen is focused. */
  isShown: boolean;
  /** Whether the overlay has to be rendered: it is visible, closing, or hidden until its screen regains focus. */
  isRendered: boolean;
  /** Whether the overlay is hidden because its screen is covered. It reappears when the screen regains focus. */
  isHiddenWithScreen: boolean;
  /** Animated from 0 (hidden) to 1 (visible). */
  progress: Animated.Value;
}

/**
 * An overlay stays `visible` until its closing animation has finished. It is `hiddenWithScreen` if it is still open,
 * but its screen is covered.
 */
type Phase = 'closed' | 'visible' | 'hiddenWithScreen';

interface PresenceOptions {
  onHidden?: () => void;
  onCovered?: () => void;
}

/**
 * Keeps an overlay rendered until its closing animation has finished, and then calls `onHidden`. If another screen
 * covers the overlay's screen, the overlay is hidden too, and later reappears with everything that was typed in it. Use
 * `onCovered` to close it instead.
 */
export function usePresence(isOpen: boolean, {onHidden, onCovered}: PresenceOptions = {}): Presence {
  const isShown = useInView(isOpen) && isOpen;
  const progress = useRef(new Animated.Value(0)).current;
  const handleHidden = useEffectEvent(() => onHidden?.());
  const handleCovered = useEffectEvent(() => onCovered?.());
  const [phase, setPhase] = useState<Phase>(isShown ? 'visible' : 'closed');
  if (isShown && phase !== 'visible') setPhase('visible');
  const isRendered = phase !== 'closed';

  useEffect(() => {
    if (!isRendered) return;
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: TRANSITION_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({finished}) => {
      if (!finished || isShown) return;
      if (isOpen) return setPhase('hiddenWithScreen');
      setPhase('closed');
      handleHidden();
    });
    return () => animation.stop();
  }, [isOpen, isShown, isRendered, progress]);

  useEffect(() => {
    if (isOpen && !isShown) handleCovered();
  }, [isOpen, isShown]);

  // Closes the keyboard when the overlay is covered. On iOS, users could otherwise go on typing into a hidden field.
  const isCovered = isOpen && isRendered && !isShown;
  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);

  return {isOpen, isShown, isRendered, isHiddenWithScreen: phase === 'hiddenWithScreen', progress};
}
