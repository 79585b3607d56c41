import {useLayoutEffect, useRef} from 'react';
import {Modal, type View} from 'react-native';
// @ts-expect-error The package has no types.
import {VirtualizedListContextResetter} from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type {OverlayWindowProps} from './OverlayWindow';
import {openWindows} from './openWindows';

/** Opened from inside a list, a window would otherwise draw its own lists as parts of that one, unable to scroll. */
export function OverlayWindow({isAside, onBack, children}: OverlayWindowProps) {
  const own = useRef({isAside, close: onBack}).current;
  Object.assign(own, {isAside, close: onBack});
  useLayoutEffect(() => {
    openWindows.push(own);
    return () => void openWindows.splice(openWindows.indexOf(own), 1);
  }, [own]);

  // The package can only take a window away, with all that was typed in it.
  const content = useRef<View>(null);
  useLayoutEffect(() => {
    const element = content.current as unknown as HTMLElement;
    element.closest<HTMLElement>('body > *')!.style.display = isAside ? 'none' : '';
  }, [isAside]);
  return (
    <Modal ref={content} transparent onRequestClose={onBack}>
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </Modal>
  );
}
