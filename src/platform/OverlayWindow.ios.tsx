import lists from '@react-native/virtualized-lists';
import {useLayoutEffect} from 'react';
import {Keyboard, View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';
import type {OverlayWindowProps} from './OverlayWindow';
import {useSystemSheet} from './systemSheet';

const {VirtualizedListContextResetter} = lists;

/**
 * iOS shows only one modal view of a screen at a time, and none while another is leaving. Opened from inside a list,
 * the window would draw its own lists as parts of that one, unable to scroll. It lies over the system's sheets too, and
 * so steps aside while one is open.
 */
export function OverlayWindow({isHiddenWithScreen, onBack, children}: OverlayWindowProps) {
  const isHidden = useSystemSheet() || isHiddenWithScreen;
  // It would stay over the window, and type into a field behind it. Android closes it by itself.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isHidden}>
      <VirtualizedListContextResetter>
        <View style={{flex: 1, display: isHidden ? 'none' : 'flex'}} onAccessibilityEscape={onBack}>
          {children}
        </View>
      </VirtualizedListContextResetter>
    </FullWindowOverlay>
  );
}
