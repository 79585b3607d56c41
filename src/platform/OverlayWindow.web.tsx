import {type RefObject, useLayoutEffect, useRef} from 'react';
import {Modal, type ViewInstance} from 'react-native';
// @ts-expect-error The package has no types.
import {VirtualizedListContextResetter} from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type {OverlayWindowProps} from './OverlayWindow';
import {useScrollCleanup} from './useScrollCleanup';

/**
 * Labels a dialog for screen readers with its heading, or else with its first text. The label is updated when the
 * content changes, as the text may still be loading.
 */
function useLabelFromTitle(dialog: RefObject<ViewInstance | null>) {
  useLayoutEffect(() => {
    const window = dialog.current as unknown as HTMLElement;
    const updateLabel = () => {
      const title = window.querySelector('h1') ?? window.querySelector('[dir=auto]:not([aria-hidden])');
      window.setAttribute('aria-label', title?.textContent ?? '');
    };
    updateLabel();
    const changes = new MutationObserver(updateLabel);
    changes.observe(window, {childList: true, subtree: true, characterData: true});
    return () => changes.disconnect();
  }, [dialog]);
}

/**
 * A window above the app and all windows that were opened before. Resets the list context. Otherwise, lists in this
 * window couldn't scroll if it was opened from inside another list.
 */
export function OverlayWindow({isHiddenWithScreen, onBack, children}: OverlayWindowProps) {
  const dialog = useRef<ViewInstance>(null);
  useLabelFromTitle(dialog);
  useScrollCleanup(dialog);

  // `Modal` renders its first frame transparent, and WebKit sometimes leaves the window invisible after that. This style
  // makes it opaque from the start.
  useLayoutEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    element.closest<HTMLElement>('body > * > *')!.style.opacity = '1';
  }, []);

  // Unmounting `Modal` would discard everything that was typed in it, so its element is hidden instead.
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
