import {type ReactNode, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

interface PaymentStepProps {
  /** Gets the place at which the step has opened. */
  onOpen?: (y: number) => void;
  children: ReactNode;
}

/** What stands below the summary: the way on to the payment, or the payment itself. One fades out, the other in. */
export function PaymentStep({onOpen, children}: PaymentStepProps) {
  const hasOpened = useRef(false);
  const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    onOpen?.(nativeEvent.layout.y);
  };
  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(200)} onLayout={onLayout}>
      {children}
    </Animated.View>
  );
}
