// @ts-expect-error The package's types leave the default export out.
import Lists from '@react-native/virtualized-lists';
import {View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';
import type {OverlayWindowProps} from './OverlayWindow';

/**
 * iOS shows only one modal view of a screen at a time, and none while another is leaving. Opened from inside a list,
 * the window would draw its own lists as parts of that one, unable to scroll.
 */
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
    <Lists.VirtualizedListContextResetter>
      <View style={{flex: 1}} onAccessibilityEscape={onBack}>
        {children}
      </View>
    </Lists.VirtualizedListContextResetter>
  </FullWindowOverlay>
);
