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
 * Resets the list context, as lists in a window that was opened from inside another list couldn't scroll otherwise.
 * Hides the window while a system sheet, such as the photo library, is open, as the window would cover the sheet.
 */
export function OverlayWindow({isHiddenWithScreen, onBack, children}: OverlayWindowProps) {
  const isHidden = useSystemSheet() || isHiddenWithScreen;
  // On iOS, the keyboard would stay open above the window and type into a field behind it. Android closes it
  // automatically.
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
