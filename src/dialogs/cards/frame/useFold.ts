import {useRef, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';

/** Whether a card's body shows. */
export interface Fold {
  isOpen: boolean;
  /** The body is on its way. */
  isMoving: boolean;
  /** From 0 (folded) to 1 (open). */
  opened: Animated.Value;
  toggle: () => void;
}

const DURATION = 220;

/**
 * `value` lists the open sections. A card has only section 0, so [0] opens it; [] and [1] leave it closed. What the
 * user folds or unfolds later stays, whatever the screen passes then.
 */
export function useFold(value: readonly number[] = [0]): Fold {
  const [isOpen, setOpen] = useState(() => value.includes(0));
  const [isMoving, setMoving] = useState(false);
  const opened = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  const duration = useReducedMotion() ? 0 : DURATION;

  const toggle = () => {
    setOpen(!isOpen);
    setMoving(true);
    Animated.timing(opened, {
      toValue: isOpen ? 0 : 1,
      duration,
      easing: Easing.out(Easing.cubic),
      // A height can't be moved by the native driver.
      useNativeDriver: false,
    }).start(({finished}) => finished && setMoving(false));
  };
  return {isOpen, isMoving, opened, toggle};
}
