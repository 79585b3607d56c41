import {type ReactNode, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

interface PaymentStepProps {
  /** Called after the first layout, with the vertical position of this component. */
  onOpen?: (y: number) => void;
  children: ReactNode;
}

/**
 * The part of a payment screen below the summary: the button for continuing, later the component that takes the
 * payment. Fades in and out.
 */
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
