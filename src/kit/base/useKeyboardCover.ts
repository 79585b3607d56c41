import {use, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {SafeAreaFrameContext} from 'react-native-safe-area-context';
import {useKeyboardTop} from '@/platform/useKeyboardTop';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * Returns how much of the app's height the keyboard covers. An overlay has to pass `onWindowLayout` to a view that
 * fills its window, because devices differ in whether they shrink the window of a dialog by themselves.
 */
export function useKeyboardCover() {
  const keyboardTop = useKeyboardTop();
  const appHeight = use(SafeAreaFrameContext)?.height ?? 0;
  const [windowHeight, setWindowHeight] = useState<number>();
  const hidden = (windowHeight ?? appHeight) - keyboardTop;
  return {
    // A floating keyboard covers nothing. On Android, its reported top is the upper edge of the navigation bar.
    covered: hidden > useLowerInset() ? hidden : 0,
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
