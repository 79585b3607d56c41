import {type ReactNode, useEffect, useRef} from 'react';
import {Animated, Pressable, StatusBar, StyleSheet, View} from 'react-native';
import {OverlayWindow} from '@/platform/OverlayWindow';
import {DropDownAlert} from './DropDownAlert';
import {ReturnFocus} from './ReturnFocus';

/** Milliseconds after the opening in which a press outside is the second half of a double tap. A clock may be set back. */
const DOUBLE_TAP = 400;

interface OverlayProps {
  visible: boolean;
  place: Animated.Value;
  onBack?: () => void;
  onBackdropPress?: () => void;
  backdropColor?: string;
  children: ReactNode;
}

/**
 * The window over the app in which a dialog or a sheet stands. It exists only while something is shown in it, so that
 * of several the one opened last lies on top.
 */
export function Overlay({
  visible,
  place,
  onBack,
  onBackdropPress,
  backdropColor = 'rgba(0,0,0,0.6)',
  children,
}: OverlayProps) {
  // What leaves keeps its look, though its owner may have cleared the data behind it.
  const shown = useRef(children);
  if (visible) shown.current = children;

  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  const onPressOutside = () => {
    if (Math.abs(Date.now() - openedAt.current) > DOUBLE_TAP) onBackdropPress?.();
  };

  return (
    <OverlayWindow onBack={() => visible && onBack?.()}>
      <ReturnFocus />
      <StatusBar barStyle="light-content" />
      <View
        style={[styles.window, !visible && styles.leaving]}
        tabIndex={-1}
        accessibilityElementsHidden={!visible}
        importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
      >
        <Animated.View style={[StyleSheet.absoluteFill, {backgroundColor: backdropColor, opacity: place}]}>
          {onBackdropPress && (
            <Pressable role="button" aria-label="ปิด" tabIndex={-1} style={styles.backdrop} onPress={onPressOutside} />
          )}
        </Animated.View>
        {shown.current}
        {visible && <DropDownAlert />}
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, outlineWidth: 0},
  leaving: {pointerEvents: 'none'},
  backdrop: {flex: 1, cursor: 'auto'},
});
