import {use, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {SafeAreaFrameContext} from 'react-native-safe-area-context';
import {useKeyboardTop} from '@/platform/useKeyboardTop';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * Returns how much of an overlay's height the keyboard covers. The overlay has to pass `onWindowLayout` to a view that
 * fills its window, as some devices already shrink the window when the keyboard opens.
 */
export function useKeyboardCover() {
  const keyboardTop = useKeyboardTop();
  const appHeight = use(SafeAreaFrameContext)?.height ?? 0;
  const [windowHeight, setWindowHeight] = useState<number>();
  const overlap = (windowHeight ?? appHeight) - keyboardTop;
  return {
    // Ignores a floating keyboard, which Android reports as if it were as high as the navigation bar.
    coveredHeight: overlap > useLowerInset() ? overlap : 0,
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
