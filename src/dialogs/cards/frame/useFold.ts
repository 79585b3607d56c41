import {useRef, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';

/** State of a collapsible card. */
export interface Fold {
  isOpen: boolean;
  /** Whether the body is currently expanding or collapsing. */
  isMoving: boolean;
  /** From 0 (collapsed) to 1 (expanded). */
  progress: Animated.Value;
  toggle: () => void;
}

const DURATION = 220;

/** Manages the state of a collapsible card, which starts expanded if the initial `value` contains 0. */
export function useFold(value: readonly number[] = [0]): Fold {
  const [isOpen, setOpen] = useState(() => value.includes(0));
  const [isMoving, setMoving] = useState(false);
  const progress = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  const duration = useReducedMotion() ? 0 : DURATION;

  const toggle = () => {
    setOpen(!isOpen);
    setMoving(true);
    Animated.timing(progress, {
      toValue: isOpen ? 0 : 1,
      duration,
      easing: Easing.out(Easing.cubic),
      // The native driver can't animate heights.
      useNativeDriver: false,
    }).start(({finished}) => finished && setMoving(false));
  };
  return {isOpen, isMoving, progress, toggle};
}
