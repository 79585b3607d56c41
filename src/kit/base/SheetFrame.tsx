import {type ReactNode, useMemo, useRef} from 'react';
import {Animated, PanResponder, StyleSheet, View} from 'react-native';
import {height as windowHeight} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Overlay} from './Overlay';
import {usePresence} from './usePresence';

export interface SheetFrameProps {
  visible: boolean;
  onClose?: () => void;
  /** As high as its content when none is given. */
  height?: number;
  children?: ReactNode;
}

/** From here down a gesture belongs to the sheet's content, which may scroll. */
const GRIP = 110;
const FAR_ENOUGH = 90;
const FAST_ENOUGH = 0.6;

/** The container of all bottom sheets. It can be dragged down by its upper part. */
export function SheetFrame({visible, onClose, height, children}: SheetFrameProps) {
  const {isPresent, place} = usePresence(visible);
  const dragged = useRef(new Animated.Value(0)).current;
  const sheetHeight = useRef(height ?? windowHeight);
  const close = useRef(onClose);
  close.current = onClose;

  const drag = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, {dx, dy, y0}) =>
          !!close.current && dy > 6 && dy > Math.abs(dx) && y0 < windowHeight - sheetHeight.current + GRIP,
        onPanResponderMove: (_, {dy}) => dragged.setValue(Math.max(0, dy)),
        onPanResponderRelease: (_, {dy, vy}) => {
          if (dy > FAR_ENOUGH || vy > FAST_ENOUGH) close.current?.();
          else Animated.spring(dragged, {toValue: 0, bounciness: 0, useNativeDriver: false}).start();
        },
        onPanResponderTerminate: () => dragged.setValue(0),
      }),
    [dragged],
  );

  if (!isPresent) {
    dragged.setValue(0);
    return null;
  }
  const away = place.interpolate({inputRange: [0, 1], outputRange: [sheetHeight.current, 0]});
  return (
    <Overlay visible={visible} place={place} onBack={onClose} onBackdropPress={onClose}>
      <Animated.View style={[styles.place, {transform: [{translateY: away}]}]}>
        <Animated.View
          style={[styles.sheet, {height, transform: [{translateY: dragged}]}]}
          onLayout={({nativeEvent}) => {
            sheetHeight.current = nativeEvent.layout.height;
          }}
          {...drag.panHandlers}
        >
          <View style={styles.handle} />
          {children}
        </Animated.View>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: {flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none'},
  sheet: {
    maxHeight: '94%',
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  handle: {alignSelf: 'center', width: 40, height: 4, marginVertical: 8, borderRadius: 2, backgroundColor: color.place},
});
