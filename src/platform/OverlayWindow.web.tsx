import {useLayoutEffect, useRef} from 'react';
import {Modal} from 'react-native';
// @ts-expect-error The package has no types.
import {VirtualizedListContextResetter} from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type {OverlayWindowProps} from './OverlayWindow';
import {openWindows} from './openWindows';

/** Opened from inside a list, a window would otherwise draw its own lists as parts of that one, unable to scroll. */
export function OverlayWindow({onBack, children}: OverlayWindowProps) {
  const back = useRef(onBack);
  back.current = onBack;
  useLayoutEffect(() => {
    const close = () => back.current();
    openWindows.push(close);
    return () => void openWindows.splice(openWindows.indexOf(close), 1);
  }, []);
  return (
    <Modal transparent onRequestClose={onBack}>
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </Modal>
  );
}
