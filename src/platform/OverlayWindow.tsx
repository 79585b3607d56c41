import type {ReactNode} from 'react';
import {Modal} from 'react-native';

export interface OverlayWindowProps {
  /** Called by the back key, or Escape in a browser. */
  onBack: () => void;
  children: ReactNode;
}

/** A window over the app and over those that were opened before it. It closes by being taken away. */
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
    {children}
  </Modal>
);
