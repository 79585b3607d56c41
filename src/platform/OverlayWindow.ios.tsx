import lists from '@react-native/virtualized-lists';
import {useLayoutEffect} from 'react';
import {Keyboard, View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';
import type {OverlayWindowProps} from './OverlayWindow';
import {useSystemSheet} from './systemSheet';

const {VirtualizedListContextResetter} = lists;

/**
 * A window above the app and all windows that were opened before. `Modal` isn't used, as iOS shows only one modal view
 * per screen at a time, and none while another one is closing.
 *
 * Resets the list context. Otherwise, lists in this window couldn't scroll if it was opened from inside another list.
 * Hides the window while a system sheet, such as the photo library, is open, as the window would cover the sheet.
 */
export function OverlayWindow({isHiddenWithScreen, onBack, children}: OverlayWindowProps) {
  const isHidden = useSystemSheet() || isHiddenWithScreen;
  // Closes the keyboard, which would otherwise stay open above the window and type into a field behind it.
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
