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
  /** Gives the pages all the height that there is, for instance to lists. */
  fills?: boolean;
  onChange: (page: number) => void;
  renderPage: (page: number) => ReactNode;
}

const FAR_ENOUGH = 0.25;
const FAST_ENOUGH = 0.3;

/** The swipe under way, as the pager and what lies in it see it. */
const Swipe = createContext({isKept: false});

/** Keeps a swipe that begins on something that itself moves sideways from turning the page around it. */
export function BlockPageSwipe({children}: {children: ReactNode}) {
  const swipe = useContext(Swipe);
  const keep = () => {
    swipe.isKept = true;
    return false;
  };
  return <View onStartShouldSetResponderCapture={keep}>{children}</View>;
}

/** Pages side by side, one of them shown. A swipe, also with the mouse, goes on by one page and stops at the ends. */
export function Pager({count, page, width, fills = false, onChange, renderPage}: PagerProps) {
  const place = useRef(new Animated.Value(page)).current;
  const isEnlarged = usePageZoomed();
  const latest = useRef({page, onChange, isEnlarged});
  latest.current = {page, onChange, isEnlarged};
  const kept = useRef({isKept: false}).current;
  // How far a swipe was before the responder took it, from where that counts: of a quick one, it may be most of the way.
  const offsetBefore = useRef(0);
  const height = fills && styles.whole;

  /** Two fingers enlarge a page, and then one moves it. In the apps, where none does, a thumb may just hold the device. */
  const isZoomGesture = (fingers: number) => Platform.OS === 'web' && (fingers > 1 || latest.current.isEnlarged);

  const settle = (target: number) =>
    Animated.timing(place, {
      toValue: target,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();

  // biome-ignore lint/correctness/useExhaustiveDependencies: `settle` only reads what stays
  useEffect(() => settle(page), [page]);

  const movedBy = (dx: number) => (kept.isKept ? 0 : offsetBefore.current + dx);

  const turn = (dx: number, vx: number) => {
    const {page: from, onChange: change} = latest.current;
    const moved = movedBy(dx);
    const isEnough = Math.abs(moved) > width * FAR_ENOUGH || Math.abs(vx) > FAST_ENOUGH;
    const target = Math.min(Math.max(from - (isEnough ? Math.sign(moved) : 0), 0), count - 1);
    // A thumb that is still there may lead on.
    offsetBefore.current = -dx;
    if (target === from) return settle(from);
    // But not by another page.
    kept.isKept = true;
    change(target);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a swipe under way needs the responder that it began with
  const swipe = useMemo(
    () =>
      PanResponder.create({
        // A touch is told from the outside to the inside.
        onStartShouldSetPanResponderCapture: () => {
          kept.isKept = false;
          return false;
        },
        onMoveShouldSetPanResponderCapture: (_, {dx, dy, numberActiveTouches}) => {
          offsetBefore.current = dx;
          if (isZoomGesture(numberActiveTouches)) kept.isKept = true;
          return !kept.isKept && Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy);
        },
        onPanResponderStart: (_, {dx, numberActiveTouches}) => {
          // Beside a thumb that is still there, the next finger begins the next swipe.
          if (kept.isKept) offsetBefore.current = -dx;
          // The second finger may come a moment later.
          kept.isKept = isZoomGesture(numberActiveTouches);
          if (kept.isKept) settle(latest.current.page);
        },
        onPanResponderMove: (_, {dx}) => {
          if (kept.isKept) return;
          place.setValue(Math.min(Math.max(latest.current.page - movedBy(dx) / width, 0), count - 1));
        },
        // The apps release a swipe only once the thumb that holds the device has left, too.
        onPanResponderEnd: (_, {dx, vx, numberActiveTouches}) => {
          if (numberActiveTouches > 0) turn(dx, vx);
        },
        onPanResponderRelease: (_, {dx, vx}) => turn(dx, vx),
        onPanResponderTerminate: () => settle(latest.current.page),
      }),
    [count, width],
  );

  const translateX = Animated.multiply(place, -width);
  return (
    <SwipeArea>
      <View style={[{width}, clipped, height, isEnlarged ? movable : swipeable]} {...swipe.panHandlers}>
        <Animated.View style={[{flexDirection: 'row', width: width * count, transform: [{translateX}]}, height]}>
          <Swipe value={kept}>
            {Array.from({length: count}, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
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

// A browser would select text or scroll the page instead.
const swipeable = Platform.OS === 'web' && ({userSelect: 'none', touchAction: 'pan-y pinch-zoom'} as ViewStyle);
const movable = {...swipeable, touchAction: 'manipulation'} as ViewStyle;
