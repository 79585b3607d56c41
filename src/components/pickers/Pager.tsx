import {createContext, type ReactNode, useContext, useEffect, useMemo, useRef} from 'react';
import {Animated, Easing, PanResponder, Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {clipped} from '@/platform/clipped';
import {InertArea} from '@/platform/InertArea';
import {SwipeArea} from '@/platform/SwipeArea';
import {usePageZoomed} from '@/platform/usePageZoomed';

interface PagerProps {
  count: number;
  page: number;
  width: number;
  /** Makes the pages fill the available height, for instance if they contain lists. */
  fills?: boolean;
  onChange: (page: number) => void;
  renderPage: (page: number) => ReactNode;
}

const FAR_ENOUGH = 0.25;
const FAST_ENOUGH = 0.3;

/** Context through which the pager's content can stop the current swipe from turning the page (`isBlocked`). */
const Swipe = createContext({isBlocked: false});

/** A wrapper for content that scrolls horizontally. Swipes that start on it don't turn the page. */
export function BlockPageSwipe({children}: {children: ReactNode}) {
  const swipe = useContext(Swipe);
  const block = () => {
    swipe.isBlocked = true;
    return false;
  };
  return <View onStartShouldSetResponderCapture={block}>{children}</View>;
}

/** Pages that the user turns one at a time, by swiping with a finger or the mouse. */
export function Pager({count, page, width, fills = false, onChange, renderPage}: PagerProps) {
  const position = useRef(new Animated.Value(page)).current;
  const isEnlarged = usePageZoomed();
  const latest = useRef({page, onChange, isEnlarged});
  latest.current = {page, onChange, isEnlarged};
  const currentSwipe = useRef({isBlocked: false}).current;
  // Added to `dx` to get the length of a swipe. `dx` is 0 when the `PanResponder` takes over, which can be late in a
  // quick swipe.
  const offsetBefore = useRef(0);
  const height = fills && styles.whole;

  /**
   * Whether a gesture zooms the web page, or moves it while it is zoomed. Always `false` in the phone apps, where a
   * second finger may be a thumb that holds the device.
   */
  const isZoomGesture = (fingers: number) => Platform.OS === 'web' && (fingers > 1 || latest.current.isEnlarged);

  const settle = (target: number) =>
    Animated.timing(position, {
      toValue: target,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();

  // biome-ignore lint/correctness/useExhaustiveDependencies: `settle` only uses values that never change
  useEffect(() => settle(page), [page]);

  const movedBy = (dx: number) => (currentSwipe.isBlocked ? 0 : offsetBefore.current + dx);

  const turnPage = (dx: number, vx: number) => {
    const {page: from, onChange: change} = latest.current;
    const moved = movedBy(dx);
    const isEnough = Math.abs(moved) > width * FAR_ENOUGH || Math.abs(vx) > FAST_ENOUGH;
    const target = Math.min(Math.max(from - (isEnough ? Math.sign(moved) : 0), 0), count - 1);
    // Resets the length of the swipe to 0, as a finger that is still on the screen can continue the gesture.
    offsetBefore.current = -dx;
    if (target === from) return settle(from);
    // The rest of the gesture must not turn another page.
    currentSwipe.isBlocked = true;
    change(target);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a swipe in progress needs its original responder
  const panResponder = useMemo(
    () =>
      PanResponder.create({
        // Resets `isBlocked`. The children receive the touch afterwards, so `BlockPageSwipe` can set it again.
        onStartShouldSetPanResponderCapture: () => {
          currentSwipe.isBlocked = false;
          return false;
        },
        onMoveShouldSetPanResponderCapture: (_, {dx, dy, numberActiveTouches}) => {
          offsetBefore.current = dx;
          if (isZoomGesture(numberActiveTouches)) currentSwipe.isBlocked = true;
          return !currentSwipe.isBlocked && Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy);
        },
        onPanResponderStart: (_, {dx, numberActiveTouches}) => {
          // Resets the length of the swipe after a page turn, as `dx` isn't reset while a thumb is on the screen.
          if (currentSwipe.isBlocked) offsetBefore.current = -dx;
          // Cancels the swipe if a second finger turns it into a zoom gesture.
          currentSwipe.isBlocked = isZoomGesture(numberActiveTouches);
          if (currentSwipe.isBlocked) settle(latest.current.page);
        },
        onPanResponderMove: (_, {dx}) => {
          if (currentSwipe.isBlocked) return;
          position.setValue(Math.min(Math.max(latest.current.page - movedBy(dx) / width, 0), count - 1));
        },
        // Turns the page even if a thumb is still on the screen, as there is no release event before it is lifted.
        onPanResponderEnd: (_, {dx, vx, numberActiveTouches}) => {
          if (numberActiveTouches > 0) turnPage(dx, vx);
        },
        onPanResponderRelease: (_, {dx, vx}) => turnPage(dx, vx),
        onPanResponderTerminate: () => settle(latest.current.page),
      }),
    [count, width],
  );

  const translateX = Animated.multiply(position, -width);
  return (
    <SwipeArea>
      <View style={[{width}, clipped, height, isEnlarged ? movable : swipeable]} {...panResponder.panHandlers}>
        <Animated.View style={[{flexDirection: 'row', width: width * count, transform: [{translateX}]}, height]}>
          <Swipe value={currentSwipe}>
            {Array.from({length: count}, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its index
              <View key={index} aria-hidden={index !== page} style={{width}}>
                <InertArea active={index !== page}>{renderPage(index)}</InertArea>
              </View>
            ))}
          </Swipe>
        </Animated.View>
      </View>
    </SwipeArea>
  );
}

const styles = StyleSheet.create({whole: {flex: 1}});

// In browsers, `swipeable` prevents text selection and sideways scrolling, which would interfere with swipes. `movable`
// is for a zoomed web page, which the user has to scroll sideways.
const swipeable = Platform.OS === 'web' && ({userSelect: 'none', touchAction: 'pan-y pinch-zoom'} as ViewStyle);
const movable = {...swipeable, touchAction: 'manipulation'} as ViewStyle;
