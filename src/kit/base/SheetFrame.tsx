import {type ReactNode, useEffect, useMemo, useRef} from 'react';
import {Animated, PanResponder, Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {height as windowHeight} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {arrowKeyProps} from '@/platform/arrowKeyProps';
import {useLowerInset} from '@/platform/useLowerInset';
import {normalizeUp} from './normalizeUp';
import {Overlay} from './Overlay';
import {useKeyboardCover} from './useKeyboardCover';
import {usePresence} from './usePresence';

export interface SheetFrameProps {
  visible: boolean;
  /**
   * Called when the user drags the sheet down, or presses the backdrop, the back key or Escape. If omitted, the sheet
   * stays open.
   */
  onClose?: () => void;
  /**
   * Called when another screen covers the sheet's screen, to close the sheet. If omitted, the sheet is hidden and
   * reappears together with its screen.
   */
  onCovered?: () => void;
  /** In layout points. By default, the sheet is as high as its content. */
  height?: number;
  children?: ReactNode;
}

/** Horizontal padding of a sheet's content. */
export const SHEET_PADDING = normalizeUp(20);

/** Height of the area at the top of a sheet by which the user can drag the sheet. Drags below it scroll the content. */
const DRAG_AREA_HEIGHT = 110;
const CLOSING_DISTANCE = 90;
const CLOSING_SPEED = 0.6;

/**
 * The container of all bottom sheets. Its bottom padding is as high as the keyboard or the system's buttons, so that
 * they don't cover the content.
 */
export function SheetFrame({visible, onClose, onCovered, height, children}: SheetFrameProps) {
  const presence = usePresence(visible, {onCovered});
  const {coveredHeight, onWindowLayout} = useKeyboardCover();
  const paddingBottom = Math.max(coveredHeight, useLowerInset());
  const dragOffset = useRef(new Animated.Value(0)).current;
  const sheetHeight = useRef(height ?? windowHeight);
  // Measured, as React Native may report an old window height if an iPad lies flat while the app turns to landscape.
  const overlayHeight = useRef(windowHeight);
  const latestOnClose = useRef(onClose);
  latestOnClose.current = onClose;

  useEffect(() => {
    if (visible) dragOffset.setValue(0);
  }, [visible, dragOffset]);

  const panResponder = useMemo(() => {
    const springBack = () => Animated.spring(dragOffset, {toValue: 0, bounciness: 0, useNativeDriver: false}).start();
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {dx, dy, moveY}) =>
        !!latestOnClose.current &&
        dy > 6 &&
        dy > Math.abs(dx) &&
        moveY - dy < overlayHeight.current - sheetHeight.current + DRAG_AREA_HEIGHT,
      onPanResponderMove: (_, {dy}) => dragOffset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, {dy, vy}) =>
        dy > CLOSING_DISTANCE || vy > CLOSING_SPEED ? latestOnClose.current?.() : springBack(),
      onPanResponderTerminate: springBack,
    });
  }, [dragOffset]);

  if (!presence.isRendered) return null;
  const offsetY = presence.progress.interpolate({inputRange: [0, 1], outputRange: [sheetHeight.current, 0]});
  return (
    <Overlay presence={presence} onBack={onClose} onBackdropPress={onClose}>
      <Animated.View
        style={[styles.place, {transform: [{translateY: offsetY}]}]}
        onLayout={(event) => {
          overlayHeight.current = event.nativeEvent.layout.height;
          onWindowLayout(event);
        }}
      >
        <Animated.View
          style={[
            styles.sheet,
            draggable,
            {height: height && height + paddingBottom, paddingBottom, transform: [{translateY: dragOffset}]},
          ]}
          onLayout={({nativeEvent}) => {
            sheetHeight.current = nativeEvent.layout.height;
          }}
          {...panResponder.panHandlers}
          {...arrowKeyProps}
        >
          <View style={styles.handle} />
          {children}
        </Animated.View>
      </Animated.View>
    </Overlay>
  );
}

// Keeps browsers from selecting text or reloading the page during a drag. Lists in the sheet still scroll.
const draggable = Platform.OS === 'web' && ({userSelect: 'none', touchAction: 'pinch-zoom'} as ViewStyle);

const styles = StyleSheet.create({
  place: {flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none'},
  sheet: {
    maxHeight: '94%',
    paddingHorizontal: SHEET_PADDING,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  handle: {alignSelf: 'center', width: 40, height: 4, marginVertical: 8, borderRadius: 2, backgroundColor: color.place},
});
