import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {Animated, Pressable, StatusBar, StyleSheet, View} from 'react-native';
import {InertArea} from '@/platform/InertArea';
import {OverlayWindow} from '@/platform/OverlayWindow';
import {type OpenWindow, openWindows} from '@/platform/openWindows';
import {DoubleTapShield} from './DoubleTapShield';
import {DropDownAlert} from './DropDownAlert';
import {RestoreFocus} from './RestoreFocus';
import type {Presence} from './usePresence';

interface OverlayProps {
  presence: Presence;
  onBack?: () => void;
  onBackdropPress?: () => void;
  backdropColor?: string;
  children: ReactNode;
}

/** Registers a window in `openWindows` while it is rendered. */
function useOpenWindow(window: OpenWindow) {
  const latest = useRef(window);
  latest.current = window;
  useLayoutEffect(() => {
    openWindows.push(latest);
    return () => void openWindows.splice(openWindows.indexOf(latest), 1);
  }, []);
}

/**
 * The window of a dialog or sheet, above the app. Only render it while the dialog or sheet is open or closing, so that
 * the one opened last is on top.
 */
export function Overlay({
  presence: {isOpen, isShown, isHiddenWithScreen, progress},
  onBack,
  onBackdropPress,
  backdropColor = 'rgba(0,0,0,0.6)',
  children,
}: OverlayProps) {
  // Keeps the last content during the closing animation, as its data may already have been cleared.
  const latestContent = useRef(children);
  if (isOpen) latestContent.current = children;

  const close = () => isShown && onBack?.();
  useOpenWindow({isHiddenWithScreen, close});

  return (
    <OverlayWindow isHiddenWithScreen={isHiddenWithScreen} onBack={close}>
      <RestoreFocus />
      <StatusBar barStyle="light-content" />
      <View
        style={[styles.window, !isShown && styles.leaving]}
        tabIndex={-1}
        accessibilityElementsHidden={!isShown}
        importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      >
        <Animated.View style={[StyleSheet.absoluteFill, {backgroundColor: backdropColor, opacity: progress}]}>
          {onBackdropPress && (
            <Pressable role="button" aria-label="ปิด" tabIndex={-1} style={styles.backdrop} onPress={onBackdropPress} />
          )}
        </Animated.View>
        {/* Needed in browsers, where the `box-none` of a closing dialog's frame keeps its children pressable. */}
        <InertArea active={!isShown}>{latestContent.current}</InertArea>
        {!isHiddenWithScreen && <DoubleTapShield />}
        {isShown && <DropDownAlert />}
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, outlineStyle: 'solid', outlineWidth: 0},
  leaving: {pointerEvents: 'none'},
  backdrop: {flex: 1, cursor: 'auto'},
});
