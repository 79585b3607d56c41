import {type ReactNode, useContext} from 'react';
import {Animated, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {height, normalize, width} from '@/core/scaling';
import {LeaveDialogQueue, useDialogTurn} from './DialogQueue';
import {Overlay} from './Overlay';
import {useKeyboardCover} from './useKeyboardCover';
import {usePresence} from './usePresence';

export interface ModalFrameProps {
  visible: boolean;
  /** Called by the back key, Escape and a press outside. Without it none of them dismisses the dialog. */
  onClose?: () => void;
  /** Take the place of `onClose` for one of them; null leaves the dialog open. */
  onBackButtonPress?: (() => void) | null;
  onBackdropPress?: (() => void) | null;
  /** Called when the dialog was closed and has gone from the window. */
  onHidden?: () => void;
  /** Closes the dialog when another screen comes over its own. Without it, it waits and comes back with its screen. */
  onCovered?: () => void;
  /** `right` is a drawer at the right edge of the window. `late` shows the children only on a window already dimmed. */
  animation?: 'fade' | 'late' | 'zoom' | 'right';
  backdropColor?: string;
  /** The children cover the window to its edges, as a drawer always does. */
  isWhole?: boolean;
  /** Lies over the frame's own style, which centres the children between margins. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Above and below a dialog: it takes at most 94 % of the window. */
const EDGE = height * 0.03;

/**
 * The container of all dialogs: over the dimmed app, in the middle of the window. A card with `flexShrink` grows with its
 * content until it meets the margins, the system's bars or the keyboard; then its content has to scroll.
 */
export function ModalFrame({
  visible: isOpen,
  onClose,
  onBackButtonPress = onClose,
  onBackdropPress = onClose,
  onHidden,
  onCovered,
  animation = 'fade',
  backdropColor,
  isWhole = animation === 'right',
  style,
  children,
}: ModalFrameProps) {
  const presence = usePresence(useDialogTurn(isOpen), {onHidden, onCovered});
  const {isRendered, progress} = presence;
  const {covered, onWindowLayout} = useKeyboardCover();
  const {top, bottom} = useContext(SafeAreaInsetsContext) ?? {top: 0, bottom: 0};
  if (!isRendered) return null;

  const between = (from: number, to: number) => progress.interpolate({inputRange: [0, 1], outputRange: [from, to]});
  const motion = {
    fade: {opacity: progress},
    late: {opacity: progress.interpolate({inputRange: [0, 0.9, 1], outputRange: [0, 0, 1]})},
    zoom: {opacity: progress, transform: [{scale: between(0.85, 1)}]},
    right: {transform: [{translateX: between(width, 0)}]},
  }[animation];
  const margins = isWhole
    ? {paddingBottom: covered}
    : {paddingTop: Math.max(EDGE, top), paddingBottom: Math.max(EDGE, bottom, covered)};
  return (
    <Overlay
      presence={presence}
      onBack={onBackButtonPress ?? undefined}
      onBackdropPress={onBackdropPress ?? undefined}
      backdropColor={backdropColor}
    >
      <Animated.View
        style={[styles.frame, animation === 'right' && styles.right, motion, margins, style]}
        onLayout={onWindowLayout}
      >
        <LeaveDialogQueue>{children}</LeaveDialogQueue>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: normalize(20),
    pointerEvents: 'box-none',
  },
  right: {alignItems: 'flex-end', paddingHorizontal: 0},
});
