import type {ReactNode} from 'react';
import {Modal} from 'react-native';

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
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
    {children}
  </Modal>
);
