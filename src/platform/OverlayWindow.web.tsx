import {type RefObject, useLayoutEffect, useRef} from 'react';
import {Modal, type ViewInstance} from 'react-native';
// @ts-expect-error The package has no types.
import {VirtualizedListContextResetter} from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type {OverlayWindowProps} from './OverlayWindow';

/** Calls a dialog by its heading or else its first text, which may still be loading, for a screen reader. */
function useLabelFromTitle(dialog: RefObject<ViewInstance | null>) {
  useLayoutEffect(() => {
    const window = dialog.current as unknown as HTMLElement;
    const name = () => {
      const title = window.querySelector('h1') ?? window.querySelector('[dir=auto]:not([aria-hidden])');
      window.setAttribute('aria-label', title?.textContent ?? '');
    };
    name();
    const changes = new MutationObserver(name);
    changes.observe(window, {childList: true, subtree: true, characterData: true});
    return () => changes.disconnect();
  }, [dialog]);
}

/** Opened from inside a list, a window would otherwise draw its own lists as parts of that one, unable to scroll. */
export function OverlayWindow({isHiddenWithScreen, onBack, children}: OverlayWindowProps) {
  const dialog = useRef<ViewInstance>(null);
  useLabelFromTitle(dialog);

  // The package can only take a window away, with all that was typed in it.
  useLayoutEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    element.closest<HTMLElement>('body > *')!.style.display = isHiddenWithScreen ? 'none' : '';
  }, [isHiddenWithScreen]);
  return (
    <Modal ref={dialog} transparent onRequestClose={onBack}>
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </Modal>
  );
}
