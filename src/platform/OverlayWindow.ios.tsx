import {View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';
import type {OverlayWindowProps} from './OverlayWindow';

/** iOS shows only one modal view of a screen at a time, and none while another is leaving. */
export const OverlayWindow = ({onBack, children}: OverlayWindowProps) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
    <View style={{flex: 1}} onAccessibilityEscape={onBack}>
      {children}
    </View>
  </FullWindowOverlay>
);
