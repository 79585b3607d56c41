import {Modal} from 'react-native';
// @ts-expect-error The package has no types.
import {VirtualizedListContextResetter} from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type {OverlayWindowProps} from './OverlayWindow';

/** Opened from inside a list, a window would otherwise draw its own lists as parts of that one, unable to scroll. */
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <Modal transparent onRequestClose={onBack}>
    <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
  </Modal>
);
