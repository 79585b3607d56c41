import type {ReactNode} from 'react';
import {Modal} from 'react-native';

export interface OverlayWindowProps {
  /** Nothing of it is seen or touched until its screen comes back into view. What stands in it stays as it is. */
  isHiddenWithScreen: boolean;
  /** Called by the back key, or Escape in a browser. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * A window over the app and over those that were opened before it. It closes by being taken away. Android itself takes
 * it down and puts it up again together with its screen.
 */
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
    {children}
  </Modal>
);
