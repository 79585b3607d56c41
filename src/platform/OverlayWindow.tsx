import {type ReactNode, useLayoutEffect} from 'react';
import {Keyboard, Modal} from 'react-native';

export interface OverlayWindowProps {
  /** Whether to hide the window because its screen is covered by another one. The content stays mounted. */
  isHiddenWithScreen: boolean;
  /** Called on the back key, on Escape in browsers, and on VoiceOver's escape gesture. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * A window above the app and all windows that were opened before. Unmount it to close it. Android automatically hides
 * and restores the window together with its screen.
 */
export function OverlayWindow({onBack, children}: OverlayWindowProps) {
  // Takes the focus from a field behind the window. Otherwise, Android would leave the field focused, and could open its
  // keyboard again when the window closes.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
