import {type ReactNode, useContext} from 'react';
import {Animated, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {height, normalize, width} from '@/core/scaling';
import {LeaveDialogQueue, useDialogTurn} from './DialogQueue';
import {Overlay} from './Overlay';
import {useKeyboardCover} from './useKeyboardCover';
import {usePresence} from './usePresence';

interface ModalFrameProps {
  visible: boolean;
  /** Called when the user presses the back key, Escape or the backdrop, to close the dialog. */
  onClose?: () => void;
  /** Called instead of `onClose` for the back key and Escape. With `null`, they don't close the dialog. */
  onBackButtonPress?: (() => void) | null;
  /** Called instead of `onClose` for the backdrop. With `null`, a press on it doesn't close the dialog. */
  onBackdropPress?: (() => void) | null;
  /** Called after the dialog was closed and its closing animation has finished. */
  onHidden?: () => void;
  /**
   * Called when another screen covers the dialog's screen, to close the dialog. If omitted, the dialog is hidden and
   * reappears together with its screen.
   */
  onCovered?: () => void;
  /**
   * `right` is for drawers, which slide in from the right edge. With `late`, the backdrop fades in before the children.
   */
  animation?: 'fade' | 'late' | 'zoom' | 'right';
  backdropColor?: string;
  /** Removes the margins above and below the children. Default for drawers. */
  isFullHeight?: boolean;
  /** Merged into the style of the frame around the children. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Minimum margin above and below a dialog without `isFullHeight`. */
const MIN_MARGIN = height * 0.03;

/**
 * The container of the app's dialogs. Displays the children in the centre of the window, above the dimmed app. If their
 * content can be higher than the window, they need `flexShrink` and a scroll view.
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
  isFullHeight = animation === 'right',
  style,
  children,
}: ModalFrameProps) {
  const presence = usePresence(useDialogTurn(isOpen), {onHidden, onCovered});
  const {isRendered, progress} = presence;
  const {coveredHeight, onWindowLayout} = useKeyboardCover();
  const {top, bottom} = useContext(SafeAreaInsetsContext) ?? {top: 0, bottom: 0};
  if (!isRendered) return null;

  const between = (from: number, to: number) => progress.interpolate({inputRange: [0, 1], outputRange: [from, to]});
  const motion = {
    fade: {opacity: progress},
    late: {opacity: progress.interpolate({inputRange: [0, 0.9, 1], outputRange: [0, 0, 1]})},
    zoom: {opacity: progress, transform: [{scale: between(0.85, 1)}]},
    right: {transform: [{translateX: between(width, 0)}]},
  }[animation];
  const margins = isFullHeight
    ? {paddingBottom: coveredHeight}
    : {paddingTop: Math.max(MIN_MARGIN, top), paddingBottom: Math.max(MIN_MARGIN, bottom, coveredHeight)};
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
