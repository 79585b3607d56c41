import {type ReactNode, useState} from 'react';
import {Animated, View} from 'react-native';
import type {Fold} from './useFold';

/** What a card shows while it is open. It slides out from under the header. */
export function FoldBody({fold: {isOpen, isMoving, opened}, children}: {fold: Fold; children: ReactNode}) {
  const [height, setHeight] = useState(0);
  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      style={isMoving && {height: Animated.multiply(opened, height), opacity: opened, overflow: 'hidden'}}
      aria-hidden={!isOpen}
    >
      <View onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
